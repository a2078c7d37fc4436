namespace Korvane;

/// <summary>A ship in battle: who sails it and what with. How it moves, fires and sinks stands in the files beside.</summary>
public sealed partial class ShipControl : Component, ICenter
{
    /// <summary>Who sails it. Set before all else.</summary>
    public PVPPlayer Info { get; set; } = null!;

    public Config.ships.Types.Record Rd { get; private set; } = null!;
    public Config.ship_skill.Types.Record? SkillRd { get; private set; }
    public Config.yoke_skill.Types.Record? YokeSkillRd { get; private set; }
    public Config.coating.Types.Record? CoatingRd { get; private set; }
    public Config.captains.Types.Record? CapRd { get; private set; }

    public Captain? Cap { get; private set; }

    /// <summary>Where it is aimed at.</summary>
    public Vector3 Center { get; private set; }

    /// <summary>Width, height and length.</summary>
    public Vector3 Size { get; private set; }

    /// <summary>Above the masts, where marks and labels hang.</summary>
    public required Node ShipTopPoint { get; init; }

    /// <summary>Where the captain stands.</summary>
    public required Node CaptainPos { get; init; }

    /// <summary>Puts the captain on board and makes flag, skins and launchers ready.</summary>
    public void InitInfo() { }

    /// <summary>Puts the ship somewhere at once.</summary>
    public void InitPos(Vector3 position, Quaternion rotation) => (Node.Position, Node.Rotation) = (position, rotation);

    /// <summary>Brings it back whole at its place of departure.</summary>
    public void ReBorth() { }
}
