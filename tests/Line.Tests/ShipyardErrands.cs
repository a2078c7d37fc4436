using Msg;
using static Korvane.Tests.Errand;

namespace Korvane.Tests;

/// <summary>What a player does to his ships, and with those who sail them.</summary>
static class ShipyardErrands
{
    const int Pike = 1, Heron = 2, Moss = 2, Gorm = 10, Bosun = 7, Stripes = 73;

    public static Errand[] All =>
    [
        new("BuildShipA", sailor => Dock(sailor, Heron, dock => dock.Modules.Btn.Node), me => GivePieces(me, Heron)),
        new("UpgradeModuleA", sailor => Dock(sailor, Pike, dock => dock.Modules.Cards[1].Btn), me => GivePieces(me, Pike)),
        new("UpgradeShipA", sailor => Dock(sailor, Pike, dock => dock.Modules.Btn.Node), me =>
        {
            var pike = me.Ship(Pike)!;
            pike.ArmorActive = pike.CannonActive = pike.TorpedoActive = pike.HornsActive = true;
        }) { Afterwards = 12 },
        new("CostExpPackageA", sailor => Dock(sailor, Pike, dock => dock.Figures.Packages[0].Btn.Node), me => me.ExpPackages[0] = 2) { Afterwards = 12 },
        new("SellShipPartsA", At(() => Menu.Open<SellShipPartsMgr>(sale => sale.Init(GameData.AllShips[Pike])), "[[garage_sell]]"), me => GivePieces(me, Pike)),
        new("ExchangeShipPartsA", At<ExchangeShipPartsDetailMgr>(() => Menu.Open<ExchangeShipPartsDetailMgr>(trade => trade.Init(GameData.AllShips[Pike], ModuleType.MtArmor)),
            trade => trade.Cost.Node), me => me.Info.ShipPartsToken = 50),
        new("BuyShipSkinA", sailor => TryOn(sailor, Stripes, skin => skin.BuyBtn)),
        new("ExchangeSkinA", sailor => TryOn(sailor, Stripes + 1, skin => skin.TokenBtn), me => me.Info.SkinToken = 500),
        new("EquipShipSkinA", sailor => TryOn(sailor, Stripes, skin => skin.Use), me => me.Skins.Find(skin => skin.CfgId == Stripes)!.Own = true),
        new("UseCoatingA", sailor =>
        {
            Turn(sailor, 2);
            sailor.Press<ShipCoatingDetailUI>(coating => coating.UseBtn);
        }),
        new("ChangeShipA", sailor =>
        {
            Menu.ChangeToShips();
            sailor.Until(() => sailor.Find<ShipsViewSceneMgr>()?.Chooser.Stand != null);
            ShipsViewSceneMgr.Ins!.Chooser.SetObj(Heron);
            sailor.Run(1);
            sailor.Press("[[garage_sail]]");
        }, me => me.Ship(Heron)!.Builded = true),

        new("HireCaptainA", sailor => Promote(sailor, Gorm), me => me.Captain(Gorm)!.Pices = 50),
        new("UpgradeCaptainA", sailor => Promote(sailor, Moss), me => me.Captain(Moss)!.Pices = 50),
        new("SellCaptainPartsA", At(() => Menu.Open<SellCaptainPartsMgr>(sale => sale.Init(GameData.AllCaptains[Moss])), "[[garage_sell]]"), me => me.Captain(Moss)!.Pices = 50),
        new("ExchangeCaptainPartsA", At<ExchangeCaptainPartsDetailMgr>(() => Menu.Open<ExchangeCaptainPartsDetailMgr>(trade => trade.Init(GameData.AllCaptains[Moss])),
            trade => trade.Cost.Node), me => me.Info.CaptainPartsToken = 50),
        new("ChangeCaptain4ShipA", sailor =>
        {
            Menu.ChangeToBattleReady4Pve();
            sailor.Press("[[battle_ready_captain]]");
            sailor.Press<ChangeCaptainSceneMgr>(captains => captains.Items.Find(item => item.Captain.CfgId == Gorm));
            sailor.Run(1);
            sailor.Press("[[battle_ready_take]]");
        }, me => me.Captain(Gorm)!.Onwed = true),

        new("RecruitCrewA", sailor => Crew(sailor, "[[crew_recruit]]", (CrewGetPanelUI tavern) => tavern.Gems.One)),
        new("RecruitCrewByTokenA", At<CrewCardDialogMgr>(ShowCard, card => card.Btn1.Node), me => me.Info.CrewToken = 500),
        new("DismissOneCrewA", At<CrewCardDialogMgr>(ShowCard, card => card.Btn2.Node, "[[yes]]"), Enlist),
        new("DismissAllCrewA", At<CrewDismissCardDialogMgr>(() => Menu.Open<CrewDismissCardDialogMgr>(bags => bags.BtnOnclick(Sailors.Of(Bosun).Level - 1)), bags => bags.Btn.Node), Enlist),
        new("OpenCrewPosByGemA", sailor =>
        {
            Crew(sailor, "[[crew_on_duty]]", (CrewCardsPanelUI crew) => crew.Cards.First(card => card.State == CrewPlaceState.Next).Btn);
            sailor.Press<QuickOpenCrewDialogMgr>(place => place.CostText);
        }),
        new("ChangeCrewFormA", sailor =>
        {
            Crew(sailor, "[[crew_on_duty]]", (CrewCardsPanelUI crew) => crew.Cards[0].Btn);
            sailor.Press<CrewRightCardsUI>(cards => cards.Node.All<CrewCardItemUI>().First());
        }, Enlist),
        new("ChangeCrewFormNameA", sailor =>
        {
            Menu.ChangeToCrew();
            sailor.Until(() => sailor.Find<CrewCardsPanelUI>() != null);
            CrewCardsPanelUI.Ins!.ShowRename();
            sailor.World.Input.Type("Best");
            sailor.World.Input.Type(EditKey.Enter);
        }),
        new("ChangeCrewForm4ShipA", sailor =>
        {
            Menu.ChangeToBattleReady4Pve();
            sailor.Until(() => BattleReadySceneMgr.Ins is { IsUIAnimationing: false, CurSelectedItem: not null });
            BattleReadySceneMgr.Ins!.FormBtnOnclick(2);
        }),
    ];

