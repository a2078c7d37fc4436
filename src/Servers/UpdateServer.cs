using System.Text;

namespace Korvane;

/// <summary>
/// Answers what a client asks before he signs in: a line of text, a few bytes back. This one has no packs to give and
/// never rests.
/// </summary>
static class UpdateServer
{
    static readonly byte[] _nothing = [], _noPack = [0], _fine = [1];

    static readonly Dictionary<string, Func<Caller, byte[]>> _replies = new()
    {
        ["ver_host"] = caller => Encoding.UTF8.GetBytes(caller.Host),
        ["check_version"] = _ => _noPack,
        ["check_asset"] = _ => _noPack,
        ["check_obsolete"] = _ => _fine,
        ["check_alive"] = _ => _fine,
        ["store_url"] = _ => _nothing,
    };

    public static bool Answers(string question) => _replies.ContainsKey(question);

    public static void Serve(Port port) => port.OnCall = caller => caller.OnBody = body =>
    {
        string question = Encoding.UTF8.GetString(body).Split(':')[0];
        if (_replies.TryGetValue(question, out var reply)) caller.Reply(question, reply(caller));
        else caller.Close();    // no client of this game
    };
}
