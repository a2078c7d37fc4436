using static Engine.Place;

namespace Korvane;

/// <summary>The globe hangs among the clouds, high over the sea.</summary>
static class GlobeScene
{
    const float Height = 214, Radius = 30, ShipSize = 0.28f;

    /// <summary>One looks up at it, so that clouds stand behind.</summary>
    static readonly Quaternion _upwards = Angles.Turned(0, -20);

    /// <summary>Which ships lie where, as the camera sees it at first: to the right and up, from -1 to 1.</summary>
    static readonly (int Id, float X, float Y, float Heading)[] _ships = [(5, 0.3f, 0.2f, 118), (3, -0.3f, -0.42f, 142), (11, -0.62f, 0.5f, 142), (12, 0.6f, -0.3f, 230)];

    [Template("globe")]
    static Node Build()
    {
        EarthScenceTouchMgr globe = null!;
        var toy = new Body("Scenery/Globe") { Floats = false };
        var eye = new Node("Cam") { new Camera { FieldOfView = 34, KeepsWidth = true } };
        eye.LocalPosition = new(0, 0, -EarthScenceTouchMgr.Farthest);
        globe = new EarthScenceTouchMgr
        {
            Earth = toy.Part("world")!, Cam = eye,
            Btn = Widgets.RoundButton("Reset", Area(36, 32, 84, 84, TopLeft), "back", Widgets.On(() => globe.Reset())),
            LeftBtn = Held("Left", Area(192, 474, 168, 168, Left), "arrow-left", 1), RightBtn = Held("Right", Area(1560, 474, 168, 168, Right), "arrow-right", -1),
        };
        foreach (var ship in _ships) globe.Earth.Add(Ship(ship.Id, ship.X, ship.Y, ship.Heading, globe.Earth.LocalRotation));

        var view = new Node("View") { eye };
        view.LocalRotation = _upwards;
        var stand = new Node("Stand")
        {
            new Node("Globe") { toy }, view, new Node("Gulls") { new EarthRotate(), Gull(new(44, 0, 0)), Gull(new(-30, 30, 0)), Gull(new(0, -20, -38)) },
        };
        stand.LocalPosition = new(0, Height, 0);
        return new Node("globe")
        {
            new Surroundings { Weather = Weather.Fair with { Sun = Vector3.Normalize(new(-0.6f, 0.34f, -0.8f)) } }, stand,
            new Node("Canvas") { new Canvas(), new Node("Surface", Fill) { globe }, globe.Btn, globe.LeftBtn, globe.RightBtn },
        };
    }

    [Template("Stages/Globe")]
    static Node Stage() => Build();

    /// <summary>Near to a ship.</summary>
    [Template("Stages/GlobeShip")]
    static Node Near()
    {
        var scene = Build();
        scene.Add(new Node("Then") { new Leading() });
        return scene;
    }

    /// <summary>She stands up a little more than the water under her: from above nobody would know her.</summary>
    static Node Ship(int id, float x, float y, float heading, Quaternion globe)
    {
        var at = Vector3.Transform(new Vector3(x, y, -MathF.Sqrt(1 - x * x - y * y)), _upwards);
        var up = Vector3.Normalize(at * 0.5f + Vector3.UnitY);
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(heading));
        var ahead = Vector3.Normalize(Vector3.Cross(Vector3.Cross(up, new(sin, 0, cos)), up));
        var turn = Quaternion.CreateFromRotationMatrix(Axes(Vector3.Cross(up, ahead), up, ahead));

        var towards = Between(at, Vector3.Transform(Vector3.Normalize(new(0, -0.06f, -1)), _upwards));
        var marker = new EarthTouchShipMgr { EarthTargetRotation = towards * globe, CamTargetPos = new(0, 0, -66) };
        var ship = new Node($"Ship{id}") { new Body(ShipResources.ShipPath(id)) { Floats = false }, marker };
        var back = Quaternion.Inverse(globe);
        (ship.LocalPosition, ship.LocalRotation, ship.Scale) = (Vector3.Transform(at * (Radius + 1.2f), back), back * turn, ShipSize);
        return ship;
    }

    /// <summary>The shortest turn from one direction to another.</summary>
    static Quaternion Between(Vector3 from, Vector3 to) => Quaternion.Normalize(new(Vector3.Cross(from, to), 1 + Vector3.Dot(from, to)));

    static Matrix4x4 Axes(Vector3 right, Vector3 up, Vector3 ahead) => Matrix4x4.Create(new(right, 0), new(up, 0), new(ahead, 0), Vector4.UnitW);

    static Node Gull(Vector3 at)
    {
        var gull = new Node("Gull") { new Body("Scenery/Gull") };
        gull.LocalPosition = at;
        return gull;
    }

    static Node Held(string name, Place place, string icon, int way)
    {
        var button = Widgets.RoundButton(name, place, icon, new Button());
        button.Add(new Holding(way));
        return button;
    }

    sealed class Leading : Component
    {
        protected override void OnStarted()
        {
            var ship = World.Scenes.Current!.All<EarthTouchShipMgr>().First();
            EarthScenceTouchMgr.Ins!.MoveTo(ship.EarthTargetRotation, ship.CamTargetPos);
        }
    }

    /// <summary>Turns the globe as long as a finger is on the button.</summary>
    sealed class Holding(int way) : Component, IPress
    {
        void IPress.OnPress(Pointer pointer) => EarthScenceTouchMgr.Ins!.RotateState = way;
        void IPress.OnRelease(Pointer pointer) => EarthScenceTouchMgr.Ins!.RotateState = 0;
        void IPress.OnPressLost(Pointer pointer) => EarthScenceTouchMgr.Ins!.RotateState = 0;
    }
}
