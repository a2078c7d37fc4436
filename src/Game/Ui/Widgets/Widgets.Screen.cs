using static Engine.Place;

namespace Korvane;

/// <summary>The frame of all large screens.</summary>
static partial class Widgets
{
    /// <summary>
    /// Fills the whole picture: the way back and the title at the upper left, the purses at the upper right, and nothing of the menu
    /// behind it. Its contents lie in "Bg" and are placed as measured on a picture of 1920 × 1080.
    /// </summary>
    /// <param name="screen">A <see cref="BaseDialog"/>, or the manager of a full screen.</param>
    /// <param name="back">For a dialog usually <c>() => dialog.CloseAnim("ButtonOff")</c>, else <c>() => MenuMgr.Ins!.Close(screen)</c>.</param>
    /// <param name="frame">With a stage of its own, or without purses.</param>
    public static Node Screen(Component screen, LanguageLabel title, Action back, ScreenFrame? frame = null, params Node[] contents)
    {
        frame ??= new ScreenFrame();
        if (screen is BaseDialog dialog) dialog.PlayAnimation = false;
        else frame.Back = back;
        var head = new Node("Head", Fill)
        {
            RoundButton("Back", Area(36, 32, 84, 84, TopLeft), "back", On(back)),
            Label("Title", Area(144, 36, frame.TitleRoom, 76, TopLeft), title, Lettering.Heading, Align.Left),
        };
        var node = Following(screen, new(screen.GetType().Name, Fill)
        {
            screen, frame, new Group(), new Image { Color = frame.Veil, TakesTouches = frame.Scenery == null }, new Node("Bg", Fill) { contents }, head,
        });
        return frame.HasPurses ? WithPurses(node) : node;
    }

    /// <inheritdoc cref="Screen(Component, LanguageLabel, Action, ScreenFrame?, Node[])"/>
    /// <param name="title">A key such as "[[mail]]".</param>
    public static Node Screen(Component screen, string title, Action back, ScreenFrame? frame = null, params Node[] contents) =>
        Screen(screen, new LanguageLabel { Value = title }, back, frame, contents);

    /// <summary>What one can spend, above a screen or dialog in which one does.</summary>
    /// <param name="leadsToMore">Not from what greets the player: the next greeting may follow.</param>
    public static Node WithPurses(Node dialog, bool leadsToMore = true)
    {
        var purses = new Purses
        {
            Gold = Purse("Gold", Area(1320, 42, 276, 60, TopRight), "gold", () => MenuMgr.Ins!.TopMgr.Gold.Value, leadsToMore ? () => MenuMgr.Ins!.ToGoldShop() : null),
            Gems = Purse("Gems", Area(1620, 42, 264, 60, TopRight), "gems", () => MenuMgr.Ins!.TopMgr.Gem.Value, leadsToMore ? () => MenuMgr.Ins!.ToDiamondShop() : null),
        };
        dialog.Add(purses);
        dialog.Add(purses.Gold);
        dialog.Add(purses.Gems);
        return dialog;
    }

    /// <summary>For an Area: it keeps its distance from the upper edge and from the lower one, and so uses all of a high window.</summary>
    public static Place High(this Place area) =>
        area with { AnchorMin = area.AnchorMin with { Y = 0 }, AnchorMax = area.AnchorMax with { Y = 1 }, Size = area.Size with { Y = area.Size.Y - 1080 } };

    static Node Following(Component screen, Node node)
    {
        if (screen is IDraws drawing) node.Add(new Follows(drawing.Draw));
        return node;
    }

    /// <summary>A purse that follows an amount by itself.</summary>
    public static Node Purse(string name, Place place, string icon, Func<long> amount, Action? more = null)
    {
        var purse = Purse(name, place, icon, new Text(Lettering.Number), more == null ? null : On(more));
        purse.Get("Amount").Add(new Amount { Follows = amount });
        return purse;
    }
}
