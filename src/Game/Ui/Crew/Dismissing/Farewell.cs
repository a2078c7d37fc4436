using static Engine.Place;

namespace Korvane;

/// <summary>Three sailors wave from the boat that brings them home.</summary>
sealed class Farewell : Component
{
    Node _boat = null!;

    protected override void OnCreated()
    {
        _boat = new Node("Boat", Box(420, 420).On(Bottom).At(0, 60))
        {
            Enumerable.Range(0, 3).Select(i => Widgets.Picture($"Sailor{i + 1}", Box(198, 280).On(Bottom).At(-129 + i * 129, 36 + i % 2 * 12), $"Skin/Sailor{i + 2}")).ToArray(),
            Widgets.Picture("Dinghy", Box(504, 216).On(Bottom).At(0, -57), "Skin/Dinghy"),
        };
        Node.Add(new Node("View", Fill)
        {
            new Image("Skin/Farewell"), new Clip(),
            Widgets.Picture("Far", new(BottomLeft, BottomRight, Bottom, default, new(0, 216)), "Skin/WavesFar"), _boat,
            Widgets.Picture("Near", new(BottomLeft, BottomRight, Bottom, default, new(0, 96)), "Skin/WavesMiddle"),
        });
    }

    protected override void OnFrame()
    {
        float time = (float)Time.Now;
        _boat.Roll = 2.5f * MathF.Sin(time * 1.3f);
        _boat.AnchoredY = 60 + 9 * MathF.Sin(time * 0.9f);
    }
}
