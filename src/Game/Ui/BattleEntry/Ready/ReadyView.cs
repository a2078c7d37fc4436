namespace Korvane;

/// <summary>The chosen ship lies off the lighthouse, and her captain stands before the player.</summary>
static class ReadyView
{
    /// <summary>Where the camera looks to. The ship's bow points ahead, so she shows her side and her face.</summary>
    const float Heading = 234, Distance = 128, EyeHeight = 21, FieldOfView = 35;

    /// <summary>From the player to the captain.</summary>
    const float Near = 14;

    static readonly Vector3 _ahead = Towards(Heading), _right = Towards(Heading + 90);

    public static Node Build(MenuMgr menu)
    {
        var ship = menu.ShipPos.Position;
        var camera = Vista.Eye(new(Eye(ship), ship + new Vector3(0, 16, 0) + _right * 3, FieldOfView));
        camera.Add(new SunBehind());
        return new Node("ReadyView")
        {
            camera, HarbourView.Thing("Scenery/Lighthouse", ship + _ahead * 330 + _right * 112, Heading + 200),
            HarbourView.Thing("Scenery/Gull", ship + _ahead * 40 + _right * 34 + new Vector3(0, 42, 0), Heading + 120),
            HarbourView.Thing("Scenery/Gull", ship + _ahead * 90 + _right * 52 + new Vector3(0, 50, 0), Heading + 100),
        };
    }

    /// <summary>On the left of the picture, close to the player.</summary>
    public static Node Captain(Vector3 ship)
    {
        var place = new Node("CaptainPos") { new Footing(Eye(ship) + _ahead * Near - _right * 2.3f - new Vector3(0, 3.5f, 0)) };
        place.Heading = Heading + 180;
        return place;
    }

    /// <summary>The captain stands on the button with his name, which keeps to the foot of the screen: on a higher one he stands lower.</summary>
    sealed class Footing(Vector3 place) : Component
    {
        static readonly float _seen = 2 * Near * MathF.Tan(float.DegreesToRadians(FieldOfView / 2));

        protected override void OnLateFrame()
        {
            var size = World.Screen.Size;
            float higher = Math.Max(0, size.Y / size.X * 16 / 9 - 1);
            Node.LocalPosition = place - new Vector3(0, _seen * higher / 2, 0);
        }
    }

    static Vector3 Towards(float heading) => Vector3.Transform(Vector3.UnitZ, Angles.Turned(heading));

    static Vector3 Eye(Vector3 ship) => ship - _ahead * Distance + new Vector3(0, EyeHeight, 0);
}
