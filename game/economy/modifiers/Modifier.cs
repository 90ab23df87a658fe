using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Economy.Modifiers;

/// <summary>
/// One reward or penalty. Instant kinds do all their work when they start, since they leave the manager's list at the next
/// fixed step; timed kinds undo at their end what their start did.
/// </summary>
public abstract class Modifier(RewardLabel label, double value, IResourcesLoader resourcesLoader, bool isNegative = false)
{
    private readonly ReplaySubject<bool> modifierActiveSubject = new(1);
    private readonly Subject<float> modifierProgressLeftChangeSubject = new();
    private Picture? icon;

    /// <summary>In a float, a step of the game is lost among many hours.</summary>
    private double timeLeft;

    /// <summary>One that was drawn or saved.</summary>
    protected Modifier(ModifierSaveLoadData data, IResourcesLoader resourcesLoader)
        : this(RewardLabel.Of(data), data.Value, resourcesLoader, data.IsNegative) =>
        (ModifierType, BonusMultiplier) = (data.ModifierType, data.BonusMultiplier);

    public ModifierType ModifierType { get; protected init; }

    /// <summary>A penalty rather than a reward.</summary>
    public bool IsNegative { get; } = isNegative;

    /// <summary>Coins, stars, seconds, a factor or a count, as the kind has it.</summary>
    public double Value { get; protected set; } = value;

    public double BonusMultiplier { get; private set; } = 1;

    /// <summary>Seconds; 0 for an instant kind.</summary>
    public float Duration { get; protected set; }

    public float TimeLeft { get => (float)timeLeft; protected set => timeLeft = value; }

    public virtual string IconPath => Label.Icon;

    /// <summary>The picture that stands for this kind inside a text.</summary>
    public string InlineIconTag { get; protected init; } = "";

    public string Name => GetName();

    public string NameWithValues => GetNameWithValues();

    public string Description => GetDescription();

    public virtual double ValueWithBonus => Value * BonusMultiplier;

    public bool ShouldRemove => TimeLeft <= 0;

    /// <summary>Chops are worth more, or quicker, while it runs: the player's fingers are needed in the restaurant.</summary>
    public virtual bool IsChopBoost => false;

    /// <summary>The player is asked before it begins, since it passes unused otherwise.</summary>
    public virtual bool NeedsConsent => false;

    /// <summary>Modifiers with equal identifiers may merge into one.</summary>
    public virtual string GroupingIdentifier => ModifierType.ToString();

    /// <summary>Repeats its latest value to a new subscriber; silent until the first start.</summary>
    public IObservable<bool> ModifierActiveStream => modifierActiveSubject.AsObservable();

    public IObservable<float> ModifierProgressLeftChangeStream => modifierProgressLeftChangeSubject.AsObservable();

    /// <summary>The texts as they were given; the properties fill in the numbers.</summary>
    protected RewardLabel Label { get; } = label;

    protected IResourcesLoader ResourcesLoader { get; } = resourcesLoader;

    /// <summary>From now on it is worth what it is at this moment: the player reads it on a button, and gets just that.</summary>
    public virtual void Appraise() { }

    public void SetBonusMultiplier(double multiplier) => BonusMultiplier = multiplier;

    public virtual Picture? IconSprite() => icon ??= ResourcesLoader.LoadSprite(IconPath);

    public virtual void StartUsingModifier()
    {
        modifierActiveSubject.OnNext(true);
        modifierProgressLeftChangeSubject.OnNext(TimeLeft);
    }

    public virtual void EndUsingModifier()
    {
        modifierActiveSubject.OnNext(false);
        TimeLeft = 0;
    }

    public void UpdateModifier(float deltaTime)
    {
        timeLeft -= deltaTime;
        modifierProgressLeftChangeSubject.OnNext(TimeLeft);
        if (TimeLeft <= 0)
            EndUsingModifier();
    }

    public virtual ModifierSaveLoadData Save() => new(
        Label.Name, Label.NameWithValues, Label.Description, IconPath, Value, BonusMultiplier, ModifierType, IsNegative);

    /// <summary>A new modifier that merges this one with another; null when the two don't merge.</summary>
    public virtual Modifier? Combine(Modifier other) => null;

    /// <summary>Merges the modifiers of each group that merges, from the first to the last. Groups keep the order in which they first occur.</summary>
    public static List<Modifier> CombineModifiers(IEnumerable<Modifier> modifiers)
    {
        var combined = new List<Modifier>();
        foreach (var group in modifiers.GroupBy(modifier => modifier.GroupingIdentifier))
        {
            var members = group.ToList();
            if (members.Count == 1 || members[0].Combine(members[1]) is null)
                combined.AddRange(members);
            else
                combined.Add(members.Aggregate((merged, next) => merged.Combine(next) ?? merged));
        }
        return combined;
    }

    protected virtual string GetName() => Label.Name;

    protected virtual string GetNameWithValues() => Label.NameWithValues;

    protected virtual string GetDescription() => Label.Description;
}
