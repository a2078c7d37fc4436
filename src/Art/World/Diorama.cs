namespace Art;

/// <summary>A scene at sea that is photographed once, for cards and bills.</summary>
/// <param name="Name">Of the picture.</param>
/// <param name="Width">In pixels, as its height.</param>
public sealed record Diorama(string Name, int Width, int Height, View View, Weather Weather, params Actor[] Actors);
