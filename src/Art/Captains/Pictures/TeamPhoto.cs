using System.Numerics;

namespace Art;

/// <summary>All sixteen in two rows on deck, like a team photo: the tall ones behind.</summary>
public sealed class TeamPhoto : IPicture
{
    const float Deck = 12, Apart = 1.1f;

    public Scene Compose()
    {
        var view = new View(new(0, Deck + 1.3f, 16.5f), new(0, Deck + 1.62f, 0), Angle: 18.8f);
        return new()
        {
            View = view,
            ShadowReach = 9,
            Weather = Weather.Behind(view) with { Clouds = 2 },
            Actors =
            [
                new Actor(Quarterdeck.Make(18)) { At = new(0, Deck, 0), Floats = false },
                new Actor(Quarterdeck.Shot()) { At = new(2.5f, Deck, 6.9f), Floats = false },
                new Actor(Quarterdeck.Keg()) { At = new(-2.5f, Deck, 6.8f), Floats = false },
                new Actor(Quarterdeck.Flags(15)) { At = new(0, Deck + 4.35f, -1.6f), Floats = false },
                .. Row(new(-0.17f, Deck, 1.1f), new Mason(), new Whaler(), new PowderMonkey(), new Stoker(), new Engineer(), new Knight(), new Fisher(), new Drummer()),
                .. Row(new(0.36f, Deck + Quarterdeck.Step, -0.75f), new Jailer(), new Diver(), new Priestess(), new Smuggler(), new Berserker(), new Astronomer(),
                    new Duchess(), new Doctor()),
            ],
        };
    }

    /// <summary>From the viewer's left to the right, the outer ones turned a little inwards.</summary>
    static IEnumerable<Actor> Row(Vector3 middle, params Figurine[] captains) => captains.Select((captain, i) =>
    {
        float aside = (captains.Length - 1) / 2f - i;
        return new Actor(captain.Make()) { At = middle + new Vector3(aside * Apart, 0, -0.04f * aside * aside), Heading = -aside * 4, Floats = false };
    });
}
