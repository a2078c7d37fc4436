namespace Korvane;

/// <summary>What something costs: gems, gold, or money for a product of the store. Without any it is free.</summary>
public readonly record struct Cost(int Gems = 0, long Gold = 0, string? Product = null)
{
    public bool IsMoney => Product != null;

    public string Icon => Gems > 0 ? "Icon/gems" : "Icon/gold";

    /// <summary>Empty while the store hasn't told it.</summary>
    public string Text => IsMoney ? IapMediater.Ins?.GetPriceByID(Product!) ?? ""
        : Gems + Gold > 0 ? LanguagesTool.Number(Gems + Gold)
        : LanguagesTool.GetString("free");

    /// <summary>Whether he has it; if not, he is shown the way to more. The store asks for money itself.</summary>
    public bool IsCovered => IsMoney || (Gems > 0 ? MenuMgr.Ins!.CheckDiamondEnough(Gems) : MenuMgr.Ins!.CheckGoldEnough(Gold));
}
