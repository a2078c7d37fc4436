namespace Korvane;

/// <summary>What a platform's store does for <see cref="IapMediater"/>.</summary>
public interface IStore
{
    /// <summary>Connects. The listener then hears what is for sale, and every purchase that is still open.</summary>
    void Initialize(IReadOnlyList<string> products, IStoreListener listener);

    /// <summary>Asks the player to pay. The listener hears how that ended.</summary>
    void Purchase(string product);

    /// <summary>He has what he has paid for. Until then the purchase stays open, and is reported again by the next run of the program.</summary>
    void Confirm(StorePurchase purchase);
}

/// <summary>Who hears what a store has to say.</summary>
public interface IStoreListener
{
    void OnInitialized(IReadOnlyList<StoreProduct> products);
    void OnInitializeFailed(string reason);

    /// <summary>Something was paid for: now, or earlier and never confirmed.</summary>
    void ProcessPurchase(StorePurchase purchase);

    void OnPurchaseFailed(string product, string reason);
}

/// <param name="Currency">Its three letters, as in USD.</param>
public sealed record StoreProduct(string Id, decimal Price, string Currency);

/// <param name="Id">The store's number of this purchase.</param>
/// <param name="Receipt">JSON: its "Payload" is the text of another object, with the purchase as "json" and the store's "signature" of that.</param>
public sealed record StorePurchase(string Id, string Product, string Receipt);
