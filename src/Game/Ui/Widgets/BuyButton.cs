using static Engine.Place;

namespace Korvane;

/// <summary>A button with the price on it. It sleeps when there is nothing to buy, and until the store has told what it costs.</summary>
public sealed class BuyButton : Component
{
    string _written = "-";
    bool _isOn = true;

    /// <summary>Gems or gold have their icon before them.</summary>
    public required Text Sum { get; init; }

    public required Image Icon { get; init; }

    /// <summary>What else may stand there: money, or that it is free.</summary>
    public required Text Words { get; init; }

    public required Button Button { get; init; }
    public required Image Face { get; init; }

    /// <summary>What costs nothing is green.</summary>
    public required string Look { get; init; }

    public Cost Cost { get; private set; }

    public void Show(Cost cost, bool isOn = true)
    {
        (Cost, _isOn) = (cost, isOn);
        Write();
    }

    protected override void OnShown()
    {
        LanguagesTool.OnLanguageChange += Write;
        Write();
    }

    protected override void OnFrame()
    {
        if (_written == "") Write();
    }

    protected override void OnHidden() => LanguagesTool.OnLanguageChange -= Write;

    void Write()
    {
        string price = Cost.Text;
        Button.Interactable = _isOn && price != "";
        Face.Sprite = "Skin/Button" + (!Button.Interactable ? "Disabled" : Cost == default ? "Confirm" : Look);
        if (price == _written) return;
        _written = price;
        bool hasIcon = Cost.Gems + Cost.Gold > 0;
        Sum.Node.Parent!.Active = hasIcon;
        Words.Node.Active = !hasIcon;
        (Sum.Content, Words.Content, Icon.Sprite) = (price, price, Cost.Icon);
    }
}

static partial class Widgets
{
    /// <param name="size">Of the letters.</param>
    public static Node Buy(string name, Place place, out BuyButton buy, Action clicked, string look = "Plain", float size = 28)
    {
        Text sum = new(Lettering.Button.At(size)) { Align = Align.Left }, words = new(Lettering.Button.At(size));
        var icon = new Image();
        var caption = new Caption { Text = sum, Icon = new Node("Icon", Box(0, 0).On(Left)) { icon } };
        var button = On(clicked);
        var node = Pressed(name, place, "Skin/Button" + look, button,
            new Node("Price", Inset(12, 8, 12, 2)) { caption, caption.Icon, new Node("Words", Column(0)) { sum } },
            new Node("Money", Inset(12, 8, 12, 2)) { words });
        node.Add(new Node("Buy") { (buy = new BuyButton { Sum = sum, Icon = icon, Words = words, Button = button, Face = node.Get<Image>(), Look = look }) });
        return node;
    }
}
