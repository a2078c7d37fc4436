using System.Security.Cryptography;
using System.Text;

namespace Korvane;

/// <summary>The players of these servers.</summary>
sealed class Accounts
{
    const long FirstId = 1001;      // smaller ones belong to the campaign's enemies

    readonly Shelf<Account> _shelf;

    public Accounts(Archive archive)
    {
        _shelf = archive.Open<Account>("players");
        foreach (var account in All) account.IsMended |= _shelf.Damaged.Remove($"{account.Id}");
    }

    public IReadOnlyList<Account> All => _shelf.All;

    public Account? Find(long id) => All.FirstOrDefault(account => account.Id == id);

    /// <summary>The player who signs in with this; somebody new gets an account.</summary>
    public Account Enter(string deviceId, string uuid, Action<Account> welcome)
    {
        string key = Hide(deviceId, uuid);
        if (All.FirstOrDefault(account => account.Key == key) is { } known) return known;

        // Where a record was lost as a whole, the next who is new was probably not.
        var account = new Account { Id = All.Select(other => other.Id).DefaultIfEmpty(FirstId - 1).Max() + 1, Key = key, IsMended = _shelf.Damaged.Count > 0 };
        _shelf.Damaged.Clear();
        welcome(account);
        _shelf.Add($"{account.Id}", account);
        return account;
    }

    /// <summary>The player who has bound this outside account to his own.</summary>
    public Account? FindBound(string channel, string token) =>
        token == "" ? null : All.FirstOrDefault(account => account.Bound == Hide(channel, token));

    /// <summary>An outside account belongs to one player; an empty token sets him free of it. False: it is somebody else's.</summary>
    public bool Bind(Account me, string channel, string token)
    {
        if (FindBound(channel, token) is { } other && other != me) return false;
        me.Bound = token == "" ? "" : Hide(channel, token);
        return true;
    }

    /// <summary>What players sign in with is the whole credential, so the files hold only what can be compared.</summary>
    static string Hide(string first, string second) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes($"{first}\n{second}")));
}
