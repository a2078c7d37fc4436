namespace Korvane;

/// <summary>What members do in a battle room of their clan. Who has chosen his ship anew may not do so again.</summary>
public static class RoomMates
{
    public const int Ready = 1, Choosing = 2, Changed = 3;
}
