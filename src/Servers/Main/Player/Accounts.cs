using System.Security.Cryptography;
using System.Text;

namespace Korvane;

/// <summary>The players of these servers.</summary>
sealed class Accounts
{
    const long FirstId = 1001;      // smaller ones belong to the campaign's enemies

    readonly Shelf<Account> _shelf;
    readonly Dictionary<string, Account> _byKey = [];

    public Accounts(string data)
    {
        _shelf = new(data, "players");
        foreach (var account in _shelf.Load()) _byKey[account.Key] = account;
    }

    public IEnumerable<Account> All => _byKey.Values;

    public Account? Find(long id) => _byKey.Values.FirstOrDefault(account => account.Id == id);

    /// <summary>The player who signs in with this; somebody new gets an account.</summary>
    public Account Enter(string deviceId, string uuid, Action<Account> welcome)
    {
        string key = Hide(deviceId, uuid);
        if (_byKey.TryGetValue(key, out var account)) return account;

        account = new Account { Id = _byKey.Values.Select(other => other.Id).DefaultIfEmpty(FirstId - 1).Max() + 1, Key = key };
        welcome(account);
        account.IsChanged = true;
        return _byKey[key] = account;
    }

    /// <summary>The player who has bound this outside account to his own.</summary>
    public Account? FindBound(string channel, string token) =>
        token == "" ? null : _byKey.Values.FirstOrDefault(account => account.Bound == Hide(channel, token));

    /// <summary>An outside account belongs to one player; an empty token sets him free of it.</summary>
    public void Bind(Account me, string channel, string token)
    {
        if (FindBound(channel, token) is { } other && other != me) return;
        me.Bound = token == "" ? "" : Hide(channel, token);
    }

    /// <summary>What players sign in with is the whole credential, so the files hold only what can be compared.</summary>
    static string Hide(string first, string second) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes($"{first}\n{second}")));

    /// <summary>Writes down who has changed.</summary>
    public void Save()
    {
        foreach (var account in _byKey.Values.Where(account => account.IsChanged))
        {
            account.IsChanged = false;
            _shelf.Save($"{account.Id}", account);
        }
    }
}
