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
        window._list = new ListView { Cell = window.Applicant, Spacing = 12 };
        window._none = Widgets.Words("EmptyText", Fill, none, Lettering.Body.At(32).In(Palette.Wood));
        return Widgets.Window(window, Area(288, 180, 1344, 744, Middle), new LanguageLabel { Value = title }, () => window.CloseAnim("ButtonOff"),
            new Node("List", Inset(24, 24, 24, 54)) { window._list }, window._none);
    }

    /// <summary>He waits at the pier, under his flag.</summary>
    Node Applicant()
    {
        long id = 0;
        Image league = new(), flag = new();
        Text name = new(Lettering.Title.At(36)) { Align = Align.Left, HasMarkup = false }, score = new(Lettering.Number);
        return new Node("Applicant", Row(168))
        {
            new Image("Skin/Anchorage"), Widgets.On(() => PlayerInfoSceneMgr.Show(id)),
            new Node("Boat", Spot(78, 6, 150, 111)) { Widgets.Picture("Hull", Fill, "Skin/ToyBoat"), new Node("Flag", Spot(47, 0, 87, 58)) { flag } },
            new Node("League", Spot(21, 84, 78, 78)) { league }, new Node("Name", Spot(108, 114, 360, 54)) { name },
            Widgets.Score(Spot(486, 114, 210, 51), score),
            Widgets.RoundButton("No", Box(84, 84).On(Right).At(-264, 0), "close", Widgets.On(() => Answer(id, isAgree: false))),
            Widgets.TextButton("Yes", Box(216, 96).On(Right).At(-24, 0), "[[yes]]", Widgets.On(() => Answer(id, isAgree: true)), "Confirm", size: 42),
            new Cell(index =>
            {
                var player = _applicants[index];
                id = player.Id;
                league.Sprite = MenuMgr.GetRankSprsSpr(GameData.GetArenaLvByScore(player.Score) - 1);
                flag.Sprite = $"FlyingFlag/{GameData.GetFalgName(player.Region)}";
                (name.Content, score.Content) = (player.Name, LanguagesTool.Number(player.Score));
            }),
        };
    }

    void Answer(long id, bool isAgree)
    {
        SoundMgr.Play("ButtonOn");
        Menu.Play(Deal(id, isAgree));
    }
}
