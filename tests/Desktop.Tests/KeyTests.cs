namespace Desktop.Tests;

[Collection("Desk")]
public class KeyTests(Desk desk)
{
    /// <summary>A frame may last longer than a finger stays on a key.</summary>
    [Fact]
    public void A_key_that_is_up_again_by_the_next_frame_was_pressed() => desk.Do(() =>
    {
        if (!OperatingSystem.IsLinux()) return;
        desk.Window.Frame();
        new Typist("Test").Tap(Key.Space);
        desk.Window.Frame();
        var keys = desk.World.Input.Keys;
        Assert.Equal((true, true), (keys.WentDown(Key.Space), keys.IsDown(Key.Space)));
        desk.Window.Frame();
        Assert.Equal((false, false), (keys.WentDown(Key.Space), keys.IsDown(Key.Space)));
    });
}
