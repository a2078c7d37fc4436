namespace Desktop;

/// <summary>The last touch of the high quality level: lamps, sparks and sunlit white shine a little beyond their edges, and edges are smooth.</summary>
sealed class Afterglow(int width, int height, Quality quality) : IDisposable
{
    readonly Target _first = new(width / 4, height / 4), _second = new(width / 4, height / 4);
    readonly GpuProgram _spread = new("glow", Quality.High), _finish = new("glow", "finish", quality);
    readonly Geometry _screen = ScreenGrid.Whole(1, 1);

    public void Add(Target picture, Target to)
    {
        Spread(picture, _first, new(1.6f / _first.Width, 0), first: true);
        Spread(_first, _second, new(0, 1.6f / _first.Height), first: false);

        to.Begin();
        _finish.Use();
        _finish.SetTexture("picture", picture.Color);
        _finish.SetTexture("glow", _second.Color);
        _screen.Draw();
    }

    public void Dispose()
    {
        _first.Dispose();
        _second.Dispose();
        _spread.Dispose();
        _finish.Dispose();
        _screen.Dispose();
    }

    void Spread(Target from, Target to, Vector2 reach, bool first)
    {
        to.Begin();
        _spread.Use();
        _spread.SetTexture("picture", from.Color);
        _spread.Set("reach", reach);
        _spread.Set("first", first ? 1 : 0f);
        _screen.Draw();
    }
}
