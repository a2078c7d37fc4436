using Msg;

namespace Korvane.Tests;

/// <summary>What a player does to his ships, on the real servers, and what it is worth in the next battle.</summary>
public sealed class GarageTests : IDisposable
{
    const int Pike = 1, Otter = 3, Falcon = 5;

    readonly Sailor _sailor = new(settings => settings.BattleSeconds = 20);

    public GarageTests()
    {
        // She has learnt all that her grade allows, so battles alone make her no better.
        var falcon = new Ship { CfgId = Falcon, Builded = true, Lv = 20, Grade = 2, NowCaptain = 1, CrewFormIndex = 1, ArmorPices = 9 };
        var pike = new Ship { CfgId = Pike, Builded = true, Lv = 1, Grade = 1, NowCaptain = 1, CrewFormIndex = 1, ArmorActive = true, CannonActive = true, TorpedoActive = true, HornsActive = true };
        _sailor.Servers.Admit(Device.Id, new Player { Name = "Juniper", Region = "GB", Lv = 12, Score = 500, BestScore = 500, Gold = 1000, Gem = 100, NowShip = Falcon, NowCaptain = 1, NewFightCnt = 4, ShipPartsToken = 20, ExpPackageNums = "2,0,0" },
            [falcon, pike, new Ship { CfgId = Otter, Lv = 1, Grade = 1, ArmorPices = 9, CannonPices = 9, TorpedoPices = 9, HornsPices = 9 }], [new Msg.Captain { CfgId = 1, Onwed = true, Lv = 5 }]);
        _sailor.Login();
        // He has told his name already.
        _sailor.Do(MainClient.Ins!.CompleteGuide(2));
        _sailor.Run(1);
        _sailor.ComeHome();
    }

    static MyShip Ship => GameData.AllShips[Falcon];
    static MyPlayer Me => GameData.MyPlayerInfo!;

    public void Dispose() => _sailor.Dispose();

    [Fact]
    public void A_better_hull_holds_as_much_more_in_the_next_battle_as_the_garage_has_promised()
    {
        int before = HullInBattle();
        var dock = OpenDock();
        var hull = dock.Modules.Cards[0];
        int promised = int.Parse(hull.Gain.Content), price = int.Parse(hull.GoldValue.Content);
        long gold = Me.Gold;

        _sailor.Tap(hull.Btn.Get<Button>());
        _sailor.Tap(hull.Btn.Get<Button>());       // an impatient player pays once
        _sailor.Run(2);
        Assert.Equal((true, gold - price), (Ship.ArmorActived, Me.Gold));
        Assert.True(hull.CompletedIcon.IsShown);

        Assert.Equal(before + promised, HullInBattle());
    }

    [Fact]
    public void A_coating_bought_on_the_bench_is_seen_and_felt_in_battle()
    {
        int before = HullInBattle();
        var dock = OpenDock();
        dock.ChangeShowingState(2);
        _sailor.Run(1);
        dock.Bench.Detail.Use();
        _sailor.Run(1);
        Assert.Equal((1, 80), (Ship.CoatingId, Me.Gem));

        Assert.InRange(HullInBattle(), before * 1.019f, before * 1.021f);
        Assert.Equal(1, _coating);
    }

    [Fact]
    public void A_ram_is_tried_on_bought_and_carried_into_battle()
    {
        const int BarbersStripes = 73;
        var dock = OpenDock();
        dock.ChangeShowingState(1);
        _sailor.Run(1);
        dock.Wardrobe.BtnOnclick(4);
        dock.Wardrobe.OnClickItem(BarbersStripes);
        var skin = dock.Wardrobe.Detail;
        _sailor.Run(1);
        _sailor.Tap(skin.BuyBtn.Get<Button>());
        _sailor.Run(1);
        Assert.Equal(20, Me.Gem);
        _sailor.Tap(skin.Use.Get<Button>());
        _sailor.Run(1);
        Assert.True(skin.UsingBg.IsShown);
        Assert.Equal(BarbersStripes, _sailor.InBattle(ship => ship.Info.ShipHornsSkin));
    }

