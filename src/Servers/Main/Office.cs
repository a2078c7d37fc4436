using Google.Protobuf;

namespace Korvane;

/// <summary>The rules of one part of the game: what the main server answers there. Each screen brings its own.</summary>
abstract class Office(MainServer server)
{
    protected MainServer Server => server;
    protected Calendar Calendar => server.Calendar;
    protected Random Dice => server.Dice;

    /// <summary>Answers a request of a player who has signed in; null leaves it without an answer.</summary>
    protected void On<TAsk>(Func<Account, TAsk, IMessage?> rule) where TAsk : IMessage, new() => server.On(rule);
}
