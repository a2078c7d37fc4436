namespace Korvane;

/// <summary>What does damage. The first four are what ships carry beside their guns; tasks of the day name them by these numbers.</summary>
public enum Weapon { Torpedo = 1, Crossbow = 2, TwinTorpedo = 3, Flame = 4, Guns, Ram, Captain, Wreck }
