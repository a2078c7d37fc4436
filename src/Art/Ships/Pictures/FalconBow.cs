using System.Numerics;

namespace Art;

/// <summary>Close enough to count the feathers.</summary>
public sealed class FalconBow : IPicture
{
    public Scene Compose()
    {
        var view = View.Around(new(0, 9.5f, 12), heading: 140, pitch: 6, distance: 44, angle: 32);
        return new() { View = view, Weather = Weather.Behind(view), Actors = [new Actor(new Falcon().Make()) { Speed = 10 }] };
    }
}
