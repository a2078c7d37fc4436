namespace Korvane;

/// <summary>What the battle is that is prepared. The menu says so right after it has opened the screen; else it is a normal one.</summary>
public sealed partial class BattleReadySceneMgr
{
    const string ReadyText = "[[ready]]";

    /// <summary>True for events and the clan's boss too.</summary>
    public bool FromMenu { get; private set; } = true;

    public bool FromBoss { get; private set; }
    public bool FromTeam { get; private set; }
    public bool FromPve { get; private set; }
    public bool FromTraining { get; private set; }

    /// <summary>The player opens the clan's room himself.</summary>
    public bool IsSelfCreate { get; private set; }

    /// <summary>The clan's room that waits for him, or 0.</summary>
    public long RoomId { get; private set; }

    public MyActiveMatchInfo? ActiveMatchInfo { get; private set; }

    public void FromTrainingIn() => (FromMenu, FromTraining) = (false, true);
    public void FromPveIn() => (FromMenu, FromPve) = (false, true);

    public void FromTeamIn()
    {
        (FromMenu, FromTeam) = (false, true);
        FightText.Value = ReadyText;
    }

    public void FromGuildBoss()
    {
        FromBoss = true;
        CountDown(GameData.MyPlayerInfo!.ClanBossRemainingTime);
    }

    public void FromActiveMatch(MyActiveMatchInfo match)
    {
        ActiveMatchInfo = match;
        CountDown(match.CurEndTime);
    }

    public void FromGuild(bool isSelfCreate)
    {
        (FromMenu, IsSelfCreate, RoomId) = (false, isSelfCreate, GameData.ClanMatchRoomId);
        FightText.Value = ReadyText;
        Node.Get("Head/Back").Active = isSelfCreate;
        if (GameData.ClanMatchRooms.TryGetValue(RoomId, out var room)) CountDown(room.End);
        else if (RoomId == 0 && GameData.ClanEvent is { } match) CountDown(match.CurEndTime);
        Run(CloseWhenShut());
    }

    void CountDown(DateTimeOffset end)
    {
        RemainingTime.Node.Parent!.Active = true;
        RemainingTime.End = end;
        Run(CloseWhenOver());
    }

    async Routine CloseWhenOver()
    {
        await Wait.Until(() => RemainingTime.Seconds == 0);
        Close();
    }

    /// <summary>He has been expelled, or the room has ended while his line was lost.</summary>
    async Routine CloseWhenShut()
    {
        await Wait.Until(() => GameData.MyPlayerInfo!.ClanTag == "" || RoomId != 0 && !GameData.ClanMatchRooms.ContainsKey(RoomId));
        Close();
    }
}
