namespace Korvane;

/// <summary>Leads the player through something new in the menu, from one button to the next.</summary>
public sealed class Guide4MainMgr : Component, ISingle<Guide4MainMgr>
{
    public static Guide4MainMgr? Ins => ISingle<Guide4MainMgr>.Ins;

    /// <summary>The ship or captain that it is about.</summary>
    public int ShipId { get; set; }
    public int CaptainId { get; set; }

    /// <summary>What it points at after its first target.</summary>
    public Node? TempTarget { get; set; }

    /// <summary>Its number in the table of guides.</summary>
    public int Type { get; private set; }

    public Node? Target { get; private set; }

    public void Begin(int type, Node? target) => (Type, Target) = (type, target);
}
