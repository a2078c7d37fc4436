using static Engine.Place;

namespace Korvane;

/// <summary>Prices, and the choice between pages.</summary>
static partial class Widgets
{
    /// <summary>What it does, and below what it costs.</summary>
    /// <param name="price">Written by the manager.</param>
    public static Node PriceButton(string name, Place place, LanguageLabel text, Text price, Button button, string look = "Action", string icon = "gold")
    {
        float height = place.Size.Y;
        return Pressed(name, place, "Skin/Button" + look, button,
            Label("Text", Inset(16, height * 0.44f, 16, 6), text, Lettering.Button.At(height * 0.36f)),
            Price("Price", Inset(16, 12, 16, height * 0.54f), price, icon, height * 0.29f));
    }

    /// <summary>Lets a button be pressed, or turns it grey.</summary>
    /// <param name="why">Told who presses it nevertheless.</param>
    public static void Enable(this Button button, bool isOn, string why = "")
    {
        button.Get<ButtonTouch>().SetInteractable(isOn, why);
        var face = button.Get<Image>();
        face.Material = isOn ? null : "grey";
        if (face.Alpha > 0) face.Alpha = 1;      // what lies behind it is no part of it
    }

    /// <summary>A price alone, as under goods.</summary>
    public static Node PriceButton(string name, Place place, Text price, Button button, string look = "Plain", string icon = "gems") =>
        Pressed(name, place, "Skin/Button" + look, button, Price("Price", Inset(12, 8, 12, 2), price, icon, place.Size.Y * 0.42f));

    /// <summary>An icon and the figure after it, together in the middle.</summary>
    public static Node Price(string name, Place place, Text price, string icon, float size)
    {
        (price.FontSize, price.Align) = (size, Align.Left);
        var caption = new Caption { Text = price, Icon = Icon("Icon", Box(0, 0).On(Left), icon) };
        return new(name, place) { caption, caption.Icon, new Node("Words", Column(0)) { price } };
    }

    /// <summary>One of several pages is open. Their names are keys such as "[[friends]]" or plain words.</summary>
    public static Node Choice(string name, Place place, Choice choice, params string[] pages)
    {
        var node = new Node(name, place) { choice, new Image("Skin/Choice") { TakesTouches = true } };
        for (int i = 0; i < pages.Length; i++)
        {
            var button = new Button();
            var share = new Place(new(i / (float)pages.Length, 0), new((i + 1f) / pages.Length, 1), Middle, default, new(-10, -10));
            var on = new Node("On", Fill) { new Image("Skin/ChoiceOn") };
            var words = Words("Text", Inset(12, 6, 12, 2), pages[i], Lettering.Body.At(28));
            node.Add(new Node($"Page{i + 1}", share) { button, on, words });
            choice.Add(button, on, words.Get<Text>());
        }
        return node;
    }
}
