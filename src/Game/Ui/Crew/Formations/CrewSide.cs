namespace Korvane;

/// <summary>One of the plates beside the ship; one is open at a time.</summary>
public abstract class CrewSide : Component
{
    /// <summary>The formation that it is about.</summary>
    protected static CrewCardsPanelUI Panel => CrewCardsPanelUI.Ins!;

    public abstract void Draw();
}