    /// <summary>A new coating takes the place of the old one at once.</summary>
    [Fact]
    public void Only_more_of_the_same_coating_is_asked_about()
    {
        var dock = OpenDock();
        dock.ChangeShowingState(2);
        _sailor.Run(1);
        Paint();
        Paint();
        Assert.Equal((1, 80), (Ship.CoatingId, Me.Gem));
        _sailor.AnswerPrompt();
        _sailor.Run(1);
        Assert.Equal(60, Me.Gem);
        Assert.InRange(GameData.GetNowTimeSpanSec(Ship.CoatingOverTime), 86_400, 2 * 86_400);
        dock.Bench.OnClickItem(2);
        Paint();
        Assert.Equal(2, Ship.CoatingId);

        void Paint()
        {
            dock.Bench.Detail.Use();
            _sailor.Run(1);
        }
    }

    /// <summary>What is shown runs behind what the answer has told.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_a_ship_has_gained_is_celebrated(bool isGrade)
    {
        var dock = OpenDock();
        dock.SetShip(Pike);
        _sailor.Run(1);
        var before = (GameData.AllShips[Pike].Lv, GameData.AllShips[Pike].Grade);
        _sailor.Tap(isGrade ? dock.Modules.Btn : dock.Figures.Packages[0].Btn);
        _sailor.Until(() => dock.IsAnimation);
        Assert.NotEqual(before, (GameData.AllShips[Pike].Lv, GameData.AllShips[Pike].Grade));
        Assert.Equal(before.Lv, dock.Figures.CurLv);
        _sailor.Until(() => _sailor.Find<ShipLvUpMgr>() != null);
        _sailor.World.Input.PressBack();        // who is impatient stays in the dock
        _sailor.Until(() => !dock.IsAnimation);
        Assert.True(dock.Exists());
        Assert.Equal(GameData.AllShips[Pike].Lv, dock.Figures.CurLv);
    }

    /// <summary>Built ships can be sailed; for the others the way leads to the dock.</summary>
    [Fact]
    public void The_ship_on_the_stage_becomes_the_flagship()
    {
        OpenShips();
        var chooser = ShipsViewSceneMgr.Ins!.Chooser;
        Assert.False(chooser.ConfirmBtn.IsShown, "she is it already");
        chooser.SetObj(Pike);
        _sailor.Run(1);
        _sailor.Tap(chooser.ConfirmBtn.Get<Button>());
        _sailor.Run(1);
        Assert.Equal((Pike, Pike), (Me.NowShip, MenuMgr.Ins!.CurShipId));
        chooser.SetObj(3);
        _sailor.Run(1);
        _sailor.Tap(chooser.ConfirmBtn.Get<Button>());
        _sailor.Until(() => _sailor.Find<ShipsDetailSceneMgr>() is { CurShipId: 3 });
        Assert.Equal(Pike, Me.NowShip);
    }

    public static TheoryData<Fault> Faults => [.. Enum.GetValues<Fault>()];

    /// <summary>Whatever becomes of the answer, the player has his module for its price once he has tried again.</summary>
    [Theory, MemberData(nameof(Faults))]
    public void A_module_is_paid_once_whatever_happens_to_the_line(Fault fault)
    {
        var hull = OpenDock().Modules.Cards[0];
        long left = Me.Gold - int.Parse(hull.GoldValue.Content);
        _sailor.Servers.Faults.Add("UpgradeModuleA", fault);
        for (int i = 0; i < 2 && !Ship.ArmorActived; i++)
        {
            _sailor.Tap(hull.Btn.Get<Button>());
            _sailor.Until(() => !MenuMgr.Ins!.Loading.Node.Active && GameData.HasChannelLogin);
            _sailor.Run(1);
        }
        Assert.Equal((true, left), (Ship.ArmorActived, Me.Gold));
        Assert.True(ShipsViewSceneMgr.Ins!.Items.Single(item => item.Ship.CfgId == Falcon).Ship.ArmorActived, "the list behind the dock knows it too");
    }

