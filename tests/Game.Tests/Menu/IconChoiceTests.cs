namespace Korvane.Tests;

/// <summary>What helps to choose among icons.</summary>
public class IconChoiceTests : MenuFixture
{
    [Theory]
    [InlineData(-21, "next")]
    [InlineData(21, "back")]
    [InlineData(-20, "")]
    public void A_swipe_turns_the_page(float way, string expected)
    {
        string turned = "";
        Menu.DialogPanel.Add(new Node("Icons", Place.Box(400, 300)) { new ChangeIconSlider { ChangePage = toNext => turned += toNext ? "next" : "back" } });
        var (at, to) = (World.Screen.Size / 2, World.Screen.Size / 2 + new Vector2(way * Menu.MainCanvas.Get<Canvas>().Factor, 0));
        World.Input.Press(0, at);
        World.Input.Move(0, to + new Vector2(0, 50));
        World.Run(FrameTime);
        World.Input.Release(0, to);
        World.Run(FrameTime);
        Assert.Equal(expected, turned);
    }

    /// <summary>Each time it appears it begins at rest.</summary>
    [Fact]
    public void The_marks_of_a_choice_swing_apart_and_back()
    {
        var marks = new SelectedIconUI { Icon1 = new Node("Icon1", Place.Box(20, 20).At(-50, 0)), Icon2 = new Node("Icon2", Place.Box(20, 20).At(50, 0)) };
        Menu.DialogPanel.Add(new Node("Marks", Place.Box(200, 50)) { marks, marks.Icon1, marks.Icon2 });
        Assert.Equal([(-50, 50), (-65, 65), (-50, 50), (-56, 56)], new[] { 0, 0.5f, 0.5f, 0.2f }.Select(Swing));
        marks.Node.Active = false;
        marks.Node.Active = true;
        Assert.Equal((-56, 56), Swing(0.2f));

        (int, int) Swing(float seconds)
        {
            Wait(seconds);
            return ((int)MathF.Round(marks.Icon1.AnchoredX), (int)MathF.Round(marks.Icon2.AnchoredX));
        }
    }
}
