namespace Korvane;

/// <summary>The bar at the top: who the player is, what he owns, and the way back from a screen.</summary>
public sealed class TopInfoMgr : Component
{
    /// <summary>How far the purses stand to the left at home, where two buttons follow them.</summary>
    const float RoomForButtons = 204;

    public required Text Name { get; init; }
    public required Image Flag { get; init; }
    public required Image RankIcon { get; init; }
    public required Amount Score { get; init; }
    public required Amount Gold { get; init; }
    public required Amount Gem { get; init; }

    public required Button BackBtn { get; init; }
    public required Button MenuBtn { get; init; }
    public required Button FriendBtn { get; init; }
    public required Button ShopBtn { get; init; }

    /// <summary>The player's sign.</summary>
    public required Node Player { get; init; }

    public required Node Purses { get; init; }

    /// <summary>The number on the menu's button.</summary>
    public required Text Waiting { get; init; }

    /// <summary>On a screen that has a way back, that takes the place of all that leads elsewhere.</summary>
    public void ShowWayBack(bool hasOne)
    {
        BackBtn.Node.Active = hasOne;
        foreach (var node in (Node[])[MenuBtn.Node, FriendBtn.Node, ShopBtn.Node, Player]) node.Active = !hasOne;
        Purses.AnchoredX = hasOne ? 0 : -RoomForButtons;
    }

    protected override void OnCreated() => ShowWayBack(false);

    /// <summary>How many entries of the left menu want a look.</summary>
    public void ShowWaiting(int count)
    {
        MenuBtn.Node.Get("Dot").Active = count > 0;
        Waiting.Content = $"{count}";
    }
}
