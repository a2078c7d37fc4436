namespace Korvane;

/// <summary>Cards of prizes that tell more about themselves when they are pressed, and give themselves when they are taken.</summary>
static class PrizeInfo
{
    public static Node Card(string name, Place place, out PrizeCard card)
    {
        var node = Widgets.Prize(name, place, out var made);
        card = made;
        var button = Widgets.On(() => Show(made.Prize));
        node.Add(button);
        node.Add(new ButtonTouch { Img = made.Frame, NormalColor = Color.White, DisabledColor = Color.White });
        return node;
    }

    /// <summary>Money and pieces explain themselves.</summary>
    public static void Show(Prize prize)
    {
        var menu = MenuMgr.Ins!;
        switch (prize.Kind)
        {
            case PrizeKind.Pass or PrizeKind.Experience or PrizeKind.Skin or PrizeKind.SkinToken or PrizeKind.CrewToken:
                SoundMgr.Play("ButtonOn");
                menu.ShowDialog(PrizeTagMgr.TemplateOf(prize.Kind)).Get<PrizeTagMgr>().Init(prize);
                break;
            case PrizeKind.Sailor:
                SoundMgr.Play("ButtonOn");
                menu.Show<CrewCardDialogMgr>().Init(prize.Id);
                break;
            case PrizeKind.Chest:
                SoundMgr.Play("ButtonOn");
                menu.Show<BpBoxDialogMgr>().Init(prize.Id);
                break;
        }
    }

    /// <summary>What was just taken flies to its place; of a chest or a pack the cards are turned over. The request has credited it.</summary>
    /// <param name="prize">What it was before: what it shows may have changed since.</param>
    /// <returns>Whether that was all: cards take their time.</returns>
    public static bool Present(this PrizeCard card, Prize? prize = null)
    {
        card.Prize = prize ?? card.Prize;
        var menu = MenuMgr.Ins!;
        var cards = CardResourceMgr.Ins!;
        if (card.Prize.Kind == PrizeKind.Chest)
        {
            ChestOpening.Show(card.Prize.Id);
            return false;
        }
        if (cards.Cards.Count > 0)
        {
            cards.LoadBoxObjs(card.Prize.IsForCaptains ? 1 : 0, card.Prize.Quality);
            cards.LoadCardObjs();
            menu.ShowOpenBoxPanel();
            return false;
        }
        if (card.Prize.Kind is not (PrizeKind.Gold or PrizeKind.Gem or PrizeKind.Pass)) menu.ShowTips("[[receive_success]]");
        if (card.Prize.Kind != PrizeKind.Pass) card.Fly();
        return true;
    }
}
