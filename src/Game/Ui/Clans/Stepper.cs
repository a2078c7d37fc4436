using static Engine.Place;

namespace Korvane;

/// <summary>A value that goes up and down step by step.</summary>
static class Stepper
{
    /// <param name="down">The buttons at its ends.</param>
    /// <param name="value">What stands between them.</param>
    public static Node Make(string name, Place place, string about, Node value, out Button down, out Button up, Action<bool> step)
    {
        down = Widgets.On(() => Press(false));
        up = Widgets.On(() => Press(true));
        value.Place = Inset(84, 10, 84, 44);
        return new(name, place)
        {
            new Image("Skin/Plate"), Widgets.Words("About", new(TopLeft, TopRight, Top, new(0, -13), new(-168, 32)), about, Lettering.Small),
            value, Widgets.RoundButton("Down", Box(60, 60).On(Left).At(21, 0), "arrow-left", down), Widgets.RoundButton("Up", Box(60, 60).On(Right).At(-21, 0), "arrow-right", up),
        };

        void Press(bool isUp)
        {
            SoundMgr.Play("ButtonOn");
            step(isUp);
        }
    }

    /// <summary>Nothing to press at the end of the range.</summary>
    public static void Enable(Button button, bool isOn)
    {
        button.Get<ButtonTouch>().SetInteractable(isOn);
        button.Get<Image>().Sprite = isOn ? "Skin/RoundPlain" : "Skin/RoundDisabled";
    }
}
