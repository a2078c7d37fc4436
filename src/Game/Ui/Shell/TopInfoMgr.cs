namespace Korvane;

/// <summary>The bar at the top of the home screen: who the player is and what he owns. Full screens have a head of their own.</summary>
public sealed class TopInfoMgr : Component
{
    /// <summary>How far the purses stand to the left where two buttons follow them.</summary>
    const float RoomForButtons = 204;

    public required Text Name { get; init; }
    public required Image Flag { get; init; }
    public required Image RankIcon { get; init; }
    public required Amount Score { get; init; }
    public required Amount Gold { get; init; }
    public required Amount Gem { get; init; }

    public required Button MenuBtn { get; init; }
    public required Button FriendBtn { get; init; }
    public required Button ShopBtn { get; init; }

    /// <summary>The player's sign.</summary>
    public required Node Player { get; init; }

    public required Node Purses { get; init; }

    /// <summary>The number on the menu's button.</summary>
    public required Text Waiting { get; init; }

    /// <summary>In front of a dialog the purses are alone, and in the corner, where its title isn't.</summary>
    public void ShowPursesAlone(bool areAlone)
    {
        foreach (var node in (Node[])[MenuBtn.Node, FriendBtn.Node, ShopBtn.Node, Player]) node.Active = !areAlone;
        Purses.AnchoredX = areAlone ? 0 : -RoomForButtons;
    }

    /// <summary>How many entries of the left menu want a look.</summary>
    public void ShowWaiting(int count)
    {
        MenuBtn.Node.Get("Dot").Active = count > 0;
        Waiting.Content = $"{count}";
    }
}
