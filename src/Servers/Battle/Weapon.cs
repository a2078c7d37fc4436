namespace Korvane;

/// <summary>What does damage.</summary>
enum Weapon { Guns, Crossbow, Torpedo, Flame, Ram, Captain, Wreck }
