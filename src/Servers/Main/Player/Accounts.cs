using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Google.Protobuf;

namespace Korvane;

/// <summary>The players of these servers, each in a file of his own.</summary>
sealed class Accounts
{
    const long FirstId = 1001;      // smaller ones belong to the campaign's enemies

    static readonly JsonSerializerOptions Form = new() { WriteIndented = true, Converters = { new ProtocolJson() } };

    readonly string? _folder;
    readonly Dictionary<string, Account> _byKey = [];

    public Accounts(string folder)
    {
        if (folder == "") return;
        _folder = Directory.CreateDirectory(Path.Combine(folder, "players")).FullName;
        foreach (string file in Directory.GetFiles(_folder, "*.json"))
            if (Read(file) is { } account) _byKey[account.Key] = account;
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

    /// <summary>A file that somebody has damaged is put aside, and its player begins anew.</summary>
    static Account? Read(string file)
    {
        try
        {
            return JsonSerializer.Deserialize<Account>(File.ReadAllBytes(file), Form);
        }
        catch (Exception e) when (e is JsonException or InvalidProtocolBufferException)
        {
            Log.Warn($"{file} cannot be read: {e.Message}");
            File.Move(file, file + ".damaged", overwrite: true);
            return null;
        }
    }

    /// <summary>What players sign in with is the whole credential, so the files hold only what can be compared.</summary>
    static string Hide(string first, string second) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes($"{first}\n{second}")));

    /// <summary>Writes down who has changed. A file is replaced as a whole, so that none is ever half written.</summary>
    public void Save()
    {
        foreach (var account in _byKey.Values.Where(account => account.IsChanged))
        {
            account.IsChanged = false;
            if (_folder == null) continue;
            string file = Path.Combine(_folder, $"{account.Id}.json"), draft = file + ".new";
            File.WriteAllBytes(draft, JsonSerializer.SerializeToUtf8Bytes(account, Form));
            File.Move(draft, file, overwrite: true);
        }
    }
}
