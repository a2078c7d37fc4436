using static Engine.Place;

namespace Korvane;

/// <summary>The frame of festive dialogs.</summary>
static partial class Widgets
{
    /// <summary>
    /// Fills the whole picture as <see cref="Screen(Component, LanguageLabel, Action, ScreenFrame?, Node[])"/> does, but its title stands on a
    /// ribbon in the middle, and one leaves at the upper right. It has no purses.
    /// </summary>
    /// <param name="title">A key.</param>
    /// <param name="close">Usually <c>() => dialog.CloseAnim("ButtonOff")</c>; null where the player is to take something first.</param>
    public static Node Showcase(BaseDialog dialog, string title, Action? close, ScreenFrame? frame = null, params Node[] contents)
    {
        frame ??= new ScreenFrame { HasPurses = false };
        dialog.PlayAnimation = false;
        var head = new Node("Head", Fill) { Ribbon("Title", Area(600, 30, 720, 126, Top), new LanguageLabel { Value = title }) };
        if (close != null) head.Add(Cross(close, Area(1806, 42, 72, 72, TopRight)));
        return Following(dialog, new(dialog.GetType().Name, Fill)
        {
            dialog, frame, new Group(), new Image { Color = frame.Veil, TakesTouches = true }, new Node("Bg", Fill) { contents }, head,
        });
    }
}
