namespace Korvane;

/// <summary>Pictures of the season's offers. There are none between the seasons.</summary>
public static class Asset
{
    /// <summary>Shows the picture if there is one; else the image keeps what it had, or hides.</summary>
    public static void SafeChangeHolidaySpr(Image image, string nameSpr, bool needHide)
    {
        if (image.World?.Painter?.SizeOf(nameSpr) != null) image.Sprite = nameSpr;
        else if (needHide) image.Node.Active = false;
    }
}
