using Msg;

namespace Korvane;

/// <summary>A chest may have been opened though the line broke before the answer: once it is back, the player sees what was in it.</summary>
public sealed partial class MainClient
{
    static readonly MsgType[] _chests =
    [
        Messages.TypeOf<PickChestA>(), Messages.TypeOf<PickExtraChestA>(), Messages.TypeOf<PickFreeChestA>(), Messages.TypeOf<PickLeagueChestA>(),
        Messages.TypeOf<PickTaskChestA>(), Messages.TypeOf<PickTaskWeeklyChestA>(), Messages.TypeOf<BuyChestA>(), Messages.TypeOf<BuyClanShopItemA>(),
    ];

    static readonly MsgType[] _offers = [Messages.TypeOf<BuyPromotionA>(), Messages.TypeOf<BuyHolidayPromotionA>()];

    /// <summary>The offer that he buys is one, not plain pieces.</summary>
    bool _isOfferChest;

    /// <summary>What he had when he asked for one.</summary>
    (PieceCount Pieces, long Gold)? _before;

    void RememberBelongings()
    {
        if (GiveUp(_chests) | (GiveUp(_offers) && _isOfferChest)) _before ??= (new PieceCount(), Me.Gold);
    }

    void ShowLostChest()
    {
        if (_before is not var (pieces, gold)) return;
        _before = null;
        var cards = pieces.Gained();
        if (cards.Count == 0 || MenuMgr.Ins is not { } menu) return;
        var store = CardResourceMgr.Ins!;
        store.ClearCards();
        if (Me.Gold > gold) store.Cards.Add(new MyCard { Type = MyCard.Gold, Num = Me.Gold - gold });
        store.Cards.AddRange(cards);
        store.LoadBoxObjs(cards.All(card => card.Type == MyCard.CaptainPice) ? 1 : 0, quality: 1);
        store.LoadCardObjs();
        menu.ShowOpenBoxPanel();
        // The one that has asked would offer it again.
        if (menu.TopDialog?.Find<BaseDialog>() is { } asked and (ChestDialog or OfferDialog)) asked.CloseAnim();
    }
}
