using static Engine.Place;

namespace Korvane;

/// <summary>Under the left thumb: tiller or wheel, and the anchor beside it.</summary>
static class Helms
{
    static bool HasTiller => GameData.ControlMode == 1 || GameData.IsGuide;

    public static Node Build(Image frozen)
    {
        var ice = new Node("Frozen", HasTiller ? Box(88, 88).On(Top).At(0, 3) : Box(108, 108)) { frozen };
        ice.Active = false;
        if (!HasTiller)
        {
            var wheel = Wheel(new Helm2UI { Wheel = Spokes(), ArrowBorder = Pointer() });
            wheel.Add(ice);
            return wheel;
        }
        var lever = Lever();
        lever.Add(ice);
        return Tiller(new HelmUI { Lever = lever, Left = Arrow(), Right = Arrow() });
    }

    public static Node Anchor(Image frozen)
    {
        float x = HasTiller ? 492 : 433;
        var face = new Image("Skin/RoundPlain");
        var touch = new ButtonTouch { Img = face, NormalColor = Color.White };
        var advice = new Sentence();
        var bubble = Sentence.Build("Advice", Box(200, 56).On(Top).Around(Bottom).At(0, 40), advice, "Skin/Tip");
        advice.Say("[[guide1_3]]");
        bubble.Active = false;
        var anchor = new AnchorBtn { Icon = new Image("Icon/anchor"), BtnUI = touch, Advice = bubble };
        var ice = new Node("Frozen", Fill) { frozen };
        ice.Active = false;
        return new Node("anchor", Area(x - 54, 936, 108, 108, BottomLeft))
        {
            face, new Button(), touch, anchor,
            new Node("Icon", Box(62, 62)) { anchor.Icon },
            ice, bubble,
        };
    }

    static Node Tiller(HelmUI helm)
    {
        var (left, right) = (new Node("Left", Box(56, 60).On(Bottom).At(-150, 120)) { helm.Left }, new Node("Right", Box(56, 60).On(Bottom).At(150, 120)) { helm.Right });
        (left.Roll, right.Roll) = (120, -120);
        left.Active = right.Active = false;
        return new Node("helm", Area(0, 780, 456, 300, BottomLeft))
        {
            helm,
            new Node("Track", Box(456, 300).On(Bottom).At(0, -12)) { new Image("Skin/TillerTrack") },
            left, right, helm.Lever,
        };
    }

    static Node Wheel(Helm2UI helm) => new("helm2", Area(32, 704, 344, 344, BottomLeft)) { new Image("Skin/WheelRing"), helm, helm.ArrowBorder, helm.Wheel };

    static Node Lever() => new("Lever", Box(108, 270).On(Bottom).At(0, -12)) { new Image("Skin/Tiller") };

    static Node Spokes() => new("Wheel", Box(284, 284)) { new Image("Skin/Wheel") };

    static Node Pointer() => new("ArrowBorder", Fill) { new Node("Arrow", Box(56, 60).On(Top).Around(Middle)) { Arrow() } };

    static Image Arrow() => new("Skin/TurnArrow");
}