    static MenuMgr Menu => MenuMgr.Ins!;

    static void GivePieces(Account me, int ship) => me.Ship(ship)!.ArmorPices = me.Ship(ship)!.CannonPices = me.Ship(ship)!.TorpedoPices = me.Ship(ship)!.HornsPices = 50;

    static void Enlist(Account me) => me.Crew.Add(new Crew { Id = Bosun, OwnNum = 3 });

    static void Dock(Sailor sailor, int ship, Func<ShipsDetailSceneMgr, Node> button)
    {
        Menu.Open<ShipsDetailSceneMgr>(dock => dock.Init(ship));
        sailor.Press(button);
    }

    static void TryOn(Sailor sailor, int skin, Func<ShipSkinDetailUI, Node> button)
    {
        Turn(sailor, 1);
        var wardrobe = ShipsDetailSceneMgr.Ins!.Wardrobe;
        wardrobe.BtnOnclick(4);
        wardrobe.OnClickItem(skin);
        sailor.Press<ShipSkinDetailUI>(tried => button(tried));
    }

    /// <summary>To another page of the dock.</summary>
    static void Turn(Sailor sailor, int page)
    {
        Menu.Open<ShipsDetailSceneMgr>(dock => dock.Init(Pike));
        sailor.Until(() => ShipsDetailSceneMgr.Ins != null);
        ShipsDetailSceneMgr.Ins!.ChangeShowingState(page);
        sailor.Until(() => !ShipsDetailSceneMgr.Ins.IsAnimation);
    }

    static void Promote(Sailor sailor, int captain)
    {
        Menu.ChangeToCaptains();
        sailor.Press<CaptainsSceneMgr>(tavern => tavern.Items.Find(item => item.Captain.CfgId == captain));
        sailor.Press<CaptainInfoUI>(info => info.Btn);
    }

    static void ShowCard() => Menu.Open<CrewCardDialogMgr>(card => card.Init(Bosun));

    static void Crew<T>(Sailor sailor, string page, Func<T, Component> button) where T : Component
    {
        Menu.ChangeToCrew();
        sailor.Press(page);
        sailor.Press(button);
    }
}
