using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>The plate below one of the clan store's goods.</summary>
public sealed class ClanShopItemUI : Component
{
    readonly ClanShopItem _good;

    public Config.clan_shop.Types.Record Record { get; }

    public required Text RemainingNum { get; init; }
    public required Text Today { get; init; }
    public required Text Cost { get; init; }
    public required Button Btn { get; init; }

    static MyPlayer Me => GameData.MyPlayerInfo!;
    static MenuMgr Menu => MenuMgr.Ins!;

    ClanShopItemUI(ClanShopItem good)
    {
        _good = good;
        Record = Config.clan_shop.Of(good.CfgId);
    }

    PrizeKind Kind => Prize.Of(Record).Kind;
    ChestContents Chest => ChestContents.Of(Record.ChestId, GameData.MyArenaLv());

    /// <summary>As it stands on the counter.</summary>
    public (string Model, float Size, float Heading) Model => Kind switch
    {
        PrizeKind.Gem => ("Scenery/WaresGems", 1, 0),
        PrizeKind.Gold => ("Scenery/WaresGold", 1, 0),
        PrizeKind.CrewToken => ("Scenery/WaresTokens", 1, 0),
        _ => ($"RewardItem/{(Chest.IsCaptains ? "CaptainBox" : "TreasureBox")}{Chest.Grade}", 1.25f, 20),
    };

    string Name => Kind switch
    {
        PrizeKind.Gem => "[[diamond]]",
        PrizeKind.Gold => "[[gold]]",
        PrizeKind.CrewToken => "[[clan_shop_crew_tokens]]",
        _ => ChestPanelUI.NameOf(Chest),
    };

    public void Draw()
    {
        RemainingNum.Content = $"{_good.RemainingNum}";
        Today.Content = $"{_good.TodayHasBuy} / {Record.PersonalMaxNum}";
        Btn.Enable(_good.RemainingNum > 0);
    }

    void Buy()
    {
        string? refusal = Me.ClanToken < Record.Cost ? "[[clan_token_not_enough]]" : _good.TodayHasBuy >= Record.PersonalMaxNum ? "[[clan_shop_max_buy_tips]]" : null;
        SoundMgr.Play(refusal == null ? "ButtonOn" : "ErrorSound");
        if (refusal == null) Run(IBuy());
        else Menu.ShowTips(refusal);
    }

    async Routine IBuy()
    {
        CardResourceMgr.Ins!.ClearCards();
        switch (await Menu.Busy(MainClient.Ins!.BuyClanShopItem(Record.Id)))
        {
            case BuyClanShopItemA.Types.Rlt.Success:
                _good.TodayHasBuy++;
                _good.RemainingNum--;
                Take();
                break;
            case BuyClanShopItemA.Types.Rlt.ErrNotEnoughToken: Menu.ShowTips("[[clan_token_not_enough]]"); break;
            case BuyClanShopItemA.Types.Rlt.ErrNotHas:
                _good.RemainingNum = 0;
                Menu.ShowTips("[[clan_shop_no_has]]");
                break;
            case BuyClanShopItemA.Types.Rlt.ErrMaxToday:
                _good.TodayHasBuy = Record.PersonalMaxNum;
                Menu.ShowTips("[[clan_shop_max_buy_tips]]");
                break;
            default: Menu.ShowTips("[[refused]]"); break;
        }
        Draw();
    }

    /// <summary>Chests are opened on the spot.</summary>
    void Take()
    {
        switch (Kind)
        {
            case PrizeKind.Gem: Menu.AnimationGetDiamond(Node, 0, toC: false); break;
            case PrizeKind.Gold: Menu.AnimationGetGold(Node, toC: false); break;
            case PrizeKind.CrewToken: Menu.ShowTips("[[receive_success]]"); break;
            default: ChestOpening.Show(Record.ChestId); break;
        }
    }

    /// <summary>A look into the chest.</summary>
    void ShowBoxDialog()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Show<PromotionBoxDialog>().Init(Record.ChestId, GameData.MyArenaLv(), Name);
    }

    public static ClanShopItemUI Make(Place place, ClanShopItem good)
    {
        ClanShopItemUI item = null!;
        item = new ClanShopItemUI(good)
        {
            RemainingNum = new Text(Lettering.Number.At(28)) { Align = Align.Right },
            Today = new Text(Lettering.Number.At(28)) { Align = Align.Right }, Cost = new Text(Lettering.Number), Btn = Widgets.On(() => item.Buy()),
        };
        item.Cost.Content = LanguagesTool.Number(item.Record.Cost);
        var plate = new Node("Good", place)
        {
            item, new Image("Skin/Plate"),
            new Node("Num", Box(240, 66).On(Top).Around(Bottom).At(0, 15)) { new Text(Lettering.Number.At(52)) { Content = item.Record.Num > 0 ? $"× {LanguagesTool.Number(item.Record.Num)}" : "" } },
            Widgets.Words("Name", Spot(18, 21, 261, 60), item.Name, Lettering.Title.At(34)),
            Widgets.Words("Left", Spot(30, 93, 237, 39), "[[remaining_num]]", Lettering.Body.In(Palette.ParchmentShade), Align.Left),
            new Node("LeftNum", Spot(150, 93, 117, 39)) { item.RemainingNum },
            Widgets.Words("Today", Spot(30, 135, 237, 39), "[[clan_shop_today]]", Lettering.Body.In(Palette.ParchmentShade), Align.Left),
            new Node("TodayNum", Spot(150, 135, 117, 39)) { item.Today },
            Widgets.PriceButton("Btn", Spot(24, 204, 249, 90), item.Cost, item.Btn, "Plain", "clan-token"),
        };
        if (item.Kind == PrizeKind.Chest) plate.Add(Widgets.Pressed("Look", Box(240, 210).On(Top).Around(Bottom).At(0, 12), null, Widgets.On(item.ShowBoxDialog)));
        return item;
    }
}
