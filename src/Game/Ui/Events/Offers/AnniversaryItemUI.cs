using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>A present that the anniversary's tokens buy.</summary>
public sealed class AnniversaryItemUI : Component, ICell
{
    Config.sp_active.Types.Record? _row;

    public required PrizeCard Gift { get; init; }
    public required LanguageLabel Name { get; init; }
    public required LanguageLabel RemainingNum { get; init; }
    public required Text Cost { get; init; }
    public required Node Btn { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    public void ScrollCellIndex(int idx)
    {
        var row = _row = Config.sp_active.All[idx];
        int taken = GameData.AnniversaryHasExchangeNum.ElementAtOrDefault(idx);
        bool canHave = taken < row.MaxNum && GameData.AnniversaryInfo?.Token >= row.Cost;
        Gift.Prize = Prize.Of(row);
        (Name.Value, Cost.Content) = (NameOf(Gift.Prize.Kind), LanguagesTool.Number(row.Cost));
        RemainingNum.Value = $"[[remaining_num]] {Math.Max(0, row.MaxNum - taken)}";
        Btn.Get<Button>().Interactable = canHave;
        Btn.Get<Image>().Sprite = canHave ? "Skin/ButtonPlain" : "Skin/ButtonDisabled";
    }

    static string NameOf(PrizeKind kind) => kind switch
    {
        PrizeKind.Gold => "[[gold]]",
        PrizeKind.Gem => "[[diamond]]",
        PrizeKind.CrewToken => "[[clan_shop_crew_tokens]]",
        PrizeKind.SkinToken => "[[skin_tokens]]",
        PrizeKind.ShipPack => "[[promotion_chest_tag6]]",
        _ => "[[promotion_chest_tag7]]",
    };

    void Exchange()
    {
        SoundMgr.Play("ButtonOn");
        Run(IExchange());
    }

    async Routine IExchange()
    {
        CardResourceMgr.Ins!.ClearCards();
        var rlt = await Menu.Busy(MainClient.Ins!.ExchangeAnniversaryItem(_row!.Id));
        if (rlt == ExchangeAnniversaryItemA.Types.Rlt.Success) Gift.Present();
        else Menu.ShowTips($"{rlt}");
    }

    public static Node Build()
    {
        AnniversaryItemUI item = null!;
        var cost = new Text(Lettering.Button);
        var card = PrizeInfo.Card("Gift", Spot(12, 10, 118, 118), out var gift);
        item = new AnniversaryItemUI
        {
            Gift = gift, Name = new LanguageLabel(), RemainingNum = new LanguageLabel(), Cost = cost,
            Btn = Widgets.Pressed("Btn", Box(249, 96).On(Right).At(-21, 0), "Skin/ButtonPlain", Widgets.On(() => item.Exchange()),
                Widgets.Price("Cost", Inset(12, 6, 12, 4), cost, "anniversary-token", 46)),
        };
        return new Node("Present", Place.Row(138))
        {
            item, new Image("Skin/Row"), card,
            Widgets.Label("Name", Inset(160, 60, 300, 18), item.Name, Lettering.Title.At(42), Align.Left),
            Widgets.Label("Remaining", Inset(162, 18, 300, 80), item.RemainingNum, Lettering.Body.In(Palette.ParchmentShade), Align.Left), item.Btn,
        };
    }
}