    public static TheoryData<(string, Fault)> Orders =>
    [
        .. from answer in (string[])["BuildShipA", "UpgradeShipA", "CostExpPackageA", "BuyShipSkinA", "UseCoatingA", "ExchangeShipPartsA", "SellShipPartsA", "BuyDailyPiceA"]
           from fault in (Fault[])[Fault.Lose, Fault.Cut]
           select (answer, fault),
    ];

    /// <summary>Whatever becomes of an answer, the player sees afterwards what he has.</summary>
    [Theory, MemberData(nameof(Orders))]
    public void What_the_garage_shows_is_what_the_player_has((string Answer, Fault Fault) order)
    {
        var (answer, fault) = order;
        var client = MainClient.Ins!;
        OpenShips();
        string before = Holdings();
        _sailor.Servers.Faults.Add(answer, fault);
        _sailor.Do(answer switch
        {
            "BuildShipA" => Order(client.BuildShip(Otter)),
            "UpgradeShipA" => Order(client.UpgradeShip(Pike)),
            "CostExpPackageA" => Order(client.CostExpPacakge(1, Pike)),
            "BuyShipSkinA" => Order(client.BuyShipSkin(73)),
            "UseCoatingA" => Order(client.UseCoating(1, Pike)),
            "ExchangeShipPartsA" => Order(client.ExchangeShipParts(Pike, ModuleType.MtArmor, 2)),
            "SellShipPartsA" => Order(client.SellShipParts(Falcon)),
            _ => Order(client.BuyDailyPice(Pike, ModuleType.MtArmor)),
        });
        _sailor.Run(1);
        _sailor.Until(() => !MenuMgr.Ins!.Loading.Node.Active && GameData.HasChannelLogin);
        _sailor.Run(3);
        string shown = Holdings();
        Assert.NotEqual(before, shown);
        _sailor.Do(client.GetPlayerInfo());
        _sailor.Do(client.GetAllShips());
        _sailor.Run(2);
        Assert.Equal(Holdings(), shown);

        static async Routine Order<T>(Routine<T> order) => await MenuMgr.Ins!.Busy(order);
    }

    /// <summary>The line is cut when he has them: the balance closes, and nothing is left on it to be paid for again.</summary>
    [Fact]
    public void Pieces_are_traded_once_though_the_answer_was_lost()
    {
        OpenShips();
        var (ship, tokens) = (GameData.AllShips[Pike], Me.ShipPartsToken);
        int pieces = ship.ArmorPices;
        var trade = MenuMgr.Ins!.Show<ExchangeShipPartsDetailMgr>();
        trade.Init(ship, ModuleType.MtArmor);
        _sailor.Run(1);
        int cost = int.Parse(trade.Cost.Content);
        _sailor.Servers.Faults.Add("ExchangeShipPartsA", Fault.Cut);
        trade.Exchange();
        _sailor.Until(() => _sailor.Find<ExchangeShipPartsDetailMgr>() == null);
        Assert.Equal((pieces + 1, tokens - cost), (ship.ArmorPices, Me.ShipPartsToken));
    }

    static string Holdings() => $"{Me.Gold} gold, {Me.Gem} gems, {Me.ShipPartsToken} tokens, {string.Join(',', GameData.ExpPackageNums)} bottles; "
        + string.Join("; ", GameData.AllShips.Values.Select(ship => $"{ship.CfgId} {ship.Builded} {ship.Grade} {ship.Exp} {ship.CoatingId} {string.Join(' ', ship.Modules)}"));

    int _coating;

    void OpenShips()
    {
        MenuMgr.Ins!.ChangeToShips();
        _sailor.Until(() => _sailor.Find<ShipsViewSceneMgr>() != null);
        _sailor.Run(2);
    }

    ShipsDetailSceneMgr OpenDock()
    {
        OpenShips();
        _sailor.Tap(ShipsViewSceneMgr.Ins!.Items.Single(item => item.Ship.CfgId == Falcon).Node.All<Button>().First());
        _sailor.Until(() => _sailor.Find<ShipsDetailSceneMgr>() != null);
        _sailor.Run(1);
        return ShipsDetailSceneMgr.Ins!;
    }

    int HullInBattle() => _sailor.InBattle(ship =>
    {
        _coating = ship.Skin.CoatingId;
        return ship.MaxHP;
    });
}
