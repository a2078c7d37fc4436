using static Engine.Place;

namespace Korvane;

/// <summary>An event's picture. It stands in the page of events, or in a dialog when it greets the player.</summary>
public abstract class EventPanel : Component, IDraws
{
    protected static MenuMgr Menu => MenuMgr.Ins!;

    /// <summary>Writes all of it from the data.</summary>
    public abstract void Draw();

    protected static Node Frame(string name, float width, float height, EventPanel panel, params Node[] contents) => Frame(name, Box(width, height), panel, contents);

    protected static Node Frame(string name, Place place, EventPanel panel, params Node[] contents) => new(name, place) { panel, new Follows(panel.Draw), contents };

    /// <summary>Gems are bought elsewhere. What else greets the player waits until he is back.</summary>
    protected void ToGemShop()
    {
        if (!ShopSceneMgr.CanOpen()) return;
        SoundMgr.Play("ButtonOn");
        if (Node.FindAbove<EventDialogMgr>() is { } dialog) dialog.LeadsAway = true;
        Menu.ToDiamondShop();
    }
}
