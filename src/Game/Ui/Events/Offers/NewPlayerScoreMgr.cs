using static Engine.Place;

namespace Korvane;

/// <summary>A new player's first steps, in sand: his score leads him along the beach, and rewards stand by the way.</summary>
public sealed class NewPlayerScoreMgr : EventPanel, ISingle<NewPlayerScoreMgr>
{
    public static NewPlayerScoreMgr? Ins => ISingle<NewPlayerScoreMgr>.Ins;

    public required ListView ListView { get; init; }
    public required Countdown RemainingTime { get; init; }

    static int Steps => Config.new_player_score.All.Count;

    public override void Draw()
    {
        RemainingTime.End = GameData.NewPlayerScoreEndTime;
        ListView.Show(Steps);
    }

    /// <summary>The next one is in view.</summary>
    protected override void OnShown()
    {
        ListView.Count = Steps;
        ListView.Refill(Math.Max(0, GameData.NewPlayerScoreReceiveIndex - 1));
    }

    [Template("Scenes/NewPlayerScorePanel")]
    static Node Build()
    {
        var panel = new NewPlayerScoreMgr { ListView = new ListView { Cell = NewPlayerScoreItemUI.Build, Sideways = true }, RemainingTime = new Countdown() };
        var time = new Text(Lettering.Number);
        var timer = Widgets.Timer("RemainingTime", Spot(0, 0, 336, 60), time);
        time.Node.Add(panel.RemainingTime);
        return Frame("NewPlayerScorePanel", 1800, 888, panel,
            Widgets.Picture("Beach", Spot(0, 90, 1800, 798), "Skin/Beach"), timer,
            Widgets.Purse("Best", Spot(1560, 0, 240, 60), "score-cup", () => GameData.MyPlayerInfo!.BestScore),
            new Node("Steps", Spot(12, 114, 1776, 750)) { panel.ListView });
    }
}
