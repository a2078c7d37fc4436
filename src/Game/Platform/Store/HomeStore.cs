using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Korvane;

/// <summary>
/// Stands in where the machine has no store. It names the usual prices and sells nothing, unless the run is set to: then everything is
/// bought at once and costs nothing. Its books outlive the program, and it signs its receipts as a real one does.
/// </summary>
public sealed class HomeStore : IStore
{
    readonly Settings _run;
    readonly Lazy<ECDsa> _key = new(() => ECDsa.Create(ECCurve.NamedCurves.nistP256));
    readonly SafeFile? _file;

    /// <summary>The product of each purchase that is still open.</summary>
    readonly Dictionary<string, string> _books = [];

    IStoreListener? _listener;

    public HomeStore(Settings run)
    {
        _run = run;
        if (!run.Purchases) return;
        if (run.StoreKey == "") run.StoreKey = Convert.ToBase64String(_key.Value.ExportSubjectPublicKeyInfo());
        if (run.Data == "") return;
        _file = new SafeFile(Path.Combine(run.Data, "store.json"));
        _books = _file.Read(bytes => JsonSerializer.Deserialize<Dictionary<string, string>>(bytes)) ?? [];
    }

    public void Initialize(IReadOnlyList<string> products, IStoreListener listener)
    {
        _listener = listener;
        listener.OnInitialized([.. Config.iaps_shop.All.Where(row => products.Contains(row.ProductId)).Select(row => new StoreProduct(row.ProductId, (decimal)row.Price, "USD"))]);
        foreach (var (order, product) in _books.ToArray()) Report(order, product);
    }

    public void Purchase(string product)
    {
        if (!_run.Purchases)
        {
            _listener!.OnPurchaseFailed(product, "nothing is sold here");
            return;
        }
        string order = Guid.NewGuid().ToString("N");
        _books[order] = product;
        Save();
        Report(order, product);
    }

    public void Confirm(StorePurchase purchase)
    {
        _books.Remove(purchase.Id);
        Save();
    }

    void Report(string order, string product)
    {
        string bought = JsonSerializer.Serialize(new { orderId = order, productId = product });
        string signature = Convert.ToBase64String(_key.Value.SignData(Encoding.UTF8.GetBytes(bought), HashAlgorithmName.SHA256));
        string payload = JsonSerializer.Serialize(new { json = bought, signature });
        _listener!.ProcessPurchase(new(order, product, JsonSerializer.Serialize(new { Store = "Home", Payload = payload })));
    }

    void Save() => _file?.Write(JsonSerializer.SerializeToUtf8Bytes(_books));
}
