using static Engine.Place;

namespace Korvane;

/// <summary>While a finger rests on a module, it is told large above it whose it is.</summary>
public sealed class ModuleTip : Component
{
    const float Showing = 0.15f, Hiding = 0.08f;

    public required Image Bg { get; init; }
    public required Image Icon { get; init; }
    public required LanguageLabel Name { get; init; }
    public required LanguageLabel ShipName { get; init; }

    public void ShowTips(MyShip ship, ShipModuleCard card)
    {
        var plan = new ShipPlan(ship);
        (Bg.Sprite, Icon.Sprite, Name.Value, ShipName.Value) = ($"Skin/Quality{plan.Row.Quality}", plan.Icon(card.Module), plan.Name(card.Module), plan.Row.Name);
        ShipName.Get<Text>().Color = plan.NameColor;
        Node.AnchoredX = card.Node.AnchoredX + card.Node.Width / 2;
        Scale(1, Showing);
    }

    public void HideTips() => Scale(0, Hiding);

    void Scale(float to, float seconds)
    {
        Node.StopTweens();
        _ = Node.ScaleTo(to, seconds).Eased(Ease.Linear);
    }

    /// <param name="modules">It stands above their strip.</param>
    public static Node Build(ShipModules modules, Func<MyShip> ship)
    {
        var tip = new ModuleTip
        {
            Bg = new Image(), Icon = new Image(), Name = new LanguageLabel(), ShipName = new LanguageLabel(),
        };
        foreach (var card in modules.Cards)
        {
            var hold = new HoldButton();
            hold.Pressed += () => tip.ShowTips(ship(), card);
            hold.Released += tip.HideTips;
            card.Node.Get("Plate").Add(hold);
        }
        var node = new Node("Tips", Box(420, 168).On(TopLeft).Around(Bottom).At(0, 12))
        {
            tip, new Image("Skin/DialogPlate"), new Node("Bg", Spot(24, 24, 120, 120)) { tip.Bg, new Node("Icon", Inset(15, 15, 15, 15)) { tip.Icon } },
            Widgets.Label("Name", Spot(162, 30, 240, 54), tip.Name, Lettering.Title.At(38), Align.Left),
            Widgets.Label("ShipName", Spot(162, 88, 240, 48), tip.ShipName, Lettering.Body.At(30), Align.Left),
        };
        node.Scale = 0;
        return node;
    }
}
