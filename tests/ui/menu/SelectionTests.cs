using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Cards;
using Sizzlecrest.Ui.Menu.Sections;

namespace Sizzlecrest.Tests.Ui.Menu;

/// <summary>
/// A card with every kind of cell. Section 0: a plain cell "a", a run of "p" and "q", a run of "r".
/// Section 1: a plain cell "b", and "w", which a feature wraps.
/// </summary>
public sealed class SelectionTests : StageTest
{
    private readonly FocusingCenter focusingCenter = new();
    private readonly SilentAudio audio = new();
    private readonly Dictionary<string, SectionElementViewModel> cells = [];
    private readonly List<SectionViewModel> sections = [];
    private readonly MenuCardViewModel card;

    public SelectionTests()
    {
        card = new(0, null!, null!, focusingCenter, audio);
        sections.Add(card.CreateSectionViewModel(0));
        sections.Add(card.CreateSectionViewModel(1));
        cells["a"] = sections[0].CreateElementViewModel(0);
        var run = new RunOfCells(sections[0].CreateOneTypeElementSectionViewModel(1));
        cells["p"] = run.Add(0, focusingCenter, audio);
        cells["q"] = run.Add(1, focusingCenter, audio);
        cells["r"] = new RunOfCells(sections[0].CreateOneTypeElementSectionViewModel(2)).Add(0, focusingCenter, audio);
        cells["b"] = sections[1].CreateElementViewModel(0);
        cells["w"] = new SectionElementViewModel(sections[1].CreateElementViewModel(1));
    }

    [Theory]
    [InlineData("a", "a")]
    [InlineData("a a", "")]
    [InlineData("a p", "p")]
    [InlineData("p q", "q")]
    [InlineData("p r", "r")]
    [InlineData("q a", "a")]
    [InlineData("p b", "b")]
    [InlineData("b p", "p")]
    [InlineData("a w", "w")]
    [InlineData("w w", "")]
    [InlineData("w b", "b")]
    [InlineData("w b w", "w")]
    [InlineData("r w r r", "")]
    [InlineData("q drag", "")]
    [InlineData("w drag w", "w")]
    [InlineData("q close", "")]
    public void At_most_one_cell_of_a_card_is_selected(string steps, string selected)
    {
        card.OpenPopup();
        foreach (var step in steps.Split(' '))
            Do(step);

        Assert.Equal(selected, string.Join(' ', cells.Where(cell => cell.Value.IsActive).Select(cell => cell.Key)));
    }

    [Fact]
    public void The_new_cell_rises_first_then_the_old_one_sinks()
    {
        cells["p"].ElementSelected();
        var log = new List<string>();
        foreach (var (name, cell) in cells)
            cell.ElementStateChangeStream.Subscribe(isActive => log.Add($"{name} {(isActive ? "up" : "down")}"));
        foreach (var section in sections)
            section.SectionActivationStream.Subscribe(id => log.Add($"section {section.SectionId} {(id == section.SectionId ? "up" : "down")}"));

        cells["b"].ElementSelected();
        cells["b"].ElementSelected();

        Assert.Equal(["b up", "p down", "section 1 up", "b down", "section 1 down"], log);
    }

    private void Do(string step)
    {
        if (step == "close")
            card.HidePopup();
        else if (step == "drag")
            sections.ForEach(section => section.ActivateElement(MenuIds.None));
        else
            cells[step].ElementSelected();
    }

    private sealed class RunOfCells(OneTypeElementSectionViewModel viewModel) : OneTypeElementSectionViewModel(viewModel)
    {
        public SectionElementViewModel Add(int id, FocusingCenter focusingCenter, IAudioManager audio) =>
            Connect(new SectionElementViewModel(id, focusingCenter, audio));
    }
}
