using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>A reward on its stake, and the score that leads there.</summary>
public sealed class NewPlayerScoreItemUI : Component, ICell
{
    const float Width = 291;

    Config.new_player_score.Types.Record? _row;

    public required PrizeCard Gift { get; init; }
    public required Node Light { get; init; }
    public required Text NeedScore { get; init; }

    /// <summary>The way from the middle to the one before, and on to the middle of the next.</summary>
    public required Image Progress1 { get; init; }
    public required Image Progress2 { get; init; }
    public required Node ProgressBg2 { get; init; }
    public required Node Btn { get; init; }

    /// <summary>The player's captain walks as far as his score.</summary>
    public required Image Here { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    /// <summary>How far a score has come on both halves of a step's way.</summary>
    /// <param name="before">The score of the step before; null for the first one.</param>
    /// <param name="next">Of the next; null for the last one.</param>
    internal static (float To, float On) Way(int score, int? before, int need, int? next)
    {
        float from = before == null ? 0 : (before.Value + need) / 2;
        float to = Part(score, from, need);
        if (next == null || score <= need) return (to, 0);
        return (to, Part(score, before == null ? 0 : need, (need + next.Value) / 2));
    }

    public void ScrollCellIndex(int idx)
    {
        var rows = Config.new_player_score.All;
        var row = _row = rows[idx];
        int best = GameData.MyPlayerInfo!.BestScore, taken = GameData.NewPlayerScoreReceiveIndex;
        bool isDue = idx == taken && best >= row.NeedScore;
        (Gift.Prize, Gift.IsTaken, Light.Active, Btn.Active) = (Prize.Of(row), idx < taken, isDue, isDue);
        (NeedScore.Content, NeedScore.Color) = (LanguagesTool.Number(row.NeedScore), best >= row.NeedScore ? Palette.Gold : Palette.Parchment);
        (Progress1.Fill, Progress2.Fill) = Way(best, idx == 0 ? null : rows[idx - 1].NeedScore, row.NeedScore, idx + 1 < rows.Count ? rows[idx + 1].NeedScore : null);
        ProgressBg2.Active = idx + 1 < rows.Count;
        Here.Node.Active = idx == 0 ? Progress2.Fill < 1 : Progress1.Fill > 0 && (Progress2.Fill < 1 || idx + 1 == rows.Count);
        Here.Node.AnchoredX = Width / 2 * (Progress1.Fill + Progress2.Fill);
        Here.Sprite = ShipResources.GetCaptainSprById(GameData.MyPlayerInfo.NowCaptain);
        var stand = Gift.Node;
        stand.StopTweens();
        stand.Scale = 1;
        if (isDue) _ = stand.ScaleTo(1.06f, 0.4f).Looping(Loop.PingPong);
    }

    static float Part(int score, float from, float to) => to <= from ? score >= to ? 1 : 0 : Math.Clamp((score - from) / (to - from), 0, 1);

    void OnClick()
    {
        SoundMgr.Play("ButtonOn");
        Run(IReceive());
    }

    async Routine IReceive()
    {
        CardResourceMgr.Ins!.ClearCards();
        var rlt = await Menu.Busy(MainClient.Ins!.ReceiveNewPlayerScoreReward(_row!.Id));
        if (rlt == ReceiveNewPlayerScoreRewardA.Types.Rlt.Success) Gift.Present();
        else Menu.ShowTips($"{rlt}");
    }

    public static Node Build()
    {
        NewPlayerScoreItemUI item = null!;
        var card = PrizeInfo.Card("Gift", Spot(34, 24, 222, 264), out var gift);
        item = new NewPlayerScoreItemUI
        {
            Gift = gift, Light = Widgets.Picture("Light", Spot(34, 24, 222, 264), "Skin/Chosen"), NeedScore = new Text(Lettering.Number),
            Here = new Image(), Progress1 = Line(), Progress2 = Line(), ProgressBg2 = new Node("ProgressBg2", Spot(Width / 2, 666, Width / 2, 24)),
            Btn = Widgets.TextButton("Btn", Spot(34, 396, 222, 96), "[[receive]]", Widgets.On(() => item.OnClick()), "Action", size: 48),
        };
        item.ProgressBg2.Add((Node[])[Track(), new Node("On", Fill) { item.Progress2 }]);
        return new Node("Step", Box(Width, 750).On(Left))
        {
            item, Widgets.Picture("Stake", Spot(91, 270, 108, 264), "Skin/ScoreStake"), item.Light, card,
            new Node("ScoreBg", Spot(46, 306, 198, 66)) { new Image("Skin/ScorePlank"), Widgets.Price("Score", Inset(6, 4, 6, 4), item.NeedScore, "score-cup", 40) },
            new Node("Progress", Spot(0, 666, Width / 2, 24)) { Track(), new Node("To", Fill) { item.Progress1 } }, item.ProgressBg2,
            Widgets.Picture("Stone", Spot(Width / 2 - 24, 654, 48, 48), "Skin/StoneNow"),
            new Node("Here", Box(168, 216).On(BottomLeft).Around(Bottom).At(0, 54)) { item.Here }, item.Btn,
        };
    }

    static Image Line() => new() { Color = Palette.Gold };

    static Node Track() => new("Track", Fill) { new Image { Color = Palette.Wood with { A = 0.5f } } };
}
