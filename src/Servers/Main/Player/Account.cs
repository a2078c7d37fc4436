using System.Net;
using System.Text.Json.Serialization;
using Msg;

namespace Korvane;

/// <summary>
/// All that the main server knows of a player. What the client is told as it stands is kept in the protocol's own records;
/// times are kept as dates and become "seconds from now" when they are sent.
/// </summary>
sealed partial class Account
{
    /// <summary>Far more than a client can wait for at once.</summary>
    const int MostAnswers = 50;

    public long Id { get; init; }

    /// <summary>What he signs in with, in a form that doesn't tell it.</summary>
    public string Key { get; set; } = "";

    /// <summary>The outside account that he has bound, in the same form.</summary>
    public string Bound { get; set; } = "";

    /// <summary>The snapshot that menus read. Each office adds the times that it keeps (<see cref="MainServer.OnSnapshot"/>).</summary>
    public Player Info { get; set; } = new();

    /// <summary>The guides that he has been led through.</summary>
    public HashSet<int> Guides { get; set; } = [];

    /// <summary>He is led through all of them, from his first battle on.</summary>
    public bool IsPupil { get; set; }

    /// <summary>The last step of a lesson that he has come to, as his client numbers them.</summary>
    public int GuideStep { get; set; }

    /// <summary>His last results, the newest at the end: W and L.</summary>
    public string Results { get; set; } = "";

    /// <summary>The last number that one of his mails or lines has had. None comes twice: clients remember which they have seen.</summary>
    public long LastNumber { get; set; } = 1000;

    public long NextNumber() => ++LastNumber;

    /// <summary>When he was last there.</summary>
    public DateTime LeftAt { get; set; }

    /// <summary>His record was found damaged, and he hasn't been told yet.</summary>
    public bool IsMended { get; set; }

    /// <summary>His connection while he is there.</summary>
    [JsonIgnore]
    public Caller? Caller { get; set; }

    /// <summary>Where that came from, also when it is cut.</summary>
    [JsonIgnore]
    public IPAddress? Origin { get; set; }

    /// <summary>Tells his client whether its answers are still known: not by servers that were started anew, nor to another player.</summary>
    [JsonIgnore]
    public long Memory { get; } = Random.Shared.NextInt64(1, long.MaxValue);

    /// <summary>His last answers as they went out, by the numbers of their requests: who has lost one with his line asks again, and nothing happens twice.</summary>
    readonly Queue<(long Number, byte[] Answer)> _answers = [];

    /// <summary>What he was told the first time; null for a new request.</summary>
    public byte[]? Recall(long number) => _answers.FirstOrDefault(given => given.Number == number).Answer;

    public void Remember(long number, byte[] answer)
    {
        if (number == 0) return;
        if (_answers.Count == MostAnswers) _answers.Dequeue();
        _answers.Enqueue((number, answer));
    }
}
