using Sizzlecrest.Engine.Animation;

namespace Sizzlecrest.Idle.Chopping;

/// <summary>Moves the chef: his body on layer 0, his arm on 1, his mouth on 2, his food on 3, all of him for a moment of joy on 4.</summary>
public sealed class CharacterAnimator(Animator animator)
{
    public const int FoodLayer = 3;
    private const int ArmLayer = 1;
    private const int MouthLayer = 2;
    private const int JoyLayer = 4;
    private const string Joy = "Cheer";
    private const string TapSpeed = "TapSpeed";
    private const string ChopState = "ChoppingArmBlendTree";
    private const string BlendState = "BlendingArmBlendTree";
    private const float PositionChangeSpeed = 10;
    private const float FastestTaps = 20;
    private const float HighestSpeed = 2;

    /// <summary>The faster the taps, the busier the chef.</summary>
    public void SetAnimatorTapSpeedValue(int tapsPerSecond, float seconds)
    {
        var wanted = tapsPerSecond / FastestTaps;
        animator.Speed = Math.Min(wanted + 1, HighestSpeed);
        animator.SetFloat(TapSpeed, float.Lerp(animator.GetFloat(TapSpeed), wanted, Math.Min(1, seconds * PositionChangeSpeed)));
    }

    /// <summary>Starts a stroke of the knife, unless one has only just begun.</summary>
    public void PlayChopAnimation() => Work(ChopState);

    /// <summary>Goes on shaking with the blender.</summary>
    public void PlayBlendingAnimation() => Work(BlendState);

    /// <summary>Both hands on the blender, or back to the knife.</summary>
    public void SetBlenderActive(bool isActive)
    {
        animator.Play(isActive ? BlendState : "Ready", ArmLayer);
        animator.Play(isActive ? "BlendingBodyBlendTree" : "ChoppingBodyBlendTree");
    }

    public void Cheer() => animator.Play(Joy, JoyLayer);

    public void SetChefIdle(bool idle) => animator.Play(idle ? "MouthIdle" : "MouthSmile", MouthLayer);

    private void Work(string state)
    {
        // Work comes first: nobody chops with both hands in the air.
        if (animator.State(JoyLayer) == Joy)
            animator.Play("Nothing", JoyLayer);
        if (animator.Progress(ArmLayer) >= animator.Length(ArmLayer))
            animator.Play(state, ArmLayer);
    }
}
