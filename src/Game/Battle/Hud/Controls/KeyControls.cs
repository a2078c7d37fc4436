namespace Korvane;

/// <summary>
/// Keys are fingers of their own on the controls, so that one can steer, aim with the mouse and fire at once,
/// and a control needs to know of no keyboard.
/// </summary>
public sealed class KeyControls : Component
{
    const int FirstPointer = 100, HelmPointer = 99, MousePointer = 0;

    /// <summary>Beside the helm's middle and below it: there a finger asks for the full rudder, of the tiller and of the wheel.</summary>
    static readonly Vector2 _rudder = new(140, -60);

    /// <summary>As far as the mouse pulls a held weapon: not yet onto its neighbours.</summary>
    const float Pull = 110;

    static readonly (Key Key, string Sign, BattleControl Control)[] _weapons =
        [(Key.Space, "Space", BattleControl.Cannon), (Key.F, "F", BattleControl.SubWeapon), (Key.LeftShift, "Shift", BattleControl.SpeedUp), (Key.E, "E", BattleControl.Skill)];

    readonly Dictionary<int, Vector2> _held = [];
    readonly ShipButton[] _buttons = new ShipButton[_weapons.Length];
    bool _hasCaps, _hasSetSail;
    Vector2 _mouse, _pull;
    Helm _helm = null!;
    AnchorBtn _anchor = null!;
    ViewRotateUI _view = null!;
    ChatUI? _chat;

    public required ControlUI Controls { get; init; }

    /// <summary>What is printed on a weapon's key.</summary>
    public static string SignOf(BattleControl control) => _weapons.FirstOrDefault(weapon => weapon.Control == control).Sign ?? "";

    protected override void OnStarted()
    {
        var buttons = Controls.RightBottom.All<ShipButton>().ToList();
        for (int i = 0; i < _weapons.Length; i++) _buttons[i] = buttons.First(button => button.Kind == _weapons[i].Control);
        _helm = Controls.LeftBottom.All<Helm>().First();
        _anchor = Controls.LeftBottom.All<AnchorBtn>().First();
        _view = Controls.Node.All<ViewRotateUI>().First();
        _chat = Controls.Node.All<ChatUI>().FirstOrDefault();
        App.Ins!.OnLoseFocus += TurnAway;
    }

    protected override void OnDestroyed()
    {
        if (App.Ins is { } app) app.OnLoseFocus -= TurnAway;
    }

    /// <summary>The system lets all keys go for who turns to another window: that is no order to fire.</summary>
    void TurnAway() => TakeWeaponsBack();

    /// <summary>Whoever uses keys sees all of them. Letters lie elsewhere in some countries, so what steers shows its arrows.</summary>
    void ShowCaps()
    {
        _hasCaps = true;
        for (int i = 0; i < _weapons.Length; i++)
            _buttons[i].Node.Add(KeyCap.Build(_weapons[i].Sign, _weapons[i].Control == BattleControl.Cannon ? Place.Bottom : Place.Top));
        _helm.Node.Add([KeyCap.Arrow(180, Place.BottomLeft, new(34, 34)), KeyCap.Arrow(0, Place.BottomRight, new(-34, 34))]);
        _anchor.Node.Add([KeyCap.Arrow(90, Place.Top, new(-20, 0)), KeyCap.Arrow(-90, Place.Top, new(20, 0))]);
    }

    protected override void OnFrame()
    {
        var keys = Input.Keys;
        if (keys.IsUsed && !_hasCaps) ShowCaps();
        Steer((keys.IsDown(Key.D) || keys.IsDown(Key.Right) ? 1 : 0) - (keys.IsDown(Key.A) || keys.IsDown(Key.Left) ? 1 : 0));
        if (Input.Back) GoBack();
        HoldWeapons(keys);
        if (Time.Scale == 0) return;

        if (keys.WentDown(Key.Tab)) _view.LookAtNext();
        for (var phrase = Key.D1; phrase <= Key.D8; phrase++)
            if (keys.WentDown(phrase) && _chat.Exists()) _chat.ChooseMessage(phrase - Key.D0);
        SetSail(isWanted: keys.IsDown(Key.W) || keys.IsDown(Key.Up));
        if ((keys.WentDown(Key.S) || keys.WentDown(Key.Down)) && _anchor.IsOffered && AnchorBtn.IsUnderWay) _anchor.Toggle();
    }

