namespace Korvane;

/// <summary>Stars of both teams; in the middle the player's own, and the countdown of the side that has enough.</summary>
public sealed partial class StarBattleUI : ModePlate
{
    Number _mine, _left;

    static Config.mode5_config.Types.Record Rules => Config.mode5_config.Row;

    public required StarHold Self { get; init; }
    public required StarHold Enemy { get; init; }

    /// <summary>A star with the player's own number. It makes room for <see cref="LastSecond"/>.</summary>
    public required Node MidIcon { get; init; }

    public required Node LastSecond { get; init; }

    public required Text MyHoldTxt { get; init; }
    public required Text LastSecondTxt { get; init; }

    /// <summary>Runs out with it, in the colour of the side that leads.</summary>
    public required Image LastSecondRing { get; init; }

    /// <summary>What it is all about, until the battle begins, for who does not know it yet.</summary>
    public required Sentence Tips { get; init; }

    public override void PrepareEnd()
    {
        Tips.Node.Active = false;
        // The result may overtake the last tick of the countdown.
        if (BattleInfo.Ins.EndTime <= 1) BattleInfo.Ins.EndTime = 0;
    }

    public override Routine PresentEnd(bool isWon, Msg.GameOver result) => PresentScore(Self.HoldTxt, Enemy.HoldTxt, isWon, result);

    protected override void OnStarted()
    {
        Tips.Say(GameData.IsModeGuide ? "[[battle_mode5_des]]" : "");
        Show();
    }

    protected override void OnFrame()
    {
        if (Tips.Node.Active && BattleInfo.Ins.BeginTime - Time.Real < 1) Tips.Node.Active = false;
        Show();
    }

    void Show()
    {
        var info = BattleInfo.Ins;
        int own = info.CarriedBy(info.MyInfo.TeamID), others = info.CarriedBy(3 - info.MyInfo.TeamID);
        _mine.Write(MyHoldTxt, info.Carried.GetValueOrDefault(info.MyInfo.Id));
        Self.CheckProgress(own, Rules.TeamFull);
        Enemy.CheckProgress(others, Rules.TeamFull);

        Self.Light.Active = own > others && own >= Rules.TeamFull;
        Enemy.Light.Active = others > own && others >= Rules.TeamFull;
        bool isRunning = Self.Light.Active || Enemy.Light.Active;
        LastSecond.Active = isRunning;
        (MidIcon.Scale, MidIcon.AnchoredY) = isRunning ? (0.55f, -62) : (1, 4);
        if (!isRunning || info.EndTime is not { } left) return;
        _left.Write(LastSecondTxt, (int)MathF.Ceiling(left));
        (LastSecondRing.Fill, LastSecondRing.Color) = (left / Rules.LastSecond, Self.Light.Active ? Palette.Own : Palette.Enemy);
    }
}
