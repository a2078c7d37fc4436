using SkiaSharp;

namespace Art;

/// <summary>Every clan emblem.</summary>
public sealed class EmblemSheet : IPicture
{
    public Scene Compose() => Scene.Flat(canvas =>
    {
        for (int i = 0; i < ClanEmblems.Count; i++)
            ClanEmblems.Draw(canvas, i, SKRect.Create(14 + i % 13 * 146, 12 + i / 13 * 152, 140, 140));
    });
}
