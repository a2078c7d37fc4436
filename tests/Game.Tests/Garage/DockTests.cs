namespace Korvane.Tests;

/// <summary>A ship in the dock, without a server.</summary>
public sealed class DockTests : MenuFixture
{
    const int Falcon = 5, ToBuild = 4;

    public DockTests() => GarageStages.SetOut();

    static ShipsDetailSceneMgr Dock => ShipsDetailSceneMgr.Ins!;
    static ShipSkin OnStage => Dock.Get<ScreenFrame>().Stage!.Get<ShipStand>().Ship!.Get<ShipSkin>();

    [Theory]
    [InlineData(10, true, 2, true, ShipState.Locked)]         // a league too high, even for a ship that he has
    [InlineData(1, false, 2, false, ShipState.NotBuilt)]
    [InlineData(1, true, 20, false, ShipState.Complete)]
    [InlineData(1, true, 2, true, ShipState.GradeUp)]
    [InlineData(1, true, 2, false, ShipState.Modules)]
    public void What_comes_next_for_a_ship(int league, bool isBuilt, int grade, bool isRaised, ShipState state)
    {
        int id = Config.ships.All.First(row => league == 1 ? row.UnlockArena == 1 : row.UnlockArena > 6).Id;
        var ship = new MyShip { CfgId = id, Builded = isBuilt, Grade = grade, ArmorActived = isRaised, CannonActived = isRaised, TorpedoActived = isRaised, RamActived = isRaised };
        Assert.Equal(state, new ShipPlan(ship).State);
    }

    /// <summary>What a league has opened stays open in a lower one.</summary>
    [Theory]
    [InlineData(0, 5000, true)]
    [InlineData(5000, 0, false)]
    public void Daily_pieces_are_sold_by_the_best_score(int score, int best, bool isSold)
    {
        (GameData.MyPlayerInfo!.Score, GameData.MyPlayerInfo.BestScore) = (score, best);
        Assert.Equal(isSold, new ShipPlan(new MyShip { CfgId = 1, Builded = true, Lv = 1, Grade = 2 }).SellsDailyParts);
    }

    /// <summary>A raised module gives part of the next grade, and the grade the rest.</summary>
    [Fact]
    public void Modules_and_grade_together_give_what_the_next_grade_is_worth()
    {
        var ship = new MyShip { CfgId = Falcon, Lv = 12, Grade = 3 };
        var better = new MyShip { CfgId = Falcon, Lv = 12, Grade = 4 };
        foreach (var module in ShipPlan.Modules)
            Assert.Equal(new ShipPlan(better).Value(module), new ShipPlan(ship).Value(module) + new ShipPlan(ship).ModuleGain(module) + new ShipPlan(ship).GradeGain(module));
    }

    [Fact]
    public void A_bottle_fills_the_bar_level_by_level()
    {
        var ship = Open();
        (ship.Lv, ship.Exp) = (14, Config.ships_exp.Of(14).Exp + 30);
        Dock.Node.Add(new Node("Learner") { new Learner(ship) });
        Wait(0.2f);
        Assert.Equal(12, Dock.Figures.CurLv);
        Wait(0.3f);
        Assert.Equal(13, Dock.Figures.CurLv);
        Wait(1);
        Assert.Equal((14, 30), (Dock.Figures.CurLv, Dock.Figures.CurExp));
    }

    [Fact]
    public void The_arrows_go_round_the_fleet()
    {
        Open();
        var ships = ShipsViewSceneMgr.Ships.Select(ship => ship.CfgId).ToList();
        var seen = new List<int>();
        for (int i = 0; i < ships.Count; i++)
        {
            Dock.ChangeShip(next: true);
            seen.Add(Dock.CurShipId);
        }
        Assert.Equal(Falcon, seen[^1]);
        Assert.Equal(ships.Order(), seen.Order());
        Dock.ChangeShip(next: false);
        Assert.Equal(seen[^2], Dock.CurShipId);
    }

    [Fact]
    public void A_ship_is_marked_as_new_until_she_has_been_looked_at()
    {
        GameData.AllShips[ToBuild].IsLoked = false;
        Menu.Open<ShipsViewSceneMgr>();
        Wait(1);
        var cell = ShipsViewSceneMgr.Ins!.Items.Find(item => item.Ship.CfgId == ToBuild)!;
        Assert.True(cell.NewTag.Active);
        ShipsViewSceneMgr.OpenDetail(ToBuild);
        Wait(1);
        Dock.BackMain();
        Wait(1);
        Assert.False(cell.NewTag.Active);
    }

