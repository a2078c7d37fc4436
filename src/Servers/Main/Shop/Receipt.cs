using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Korvane;

/// <summary>What a store says was bought there.</summary>
/// <param name="Order">Its number of the purchase. No two have the same.</param>
sealed record Receipt(string Order, string Product)
{
    /// <summary>Null unless the store has signed it.</summary>
    /// <param name="storeKey">Its public key. Without one no receipt counts.</param>
    public static Receipt? Read(string bought, string signature, string storeKey)
    {
        if (storeKey == "") return null;
        try
        {
            using var key = ECDsa.Create();
            key.ImportSubjectPublicKeyInfo(Convert.FromBase64String(storeKey), out _);
            if (!key.VerifyData(Encoding.UTF8.GetBytes(bought), Convert.FromBase64String(signature), HashAlgorithmName.SHA256)) return null;
            using var purchase = JsonDocument.Parse(bought);
            return new(purchase.RootElement.GetProperty("orderId").GetString()!, purchase.RootElement.GetProperty("productId").GetString()!);
        }
        catch (Exception e) when (e is FormatException or CryptographicException or JsonException or KeyNotFoundException or InvalidOperationException)
        {
            return null;
        }
    }
}
