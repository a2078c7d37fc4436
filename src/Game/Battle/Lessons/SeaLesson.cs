namespace Korvane;

/// <summary>
/// A battle that teaches, without a server. The rows of the table of guides say which steps it has and in which order; what each
/// step is about stands in <see cref="Make"/>. The lesson only goes on, and never ends in a place from which nothing leads on.
/// </summary>
public abstract partial class SeaLesson : BattleGuide
{
    /// <summary>How dark the sea is while one button is all that matters.</summary>
    const float Dusk = 0.35f, Fade = 3;

    int _at = -1;
    double _since;

    public required LessonPanel Panel { get; init; }

    /// <summary>The steps that are played.</summary>
    protected IReadOnlyList<Config.guide.Types.Record> Rows { get; private set; } = [];

    protected LessonStep Step { get; private set; } = new();

    /// <summary>Of the table's rows: the lesson's type.</summary>
    protected abstract int Type { get; }

    /// <summary>Rows before the first that is played here.</summary>
    protected virtual int First => 0;

    /// <summary>The server is told this number and the row's own when a step begins.</summary>
    protected abstract int Reported { get; }

    /// <summary>The number of the row that is played; 0 before the first and after the last.</summary>
    public int GetStep => _at >= 0 && _at < Rows.Count ? Rows[_at].Step : 0;

    protected int NextRow => _at + 1 < Rows.Count ? Rows[_at + 1].Step : 0;

    /// <summary>Seconds that the table gives the step.</summary>
    protected float WaitTime => Rows[_at].WaitTime;

    /// <summary>Seconds that the step has taken by now.</summary>
    protected float Passed => (float)(Time.Now - _since);

    protected static PVPMgr Battle => PVPMgr.Ins;
    protected static ShipControl Own => PVPMgr.Ins.MyShipControl;
    protected static Node View => CameraCenter.Ins!.Node;

    /// <summary>Puts everything where the lesson begins.</summary>
    protected abstract void SetOut();

    /// <param name="step">The row's own number. Null for one that this lesson does not know: it is left out.</param>
    protected abstract LessonStep? Make(int step);

    /// <summary>The captain who teaches.</summary>
    protected virtual int Teacher => Talk.Bodo;

    int Speaker => Step.Speaker != 0 ? Step.Speaker : Teacher;

    /// <summary>The first battle of all, which is about a stronghold, too.</summary>
    protected virtual bool IsFirst => true;

    /// <summary>The display asks what the battle is about.</summary>
    protected override void OnCreated() => GameData.Mode = IsFirst ? Modes.Stronghold : 0;

    protected override void OnStarted()
    {
        Rows = [.. Config.guide.All.Where(row => row.Type == Type && row.Active == 1).Skip(First)];
        Panel.Tapped += Tap;
        SetOut();
        GoOn();
        // Perhaps he is no newcomer at all.
        if (IsFirst && GameData.IsOtherAccount) BattleUI.Ins!.Node.Add(Resources.Load<OtherAccountDialogMgr>().Node);
    }

    protected override void OnFrame()
    {
        if (IsOver) return;
        Step.Watch?.Invoke();
        Panel.Wipe(Step.Wipe?.Invoke() ?? 0);
        var next = Step.Next?.Invoke();
        Panel.Hint.Side = next?.At == BattleControl.Helm ? SideOfHelm() : 0;
        Panel.Hint.ShowKey(next != null && Input.Keys.IsUsed ? KeyOf(next.Value.At) : "");
        Panel.Point(next is var (at, words) ? (NodeOf(at), words) : null, Speaker);
        // The words about the helm stand on the left, and would hide a goal there.
        if (next?.At == BattleControl.Helm && Step.Goal is { } goal && TurnTo(goal()) < 0) LookAt(goal());
        if (Step.Until?.Invoke() == true) GoOn();
    }

    protected override void OnLateFrame()
    {
        if (CameraCenter.Ins is not { Cam: { } camera } view) return;
        view.IsFootCovered = Panel.IsTalking;
        // Who sails, looks for somebody, aims or fights needs his eyes.
        float dark = Panel.IsPointing && Step is { Sails: false, Task: "", Use.Length: 1 } ? Dusk : 0, step = Fade * Dusk * Time.RealDelta;
        camera.Darkness += Math.Clamp(dark - camera.Darkness, -step, step);
    }

    /// <summary>To port or to starboard. Almost on her course the hand stays where it is.</summary>
    int SideOfHelm()
    {
        float off = Step.Goal is { } goal ? Off(goal()) : 0;
        return MathF.Abs(off) > Straight / 2 ? Math.Sign(off) : Panel.Hint.Side != 0 ? Panel.Hint.Side : 1;
    }

    /// <summary>To a later step at once. All that the steps before it bring is there.</summary>
    public void GoTo(int step)
    {
        while (GetStep < step && GetStep != 0) GoOn();
    }

    /// <summary>On to the next step; after the last one back to the harbour.</summary>
    protected void GoOn()
    {
        while (++_at < Rows.Count)
        {
            _used.Clear();
            _held.Clear();
            _since = Time.Now;
            if (Make(GetStep) is not { } step) continue;
            Begin(step);
            if (_at > 0 || First > 0) Run(MainClient.Ins!.CompleteGuideStep(Reported + GetStep));
            return;
        }
        Run(MainClient.Ins!.CompleteGuideStep(Reported + (Rows.Count > 0 ? Rows[^1].Step : 0)));
        Leave();
    }

    void Begin(LessonStep step)
    {
        Step = step;
        Own.ToPause = !step.Sails;
        if (!step.Sails) Own.RotateSpeed = 0;
        Dress(step);
        Panel.Show(step, Speaker);
    }

    void Tap()
    {
        if (!IsOver && Step is { Talk: not "", Until: null }) GoOn();
    }

    /// <summary>Words that the player reads and taps away.</summary>
    protected static LessonStep Say(string words, int speaker = 0) => new() { Talk = words, Speaker = speaker };

    /// <summary>Something is to be seen for a while.</summary>
    protected LessonStep Pause(float seconds) => new() { Until = () => Passed >= seconds };
}
