namespace Korvane;

/// <summary>Ships come in, and a player who was away finds them as they are.</summary>
public partial class PVPMgr
{
    /// <summary>Whether places may be reported: not before the ships stand where they belong.</summary>
    public bool CanSyncTrans { get; private set; }

    /// <summary>Brings a participant's ship to its place of departure.</summary>
    protected ShipControl Bring(PVPPlayer player)
    {
        if (GameConfig.HideBattleUI) player.Region = "NAN";
        var ship = Make(player);
        (ship.Node.Position, ship.Node.Rotation) = (Info.BirthPos[player.TeamID][player.PosIdx], Info.BirthRot[player.TeamID][player.PosIdx]);
        if (player.Id == GameData.MyPlayerInfo?.Id) MyShipControl = ship;
        Ships.Add(player.Id, ship);
        Node.Parent!.Add(ship.Node);
        return ship;
    }

    /// <summary>The player's ship alone, and no server knows of it: so a lesson begins.</summary>
    void BringAlone(int ship, int captain)
    {
        var (me, own) = (GameData.MyPlayerInfo!, GameData.AllShips[ship]);
        Info.MyInfo = new PVPPlayer
        {
            Id = me.Id, Name = me.Name, Score = me.Score, Region = me.Region, Lv = me.Lv, ClanTag = me.ClanTag, ClanName = me.ClanName, ClanIcon = me.ClanIcon,
            ShipCfgId = ship, ShipLv = own.Lv, ShipGrade = own.Grade, CaptainCfgId = captain, CaptainLv = 1, TeamID = 1, PosIdx = 1,
        };
        MyShipControl = Make(Info.MyInfo);
        Ships.Add(me.Id, MyShipControl);
        Node.Parent!.Add(MyShipControl.Node);
    }

    static ShipControl Make(PVPPlayer player)
    {
        var ship = ShipResources.ShipIns(player.ShipCfgId)!.Get<ShipControl>();
        ship.Info = player;
        ship.InitInfo();
        return ship;
    }

    async Routine IDealReconnect()
    {
        await Wait.Frame;
        PlaceShips();
        // All this is from before the scene was loaded. If the battle runs by now he asks once more: a bot has sailed his ship, and some were sunk or frozen.
        if (Info.RoomID == 0 || Info.BeginTime > Time.Real) RestoreShips();
        else if (PVPClient.Ins is { Connected: true } server) _reconnect = Run(IEnter(server));
    }

    /// <summary>Gives the ships what <see cref="BattleInfo"/> knows of a battle that ran before the player came in. From now on he tells where his is.</summary>
    void RestoreShips()
    {
        foreach (var ship in Ships.Values)
        {
            long id = ship.Info.Id;
            if (Info.ReConnTorpedoIds.TryGetValue(id, out int torpedo)) ship.TorpedoIdBegin = torpedo;
            if (SecondsLeft(Info.ReConnFrozenDurs, id) is > 0 and var ice)
            {
                ship.FrozenDur = ice;
                ship.ShowFrozen();
                if (ship == MyShipControl) BattleUI.Ins?.ShowUnfreez(ice);
            }
            if (SecondsLeft(Info.ReConnSealDurs, id) is > 0 and var seal)
            {
                ship.BeSealDur = ship.MaxBeSealDur = seal;
                ship.ShowSealed();
            }
            if (SecondsLeft(Info.ReConnInvisibleDurs, id) is > 0 and var hidden && ship.Cap is Captain09) ship.SkillInvisible(hidden, ship.CapRd!.Sp2[ship.Info.CaptainLv]);
            foreach (var (item, times) in Info.ItemCds)
                if (SecondsLeft(times, id) is > 0 and var left) ship.PickItem(item, left);
        }
        CanSyncTrans = true;
    }

    /// <summary>Puts them where the server last saw them. A new ship that nobody has sailed yet it hasn't seen.</summary>
    void PlaceShips()
    {
        foreach (var ship in Ships.Values)
        {
            if (Info.ReConnTrans.Remove(ship.Info.Id, out var trans)) ship.InitPos(new(trans.PosX, 0, trans.PosZ), Angles.Turned(trans.RotateY));
            else ship.GoToStart();
        }
        if (CameraCenter.Ins is { } view) view.Node.Heading = MyShipControl.Node.Heading;
    }

    /// <summary>Rounded up, as the server counts in whole seconds.</summary>
    int SecondsLeft(Dictionary<long, DateTime> ends, long id) =>
        ends.TryGetValue(id, out var end) ? Math.Max(0, (int)Math.Ceiling((end - Time.Wall.GetLocalNow().DateTime).TotalSeconds)) : 0;
}