    /// <summary>The wardrobe shows what there is, and what is only tried on is gone when it closes.</summary>
    [Fact]
    public void A_skin_is_tried_on_before_it_is_bought()
    {
        Open();
        var worn = OnStage;
        int skin = Config.ship_skin.All.First(row => row.ShipId == Falcon && row.Type == 1).Id;
        GameData.AllShipSkins[skin].Own = false;
        Turn(1);
        Assert.Equal(skin, worn.ShipArmorSkin);
        Dock.Wardrobe.OnClickItem(0);
        Assert.Equal(0, worn.ShipArmorSkin);
        Dock.Wardrobe.OnClickItem(skin);
        Turn(2);
        Assert.Equal((0, Dock.Bench.CurCoating), (worn.ShipArmorSkin, worn.CoatingId));
        Turn(0);
        Assert.Equal(0, worn.CoatingId);
        Turn(1);
        Assert.Equal(skin, worn.ShipArmorSkin);
        Dock.ChangeShip(next: true);
        Dock.ChangeShip(next: false);
        Assert.Equal(skin, OnStage.ShipArmorSkin);
    }

    [Fact]
    public void The_next_ship_tries_on_what_is_chosen_for_her()
    {
        Open();
        Turn(2);
        Dock.Bench.OnClickItem(3);
        Dock.ChangeShip(next: true);
        Assert.Equal((1, 1), (Dock.Bench.CurCoating, OnStage.CoatingId));
    }

    /// <summary>She is looked at from all sides in what she tries on, and sails in what is hers.</summary>
    [Fact]
    public void A_ship_leaves_the_dock_in_her_own_skins()
    {
        Open();
        Turn(1);
        Menu.ChangeShipSkin(OnStage);
        Assert.NotEqual(0, Menu.Ship!.Get<ShipSkin>().ShipArmorSkin);
        Dock.BackMain();
        Assert.Equal(0, Menu.Ship!.Get<ShipSkin>().ShipArmorSkin);
    }

    [Theory]
    [InlineData(-400, 60)]
    [InlineData(400, 5)]
    public void The_view_tilts_between_the_waves_and_the_masthead(float way, float pitch)
    {
        Open();
        var at = new Vector2(700, 560);
        for (int i = 0; i < 90; i++)
        {
            if (i % 30 == 0) World.Input.Press(0, at);
            World.Input.Move(0, at + new Vector2(0, way * (i % 30) / 30));
            if (i % 30 == 29) World.Input.Release(0, at + new Vector2(0, way));
            World.Run(FrameTime);
        }
        Wait(6);
        var camera = Dock.Get<ScreenFrame>().Stage!.Get<ShipStand>().Camera.Node;
        Assert.Equal(pitch, float.RadiansToDegrees(MathF.Asin(-camera.Forward.Y)), 0.5f);
    }

    /// <summary>The guide for stronger ships points at the first module that isn't raised yet.</summary>
    [Fact]
    public void A_guide_leads_to_the_module_that_is_next()
    {
        var guide = Guide(303);
        Open();
        Assert.Equal((305, Dock.Modules.Cards[1].Btn), (guide.GetStep(), guide.Target));
    }

    [Fact]
    public void The_fleet_stands_still_only_while_a_guide_points_at_a_ship()
    {
        var guide = Guide(302);
        guide.ShipId = Falcon;
        Menu.ChangeToShips();
        Wait(2);
        var fleet = ShipsViewSceneMgr.Ins!.Cards.Node.FindAbove<ScrollView>()!;
        Assert.False(fleet.CanDrag);
        Tap(guide.Target!.All<Button>().First());
        Wait(1);
        Assert.Equal((Falcon, true), (Dock.CurShipId, fleet.CanDrag));
    }

    Guide4MainMgr Guide(int step)
    {
        var panel = Resources.Load("Scenes/GuidePanel")!;
        Menu.MainCanvas.Add(panel);
        var guide = panel.Get<Guide4MainMgr>();
        guide.Begin(3, null);
        guide.NextStep(null, step - guide.GetStep());
        return guide;
    }

    MyShip Open()
    {
        Menu.Open<ShipsDetailSceneMgr>(dock => dock.Init(Falcon));
        Wait(1);
        return GameData.AllShips[Falcon];
    }

    void Turn(int page)
    {
        Dock.ChangeShowingState(page);
        Wait(0.5f);
        Assert.Equal(page, Dock.ShowingState);
    }

    sealed class Learner(MyShip ship) : Component
    {
        protected override void OnCreated() => Run(Dock.Figures.Learn(ship));
    }
}
