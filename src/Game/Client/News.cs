namespace Korvane;

/// <summary>What has changed in <see cref="GameData"/> unasked. Open screens and badges that show it renew themselves.</summary>
public enum News
{
    /// <summary>The clan's name, emblem, level or means.</summary>
    Clan,
    /// <summary>Who is in the clan, is there, and as what. Also whether the player is in one.</summary>
    ClanMembers,
    ClanChat,
    ClanRooms,
    /// <summary>Players who want to join the clan.</summary>
    ClanApplications,
    /// <summary>Clans that invite the player.</summary>
    ClanInvitations,
    WorldChat,
    Mail,
    /// <summary>Friends, their chats, and who wants to become one.</summary>
    Friends,
    Adventure,
    Achievements,
    /// <summary>The servers are about to close for maintenance: no new battles.</summary>
    Maintenance,
}
