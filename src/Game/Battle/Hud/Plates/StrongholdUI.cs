namespace Korvane;

/// <summary>How the stronghold stands: whose it is, who is taking it, and how near each side is to victory.</summary>
public sealed partial class StrongholdUI : ModePlate
{
    const int Full = 100, Both = 3;
    const float Follow = 0.1f;      // seconds in which the filling follows

    int _lastState, _lastIn, _lastTime;
    Job? _flags;
    Tween? _pulse;
    Number _self, _enemy;

    /// <summary>Two flags that rock while both sides want the place.</summary>
    public required Node Flag1 { get; init; }

    /// <inheritdoc cref="Flag1"/>
    public required Node Flag2 { get; init; }

    public required Image FlagProcess { get; init; }

    /// <summary>Each side's mark, full while it holds the place.</summary>
    public required Node SelfEmpty { get; init; }

    /// <inheritdoc cref="SelfEmpty"/>
    public required Node SelfFull { get; init; }

    /// <inheritdoc cref="SelfEmpty"/>
    public required Node EnemyEmpty { get; init; }

    /// <inheritdoc cref="SelfEmpty"/>
    public required Node EnemyFull { get; init; }

    public required Text SelfProcess { get; init; }
    public required Text EnemyProcess { get; init; }

    /// <summary>Shown until the place opens.</summary>
    public required Node LockIcon { get; init; }

    public required Sentence Tips { get; init; }

    static BattleInfo Info => BattleInfo.Ins;
    static int Own => Info.MyInfo.TeamID;
    static bool IsTaken => Math.Abs(Info.StrongholdProcess) == Full;

    public override void PrepareEnd() => Tips.Node.Active = SelfFull.Active = SelfEmpty.Active = EnemyFull.Active = EnemyEmpty.Active = false;

    public override Routine PresentEnd(bool isWon, Msg.GameOver result) => PresentScore(SelfProcess, EnemyProcess, isWon, result, "%");

    protected override void OnStarted()
    {
        _lastTime = Config.ai_other.Row.SeizeProcess;
        FlagProcess.Fill = 0;
        CheckUnlock();
        UpdateState();
        UpdateIn();
        UpdateProcess();
    }

    protected override void OnFrame()
    {
        if (Info.GameOver || !CheckUnlock()) return;
        if (_lastState != Info.StrongholdState)
        {
            _lastState = Info.StrongholdState;
            UpdateState();
            UpdateIn();
        }
        if (_lastIn != Info.StrongholdIn)
        {
            _lastIn = Info.StrongholdIn;
            UpdateIn();
        }
        UpdateProcess();
    }

    /// <summary>Whether the place is open.</summary>
    bool CheckUnlock()
    {
        double wait = Info.UnlockTime - Time.Real;
        bool isOpen = wait <= 0;
        if (!isOpen) Tips.Say("[[battle_tips1]]", $"{Math.Ceiling(wait)}");
        else if (LockIcon.Active) Tips.Say("");
        (LockIcon.Active, Flag1.Active, Flag2.Active) = (!isOpen, isOpen, isOpen);
        return isOpen;
    }

    void UpdateState()
    {
        bool isOwn = _lastState == Own, isEnemy = _lastState != 0 && !isOwn;
        (SelfFull.Active, SelfEmpty.Active, EnemyFull.Active, EnemyEmpty.Active) = (isOwn, !isOwn, isEnemy, !isEnemy);
        SelfProcess.Alpha = isOwn ? 1 : 0.5f;
        EnemyProcess.Alpha = isEnemy ? 1 : 0.5f;
    }

    /// <summary>Who is there, in words.</summary>
    void UpdateIn()
    {
        if (_lastIn == Both && !IsTaken)
        {
            Tips.Say("[[battle_tips2]]");
            if (_flags is not { IsRunning: true }) _flags = Run(IFlagAction());
            return;
        }
        bool isOwnIn = _lastIn == Own, isEnemyIn = !isOwnIn && _lastIn is 1 or 2;
        Tips.Say(GameData.IsGuide ? ""      // a lesson has its own words there
            : _lastState == Own && !isEnemyIn ? "[[battle_tips6]]"
            : _lastState is not 0 && _lastState != Own && !isOwnIn ? "[[battle_tips7]]"
            : isOwnIn ? "[[battle_tips4]]"
            : isEnemyIn ? "[[battle_tips3]]"
            : "");
        _flags?.Stop();
        Flag1.Roll = Flag2.Roll = 0;
    }

    void UpdateProcess()
    {
        float taken = Info.StrongholdProcess;
        FlagProcess.Fill = float.Lerp(FlagProcess.Fill, Math.Abs(taken) / Full, Math.Min(1, Time.Delta / Follow));
        if (taken != 0) FlagProcess.Color = taken < 0 == (Own == 1) ? Palette.Own : Palette.Enemy;
        var (own, enemy) = Own == 1 ? (Info.Team1Process, Info.Team2Process) : (Info.Team2Process, Info.Team1Process);
        _self.Write(SelfProcess, own, "%");
        _enemy.Write(EnemyProcess, enemy, "%");
        if (!GameData.IsGuide && Math.Max(own, enemy) >= _lastTime) Warn(own);
    }

    /// <summary>The end is near.</summary>
    void Warn(int own)
    {
        bool mustHold = _lastIn == Both && _lastState == Own && own >= _lastTime;
        if (mustHold && _pulse == null)
        {
            Tips.Say("[[battle_tips5]]");
            _pulse = Tips.Node.ScaleTo(1.2f, 0.5f).Looping(Loop.PingPong);
        }
        else if (!mustHold && _pulse != null)
        {
            _pulse.Stop();
            _pulse = null;
            Tips.Node.Scale = 1;
            UpdateIn();
        }
        if (!SoundMgr.IsPlaying("AreaEnd")) SoundMgr.Play("AreaEnd");
    }

    async Routine IFlagAction()
    {
        while (true)
        {
            await Rock(Flag2, -18);
            await Rock(Flag1, 18);
            await Wait.Seconds(0.8f);
        }
    }

    static async Routine Rock(Node flag, float angle)
    {
        await flag.RollBy(angle, 0.3f).Eased(Ease.Linear);
        await flag.RollBy(-angle, 0.1f).Eased(Ease.Linear);
    }
}
