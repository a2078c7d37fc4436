namespace Korvane;

/// <summary>How a battle room stands, as its clan's chat tells.</summary>
public enum RoomState { Withdrawn = -1, Lost = 0, Won = 1, Open = 2, Fighting = 3 }
