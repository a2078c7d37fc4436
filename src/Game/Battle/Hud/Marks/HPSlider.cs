namespace Korvane;

/// <summary>Hit points, in pieces that can be counted, with a shield over them.</summary>
public sealed class HPSlider : Component
{
    int _maxHP, _lastHP;
    float _lastShieldHP;
    Job? _fall, _shieldFall;

    public required Image Front { get; init; }
    public required Image ShieldProgress { get; init; }

    /// <summary>Beats when there is little left.</summary>
    public Node? HeartIcon { get; init; }

    public int CurHP { get; set; }
    public float CurShieldHP { get; set; }
    public float MaxShieldHP { get; set; } = 1;

    public int MaxHP
    {
        get => _maxHP;
        set
        {
            if (_maxHP == value) return;
            _maxHP = value;
            Split();
        }
    }

    /// <summary>A shield that strikes back is told apart by its colour.</summary>
    public void InitShield(bool counter) => ShieldProgress.Color = counter ? Palette.Gold : Color.White;

    protected override void OnShown()
    {
        (_fall, _shieldFall) = (null, null);
        if (_maxHP > 0) Front.Fill = CurHP / (float)_maxHP;
        _lastHP = CurHP;
        ShieldProgress.Node.Active = CurShieldHP > 0;
    }

    protected override void OnLateFrame()
    {
        if (CurHP != _lastHP && _maxHP > 0)
        {
            _lastHP = CurHP;
            _fall?.Stop();
            _fall = Run(Slide(Front, CurHP / (float)_maxHP, HeartIcon));
        }
        if (CurShieldHP == _lastShieldHP) return;
        _shieldFall?.Stop();
        ShieldProgress.Node.Active = CurShieldHP > 0;
        if (CurShieldHP > _lastShieldHP) ShieldProgress.Fill = CurShieldHP / MaxShieldHP;
        else _shieldFall = Run(Slide(ShieldProgress, CurShieldHP / MaxShieldHP));
        _lastShieldHP = CurShieldHP;
    }

    async Routine Slide(Image bar, float target, Node? heart = null)
    {
        float start = bar.Fill;
        for (float t = 0; t < 1; t += Time.Delta)
        {
            bar.Fill = float.Lerp(start, target, t);
            await Wait.Frame;
        }
        bar.Fill = target;
        if (heart == null) return;
        heart.StopTweens();
        heart.Scale = 1;
        if (target is > 0 and < 0.2f) _ = heart.ScaleTo(1.2f, 0.3f).Looping(Loop.PingPong);
    }

    void Split()
    {
        foreach (var old in Node.Children.Where(child => child.Name == "Split")) old.Destroy();
        float delta = Config.game_config.Row.HpSplitDelta;
        for (int i = 1; i * delta < _maxHP; i++)
            Node.Add(new Node("Split", Place.Box(3, Node.Height).On(Place.Left).Around(Place.Middle).At(Node.Width * i * delta / _maxHP, 0)) { new Image("Skin/BarSplit") });
    }
}