    /// <summary>A finger that nobody lifts any more would keep all others from the next screen.</summary>
    protected override void OnHidden()
    {
        foreach (int pointer in _held.Keys.ToList()) Hold(pointer, null);
    }

    /// <summary>Once for each press. One that comes too early counts as soon as she can sail.</summary>
    void SetSail(bool isWanted)
    {
        bool isHeard = isWanted && _anchor.IsOffered;
        if (isHeard && !_hasSetSail && !AnchorBtn.IsUnderWay) _anchor.Toggle();
        _hasSetSail = isHeard && (_hasSetSail || AnchorBtn.IsUnderWay);
    }

    void Steer(int side) => Hold(HelmPointer, side != 0 && _helm.Node.IsShown ? Middle(_helm.Node) + _rudder * new Vector2(side, 1) * Factor : null);

    /// <summary>One that is aimed follows the mouse, unless that turns the view.</summary>
    void HoldWeapons(Keyboard keys)
    {
        if (!Input.IsPressed(MousePointer)) _pull += Input.Mouse - _mouse;
        _mouse = Input.Mouse;
        for (int i = 0; i < _weapons.Length; i++)
        {
            var button = _buttons[i];
            if (!keys.IsDown(_weapons[i].Key) || !button.Node.IsShown)
            {
                Hold(FirstPointer + i, null);
                continue;
            }
            if (!_held.ContainsKey(FirstPointer + i)) _pull = default;
            var pull = button is IDrag ? _pull : default;
            float reach = Pull * Factor;
            if (pull.Length() > reach) pull *= reach / pull.Length();
            Hold(FirstPointer + i, Middle(button.Node) + pull);
        }
    }

    /// <summary>One thing at a time: weapons that are held, then what is open, and last the way out.</summary>
    void GoBack()
    {
        if (TakeWeaponsBack() || BattleUI.Ins is not { } hud) return;
        if (hud.Node.All<BaseDialog>().Any() || hud.Node.All<ScoreBoard>().Any()) return;       // they close by themselves
        if (PVPMgr.Ins is PVPMgrPve expedition) expedition.Pause();
        else if (_chat.Exists() && _chat.ChatBg.Active) _chat.HideAll(withSound: true);
        else if (hud.Node.All<TrainingCloseBtn>().FirstOrDefault() is { } close) close.GoBack();
        else hud.OpenSettings();
    }

    /// <summary>From keys and from the mouse.</summary>
    bool TakeWeaponsBack()
    {
        bool isAnyHeld = false;
        foreach (var button in _buttons) isAnyHeld |= button.TakeBack();
        return isAnyHeld;
    }

    void Hold(int pointer, Vector2? at)
    {
        bool isHeld = _held.TryGetValue(pointer, out var last);
        if (at is { } place)
        {
            if (!isHeld && IsCovered(place)) return;
            if (!isHeld) Input.Press(pointer, place);
            else if (place != last) Input.Move(pointer, place);
            _held[pointer] = place;
        }
        else if (isHeld)
        {
            Input.Release(pointer, last);
            _held.Remove(pointer);
        }
    }

    /// <summary>A key means the control, never what has just opened over it: that may have a price.</summary>
    bool IsCovered(Vector2 place) => Input.Pick(place) is { } under && under.FindAbove<ControlUI>() == null;

    float Factor => CanvasUI.Ins!.UI2ScreenWidth(1);

    static Vector2 Middle(Node node) => new(node.Middle.X, node.Middle.Y);
}
