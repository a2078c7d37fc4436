using Raylib_cs;

namespace Desktop.Tests;

[Collection("Desk")]
public class KeyTests(Desk desk)
{
    /// <summary>A frame may last longer than a finger stays on a key.</summary>
    [Fact]
    public void A_key_that_is_up_again_by_the_next_frame_was_pressed() => desk.Do(() =>
    {
        if (!OperatingSystem.IsLinux()) return;
        var keys = desk.World.Input.Keys;
        new Typist("Test").Tap(Key.Space);
        Assert.True(Comes(() => keys.WentDown(Key.Space) && keys.IsDown(Key.Space)));
        Assert.True(Comes(() => !keys.IsDown(Key.Space)));
    });

    /// <summary>The window library and the input method both hear the keyboard.</summary>
    [Fact]
    public void What_is_typed_comes_once() => desk.Do(() =>
    {
        if (!OperatingSystem.IsLinux()) return;
        var paper = new Paper();
        desk.World.Input.Focus = paper;
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        try
        {
            Assert.True(Comes(Desk.TakeFocus), "the window gets no keys");
            desk.Window.Frame();
            var typist = new Typist("Test");
            typist.Tap(Key.H);
            typist.Tap(Key.I);
            typist.Tap(Key.A, withControl: true);
            Comes(() => paper.Heard.Contains("All"));
            Assert.Equal(["h", "i", "All"], paper.Heard);
        }
        finally
        {
            Raylib.SetWindowState(ConfigFlags.HiddenWindow);
            desk.World.Input.Focus = null;
        }
    });

    /// <summary>A busy screen server takes its time.</summary>
    bool Comes(Func<bool> isSo)
    {
        for (int i = 0; i < 100 && !isSo(); i++) desk.Window.Frame();
        return isSo();
    }

    sealed class Paper : ITyping
    {
        public List<string> Heard { get; } = [];

        void ITyping.OnTyped(string text) => Heard.Add(text);
        void ITyping.OnKey(EditKey key) => Heard.Add($"{key}");
        void ITyping.OnFocusLost() { }
    }
}
