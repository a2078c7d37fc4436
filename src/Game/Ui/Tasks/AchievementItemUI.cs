using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>One achievement: its stars, and how far the next one is.</summary>
public sealed class AchievementItemUI : Component
{
    const int MostStars = 5;

    static readonly string[] _icons = ["gift", "", "garage", "battle", "sunk", "crown", "clan"];

    Achievement _achievement = new();

    public required Image Icon { get; init; }
    public required Node Glow { get; init; }
    public required Image[] Stars { get; init; }
    public required LanguageLabel Content { get; init; }

    /// <summary>Until the next star is reached; then the button takes its place.</summary>
    public required Node ProgressBg { get; init; }
    public required Image ProgressImage { get; init; }
    public required Text ProgressText { get; init; }
    public required Text RewardText { get; init; }
    public required Node ReceiveBtn { get; init; }
    public required Text BtnText { get; init; }
    public required Node CompletedText { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    internal static Config.achievement.Types.Record? RowOf(Achievement achievement) => Config.achievement.Find((int)achievement.AchId);

    internal static bool IsComplete(Achievement achievement) => achievement.Star >= RowOf(achievement)!.Condition.Count - 1;

    internal static bool CanReceive(Achievement achievement) =>
        !IsComplete(achievement) && Due.ProgressOf(achievement.AchId) >= RowOf(achievement)!.Condition[achievement.Star + 1];

    public void Show(Achievement achievement)
    {
        _achievement = achievement;
        var row = RowOf(achievement)!;
        bool isComplete = IsComplete(achievement), isReached = CanReceive(achievement);
        int next = isComplete ? achievement.Star : achievement.Star + 1, have = Due.ProgressOf(achievement.AchId);
        Icon.Sprite = achievement.AchId == AchType.AtArena ? MenuMgr.GetRankSprsSpr(Math.Max(1, have) - 1) : "Icon/" + _icons[Math.Clamp((int)achievement.AchId, 1, _icons.Length) - 1];
        Content.Value = $"[[achievement_content{(int)achievement.AchId}]]";
        Content.UpdateParams(LanguagesTool.Number(row.Condition[next]));
        RewardText.Content = BtnText.Content = LanguagesTool.Number(row.Gem[next]);
        for (int i = 0; i < Stars.Length; i++)
        {
            Stars[i].Node.Active = i < row.Condition.Count - 1;
            Stars[i].Sprite = i < achievement.Star ? "Icon/star" : "Icon/star-empty";
        }
        (CompletedText.Active, ReceiveBtn.Active, ProgressBg.Active, Glow.Active) = (isComplete, isReached, !isComplete && !isReached, isReached);
        ProgressImage.Fill = Math.Min(1, have / (float)Math.Max(1, row.Condition[next]));
        ProgressText.Content = $"{LanguagesTool.Number(have)} / {LanguagesTool.Number(row.Condition[next])}";
    }

    void Receive()
    {
        SoundMgr.Play("ButtonOn");
        Run(IReceive());
    }

    async Routine IReceive()
    {
        int had = _achievement.Star;
        var rlt = await Menu.Busy(MainClient.Ins!.AchievementFinish((int)_achievement.AchId));
        if (rlt != AchievementFinishA.Types.Rlt.Success)
        {
            Menu.ShowPromptDialog($"{rlt}", 1);
            return;
        }
        Menu.AnimationGetDiamond(Icon.Node, 0, toC: false);
        if (had < Stars.Length) Play(Appear(Stars[had].Node));
    }

    static async Routine Appear(Node star)
    {
        star.Scale = 0.2f;
        await star.ScaleTo(1.4f, 0.3f);
        await star.ScaleTo(0.9f, 0.15f);
        await star.ScaleTo(1, 0.15f);
    }

    public static Node Build()
    {
        AchievementItemUI item = null!;
        Text reward = new(Lettering.Number), gems = new(Lettering.Button);
        Image[] stars = [.. Enumerable.Range(0, MostStars).Select(_ => new Image())];
        item = new AchievementItemUI
        {
            Icon = new Image(), Glow = Widgets.Picture("Glow", Box(330, 330).On(Top).At(0, 39), "Skin/Glow"), Stars = stars,
            Content = new LanguageLabel(), ProgressBg = new Node("ProgressBg", new(BottomLeft, BottomRight, Bottom, new(0, 24), new(-72, 72))),
            ProgressImage = new Image(), ProgressText = new Text(Lettering.Number), RewardText = reward, BtnText = gems,
            ReceiveBtn = Widgets.Pressed("ReceiveBtn", new(BottomLeft, BottomRight, Bottom, new(0, 24), new(-72, 72)), "Skin/ButtonAction", Widgets.On(() => item.Receive()),
                Widgets.Price("Gems", Inset(12, 4, 12, 2), gems, "gems", 42)),
            CompletedText = Widgets.Icon("Completed", Box(78, 78).On(Bottom).At(0, 18), "check"),
        };
        item.ProgressBg.Add(Widgets.Bar("Bar", new(Left, Right, Left, default, new(-126, 36)), item.ProgressImage, "Gold", figure: item.ProgressText));
        item.ProgressBg.Add(Widgets.Price("Reward", Box(114, 72).On(Right), reward, "gems", 32));
        return new Node("Achievement", Box(444, 435))
        {
            item, new Image("Skin/Plate"), item.Glow,
            new Node("Icon", Box(168, 168).On(Top).At(0, -42)) { item.Icon },
            new Node("Stars", Box(262, 60).On(Top).At(0, -210))
            {
                stars.Select((star, i) => new Node($"Star{i + 1}", Box(54, 54).On(Left).At(i * 52, 5 - Math.Abs(i - 2) * -5)) { star }).ToArray(),
            },
            Widgets.Label("Content", new(TopLeft, TopRight, Top, new(0, -276), new(-36, 46)), item.Content, Lettering.Title.At(32)),
            item.ProgressBg, item.ReceiveBtn, item.CompletedText,
        };
    }
}
