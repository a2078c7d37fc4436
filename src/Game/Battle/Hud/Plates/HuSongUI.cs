namespace Korvane;

/// <summary>How far the escorted ship has come, how fast she goes, and the time that is left.</summary>
public sealed partial class HuSongUI : ModePlate
{
    public const float Width = 507, TotalWidth = 583;

    /// <summary>The bar's first part is full from the beginning on.</summary>
    public const float LeadIn = 1 - Width / TotalWidth;

    const float Follow = 0.1f;      // seconds in which the filling follows

    int _nowSpeed, _nowState, _seconds = -1;
    Number _num;
    Job? _tips;

    public required Text TimeText { get; init; }
    public required Image Process { get; init; }

    /// <summary>Shown until the ship may set off; the own side's part comes first.</summary>
    public required Node LockPanel { get; init; }

    /// <inheritdoc cref="LockPanel"/>
    public required Node LockIcon1 { get; init; }

    /// <inheritdoc cref="LockPanel"/>
    public required Node LockIcon2 { get; init; }

    /// <summary>How many escorts are with her, at the end of the filling.</summary>
    public required Image NumBg { get; init; }

    /// <inheritdoc cref="NumBg"/>
    public required Text Num { get; init; }

    public required Node MidLine { get; init; }

    /// <summary>Time that the middle of the way will bring.</summary>
    public required Text AddTime { get; init; }

    /// <summary>One for each escort up to three; turned round while she goes back.</summary>
    public required Node ArrowPanel { get; init; }

    /// <inheritdoc cref="ArrowPanel"/>
    public required IReadOnlyList<Image> Arrows { get; init; }

    /// <summary>What has just changed.</summary>
    public required Sentence TipsText { get; init; }

    /// <inheritdoc cref="TipsText"/>
    public required Group TipsBg { get; init; }

    /// <summary>What is to be done.</summary>
    public required Sentence BeginText { get; init; }

    static BattleInfo Info => BattleInfo.Ins;
    static int Own => Info.MyInfo.TeamID;

    static float Filled => LeadIn + Info.HuSongProcess * Width / TotalWidth;

    /// <summary>-1 back, 0 halted, else the number of escorts.</summary>
    int NowSpeed
    {
        set
        {
            if (value > 0) _num.Write(Num, value);
            if (value == _nowSpeed) return;
            _nowSpeed = value;
            for (int i = 0; i < Arrows.Count; i++) Arrows[i].Node.Active = i < Math.Abs(value);
            ArrowPanel.LocalScale = new(value < 0 ? -1 : 1, 1, 1);
            NumBg.Node.Active = value > 0;
        }
    }

    /// <summary>0 halted, 1 her escorts have her, 2 she goes back.</summary>
    int NowState
    {
        set
        {
            if (value == _nowState) return;
            _nowState = value;
            var colour = value == Own ? Palette.Own : Palette.Enemy;
            foreach (var arrow in Arrows) arrow.Color = colour;
            TipsText.Color = value == 0 ? Color.White : colour.Lighter(0.4f);
            TipsText.Say($"[[battle3_tips{value}]]");
            _tips?.Stop();
            _tips = Run(ShowTips());
        }
    }

    public override void PrepareEnd()
    {
        _tips?.Stop();
        BeginText.Node.Active = TipsBg.Node.Active = ArrowPanel.Active = NumBg.Node.Active = false;
    }

    /// <summary>The bar blinks when she got home, the clock when time was up.</summary>
    public override async Routine PresentEnd(bool isWon, Msg.GameOver result)
    {
        if (result.WinTeam == 1) Process.Fill = 1;
        else ShowTime(0);
        for (int i = 0; i < 4; i++)
        {
            bool isOut = i % 2 == 0;
            await (result.WinTeam == 1 ? Process.FadeTo(isOut ? 0.4f : 1, 0.3f) : TimeText.TintTo(isOut ? Palette.Enemy : Color.White, 0.3f));
        }
        await Wait.Seconds(0.8f);
    }

    protected override void OnStarted()
    {
        var path = HuSongPath.Ins!;
        MidLine.AnchoredX = (LeadIn + path.CenterPercent * Width / TotalWidth) * TotalWidth;
        AddTime.Content = $"+{path.Times.AddTime}s";
        Process.Fill = Filled;
        if (Own == 2) (LockIcon1.Anchored, LockIcon2.Anchored) = (LockIcon2.Anchored, LockIcon1.Anchored);
        TipsBg.Alpha = 0;
        ArrowPanel.Active = true;
        NumBg.Node.Active = false;
        foreach (var arrow in Arrows) arrow.Node.Active = false;
    }

    protected override void OnFrame()
    {
        if (Info.GameOver || !CheckUnlock()) return;
        Process.Fill = float.Lerp(Process.Fill, Filled, Math.Min(1, Time.Delta / Follow));
        if (Info.HuSongProcess >= HuSongPath.Ins!.CenterPercent) AddTime.Node.Active = false;
        if (Info.EndTime is { } left) ShowTime((int)left);
        (NowSpeed, NowState) = Info.HuSongIn switch
        {
            1 => (Info.HuSongInNum, 1),
            _ => PVPMgrHuSong.IsGoingBack ? (-1, 2) : (0, 0),
        };
        float x = Process.Fill * TotalWidth;
        NumBg.Node.AnchoredX = x;
        ArrowPanel.AnchoredX = _nowSpeed < 1 ? x + 2 : x;
    }

    bool CheckUnlock()
    {
        double wait = Info.UnlockTime - Time.Real;
        if (wait > 0)
        {
            ShowTime((int)Math.Ceiling(wait));
            BeginText.Say(IsOtherwiseTold ? "" : $"[[battle3_begin_text{Own}]]");
            return false;
        }
        LockPanel.Active = false;
        BeginText.Say(IsOtherwiseTold ? "" : !PVPMgrHuSong.IsMyShipIn ? "[[battle3_begin_text3]]" : Info.HuSongIn == 3 ? "[[battle3_begin_text4]]" : "");
        return true;
    }

    /// <summary>News take the same place for a moment, and who gets advice needs no second line of it.</summary>
    bool IsOtherwiseTold => _tips is { IsRunning: true } || BattleUI.Ins is { GuildTips: { Active: true } advice } && advice.Get<Group>().Alpha > 0;

    void ShowTime(int seconds)
    {
        if (seconds == _seconds) return;
        _seconds = seconds;
        TimeText.Content = LockPanel.Active ? $"{seconds}" : Clock(seconds);
    }

    async Routine ShowTips()
    {
        await TipsBg.FadeTo(1, 0.15f);
        await Wait.Seconds(2);
        await TipsBg.FadeTo(0, 0.15f);
    }
}
