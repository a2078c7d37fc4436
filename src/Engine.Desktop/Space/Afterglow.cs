namespace Desktop;

/// <summary>The last touch of the high quality level: lamps, sparks and sunlit white shine a little beyond their edges, and edges are smooth.</summary>
sealed class Afterglow(Quality quality) : IDisposable
{
    readonly GpuProgram _spread = new("glow", Quality.High), _finish = new("glow", "finish", quality);
    readonly Geometry _screen = ScreenGrid.Whole(1, 1);
    readonly List<Easel> _easels = [];

    /// <summary>Where the open world itself is drawn while glow is to come.</summary>
    public Target Stage(Target to) => EaselOf(to).Stage;

    public void Add(Target to)
    {
        var easel = EaselOf(to);
        Spread(easel.Stage, easel.First, new(1.6f / easel.First.Width, 0), first: true);
        Spread(easel.First, easel.Second, new(0, 1.6f / easel.First.Height), first: false);

        to.Begin();
        _finish.Use();
        _finish.SetTexture("picture", easel.Stage.Color);
        _finish.SetTexture("glow", easel.Second.Color);
        _screen.Draw();
    }

    /// <summary>Once a frame: lets go what served a size that nothing has any more.</summary>
    public void Tidy()
    {
        for (int i = _easels.Count - 1; i >= 0; i--)
        {
            var easel = _easels[i];
            if (!easel.IsUsed)
            {
                easel.Dispose();
                _easels.RemoveAt(i);
            }
            easel.IsUsed = false;
        }
    }

    public void Dispose()
    {
        foreach (var easel in _easels) easel.Dispose();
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

    Easel EaselOf(Target to)
    {
        foreach (var known in _easels)
            if (known.Stage.Width == to.Width && known.Stage.Height == to.Height)
            {
                known.IsUsed = true;
                return known;
            }
        var easel = new Easel(to.Width, to.Height) { IsUsed = true };
        _easels.Add(easel);
        return easel;
    }

    /// <summary>What pictures of one size are worked on.</summary>
    sealed class Easel(int width, int height) : IDisposable
    {
        public Target Stage { get; } = new(width, height);
        public Target First { get; } = new(width / 4, height / 4);
        public Target Second { get; } = new(width / 4, height / 4);
        public bool IsUsed { get; set; }

        public void Dispose()
        {
            Stage.Dispose();
            First.Dispose();
            Second.Dispose();
        }
    }
}
