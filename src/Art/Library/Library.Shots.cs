using System.Numerics;

namespace Art;

partial class Library
{
    /// <summary>What ships fire, and their ram.</summary>
    static IEnumerable<KeyValuePair<string, Func<Model>>> Shots() =>
    [
        Entry("Cannons/Shell", () => new ShellFlight { Phase = 0.5f }.Make()),
        Entry("Cannons/FrenzyShell", () => new ShellFlight { Phase = 0.8f, Team = Team.Enemy }.Make()),
        Entry("Cannons/Jian", () => new Model("bolt", Crossbow.Bolt().Scale(0.9f))),
        Entry("Cannons/ShotBullet", () => new FireBall().Make()),
        Entry("Cannons/Horns", () => new Ram().Make()),
        Entry("Torpedo/torpedo_blue", () => Fish(Team.Own, 1)),
        Entry("Torpedo/torpedo_red", () => Fish(Team.Enemy, 1)),
        Entry("Torpedo/torpedo2_blue", () => Fish(Team.Own, 1.25f)),
        Entry("Torpedo/torpedo2_red", () => Fish(Team.Enemy, 1.25f)),
    ];

    /// <summary>Half out of the water, so that its red nose is seen, with its road behind it.</summary>
    static Model Fish(Team team, float size) => new Model("torpedo", Torpedo.Fish().Scale(size))
    {
        new TorpedoTrail { Team = team, Phase = 0.5f }.Make(),
    };
}
