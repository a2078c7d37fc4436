using System.Diagnostics;
using Raylib_cs;

namespace Desktop;

/// <summary>The pictures of all that is shown, each drawn once and kept for as long as something shows it, and a little longer.</summary>
sealed unsafe class Pictures(World world) : IDisposable
{
    /// <summary>Seconds that one is kept unseen. A screen that opens again should be there at once; a figure that ran past is never seen again.</summary>
    const double Patience = 20, ShortPatience = 0.5;

    /// <summary>A larger one gets a texture to itself.</summary>
    const int Large = 900;

    /// <summary>Seconds from which on the game is spared the wait.</summary>
    const float Noticed = 0.01f;

    readonly Dictionary<Order, Picture> _all = [];
    readonly List<Page> _pages = [];
    readonly List<Picture> _new = [], _old = [];
    double _tidied;

    /// <summary>One white pixel and more, for plain areas.</summary>
    public Picture White { get; } = MakeWhite();

    public Picture Find(Order order)
    {
        if (_all.TryGetValue(order, out var known)) return known;
        var picture = new Picture(order) { Since = world.Time.Real };
        _all.Add(order, picture);
        _new.Add(picture);
        return picture;
    }

    public Ground GroundOf(string path) => world.Painter?.GroundOf(path) ?? Ground.Clear;

    /// <summary>Draws what is new, on all cores, and brings it to the graphics card.</summary>
    public void Bring()
    {
        if (_new.Count > 0 && world.Painter is { } painter) Bring(painter);
    }

    void Bring(IPainter painter)
    {
        long began = Stopwatch.GetTimestamp();
        var drawings = new Drawing?[_new.Count];
        if (_new.Count <= 2)
            for (int i = 0; i < _new.Count; i++) drawings[i] = Draw(painter, _new[i].Order);
        else DrawTogether(painter, drawings);
        for (int i = 0; i < _new.Count; i++)
            if (drawings[i] is { Width: > 0 } drawing) Send(_new[i], drawing);
        _new.Clear();
        var time = (float)Stopwatch.GetElapsedTime(began).TotalSeconds;
        if (time > Noticed) world.Time.LeaveOut(time);
    }

    public void Tidy()
    {
        double now = world.Time.Real;
        if (now < _tidied + 1) return;
        _tidied = now;
        foreach (var picture in _all.Values)
            if (picture.LastShown + (picture.LastShown - picture.Since > ShortPatience ? Patience : ShortPatience) < now) _old.Add(picture);
        foreach (var picture in _old) Free(picture);
        _old.Clear();
    }

    public void Dispose()
    {
        foreach (var picture in _all.Values)
            if (picture is { Place: null, Texture: not 0 }) Rlgl.UnloadTexture(picture.Texture);
        foreach (var page in _pages) page.Dispose();
        Rlgl.UnloadTexture(White.Texture);
    }

    /// <summary>The largest first, each by the next core that is free: so none of them is left with a large one at the end.</summary>
    void DrawTogether(IPainter painter, Drawing?[] drawings)
    {
        _new.Sort(static (a, b) => b.Order.Area.CompareTo(a.Order.Area));
        int next = -1;
        Parallel.For(0, Math.Min(Environment.ProcessorCount, _new.Count), _ =>
        {
            for (int i; (i = Interlocked.Increment(ref next)) < drawings.Length;) drawings[i] = Draw(painter, _new[i].Order);
        });
    }

    /// <summary>A picture that fails must not take the others with it.</summary>
    Drawing? Draw(IPainter painter, Order order)
    {
        try
        {
            return order.Draw(painter);
        }
        catch (Exception e)
        {
            world.Failed(e);
            return null;
        }
    }

    void Send(Picture picture, Drawing drawing)
    {
        if (drawing.Width > Large || drawing.Height > Large)
        {
            uint texture = Page.Blank(drawing.Width, drawing.Height);
            Send(texture, 0, 0, drawing);
            picture.Set(texture, drawing.Width, drawing.Height, drawing, null);
            return;
        }
        var (page, x, y) = Place(drawing.Width, drawing.Height);
        Send(page.Texture, x, y, drawing);
        picture.Set(page.Texture, Page.Side, Page.Side, drawing, (page, x, y));
    }

    static void Send(uint texture, int x, int y, Drawing drawing)
    {
        fixed (byte* data = drawing.Data) Rlgl.UpdateTexture(texture, x, y, drawing.Width, drawing.Height, PixelFormat.UncompressedR8G8B8A8, data);
    }

    (Page Page, int X, int Y) Place(int width, int height)
    {
        foreach (var page in _pages)
            if (page.Place(width, height) is { } place) return (page, place.X, place.Y);
        var fresh = new Page();
        _pages.Add(fresh);
        var first = fresh.Place(width, height)!.Value;
        return (fresh, first.X, first.Y);
    }

    void Free(Picture picture)
    {
        _all.Remove(picture.Order);
        picture.IsFreed = true;
        if (picture.Place is not var (page, x, y))
        {
            if (picture.Texture != 0) Rlgl.UnloadTexture(picture.Texture);
            return;
        }
        page.Free(x, y, (int)picture.Bounds.Z);
        if (!page.IsEmpty) return;
        page.Dispose();
        _pages.Remove(page);
    }

    static Picture MakeWhite()
    {
        var white = new Picture(new ImageOrder("", null, 1, 1, 1));
        var drawing = new Drawing(0, 0, 1, 1, [255, 255, 255, 255]);
        uint texture = Page.Blank(1, 1);
        Send(texture, 0, 0, drawing);
        white.Set(texture, 1, 1, drawing, null);
        return white;
    }
}
