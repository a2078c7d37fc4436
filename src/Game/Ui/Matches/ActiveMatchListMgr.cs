using static Engine.Place;

namespace Korvane;

/// <summary>The event matches come sailing by, each under its own sail; the one that has something to give comes first.</summary>
public sealed class ActiveMatchListMgr : Component, ISingle<ActiveMatchListMgr>
{
    const float Pitch = 375, Widest = 1920;

    public static ActiveMatchListMgr? Ins => ISingle<ActiveMatchListMgr>.Ins;

    public IReadOnlyList<MyActiveMatchInfo> Matches { get; private set; } = [];

    public required ListView ListView { get; init; }
    public required Node NoneText { get; init; }

    /// <summary>Few of them lie in the middle.</summary>
    void Draw()
    {
        Matches = [.. EventMatch.Sorted(GameData.ActiveMatchList)];
        ListView.Node.Width = Math.Min(Widest, Math.Max(1, Matches.Count) * Pitch);
        ListView.Show(Matches.Count);
        NoneText.Active = Matches.Count == 0;
    }

    [Template("Scenes/ActiveMatchListPanel")]
    static Node Build()
    {
        var list = new ActiveMatchListMgr
        {
            ListView = new ListView { Cell = ActiveMatchItemUI.Build, Spacing = 0, Sideways = true },
            NoneText = Widgets.Words("NoneText", Box(1200, 160), "[[no_has_active]]", Lettering.Heading.At(48)),
        };
        return Widgets.Screen(list, "[[home_events]]", () => MenuMgr.Ins!.Close(list), new ScreenFrame { Scenery = _ => OpenSea.Sky(3), HasVeil = false },
            new Node("Following") { new Follows(list.Draw) { Interval = 1 } },
            new Node("List", new(Bottom, Top, Middle, new(0, -60), new(Widest, -120))) { list.ListView }, list.NoneText,
            Widgets.Picture("Wave", new(BottomLeft, BottomRight, Bottom, default, new(0, 110)), "Skin/MatchWave"));
    }
}
