using Msg;

namespace Korvane;

/// <summary>What the client asks the battle server.</summary>
public sealed partial class PVPClient
{
    static readonly int[] _timedItems = [BattleItems.Powder, BattleItems.Speed, BattleItems.Loading];

    /// <summary>Enters the room. True if the server lets the player in; then <see cref="BattleInfo"/> holds the battle as it stands.</summary>
    public async Routine<bool> Ready() =>
        (await DoRequest<Begin>(new Ready { PlayerID = GameData.MyPlayerInfo!.Id }, Enter)).Ok;

    /// <summary>The score board.</summary>
    public async Routine<BattleRecordsA> BattleRecords() => await DoRequest<BattleRecordsA>(new BattleRecordsR());

    /// <summary>Takes a bot's seat, for a client without a player of its own.</summary>
    public async Routine AIH()
    {
        var seat = await DoRequest<AIHA>(new AIHR());
        (GameData.Mode, GameData.MapID, GameData.RoomID) = (seat.Mode, seat.MapId, seat.RoomId);
        GameData.MyPlayerInfo = new MyPlayer
        {
            Id = seat.Player.Id,
            Name = seat.Player.Name,
            Score = seat.Player.Score,
            Region = seat.Player.Region,
        };
    }

    void Enter(Begin begin)
    {
        if (!begin.Ok || !BattleInfo.Ins.Exists()) return;      // he may have left the battle's scenes meanwhile
        GameData.SubTime = GameData.Now.AddMilliseconds(-begin.ServerTime);

        var info = BattleInfo.Ins;
        info.RoomID = begin.RoomID;
        info.BeginTime = Time.Real + begin.BeginRemainSecond;
        info.UnlockTime = Time.Real + begin.UnlockRemainSecond;
        (info.Team1KillCout, info.Team2KillCout) = (begin.Team1Kill, begin.Team2Kill);
        (info.TeamKillNum[1], info.TeamKillNum[2]) = (begin.Team1Kill, begin.Team2Kill);
        info.ReConnMyRebirthTime = In(begin.Reborth);

        info.ClearPlayers();
        foreach (var player in begin.Players) info.AddPlayer(PVPPlayer.Parse(player));
        foreach (var trans in begin.AllTrans) info.ReConnTrans[trans.PlayerID] = trans;
        foreach (var torpedo in begin.AllTorpedoIds) info.ReConnTorpedoIds[torpedo.PlayerID] = torpedo.TorpedoIdB;
        TakeEffects(info, begin.AllReconInfo);
    }

    /// <summary>What still lies on the ships when a player comes back.</summary>
    void TakeEffects(BattleInfo info, IEnumerable<ReconInfo> effects)
    {
        foreach (int item in _timedItems) info.ItemCds.TryAdd(item, []);
        foreach (var effect in effects)
        {
            long id = effect.PlayerId;
            info.ReConnFrozenDurs[id] = In(effect.FrozenDurs);
            info.ReConnInvisibleDurs[id] = In(effect.InvisibleDurs);
            info.ReConnSealDurs[id] = In(effect.SealDurs);
            info.ItemCds[BattleItems.Powder][id] = In(effect.Item2Durs);
            info.ItemCds[BattleItems.Speed][id] = In(effect.Item3Durs);
            info.ItemCds[BattleItems.Loading][id] = In(effect.Item4Durs);
        }
    }

    static DateTime In(int seconds) => GameData.TimeIn(seconds).DateTime;
}
