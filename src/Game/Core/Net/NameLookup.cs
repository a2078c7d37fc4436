using System.Net;
using System.Net.Sockets;

namespace Korvane;

/// <summary>A host's addresses. Names are looked up beside the game, which must not stand still for it.</summary>
static class NameLookup
{
    /// <summary>Null if there is no such host.</summary>
    public static async Routine<IPAddress[]?> Find(string host)
    {
        if (IPAddress.TryParse(host, out var address)) return [address];
        var search = Task.Run(() => Search(host));
        await Wait.Until(() => search.IsCompleted);
        return search.Result;
    }

    /// <summary>
    /// Those of the old kind first, on which servers listen unless they are told otherwise: Windows puts the new kind first, and takes
    /// seconds to find that nobody answers there.
    /// </summary>
    static IPAddress[]? Search(string host)
    {
        try
        {
            return Dns.GetHostAddresses(host) is { Length: > 0 } addresses ? [.. addresses.OrderBy(address => address.AddressFamily != AddressFamily.InterNetwork)] : null;
        }
        catch (Exception e) when (e is SocketException or ArgumentException)
        {
            return null;
        }
    }
}
