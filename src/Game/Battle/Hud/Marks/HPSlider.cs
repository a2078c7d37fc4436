namespace Korvane;

/// <summary>Hit points, in pieces that can be counted, with a shield over them.</summary>
public sealed class HPSlider : Component
{
    int _maxHP, _lastHP;
    float _lastShieldHP;
    Fall _fall, _shieldFall;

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
        (_fall, _shieldFall) = (default, default);
        if (_maxHP > 0) Front.Fill = CurHP / (float)_maxHP;
        _lastHP = CurHP;
        ShieldProgress.Node.Active = CurShieldHP > 0;
    }

    protected override void OnLateFrame()
    {
        if (_fall.Move(Front, Time.Delta)) Beat();
        _shieldFall.Move(ShieldProgress, Time.Delta);
        if (CurHP != _lastHP && _maxHP > 0)
        {
            _lastHP = CurHP;
            _fall = new(Front.Fill, CurHP / (float)_maxHP);
        }
        if (CurShieldHP == _lastShieldHP) return;
        ShieldProgress.Node.Active = CurShieldHP > 0;
        if (CurShieldHP > _lastShieldHP) (ShieldProgress.Fill, _shieldFall) = (CurShieldHP / MaxShieldHP, default);
        else _shieldFall = new(ShieldProgress.Fill, CurShieldHP / MaxShieldHP);
        _lastShieldHP = CurShieldHP;
    }

    void Beat()
    {
        if (HeartIcon == null) return;
        HeartIcon.StopTweens();
        HeartIcon.Scale = 1;
        if (Front.Fill is > 0 and < 0.2f) _ = HeartIcon.ScaleTo(1.2f, 0.3f).Looping(Loop.PingPong);
    }

    void Split()
    {
        foreach (var old in Node.Children.Where(child => child.Name == "Split")) old.Destroy();
        float delta = Config.game_config.Row.HpSplitDelta;
        for (int i = 1; i * delta < _maxHP; i++)
            Node.Add(new Node("Split", Place.Box(3, Node.Height).On(Place.Left).Around(Place.Middle).At(Node.Width * i * delta / _maxHP, 0)) { new Image("Skin/BarSplit") });
    }

    /// <summary>A bar on its way to another length, which takes a second. No routine: whole fleets lose hit points all the time.</summary>
    struct Fall(float from, float to)
    {
        float _left = 1;

        /// <summary>Whether it has just arrived.</summary>
        public bool Move(Image bar, float seconds)
        {
            if (_left <= 0) return false;
            _left -= seconds;
            bar.Fill = float.Lerp(to, from, Math.Max(0, _left));
            return _left <= 0;
        }
    }
}
