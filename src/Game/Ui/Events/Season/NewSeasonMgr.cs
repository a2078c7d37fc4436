using static Engine.Place;

namespace Korvane;

/// <summary>One season ends in the evening, the next begins in the morning, and what the last one brought lies between them.</summary>
public sealed class NewSeasonMgr : BaseDialog
{
    public required LeagueStand Before { get; init; }
    public required LeagueStand After { get; init; }
    public required Text GetToken { get; init; }

    public void Close() => CloseAnim("ButtonOff");

    protected override void OnCreated()
    {
        if (GameData.SeasonChangeInfo is not { } change) return;
        Before.Show(change.PreSocre);
        After.Show(change.CurScore);
        GetToken.Content = $"+ {change.AddSeasconToken}";
        SoundMgr.Play("LvUp2");
        GameData.SeasonChangeInfo = null;       // it is told once
    }

    protected override void OnDestroyed()
    {
        if (MenuMgr.Ins is { CheckIndex: (int)TPopWindowsType.NewSeason } menu) menu.CheckIndex++;
    }

    [Template("Scenes/NewSeasonDialog")]
    static Node Build()
    {
        NewSeasonMgr dialog = null!;
        Node before = LeagueStand.Build(Spot(144, 204, 600, 600), out var left), after = LeagueStand.Build(Spot(1176, 204, 600, 600), out var right);
        dialog = new NewSeasonMgr { Before = left, After = right, GetToken = new Text(Lettering.Number.At(104)) { Align = Align.Left } };
        return Widgets.Showcase(dialog, "[[new_season]]", null, OpenSea.Frame(hasPurses: false, ("Scenery/Lighthouse", new(-2, 0, 60), 0)),
            Widgets.Picture("Dusk", new(BottomLeft, TopRight, Middle, default, default), "Skin/Dusk"),
            new Node("Whole", Area(0, 0, 1920, 1080, Middle))
            {
                before, after,
                Widgets.Picture("Glow", Spot(660, 474, 600, 600), "Skin/Glow"),
                Widgets.Icon("Token", Spot(780, 690, 168, 168), "season-token"),
                new Node("GetToken", Spot(966, 690, 300, 168)) { dialog.GetToken },
                Widgets.TextButton("Onward", Spot(720, 900, 480, 144), "[[result_onward]]", Widgets.On(dialog.Close), "Action", size: 72),
            });
    }
}
