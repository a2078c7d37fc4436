namespace Korvane;

/// <summary>Rings that run over a shield from where it was struck. Under steady fire they don't begin anew with every blow.</summary>
sealed class ShieldFlash
{
    const float SameSpot = 10, Calm = 3, Size = 0.16f, Pace = 3, Length = 2.4f;

    readonly Effect _rings = new("Particles/AuraWave") { Size = Size, Rate = Pace, Seconds = Length, Color = Palette.Foam };
    Node? _place;
    double _lastLight;

    /// <param name="at">On the shield's edge.</param>
    public void Show(Node shield, Vector3 at, double now)
    {
        if (App.IsBatchMode) return;
        if (_place == null) shield.Add(_place = new Node("BeHit") { Upright() });
        bool isElsewhere = Vector3.DistanceSquared(_place.Position, at) > SameSpot * SameSpot;
        if (!isElsewhere && now <= _lastLight + Calm) return;
        if (isElsewhere)
        {
            _place.Position = at;
            _place.LookAt(2 * at - shield.Position);
            _lastLight = now;
        }
        _rings.Play();
    }

    /// <summary>The rings were made to rise from the sea; here they come off the shield.</summary>
    Node Upright()
    {
        var rings = new Node("Rings") { _rings };
        rings.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2);
        return rings;
    }
}
