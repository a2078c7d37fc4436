using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>Long roads of some stars each, and how much of all of them is behind the player.</summary>
public sealed class AchievementSceneMgr : BaseDialog, IDraws, ISingle<AchievementSceneMgr>
{
    List<AchType> _order = [];

    public static AchievementSceneMgr? Ins => ISingle<AchievementSceneMgr>.Ins;

    /// <summary>Lines the medals up; the last one counts them all.</summary>
    public required Node Content { get; init; }
    public required Node Sum { get; init; }
    public required Image SumRing { get; init; }
    public required Text AchiProgreeText { get; init; }
    public required LanguageLabel StarsText { get; init; }

    /// <summary>What can be taken comes first, what is complete last. It stays so while the screen is open.</summary>
    internal static IEnumerable<Achievement> Sorted(IEnumerable<Achievement> achievements) =>
        achievements.Where(achievement => AchievementItemUI.RowOf(achievement) != null)
            .OrderBy(AchievementItemUI.IsComplete).ThenByDescending(AchievementItemUI.CanReceive).ThenBy(achievement => achievement.AchId);

    public void Draw()
    {
        if (_order.Count != GameData.Achs.Count) Sort();
        foreach (var (i, kind) in _order.Index()) Content.Children[i].Get<AchievementItemUI>().Show(GameData.Achs[kind]);
        int progress = GameData.GetAchiProgress();
        (SumRing.Fill, AchiProgreeText.Content) = (progress / 100f, $"{progress}%");
        StarsText.UpdateParams($"{GameData.Achs.Values.Sum(achievement => achievement.Star)}", $"{Config.achievement.All.Sum(row => row.Condition.Count - 1)}");
    }

    public void Close() => CloseAnim("ButtonOff");

    void Sort()
    {
        _order = [.. Sorted(GameData.Achs.Values).Select(achievement => achievement.AchId)];
        while (Content.Children.Length - 1 < _order.Count) Content.Add(AchievementItemUI.Build());
        Sum.ToFront();
    }

    [Template("Scenes/AchievementPanel")]
    static Node Build()
    {
        AchievementSceneMgr screen = null!;
        var sum = new Node("Sum", Box(444, 435));
        screen = new AchievementSceneMgr
        {
            Content = new Node("Content", new(TopLeft, TopRight, Top, default, new(-12, 0))) { new Stack { Lanes = 4, Spacing = 24, Before = 6, After = 6 }, sum }, Sum = sum,
            SumRing = new Image("Skin/RingGold") { FillKind = FillKind.Radial }, AchiProgreeText = new Text(Lettering.Heading.At(80)),
            StarsText = new LanguageLabel { Value = "[[achievement_stars]]" },
        };
        sum.Add((Node[])
        [
            Widgets.Picture("Card", Fill, "Skin/Quality2"),
            new Node("Ring", Box(300, 300).At(0, 36))
            {
                new Image("Skin/Ring"), new Node("Filling", Fill) { screen.SumRing }, new Node("Percent", Inset(48, 90, 48, 90)) { screen.AchiProgreeText },
            },
            Widgets.Label("Stars", new(BottomLeft, BottomRight, Bottom, new(0, 24), new(-48, 54)), screen.StarsText, Lettering.Title.At(36)),
        ]);
        return Widgets.Screen(screen, "[[achievement_title]]", screen.Close, null,
            new Node("Medals", Area(30, 144, 1860, 912, Middle)) { new ScrollView(), screen.Content });
    }
}
