namespace Korvane;

/// <summary>
/// Launches torpedoes. A pull on the button turns their course; a tap sends them at the target, or straight ahead.
/// While it is held, the course lies on the water, red when no launcher is loaded.
/// </summary>
public sealed class TorpedoBtn : ShipButton, IDrag
{
    /// <summary>As far ahead as they are sent without a target.</summary>
    const float Ahead = 100;

    /// <summary>Degrees beside the course that a lesson asks for.</summary>
    const float Close = 5;

    AimPath? _path;
    int _loaded;
    Vector2? _pull;

    public required SkillCircleUI SCUI { get; init; }

    /// <summary>One ring for each launcher.</summary>
    public required IReadOnlyList<Image> Launchers { get; init; }

    /// <summary>A course that a lesson lays out for the player to match.</summary>
    public AimPath? PromptPath { get; set; }

    public override BattleControl Kind => BattleControl.SubWeapon;

    protected override int NewUnlock => Rules.SubgunBtnUnlock;

    protected override string? WhyNot => Ship.CanFireTorpedo() ? null : "[[cold_down]]";

    static Node View => CameraCenter.Ins!.Node;

    /// <summary>Where they run to. It changes while the finger lies still: she sails on and turns.</summary>
    Vector3 Goal =>
        _pull is { } pull ? View.ToWorld(new(pull.X, 0, pull.Y))
        : Ship.TargetShip is { } target && target.Exists() ? target.Position : Ship.Node.Position + View.Forward * Ahead;

    public void OnDrag(Pointer pointer)
    {
        if (IsDeaf || IsLocked || BattleGuide.Ins?.AllowsDrag(Kind) == false) return;
        if (_path == null || !Pulls(pointer, out var pull)) return;
        SCUI.SetTouchPos(pull);
        _pull = pull;
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        Node.Active = GameData.IsGuide || GameData.MyPlayerInfo!.FightTimes >= Rules.SelfSubgunUnlock;
    }

    protected override void OnHeld(Pointer pointer)
    {
        SCUI.Node.Active = true;
        SCUI.SetTouchPos(default);
        _path ??= AimPath.Build(Ship);
        _pull = null;
        OnDrag(pointer);
    }

    protected override void OnLetGo()
    {
        SCUI.Node.Active = false;
        if (_path == null) return;
        if (PromptPath.Exists() && MathF.Abs(Angles.Between(_path.Node.Heading, PromptPath.Node.Heading)) > Close) BattleGuide.Ins?.OnMissedPath();
        _path.Node.Destroy();
        _path = null;
    }

    protected override void Use()
    {
        if (GameData.BattleMode == BattleMode.Boss) Ship.FireTorpedo2(Goal);
        else if (GameData.BattleMode == BattleMode.Pve) Ship.FireTorpedo3(Goal);
        else if (GameData.IsGuide) Ship.FireTorpedo(Ship.GetSyncTorpedoFire(Goal), 0);
        else PVPClient.Ins?.Send(Ship.GetSyncTorpedoFire(Goal));
    }

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        var left = Ship.CurTorpedoCDs;
        float next = float.MaxValue;
        int loaded = 0;
        for (int i = 0; i < left.Length; i++)
        {
            next = Math.Min(next, left[i]);
            if (left[i] == 0) loaded++;
            if (i < Launchers.Count) Launchers[i].Fill = left[i] / Ship.SubGunCD;
        }
        if (left.Length > 0) Parts.Recharge.Show(next, Ship.SubGunCD);
        if (_loaded > 0 && loaded > _loaded) Parts.Recharge.Ready();
        _loaded = loaded;
        if (_path == null) return;
        _path.IsOpen = IsReady && !IsCancelled;
        _path.PointAt(Goal);
    }
}
