namespace Korvane;

/// <summary>What a ship's row says in more than one column.</summary>
public static class ShipRows
{
    extension(Config.ships.Types.Record ship)
    {
        /// <summary>The second weapon.</summary>
        public Weapon SubWeapon => ship.Type switch
        {
            2 => Weapon.Crossbow,
            3 => Weapon.Flame,
            _ => ship.SubBatch == 2 ? Weapon.TwinTorpedo : Weapon.Torpedo,
        };
    }
}
