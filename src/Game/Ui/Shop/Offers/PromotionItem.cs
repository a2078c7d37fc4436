using Msg;

namespace Korvane;

/// <summary>Something special that is on sale for a while: what it is called, what is in it, what it costs and how it is bought.</summary>
abstract class PromotionItem
{
    /// <summary>A key or a name.</summary>
    public abstract string Title { get; }

    public virtual string TitleValue => "";

    /// <summary>A flat picture of it.</summary>
    public abstract string Picture { get; }

    /// <summary>The card that it stands on in the shop, if it brings one.</summary>
    public virtual string? Plate => null;

    /// <summary>A seal beside it: what a bargain it is.</summary>
    public virtual string? Seal => null;

    public abstract IReadOnlyList<OfferLine> Lines { get; }

    /// <summary>For all of it. Without one each line has a price of its own.</summary>
    public abstract Cost? Cost { get; }

    /// <summary>Null for one that stays.</summary>
    public virtual DateTimeOffset? End => null;

    public virtual bool IsOffered => true;

    /// <summary>Puts it into the harbour, near the eye: see <see cref="OfferStage"/>.</summary>
    public abstract void Place(Node stage);

    /// <summary>True: he has it. Its cards, if it was a chest, are being turned over.</summary>
    /// <param name="line">For things sold one by one.</param>
    public abstract Routine<bool> Buy(OfferLine? line);

    /// <summary>The chest in it, and the league whose goods that holds; null if there is none.</summary>
    public virtual (int Id, int League)? ChestInside => null;

    public void LookInside()
    {
        if (ChestInside is not var (chest, league)) return;
        SoundMgr.Play("ButtonOn");
        Menu.Open<PromotionBoxDialog>(box => box.Init(chest, league, Title));
    }

    /// <summary>Its time is over.</summary>
    public virtual void Drop() { }

    public static PromotionItem Of(ShopPromotion offer) => offer.PromotionType switch
    {
        PromotionType.PtChest => new PromotionChestUI(offer),
        PromotionType.PtIap => new PromotionIapUI(offer),
        PromotionType.PtNewIapParts => new Promotion4NewPlayer(offer),
        PromotionType.PtIapCaptain => new PromotionCaptainUI(offer),
        _ => new PromotionPartsUI(offer),
    };

    /// <summary>All that is on sale now. While there are offers of a holiday, there are no others.</summary>
    public static List<PromotionItem> All()
    {
        List<PromotionItem> holiday = [.. GameData.HolidayPromotionList.Values.Select(offer => new HolidayPromotionItemUI(offer.Id)).Where(offer => !offer.IsOver)];
        return holiday.Count > 0 ? holiday : [.. GameData.ShopPromotionList.Values.Where(offer => offer.State is not ("1" or GameData.AllBought)).Select(Of).Where(offer => !offer.IsOver)];
    }

    public bool IsOver => End <= GameData.Now;

    /// <summary>Two that stand for the same thing are equal, whenever they were made.</summary>
    public abstract object Key { get; }

    protected static MenuMgr Menu => MenuMgr.Ins!;

    protected static bool Refuse(string why = "[[buy_failed]]")
    {
        Menu.ShowTips(why);
        return false;
    }
}
