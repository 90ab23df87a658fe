using System.Collections;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Events.Microwave;

/// <summary>What runs past the window of the microwave, from top to bottom, ever slower.</summary>
public sealed class MicrowaveReel : Component
{
    /// <summary>Each slot stays so much longer than the one before.</summary>
    private const float SlotTime = .01f;

    /// <summary>The last one stays before the eye for a moment.</summary>
    private const float TimeToLook = .5f;

    private const float Height = 354;
    private const float RowHeight = 226;
    private const float Overshoot = .1f;
    private const int RowCount = 4;
    private const float FullSpeed = 6;

    private readonly List<Row> rows = [];
    private readonly List<Streak> streaks = [];
    private Routine? spinning;

    public static SceneObject Build()
    {
        var reel = new MicrowaveReel();
        var made = Box().Named("Reel").Sized(548, Height).Clipped();
        foreach (var (x, place, length) in new[] { (-252, .1f, 96), (-230, .6f, 110), (-20, .35f, 70), (16, .85f, 60), (236, .2f, 110), (256, .7f, 90) })
        {
            var streak = Box().Named("Streak").With<Image>(out var image).Sized(9, length).At(Align.Centre, x);
            made.Holding(streak);
            reel.streaks.Add(new(image, place));
        }
        for (var i = 0; i < RowCount; i++)
        {
            var row = Box(
                    Picture(out var icon, "ModifiersIcons/icon_star").Named("Icon").Sized(206, 206).At(Align.Centre, -126),
                    OneLine(out var value, Theme.Prize with { Size = 120 }).Named("Value").Sized(252, 160).At(Align.Centre, 126, 4))
                .Named("Row").With<Group>(out var look).Sized(548, RowHeight).At(Align.Centre);
            made.Holding(row);
            reel.rows.Add(new(row, icon, value, look));
        }
        made.Attach(reel);
        return made.Hidden();
    }

    /// <param name="reel">The last one is what remains.</param>
    /// <param name="onStop">The reward has come to rest.</param>
    /// <param name="onEnd">It was looked at.</param>
    public void Run(IReadOnlyList<ReelSlot> reel, Action onStop, Action onEnd)
    {
        Stop();
        Owner.SetActive(true);
        rows.ForEach(row => row.Slot = -1);
        spinning = StartRoutine(Spin(reel, onStop, onEnd));
    }

    public void Stop()
    {
        spinning?.Stop();
        spinning = null;
        Owner.SetActive(false);
    }

    private IEnumerator Spin(IReadOnlyList<ReelSlot> reel, Action onStop, Action onEnd)
    {
        var end = SlotTime * reel.Count * (reel.Count + 1) / 2;
        var time = 0f;
        for (; time < end; time += Stage.Time.Delta)
        {
            // So many slots have had their time.
            var passed = (MathF.Sqrt(1 + 8 * time / SlotTime) - 1) / 2;
            var left = Math.Min(1, reel.Count - passed);
            var place = passed - .5f;
            if (left < 1)
                place = reel.Count - 1 + Overshoot - (.5f + Overshoot) * left * left;
            Show(reel, place, 1 / (SlotTime * (passed + 1)));
            yield return null;
        }
        onStop();
        for (end += TimeToLook; time < end; time += Stage.Time.Delta)
        {
            var left = 1 - (end - time) / TimeToLook;
            Show(reel, reel.Count - 1 + Overshoot * MathF.Exp(-9 * left) * MathF.Cos(14 * left), 0);
            yield return null;
        }
        spinning = null;
        onEnd();
    }

    /// <param name="reel">What passes.</param>
    /// <param name="place">The slot in the middle, and how far it has gone.</param>
    /// <param name="speed">In slots a second.</param>
    private void Show(IReadOnlyList<ReelSlot> reel, float place, float speed)
    {
        var first = (int)MathF.Floor(place) - 1;
        for (var slot = first; slot < first + RowCount; slot++)
        {
            var row = rows[(slot + RowCount) % RowCount];
            if (row.Slot != slot)
            {
                row.Slot = slot;
                var shown = reel[(slot + reel.Count) % reel.Count];
                row.Icon.Picture = Stage.Assets.Picture(shown.IconPath);
                row.Value.Text = shown.Amount;
            }
            var away = slot - place;
            row.Owner.Require<UiRect>().AnchoredPosition = new(0, away * RowHeight);
            row.Look.Alpha = Math.Clamp(1.15f - Math.Abs(away) * .6f, 0, 1);
        }
        foreach (var streak in streaks)
        {
            var way = (streak.Place - place * .7f) % 1;
            streak.Image.Rect.AnchoredPosition = streak.Image.Rect.AnchoredPosition with { Y = ((way < 0 ? way + 1 : way) - .5f) * (Height + 120) };
            streak.Image.Alpha = .8f * Math.Min(1, speed / FullSpeed);
        }
    }

    private sealed record Streak(Image Image, float Place);

    private sealed record Row(SceneObject Owner, Image Icon, Label Value, Group Look)
    {
        public int Slot { get; set; }
    }
}
