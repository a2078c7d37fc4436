using static Engine.Place;

namespace Korvane;

/// <summary>Ship experience in a bottle.</summary>
public sealed class ExpPackageButton(int id) : Component
{
    public int Id { get; } = id;
    public required Button Btn { get; init; }
    public required Text Value { get; init; }
    public required Text Num { get; init; }
    public required Image Icon { get; init; }

    public void Show(int num, bool canLearn)
    {
        bool isUsable = num > 0 && canLearn;
        Value.Content = "+" + LanguagesTool.Number(Config.ship_exp_package.Of(Id).Exp);
        Num.Content = $"×{num}";
        Btn.Interactable = isUsable;
        Btn.Node.Get<Image>().Sprite = isUsable ? "Skin/ButtonPlain" : "Skin/ButtonDisabled";
        Icon.Material = isUsable ? null : "grey";
    }

    public static Node Build(int id, Place place, Action use, out ExpPackageButton package)
    {
        package = new ExpPackageButton(id)
        {
            Btn = Widgets.On(use), Value = new Text(Lettering.Title.At(26)), Num = new Text(Lettering.Small.In(Palette.Parchment)), Icon = new Image("Icon/experience"),
        };
        return Widgets.Pressed($"Package{id}", place, "Skin/ButtonPlain", package.Btn,
            new Node("Show") { package }, new Node("Image", Box(42, 42).On(Left).At(8, 0)) { package.Icon },
            new Node("Value", Inset(50, 40, 6, 6)) { package.Value }, new Node("Num", Inset(50, 9, 6, 44)) { package.Num });
    }
}
