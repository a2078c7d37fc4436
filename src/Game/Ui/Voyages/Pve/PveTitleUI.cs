using System.Globalization;

namespace Korvane;

/// <summary>Over an expedition's fight: what is left of all enemies, which stage it is, the clock of the run, and the perks looked up.</summary>
public sealed partial class PveTitleUI : Component
{
    const float FollowTime = 1;

    int _totalHp, _shownHp;
    float _dur;
    Job? _follow;

    public required Image HPImg { get; init; }

    /// <summary>What was lost a moment ago.</summary>
    public required Image Loss { get; init; }

    public required Text HpTxt { get; init; }
    public required Text TimeTxt { get; init; }
    public required LanguageLabel Name { get; init; }
    public required Text Level { get; init; }

    /// <summary>The stage's name beside the clock.</summary>
    public required Node NamePanel { get; init; }

    public required Node BuffPanel { get; init; }
    public required Node NoBuffText { get; init; }
    public required ListView ListView { get; init; }

    /// <summary>The clock runs while a stage is fought.</summary>
    public bool CanRemaing { get; set; }

    public bool IsTimeOut() => _dur <= 0;

    /// <summary>Whole seconds left for the run.</summary>
    public int GetDur() => (int)_dur;

    public void AddDur() => _dur += Config.pve_config.Row.AdRecoverHpRate;

    /// <summary>Another stage has begun, with other enemies.</summary>
    public void Refresh()
    {
        _follow?.Stop();
        _totalHp = _shownHp = Enemies.Sum(ship => ship.MaxHP);
        Name.Value = NameOf(GameData.PveInfo!.PveIndex);
        Level.Content = $"{BattleInfo.Ins.PveIndex}";
        (HPImg.Fill, Loss.Fill) = (1, 1);
        WriteHp(_totalHp);
    }

    public void Pause()
    {
        SoundMgr.Play("ButtonOn");
        Node.Parent!.Add(Resources.Load<PvePauseMgr>().Node);
        Time.Scale = 0;
        BattleSettingSceneMgr.Ins?.CloseAnim();     // they would hide it
    }

    public void ShowBuff()
    {
        if (BuffPanel.Active)
        {
            HideBuffUI();
            return;
        }
        SoundMgr.Play("ButtonOn");
        BuffPanel.Active = true;
        ListView.Count = BattleInfo.Ins.CurPveBuffList.Count;
        ListView.Refill();
        NoBuffText.Active = ListView.Count == 0;
    }

    public void HideBuffUI()
    {
        SoundMgr.Play("ButtonOff");
        BuffPanel.Active = false;
    }

    /// <summary>A chapter's key; the last one lies beyond them.</summary>
    public static string NameOf(int chapter) => chapter < Campaign.EndlessChapter ? $"[[pve_level{chapter}]]" : "[[pve_name]]";

    public static string Clock(float seconds) => string.Create(CultureInfo.InvariantCulture, $"{(int)seconds / 60:00}:{(int)seconds % 60:00}");

    protected override void OnCreated()
    {
        _dur = BattleInfo.Ins.PveRemainingTime;
        TimeTxt.Content = Clock(_dur);
        Name.Value = NameOf(GameData.PveInfo!.PveIndex);
    }

    protected override void OnLateFrame()
    {
        int hp = Enemies.Sum(ship => Math.Max(0, ship.CurHP));
        if (hp != _shownHp)
        {
            int from = _shownHp;
            _shownHp = hp;
            _follow?.Stop();
            _follow = Run(FollowHP(from));
        }
        if (BattleInfo.Ins.GameOver || !CanRemaing || _dur <= 0) return;
        _dur = Math.Max(0, _dur - Time.Delta);
        TimeTxt.Content = Clock(_dur);
    }

    static IEnumerable<ShipControl> Enemies => PVPMgr.Ins.Ships.Values.Where(ship => ship != PVPMgr.Ins.MyShipControl);

    async Routine FollowHP(int from)
    {
        HPImg.Fill = (float)_shownHp / _totalHp;
        for (float t = Time.Delta; t < FollowTime; t += Time.Delta)
        {
            int shown = (int)float.Lerp(from, _shownHp, t / FollowTime);
            Loss.Fill = (float)shown / _totalHp;
            WriteHp(shown);
            await Wait.Frame;
        }
        Loss.Fill = HPImg.Fill;
        WriteHp(_shownHp);
    }

    void WriteHp(int hp) => HpTxt.Content = $"{(hp <= 0 ? "0" : Thousands.Short(hp))}/{Thousands.Short(_totalHp)}";
}
