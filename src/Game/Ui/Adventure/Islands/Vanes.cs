namespace Korvane;

/// <summary>Turns the mills of the model beside it, wind or no wind.</summary>
sealed class Vanes : Component
{
    const float DegreesPerSecond = 40;

    Node[] _vanes = [];

    protected override void OnCreated() => _vanes = [.. Get<Body>().Parts.ToArray().Where(part => part.Name == "vanes")];

    protected override void OnFrame()
    {
        foreach (var vanes in _vanes) vanes.Roll += DegreesPerSecond * Time.Delta;
    }
}
