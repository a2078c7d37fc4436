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

    /// <summary>The pieces that he had when he asked for one.</summary>
    PieceCount? _before;

    void RememberPieces()
    {
        if (GiveUp(_chests)) _before ??= new PieceCount();
    }

    void ShowLostChest()
    {
        var cards = _before?.Gained() ?? [];
        _before = null;
        if (cards.Count == 0 || MenuMgr.Ins is not { } menu) return;
        var store = CardResourceMgr.Ins!;
        store.ClearCards();
        store.Cards.AddRange(cards);
        store.LoadBoxObjs(cards.All(card => card.Type == MyCard.CaptainPice) ? 1 : 0, quality: 1);
        store.LoadCardObjs();
        menu.ShowOpenBoxPanel();
        // The one that has asked would offer it again.
        menu.TopDialog?.Find<ChestDialog>()?.CloseWithoutSound();
    }
}
