using System.Text;

namespace Korvane;

/// <summary>
/// Answers what a client asks before he signs in: a line of text, a few bytes back. This one has no packs to give and
/// never rests.
/// </summary>
static class UpdateServer
{
    static readonly byte[] _nothing = [], _noPack = [0], _fine = [1];

    public static void Serve(Port port) => port.OnCall = caller => caller.OnBody = body =>
    {
        string question = Encoding.UTF8.GetString(body).Split(':')[0];
        byte[]? reply = question switch
        {
            "ver_host" => Encoding.UTF8.GetBytes(caller.Host),
            "check_version" or "check_asset" => _noPack,
            "check_obsolete" or "check_alive" => _fine,
            "store_url" => _nothing,
            _ => null,
        };
        if (reply != null) caller.Reply(question, reply);
        else caller.Close();    // no client of this game
    };
}
