namespace Art;

/// <summary>The same wall on the first day.</summary>
public sealed class ScreenModesFirst : IPicture
{
    public Scene Compose() => Backdrops.Home(canvas => ScreenModes.Draw(canvas, first: true), 0.35f, 0.6f);
}
