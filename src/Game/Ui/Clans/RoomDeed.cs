namespace Korvane;

/// <summary>What a member can do about a battle room.</summary>
public enum RoomDeed { Join, Full, Elsewhere, Go, Change, Changed }
