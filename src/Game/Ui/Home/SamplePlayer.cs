namespace Korvane;

/// <summary>Somebody to look at screens with: a player who has come some way, or one who has just begun.</summary>
static class SamplePlayer
{
    public const long Id = 1_234_567;

    /// <summary>Ships that he has built by now.</summary>
    static readonly int[] _fleet = [1, 2, 3, 5, 6];

    public static void SetOut()
    {
        Begin(new MyPlayer
        {
            Id = Id, Name = "Juniper", Region = "GB", Lv = 12, Score = 486, BestScore = 512, Gold = 12_480, Gem = 345, NowShip = 5, NowCaptain = 1,
            FightTimes = 300, WinTimes = 214, MvpTimes = 41, Exp = 1111, TranningProgress = 4, AdGemRemainingTimes = 3, ShowAdPromotion = true, IsNewBattle = true, ClanTag = "TIDE", ClanName = "Lantern Watch", ClanJob = Msg.ClanJob.Member, ClanIcon = 12, ClanLv = 3,
        });
        (GameData.AllShips[5].Lv, GameData.AllShips[5].Grade, GameData.AllCaptains[1].Lv) = (12, 3, 8);
        GameData.CurAdventure = new() { Id = 15, Progress = 3 };
        GameData.MyPlayerInfo!.ClanBossRemainingTime = GameData.TimeIn(18_760);
        foreach (var ship in GameData.AllShips.Values) (ship.Builded, ship.IsLoked) = (_fleet.Contains(ship.CfgId), true);
        (GameData.AllShips[1].ArmorPices, GameData.AllShips[1].IsLoked2, GameData.AllCaptains[5].IsLoked) = (500, false, false);
        GameData.ShopPromotionList[1] = new Msg.ShopPromotion { Index = 1, PromotionType = Msg.PromotionType.PtParts, Param = 9, State = "0" };
        GameData.ShopPromotionRefreshTimes[1] = GameData.TimeIn(52_329);
        GameData.HasNewWorldMessage = true;
        Put(3, 3, ChestStates.Unlocking, 0, isMvp: true);
        Put(2, 2, ChestStates.Unlocking, 8040);
        Put(1, 1, ChestStates.Locked, 3600);
    }

    public static void BeginAnew()
    {
        Begin(new MyPlayer { Id = 7, Name = "Juniper", Region = "GB", Lv = 1, Score = 24, BestScore = 24, Gold = 160, Gem = 50, NowShip = 1, NowCaptain = 1, FightTimes = 1, TranningProgress = 1 });
        foreach (var ship in GameData.AllShips.Values) (ship.Builded, ship.IsLoked) = (ship.CfgId == 1, true);
        Put(1, 1, ChestStates.Locked, 3600);
    }

    /// <summary>Puts a chest into the next free slot.</summary>
    /// <param name="kind">1 oak, 2 iron, 3 brass.</param>
    public static MyChest Put(int kind, int quality, int state, int seconds, bool isMvp = false)
    {
        int slot = GameData.BattleChests.Count + 1;
        return GameData.BattleChests[slot] = new MyChest
        {
            Idx = slot, BoxId = kind + 2, Quality = quality, Arena = 5, State = state, OpenTime = GameData.TimeIn(seconds), OpenNeed = seconds, Mvp = isMvp,
        };
    }

    static void Begin(MyPlayer player)
    {
        GameData.InitMain();
        (GameData.MyPlayerInfo, GameData.CurAdventure) = (player, new() { Id = 1 });
        player.SeasonEndTime = player.LimitHookTime = GameData.TimeIn(1_000_000);
        player.CrewFreeTime4Gem = player.CrewFreeTime4Gold = player.SeasonEndTime;
        player.HasReceivedAdPromotion = true;
        GameData.TaskRefreshTime = GameData.TimeIn(22_360);
        foreach (var ship in Config.ships.All)
        {
            var yard = Config.ship_cost.Of(ship.Quality);
            GameData.AllShips[ship.Id] = new MyShip { CfgId = ship.Id, Lv = yard.StartLv, Grade = yard.StartGrade, CaptainId = 1, IsLoked2 = true };
        }
        foreach (var captain in Config.captains.All) GameData.AllCaptains[captain.Id] = new MyCaptain { CfgId = captain.Id, Owned = captain.Id < 4, IsLoked = true, IsLoked2 = true };
    }
}
