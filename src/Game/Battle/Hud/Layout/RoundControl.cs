using static Engine.Place;

namespace Korvane;

/// <summary>The round controls under the right thumb: all are built alike, so that each state reads the same on each.</summary>
public static class RoundControl
{
    public static readonly Vector2 Fire = new(1752, 912);

    const float Reach = 216;

    /// <summary>A place beside the guns, in degrees from the top, clockwise.</summary>
    public static Vector2 AroundFire(float angle)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        return new(Fire.X + sin * Reach, Fire.Y - cos * Reach);
    }

    /// <summary>What all of them have: among it the icon, and the lock that lies on it in a new player's first trainings.</summary>
    public sealed record Parts(Image Face, Button Button, ButtonTouch Touch, Recharge Recharge, Image Icon, Node Img, Node Lock)
    {
        public static Parts For(string icon, float radius)
        {
            var face = new Image("Skin/RoundPlain");
            var (pulse, usual) = (new Image(icon), new Image(icon));
            var recharge = new Recharge
            {
                Shade = new Image("Skin/Shade") { FillKind = FillKind.Radial, Fill = 0 },
                Seconds = new Text(Lettering.Number.At(radius * 0.72f)),
                AnimIcon = pulse,
                Pulse = new ButtonIconAnimMgr(),
            };
            return new(face, new Button(), new ButtonTouch { Img = face, NormalColor = Color.White, DisabledColor = Color.White with { A = 0.75f } },
                recharge, usual, new Node("img", Box(radius * 1.15f, radius * 1.15f)) { usual },
                new Node("Lock", Box(radius * 0.9f, radius * 0.9f)) { new Image("Icon/lock") });
        }
    }

    /// <param name="frozen">The ice that lies over it when the ship does.</param>
    public static Node Build(string name, Vector2 middle, float radius, ShipButton control, Image frozen, params Node[] more)
    {
        var parts = control.Parts;
        var pulse = new Node("Anim", Box(radius, radius)) { parts.Recharge.AnimIcon };
        var seconds = new Node("CD", Box(radius * 1.5f, radius)) { parts.Recharge.Seconds };
        var ice = new Node("Frozen", Box(radius * 2, radius * 2)) { frozen };
        pulse.Active = seconds.Active = ice.Active = parts.Lock.Active = false;
        return new Node(name, Area(middle.X - radius, middle.Y - radius, radius * 2, radius * 2, BottomRight))
        {
            parts.Face, parts.Button, parts.Touch, parts.Recharge, parts.Recharge.Pulse, control,
            parts.Img, parts.Lock,
            new Node("Shade", Box(radius * 2 - 8, radius * 2 - 8).At(0, 3)) { parts.Recharge.Shade },
            seconds, pulse, more, ice,
        };
    }
}
