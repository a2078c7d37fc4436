using System.Net;
using System.Text;

namespace Korvane;

/// <summary>
/// Answers what a client asks before he signs in: a line of text, a few bytes back. This one has no packs to give and
/// never rests.
/// </summary>
static class UpdateServer
{
    static readonly byte[] Host = Encoding.UTF8.GetBytes(IPAddress.Loopback.ToString());
    static readonly byte[] Nothing = [], NoPack = [0], Fine = [1];

    public static void Serve(Port port) => port.OnCall = caller => caller.OnBody = body =>
    {
        string question = Encoding.UTF8.GetString(body).Split(':')[0];
        caller.Reply(question, question switch
        {
            "ver_host" => Host,
            "check_version" or "check_asset" => NoPack,
            "check_obsolete" or "check_alive" => Fine,
            _ => Nothing,
        });
    };
}
