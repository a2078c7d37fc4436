namespace Korvane;

/// <summary>What did the damage: the display counts each by itself.</summary>
public enum HitKind { Main, Ram, CrossBow, Flame, Torpedo1, Torpedo2, Final, Captain }
