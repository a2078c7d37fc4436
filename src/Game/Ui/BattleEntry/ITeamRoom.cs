namespace Korvane;

/// <summary>What a wait for a match needs to know of the room where friends have gathered for it.</summary>
public interface ITeamRoom
{
    /// <summary>Only the host can call the wait off.</summary>
    bool IsHost { get; }

    /// <summary>The wait is over without a battle: the room goes on.</summary>
    void CancelBattle();
}
