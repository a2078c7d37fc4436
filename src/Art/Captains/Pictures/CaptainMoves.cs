using System.Numerics;

namespace Art;

/// <summary>The same captains at rest, looking round, greeting and using their skill: for whoever animates them.</summary>
public sealed class CaptainMoves : IPicture
{
    public Scene Compose()
    {
        Action<Puppet>[] moves = [p => p.Idle(0), p => p.Idle(5), p => p.Greet(0.9f), p => p.UseSkill(0.3f), p => p.UseSkill(0.6f)];
        Model[] captains = [new Stoker().Make(), new Diver().Make()];
        var view = new View(new(0, -0.1f, 30), new(0, -0.1f, 0), Angle: 11.4f);
        return new()
        {
            View = view,
            ShadowReach = 6,
            Studio = Palette.Sky.Mix(Palette.Foam, 0.4f),
            Weather = Weather.Behind(view),
            Actors = [.. captains.SelectMany((captain, row) => moves.Select((move, i) =>
            {
                var actor = new Actor(captain) { At = new((2 - i) * 1.95f, 0.3f - row * 3, 0), Floats = false };
                move(new Puppet(actor));
                return actor;
            }))],
        };
    }
}
