using static Engine.Place;

namespace Korvane;

/// <summary>A window of players who ask for something: a yes and a no for each.</summary>
public abstract class ApplicationsMgr : BaseDialog, IDraws
{
    (long Id, string Name, string Region, int Score)[] _applicants = [];
    ListView _list = null!;
    Node _none = null!;

    protected static MenuMgr Menu => MenuMgr.Ins!;

    protected abstract IEnumerable<(long Id, string Name, string Region, int Score)> Applicants { get; }

    protected abstract Routine Deal(long id, bool isAgree);

    public void Draw()
    {
        _applicants = [.. Applicants];
        _list.Show(_applicants.Length);
        _none.Active = _applicants.Length == 0;
    }

    /// <param name="none">Said while nobody asks.</param>
    protected static Node Build(ApplicationsMgr window, string title, string none)
    {
        window._list = new ListView { Cell = window.Applicant, Spacing = 24 };
        window._none = Widgets.Words("EmptyText", Fill, none, Lettering.Body.At(32).In(Palette.Wood));
        return Widgets.Window(window, Area(384, 216, 1152, 672, Middle), new LanguageLabel { Value = title }, () => window.CloseAnim("ButtonOff"),
            new Node("List", Inset(24, 24, 24, 54)) { window._list }, window._none);
    }

    Node Applicant()
    {
        var score = new Text(Lettering.Number);
        PlayerLine line = null!;
        var row = Widgets.PlayerLine(Row(126), out line, hasPlace: false, hasBelow: false, name: 300,
            Widgets.Score(Box(210, 60).On(Right).At(-390, 0), score),
            Widgets.RoundButton("No", Box(84, 84).On(Right).At(-264, 0), "close", Widgets.On(() => Answer(line.Id, isAgree: false))),
            Widgets.TextButton("Yes", Box(216, 96).On(Right).At(-24, 0), "[[yes]]", Widgets.On(() => Answer(line.Id, isAgree: true)), "Confirm", size: 42));
        row.Add(new Cell(index =>
        {
            var player = _applicants[index];
            line.Show(player.Id, player.Name, player.Region, player.Score);
            score.Content = LanguagesTool.Number(player.Score);
        }));
        return row;
    }

    void Answer(long id, bool isAgree)
    {
        SoundMgr.Play("ButtonOn");
        Menu.Play(Deal(id, isAgree));
    }
}
