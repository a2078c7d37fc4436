using System.Numerics;

namespace Art;

/// <summary>Nobody knows before he has it.</summary>
public sealed class MysteryCrate() : PickUp(Palette.Ink.Lighter(0.1f), () =>
    Board(Palette.Action, Hook(), Outline.Disc(0.12f, 10).Select(p => p - new Vector2(0.04f, 0.52f)).ToArray()))
{
    static Vector2[] Hook() => Outline.Of("M0 7 C0 -3 16 -3 16 7 C16 12 11 12 11 18 L5 18 C5 10 10 10 10 7 C10 4 6 4 6 7 Z")
        .Select(p => p * 0.9f + new Vector2(0, 0.14f)).ToArray();
}
