namespace Korvane;

public sealed partial class ShipControl
{
    public int CurHP { get; set; }
    public int MaxHP { get; private set; }

    /// <summary>Sunk, until it comes back.</summary>
    public bool Die { get; private set; }

    /// <summary>Each time that it shudders under a hit.</summary>
    public event Action? OnBeShootDo;

    /// <summary>Shows a hit.</summary>
    public void BeShoot() => OnBeShootDo?.Invoke();

    /// <summary>An item from the sea takes effect.</summary>
    public void PickItem(int id) { }

    /// <summary>Seconds that an item's effect still lasts.</summary>
    public float GetItemCd(int id) => 0;
}
