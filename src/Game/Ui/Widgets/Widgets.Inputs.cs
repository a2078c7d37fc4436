using static Engine.Place;

namespace Korvane;

/// <summary>What is set and typed.</summary>
static partial class Widgets
{
    public static Node Switch(string name, Place place, Toggle toggle)
    {
        toggle.On = Picture("On", Fill, "Skin/SwitchOn");
        toggle.Off = Picture("Off", Fill, "Skin/SwitchOff");
        float knob = place.Size.Y;
        toggle.Knob = Picture("Knob", Box(knob, knob), "Skin/Knob");
        return new Node(name, place) { toggle, toggle.On, toggle.Off, new Node("Track", Inset(knob / 2, 0, knob / 2, 0)) { toggle.Knob } };
    }

    public static Node Slider(string name, Place place, Slider slider)
    {
        float knob = place.Size.Y;
        slider.Bar = new Image();
        slider.Knob = Picture("Knob", Box(knob, knob), "Skin/Knob");
        var bar = Bar("Bar", Inset(knob / 2, knob * 0.32f, knob / 2, knob * 0.32f), slider.Bar, "Action");
        bar.Add(slider.Knob);
        return new Node(name, place) { slider, bar };
    }

    /// <param name="hint">Says what belongs there: a key in brackets, or plain text.</param>
    public static Node Field(string name, Place place, TextField field, string hint = "")
    {
        float size = place.Size.Y * 0.4f;
        field.Label = new Text(Lettering.Body.At(size)) { Align = Align.Left, HasMarkup = false, Shrinks = false };
        field.Hint = new Text(Lettering.Body.At(size).In(Palette.Wood)) { Align = Align.Left };
        field.Caret = new Node("Caret", Box(3, size * 1.3f).On(Left)) { new Image { Color = Palette.Ink } };
        return new Node(name, place)
        {
            new Image("Skin/Field"),
            field,
            new Node("Hint", Inset(24, 6, 20, 6)) { field.Hint, new LanguageLabel { Value = hint } },
            new Node("Text", Inset(20, 6, 20, 6)) { new Clip(), new Node("Line", Column(0).On(Left)) { field.Label, field.Caret } },
        };
    }
}
