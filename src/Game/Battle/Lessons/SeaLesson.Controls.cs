namespace Korvane;

/// <summary>What the player may use, and what he has used.</summary>
public abstract partial class SeaLesson
{
    const float Asleep = 0.3f;

    readonly Dictionary<BattleControl, Node> _controls = [];
    readonly HashSet<BattleControl> _known = [], _used = [], _held = [];

    public override bool CanRotateView => Step.Use.Contains(BattleControl.View);

    public override void InitControlUI(ControlUI controls)
    {
        foreach (var button in controls.RightBottom.All<ShipButton>()) _controls[button.Kind] = button.Node;
        _controls[BattleControl.Helm] = controls.LeftBottom.All<Helm>().Single().Node;
        _controls[BattleControl.Anchor] = controls.LeftBottom.All<AnchorBtn>().Single().Node;
        foreach (var control in _controls.Values) control.Add(new Group());
        controls.BottomCenter.Get("ShipSkillBg").Active = false;
        Dress(new LessonStep());
    }

    public override bool Allows(BattleControl control) => !IsOver && Step.Use.Contains(control);

    public override void OnUsed(BattleControl control) => _used.Add(control);

    /// <summary>A helm is used from the first touch on.</summary>
    public override void OnPressed(BattleControl control)
    {
        _held.Add(control);
        if (control == BattleControl.Helm) _used.Add(control);
    }

    public override void OnReleased(BattleControl control) => _held.Remove(control);

    /// <summary>In this step, by a finger or a key.</summary>
    protected bool HasUsed(BattleControl control) => _used.Contains(control);

    /// <summary>Words about the torpedoes. Who aims has to see the water behind them, and who has fired what he is waiting for.</summary>
    protected (BattleControl, string)? AskForTorpedo(string words) =>
        _held.Contains(BattleControl.SubWeapon) || !Own.CanFireTorpedo() ? null : (BattleControl.SubWeapon, words);

    string KeyOf(BattleControl control) => control switch
    {
        BattleControl.Helm => Panel.Hint.Side < 0 ? "<" : ">",
        BattleControl.Anchor => AnchorBtn.IsUnderWay ? "v" : "^",
        _ => KeyControls.SignOf(control),
    };

    protected Node NodeOf(BattleControl control) => _controls[control];

    /// <summary>A control appears when it is first needed.</summary>
    void Dress(LessonStep step)
    {
        _known.UnionWith(step.Use);
        foreach (var (control, node) in _controls)
        {
            bool isUsed = step.Use.Contains(control);
            node.Active = isUsed || (step.Show?.Contains(control) ?? _known.Contains(control));
            var group = node.Get<Group>();
            (group.Alpha, group.TakesTouches) = (isUsed ? 1 : Asleep, isUsed);
        }
    }
}
