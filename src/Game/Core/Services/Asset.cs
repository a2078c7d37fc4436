namespace Korvane;

/// <summary>Pictures of the season's offers. The asset pack brings new ones; the game has some of its own.</summary>
public static class Asset
{
    const string Holidays = "bundles/holidayspr";

    /// <summary>The path for an image; nothing when there is no such picture.</summary>
    public static string? GetHolidaySprB(string name)
    {
        if (App.Ins is not { } app) return null;
        return Bundle.PathOf(app.AssetDir + Holidays, name) ?? (app.World.Painter?.SizeOf(name) == null ? null : name);
    }

    /// <summary>Shows the picture if there is one; else the image keeps what it had, or hides.</summary>
    public static void SafeChangeHolidaySpr(Image image, string nameSpr, bool needHide)
    {
        if (GetHolidaySprB(nameSpr) is { } picture) image.Sprite = picture;
        else if (needHide) image.Node.Active = false;
    }
}
