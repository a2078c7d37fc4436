namespace Korvane;

/// <summary>What the player may use, and what he has used.</summary>
public abstract partial class SeaLesson
{
    const float Asleep = 0.3f;

    readonly Dictionary<BattleControl, Node> _controls = [];
    readonly HashSet<BattleControl> _known = [], _used = [];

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
        if (control == BattleControl.Helm) _used.Add(control);
    }

    /// <summary>In this step, by a finger or a key.</summary>
    protected bool HasUsed(BattleControl control) => _used.Contains(control);

    string KeyOf(BattleControl control) => control switch
    {
        BattleControl.Helm => Panel.Hint.Side < 0 ? "<" : ">",
        BattleControl.Anchor => Own.Moving || ShowsUnderWay ? "v" : "^",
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
