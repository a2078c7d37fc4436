using System.Numerics;

namespace Art;

/// <summary>What a player has before him for hours.</summary>
public sealed class FalconStern : IPicture
{
    public Scene Compose()
    {
        var view = View.Around(new(0, 13, -8), heading: 28, pitch: 14, distance: 46, angle: 36);
        return new() { View = view, Weather = Weather.Behind(view), Actors = [new Actor(new Falcon().Make()) { Speed = 10, Turning = -5, Heel = -5 }] };
    }
}
