namespace Korvane;

/// <summary>Tells the server where flags may rise.</summary>
public sealed class FlagProducer : Component
{
    public required IReadOnlyList<Vector2> Places { get; init; }

    protected override void OnStarted()
    {
        var layout = new Msg.GameConfigM2();
        foreach (var (i, place) in Places.Index())
        {
            // Halves go to the even neighbour.
            var producer = new Msg.FlagProducer { Id = i + 1, X = (int)MathF.Round(place.X), Z = (int)MathF.Round(place.Y) };
            BattleInfo.Ins.FlagProducers[producer.Id] = producer;
            layout.FlagProducers.Add(producer);
        }
        PVPClient.Ins?.Send(layout);
    }
}
