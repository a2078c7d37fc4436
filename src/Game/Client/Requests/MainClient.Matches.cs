using Msg;

namespace Korvane;

/// <summary>Into a battle, and what has become of it.</summary>
public sealed partial class MainClient
{
    /// <summary>Battles whose results he has seen. Where the server hasn't heard of it, since the line was cut just then, it tells of them again.</summary>
    readonly HashSet<long> _seen = [];

    /// <summary>Ends when the server has brought a match together; the way there is in <see cref="GameData"/> then.</summary>
    public async Routine JoinMatch(int mode) => await DoRequest<JoinMatchA>(new JoinMatchR { Mode = mode }, a =>
    {
        GoTo(a.PvpHost, a.PvpPort, a.Mode, a.MapId, a.RoomId);
        GameData.IsModeGuide = a.NeedGuide;
    }, isPatient: true);

    /// <summary>The match of the new player's training.</summary>
    public async Routine JoinTrainingMatch() => await DoRequest<JoinNewFightMatchA>(new JoinNewFightMatchR(), a =>
        GoTo(a.PvpHost, a.PvpPort, a.Mode, a.MapId, a.RoomId));

    /// <summary>A training battle with a ship and a captain of the player's choice.</summary>
    public async Routine BeginTraining(int shipId, int captainId)
    {
        var a = await DoRequest<BeginTrainingA>(new BeginTrainingR { ShipId = shipId, CaptainId = captainId });
        GoTo(a.PvpHost, a.PvpPort, a.Mode, a.MapId, a.RoomId);
        GameData.SetBattleKind(chosenTraining: true);
    }

    public async Routine<CancelBattleA.Types.Rlt> CancelBattle(long playerId, long roomId) =>
        (await DoRequest<CancelBattleA>(new CancelBattleR { PlayerId = playerId, RoomId = roomId })).Rlt;

    /// <summary>Whether a battle is still waiting for the player; the way there is in <see cref="GameData"/> then.</summary>
    public async Routine<bool> InBattle()
    {
        bool isWaiting = false;
        await DoRequest<InBattleA>(new InBattleR(), a =>
        {
            SetTarget(a.PvpHost, a.PvpPort, a.Mode, a.MapId, a.RoomId);
            GameData.IsModeGuide = a.NeedGuide;
            isWaiting = a.RoomId != 0 && !GameData.BadRooms.Contains(a.RoomId);
        });
        if (!isWaiting) return false;
        GameData.IsReconnectBattle = true;
        PlayerActionToS(PlayAcionType.ReLoginInBattle);
        return true;
    }

    /// <summary>Whether a battle has ended without the player, and waits to be shown; its result is in <see cref="GameData"/> then.</summary>
    public async Routine<bool> HasResult()
    {
        if (await CheckGameOver() is not { Mgo.IsTraining: false, Players.Count: > 0 } result) return false;
        GameData.SetBattleKind();
        GameData.GameOverDataTmp = result;
        GameData.IsReconnectBattle = false;
        return true;
    }

    /// <summary>The result of a battle that ended without this client; without <c>Mgo</c> there is none.</summary>
    public async Routine<CheckGameOverA> CheckGameOver()
    {
        long[] seen = [.. _seen];       // what he sees meanwhile the server hears of in time
        var a = await DoRequest<CheckGameOverA>(new CheckGameOverR());
        if (a.Mgo is not { } result || !seen.Contains(result.RoomId)) return a;
        SendCheckGameOverN(result);
        return new CheckGameOverA();
    }

    /// <summary>Tells the server that the player has seen the result.</summary>
    public void SendCheckGameOverN(GameOver result)
    {
        if (result.RoomId != 0) _seen.Add(result.RoomId);
        Send(new CheckGameOverN());
    }

    /// <summary>The way to a new battle.</summary>
    static void GoTo(string host, int port, int mode, int map, long room)
    {
        SetTarget(host, port, mode, map, room);
        GameData.IsReconnectBattle = false;
    }

    static void SetTarget(string host, int port, int mode, int map, long room)
    {
        (GameData.PVPServerHost, GameData.PVPServerPort) = (host, port);
        (GameData.Mode, GameData.MapID, GameData.RoomID) = (mode, map, room);
    }
}
