namespace Art;

public sealed class GemCrate() : PickUp(Palette.Quality[2].Darker(0.1f), () => Gem.Cut(0.62f, Palette.Gem).Move(0, 0.05f, 0));
