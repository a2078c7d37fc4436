using Msg;

namespace Korvane;

sealed partial class Account
{
    /// <summary>All ships of the game, built or not: pieces are collected for each.</summary>
    public List<Ship> Ships { get; set; } = [];

    public List<Captain> Captains { get; set; } = [];
    public List<ShipSkinM> Skins { get; set; } = [];

    /// <summary>When a ship's coating wears off.</summary>
    public Dictionary<int, DateTime> Coatings { get; set; } = [];

    /// <summary>Bottles of ship experience, small to large.</summary>
    public int[] ExpPackages { get; set; } = new int[3];

    public Ship? Ship(int id) => Ships.Find(ship => ship.CfgId == id);
    public Captain? Captain(int id) => Captains.Find(captain => captain.CfgId == id);
}
