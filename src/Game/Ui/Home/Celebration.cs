namespace Korvane;

/// <summary>A great moment that fills the screen. When the player goes on, so does the chain of pop-ups.</summary>
public abstract class Celebration : Component
{
    /// <summary>The button that ends it.</summary>
    public required Node Onward { get; init; }

    public void End() => Node.Destroy();

    protected override void OnCreated()
    {
        if (MenuMgr.Ins is not { } menu) return;
        menu.CapainCanTouch = false;
    }

    protected override void OnFrame()
    {
        if (Input.Keys.WentDown(Key.Enter)) End();
    }

    protected override void OnDestroyed()
    {
        if (MenuMgr.Ins is not { } menu) return;
        menu.CapainCanTouch = true;
        menu.CheckIndex++;
    }

    /// <summary>Turns the light behind it without end.</summary>
    protected static void Turn(Node light, float seconds) => light.RollBy(-180, seconds).Eased(Ease.Linear).Looping(Loop.Onward);

    /// <summary>Comes down on the screen and rests there.</summary>
    protected static async Routine Land(Node thing, float from)
    {
        thing.Scale = from;
        await thing.ScaleTo(0.92f, 0.24f).Eased(t => t * t);
        await thing.ScaleTo(1.06f, 0.1f);
        await thing.ScaleTo(1, 0.14f);
    }

    /// <summary>Pops up, if it is there at all.</summary>
    protected static async Routine Reveal(Node thing)
    {
        thing.Scale = 0.01f;
        await thing.ScaleTo(1.1f, 0.16f);
        await thing.ScaleTo(1, 0.08f);
    }
}
