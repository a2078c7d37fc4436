namespace Korvane;

/// <summary>
/// The mark on the ship that the guns follow. Its frame opens and closes all the time: a salvo fired when it is tight
/// scatters less. On crossbow ships two barbs show how far the bolts go astray.
/// </summary>
public sealed class TargetUI : Component
{
    const float Open = 20, Half = 1, Hold = 0.6f, WideBarbs = 100, TightBarbs = 50;

    /// <summary>The frame's corners stand so far outside of what its opening says.</summary>
    const float Corner = 50, Opening = 1.5f;

    /// <summary>Barbs and distance keep clear of the ring that shows the guns' reload.</summary>
    const float Barb = 95, BelowRing = -144, BelowFrame = -108;

    /// <summary>From its middle to the ring's edge, in units of the canvas. What tells something else keeps clear of it.</summary>
    public const float Reach = 116;

    Config.game_config.Types.Record _rules = null!;
    float _t, _offset, _minOffset, _minK, _maxK;
    Number _distance;

    public required Node Marked { get; init; }
    public required Node Idle { get; init; }
    public required Image[] Parts { get; init; }
    public required Image[] Arrows { get; init; }
    public required Image SubGunCenter { get; init; }
    public required Image SubGunLeftArrow { get; init; }
    public required Image SubGunRightArrow { get; init; }
    public required Image MainGunCd { get; init; }
    public required Text DistanceText { get; init; }

    /// <summary>The ship that has the mark, if any.</summary>
    public static Node? MarkedShip => Ship.Exists() && (Ship.TargetShipF ?? Ship.TargetShip) is { } marked && marked.Exists() ? marked : null;

    static ShipControl Ship => PVPMgr.Ins.MyShipControl;

    protected override void OnStarted()
    {
        _rules = Config.game_config.Row;
        bool hasCrossbow = Ship.Rd.SubWeapon == Weapon.Crossbow;
        SubGunCenter.Node.Active = SubGunLeftArrow.Node.Active = SubGunRightArrow.Node.Active = hasCrossbow;
        MainGunCd.Node.Parent!.Active = false;
        DistanceText.Node.Active = !GameConfig.HideBattleUI;
    }

    protected override void OnLateFrame()
    {
        if (!Ship.Exists() || CameraCenter.Ins is not { } view) return;
        var marked = MarkedShip;
        bool isMarked = marked != null;
        if (Marked.Active != isMarked) (Marked.Active, Idle.Active, _t) = (isMarked, !isMarked, 0);
        if (marked != null) Mark(marked, view.Cam);
        else Rest();
        ShowReload();
        BattleInfo.Ins.MainFocusK = Focus();
    }

    /// <summary>Where the mark on a ship lies on the screen.</summary>
    public static Vector3 Spot(Node marked, Camera cam) => cam.ToScreen(marked.Position with { Y = marked.Position.Y + 8 });

    /// <summary>Without a target it lies above the middle of the screen.</summary>
    void Rest()
    {
        var screen = World.Screen.Size;
        Node.Position = new Vector3(MathF.Floor(screen.X / 2), MathF.Floor(screen.Y * 11 / 15), 0);
        ShowBarbs(Palette.Parchment, (TightBarbs + WideBarbs) / 2);
    }

    void Mark(Node marked, Camera cam)
    {
        float distance = Vector3.Distance(Ship.Node.Position, marked.Position);
        _distance.Write(DistanceText, (int)MathF.Ceiling(distance), "m");
        var at = Spot(marked, cam);
        if (at.Z > 0) Node.Position = new Vector3(at.X, at.Y, 0);

        _t += Time.Delta;
        Measure(distance);
        bool isFriend = Ship.TargetShipF != null;
        ShowFrame(isFriend ? Palette.Own : Palette.Gold, isFriend ? Palette.Foam : Palette.Parchment);
        if (Ship.Rd.SubWeapon == Weapon.Crossbow) AimBolts(distance);
    }

    /// <summary>How well a salvo can be aimed from here, with the frame wide and with it tight.</summary>
    void Measure(float distance)
    {
        bool isEscort = GameData.Mode == Modes.Escort;
        float full = (isEscort ? _rules.Mode3MaxDamageDisQte : _rules.MaxDamageDisQte) * Ship.Rd.MaxDamageDisQte;
        float least = (isEscort ? _rules.Mode3MinDamagePerQte : _rules.MinDamagePerQte) * Ship.Rd.MinDamagePerQte / 100;
        float away = distance < full ? 0 : Math.Clamp((distance - full) / Math.Max(Ship.MainGunRange - full, 1), 0, 1);
        _minK = 1 - away;
        _maxK = 1 - away * (1 - least);
        _minOffset = (1 - _maxK) * Open;

        bool isNear = Ship.TargetShip != null && distance <= Gunfire.FullForceUpTo(Ship.Rd, isEscort);
        foreach (var arrow in Arrows)
            if (arrow.Node.Active != isNear) arrow.Node.Active = isNear;
    }

    void ShowFrame(Color tight, Color wide)
    {
        if (_t >= 2 * Half + Hold) _t -= 2 * Half + Hold;
        float open = _t < Half ? _t / Half : _t < 2 * Half ? 2 - _t / Half : 0;
        _offset = float.Lerp(_minOffset, Open, open);
        float at = Corner + _offset * Opening;
        for (int i = 0; i < Parts.Length; i++)
        {
            Parts[i].Node.Anchored = new Vector2(i % 2 == 0 ? -at : at, i < 2 ? at : -at);
            Parts[i].Color = tight.Mix(wide, open);
        }
        for (int i = 0; i < Arrows.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 2);
            Arrows[i].Node.Anchored = new Vector2(sin, cos) * at;
            Arrows[i].Color = tight.Mix(wide, open);
        }
    }

    void AimBolts(float distance)
    {
        bool isInRange = distance <= Ship.Rd.SubRange;
        float beyond = (Ship.Rd.MainRange - distance) / (Ship.Rd.MainRange - Ship.Rd.SubRange);
        ShowBarbs(isInRange && Ship.TargetShip != null ? Palette.Warn : Palette.Parchment, isInRange ? TightBarbs : float.Lerp(WideBarbs, TightBarbs, beyond));
    }

    void ShowBarbs(Color colour, float spread)
    {
        if (!SubGunCenter.Node.Active) return;
        SubGunCenter.Color = SubGunLeftArrow.Color = SubGunRightArrow.Color = colour;
        SubGunLeftArrow.Node.AnchoredX = -spread - Barb;
        SubGunRightArrow.Node.AnchoredX = spread + Barb;
    }

    void ShowReload()
    {
        float left = Ship.FirstMainCD;
        var ring = MainGunCd.Node.Parent!;
        if (ring.Active != left > 0)
        {
            ring.Active = left > 0;
            DistanceText.Node.AnchoredY = left > 0 ? BelowRing : BelowFrame;
        }
        if (left > 0) MainGunCd.Fill = left / Ship.MainGunCD;
    }

    float Focus()
    {
        float span = Open - _minOffset;
        return span <= 0 ? _maxK : float.Lerp(_maxK, _minK, Math.Clamp((_offset - _minOffset) / span, 0, 1));
    }
}
