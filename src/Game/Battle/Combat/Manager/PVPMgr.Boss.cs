namespace Korvane;

/// <summary>The clan's boss lies in the middle of the sea, and the player comes from one of its corners. No server takes part.</summary>
public partial class PVPMgr
{
    const float Off = 200, Spread = 50;

    void BringBoss()
    {
        MyShipControl = Make(TakePart(GameData.MyPlayerInfo!.NowShip));
        Ships.Add(Info.MyInfo.Id, MyShipControl);
        MyShipControl.Node.Add(new BossShip());
        if (MyShipControl.Cap is { } captain) captain.Node.Active = false;
        MyShipControl.Node.Position = new(Aside(), 0, Aside());
        MyShipControl.Node.LookAt(default);
        Node.Parent!.Add(MyShipControl.Node);

        var boss = Resources.Load("Ships/Dahe")!;
        boss.Get<ShipBoss>().Init(Config.boss_config.Row, MyShipControl);
        Node.Parent.Add(boss);

        static float Aside() => (GameRandom.Chance(0.5f) ? 1 : -1) * (Off + GameRandom.Range(0, Spread));
    }

    /// <summary>As the player sails, with one of his ships.</summary>
    protected static PVPPlayer TakePart(int shipId)
    {
        var me = GameData.MyPlayerInfo!;
        var ship = GameData.AllShips[shipId];
        var own = new PVPPlayer
        {
            Id = me.Id, Name = me.Name, Score = me.Score, BestScore = me.BestScore, Region = me.Region, Lv = me.Lv, TeamID = 1, PosIdx = 1,
            ShipCfgId = shipId, ShipLv = ship.Lv, ShipGrade = ship.Grade, IsArmorActived = ship.ArmorActived,
            ShipArmorSkin = ship.Skins[0], ShipCannonSkin = ship.Skins[1], ShipSailSkin = ship.Skins[2], ShipHornsSkin = ship.Skins[3],
            CoatingId = ship.CoatingId > 0 && ship.CoatingOverTime > GameData.Now ? ship.CoatingId : 0,
            CaptainCfgId = me.NowCaptain, CaptainLv = GameData.AllCaptains[me.NowCaptain].Lv,
        };
        Info.AddPlayer(own);
        return Info.MyInfo = own;
    }
}
