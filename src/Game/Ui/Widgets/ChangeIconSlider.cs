namespace Korvane;

/// <summary>A swipe over pages of icons turns them: to the left comes the next one.</summary>
public sealed class ChangeIconSlider : Component, IDrag
{
    /// <summary>A shorter way is no swipe, in canvas units.</summary>
    const float ShortestSwipe = 20;

    /// <summary>Told whether the next page is meant, or the one before.</summary>
    public required Action<bool> ChangePage { get; init; }

    void IDrag.OnDrag(Pointer pointer) { }

    void IDrag.OnDragEnd(Pointer pointer)
    {
        float way = (pointer.Position.X - pointer.PressPosition.X) / Node.FindAbove<Canvas>()!.Factor;
        if (Math.Abs(way) > ShortestSwipe) ChangePage(way < 0);
    }
}
