using static Engine.Place;

namespace Korvane;

/// <summary>
/// A second layout of the display, to lie over a ship that is only looked at: everything moves under the finger, and
/// nothing obeys. It needs a battle manager with an own ship.
/// </summary>
static class ArLayout
{
    [Template("Scenes/ControlUI4Ar")]
    public static Node Build()
    {
        var parts = RoundControl.Parts.For("Icon/main-gun", 120);
        var cancel = new CancelBtn { Icon = new Image("Skin/Cancel") };
        var cross = new Node("CancelBtn", Area(1761, 471, 114, 114, BottomRight)) { cancel.Icon, cancel };
        cross.Active = false;
        return new Node("ControlUI4Ar", Fill)
        {
            new Node("Target") { Mark() },
            new Node("LeftBottom", Fill) { Helms.Tiller(new HelmUI4Ar { Lever = Helms.Lever(), Left = Helms.Arrow(), Right = Helms.Arrow() }), Helms.Wheel(new Helm2UI4Ar { Wheel = Helms.Spokes(), ArrowBorder = Helms.Pointer() }), Anchor() },
            new Node("RightBottom", Fill) { RoundControl.Build("cannon", RoundControl.Fire, 120, new CannonBtn4Ar { Parts = parts, Cancel = cancel }, new Image("Skin/Frost")), cross },
            new Node("BottomCenter", Fill) { OwnShip.Bar(new MyHPUI4Ar()), Guns() },
            Label(),
        };
    }

    static Node Mark()
    {
        var mark = Marks.Frame([.. Enumerable.Range(0, 4).Select(_ => Marks.Sign("Skin/MarkCorner"))], []);
        mark.Add(new TargetUI4Ar());
        return mark;
    }

    static Node Anchor()
    {
        var anchor = new AnchorBtn4Ar { Icon = new Image(AnchorBtn.StopSpr) { TakesTouches = false } };
        return new Node("anchor", Area(438, 936, 108, 108, BottomLeft)) { new Image("Skin/RoundPlain"), new Button(), anchor, new Node("Icon", Box(62, 62)) { anchor.Icon } };
    }

    /// <summary>Each gun and launcher by itself.</summary>
    static Node Guns() => new("Guns", Area(720, 900, 504, 70, Bottom))
    {
        new Node("Cannons", Fill) { new CannonsUI() },
        new Node("Torpedoes", Box(160, 70).On(Right).At(160, 0)) { GunCells.Torpedo(0, 0).Node, GunCells.Torpedo(1, 80).Node },
    };

    static Node Label()
    {
        var bar = new HPSlider { Front = new Image("Skin/BarOwn") { TakesTouches = false }, ShieldProgress = new Image("Skin/BarShield") { TakesTouches = false } };
        var look = new Group { TakesTouches = false };
        return new Node("ShipUI", Box(288, 36).On(Top).At(-420, -260))
        {
            look, new ShipUIControl4Ar { HPS = bar, CG = look },
            new Image("Skin/Bar") { TakesTouches = false }, bar,
            new Node("Front", Fill) { bar.Front },
            new Node("Shield", Inset(0, 20, 0, 4)) { bar.ShieldProgress },
        };
    }
}
