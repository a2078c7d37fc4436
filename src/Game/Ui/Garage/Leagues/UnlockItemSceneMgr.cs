using static Engine.Place;

namespace Korvane;

/// <summary>What each league opens: waters behind waters, as on a toy theatre's stage.</summary>
public sealed class UnlockItemSceneMgr : BaseDialog
{
    /// <summary>Room for those of the first league.</summary>
    const float Mastheads = 36;

    public required ScrollView Scroll { get; init; }

    /// <summary>One water a league. A later one lies before the last.</summary>
    public required Node Content { get; init; }

    protected override void OnCreated()
    {
        SoundMgr.Stop("TavernSound");
        SoundMgr.Stop("DockSound");
        int best = GameData.GetArenaLvByScore(GameData.MyPlayerInfo!.BestScore);
        foreach (var league in Config.arena.All) Content.Add(UnlockItemUI.Build(league, best));
    }

    protected override void OnStarted()
    {
        Content.Get<Stack>().Arrange();
        if (GameData.MyArenaLv() is > 2 and var now) Scroll.Offset = Mastheads + (now - 2) * UnlockItemUI.Height;       // below the one before
    }

    [Template("Scenes/UnlockItemPanel")]
    static Node Build()
    {
        UnlockItemSceneMgr screen = null!;
        screen = new UnlockItemSceneMgr { Scroll = new ScrollView(), Content = new Node("Content", Row(0)) { new Stack { Before = Mastheads, After = 120 } } };
        return Widgets.Screen(screen, "[[home_league]]", () => screen.CloseAnim("ButtonOff"), null,
            new Node("Head", Fill) { new Image { Color = Palette.SeaDeep.Mix(Palette.DeepInk, 0.3f) } },
            new Node("View", Inset(0, 0, 0, 117)) { screen.Scroll, screen.Content },
            new Node("Shade", new(TopLeft, TopRight, Top, new(0, -117), new(0, 48))) { new Image("Skin/DepthTop") },
            new Node("Deep", new(BottomLeft, BottomRight, Bottom, default, new(0, 72))) { new Image("Skin/Depth") });
    }

    [Template("Stages/Leagues")]
    static Node Sample() => Stage.Menu(GarageStages.SetOut, menu => menu.Open<UnlockItemSceneMgr>());
}
