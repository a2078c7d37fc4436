namespace Engine;

/// <summary>
/// A flag in the wind: any flat picture, as "NationalFlag/SE", on moving cloth whose lower corner is at its node. Belongs on a ship's
/// "Flag" and is hidden with her.
/// </summary>
public sealed class Ensign(string picture) : Component
{
    Body? _ship;

    /// <summary>May be changed at any time.</summary>
    public string Picture { get; set; } = picture;

    /// <summary>From the mast to the loose end; it is two thirds as high.</summary>
    public float Length { get; set; } = 7;

    /// <summary>The cameras that show it.</summary>
    public uint Layer => _ship == null ? 1 : _ship.Covering is { Opacity: < 1 } ? 0 : _ship.Layer;

    protected override void OnShown()
    {
        _ship = Node.FindAbove<Body>();
        World.Seen.Ensigns.Add(this);
    }

    protected override void OnHidden() => World.Seen.Ensigns.Remove(this);
}
