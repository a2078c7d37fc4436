namespace Korvane;

/// <summary>Through the glass one sees who else sails these waters.</summary>
static class SpyGlass
{
    static readonly (int Ship, float X, float Z, float Heading)[] _seen = [(10, -24, 24, 132), (2, -52, 2, 152), (8, 14, 112, 236), (6, -126, 128, 120)];

    public static Node Build()
    {
        var eye = Vista.Eye(new(new(0, 21, -150), new(0, 21, 0), Angle: 36));
        eye.Add(new Aim());
        return new("SpyGlass") { new Surroundings { Weather = Weather.Fair with { Clouds = 4 } }, eye, _seen.Select(Ship).ToArray() };
    }

    static Node Ship((int Ship, float X, float Z, float Heading) seen)
    {
        var ship = new Node("Ship") { new Body(ShipResources.ShipPath(seen.Ship)) };
        (ship.Position, ship.Heading) = (new(seen.X, 0, seen.Z), seen.Heading);
        return ship;
    }

    /// <summary>The lens keeps its distance to the left edge of the screen. In a wider window the eye looks as much farther to the right, so that the same ships are in it.</summary>
    sealed class Aim : Component
    {
        /// <summary>How far left of the middle the lens lies in a window of 16:9, in half heights of the picture.</summary>
        const float Aside = 0.82f, Composed = 16 / 9f;

        protected override void OnLateFrame()
        {
            var size = World.Screen.Size;
            float half = Get<Camera>().HalfHeight, wider = Math.Max(0, size.X / size.Y - Composed);
            Node.Heading = float.RadiansToDegrees(MathF.Atan((Aside + wider) * half) - MathF.Atan(Aside * half));
        }
    }
}
