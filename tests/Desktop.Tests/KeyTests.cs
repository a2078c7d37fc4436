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

    /// <summary>A busy screen server takes its time.</summary>
    bool Comes(Func<bool> isSo)
    {
        for (int i = 0; i < 100 && !isSo(); i++) desk.Window.Frame();
        return isSo();
    }
}
