namespace Korvane;

/// <summary>The bar at the top of the home screen: who the player is and what he owns. Full screens have a head of their own.</summary>
public sealed partial class TopInfoMgr : Component
{
    /// <summary>How far the purses stand to the left where two buttons follow them.</summary>
    const float RoomForButtons = 204;

    /// <summary>From the left edge of the left one to where the right one ends, with the margins.</summary>
    const float Room = 612;

    /// <summary>Of a screen's title, with the way back beside it.</summary>
    const float TitleHeight = 96;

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

    /// <summary>In front of a screen or dialog the purses are alone, and in a corner.</summary>
    /// <param name="isLeft">In the left one, as the clocks of a screen and the way out of most dialogs are at the right.</param>
    /// <param name="isBelowTitle">Where a way back and its title have that corner.</param>
    public void ShowPursesAlone(bool areAlone, bool isLeft, bool isBelowTitle)
    {
        foreach (var node in (Node[])[MenuBtn.Node, FriendBtn.Node, ShopBtn.Node, Player]) node.Active = !areAlone;
        Purses.AnchoredX = !areAlone ? -RoomForButtons : isLeft ? Room - Purses.Width : 0;
        Purses.AnchoredY = areAlone && isBelowTitle ? -TitleHeight : 0;
    }

    /// <summary>How many entries of the left menu want a look.</summary>
    public void ShowWaiting(int count)
    {
        MenuBtn.Node.Get("Dot").Active = count > 0;
        Waiting.Content = $"{count}";
    }
}
