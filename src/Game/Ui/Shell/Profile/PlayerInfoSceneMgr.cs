using Msg;

namespace Korvane;

/// <summary>Who somebody is: captain and ship in person, and beside them what they have done together.</summary>
public sealed partial class PlayerInfoSceneMgr : BaseDialog, ISingle<PlayerInfoSceneMgr>
{
    const int Day = 86400, TapInfoBtn = 202;

    public static PlayerInfoSceneMgr? Ins => ISingle<PlayerInfoSceneMgr>.Ins;

    /// <summary>Null is the player himself.</summary>
    public PlayerPublish? Member { get; private set; }

    public required Text Name { get; init; }
    public required Image Flag { get; init; }
    public required LanguageLabel IdText { get; init; }

    public required Image LeagueIcon { get; init; }
    public required LanguageLabel CupLvName { get; init; }
    public required Amount ScoreText { get; init; }
    public required Amount BestValue { get; init; }
    public required Amount WinValue { get; init; }
    public required Amount HeighestScoreValue { get; init; }

    public required Text LvText { get; init; }
    public required Node ExpPorgressBg { get; init; }
    public required Image ExpProgress { get; init; }
    public required Text ExpText { get; init; }

    public required Node VipPanel { get; init; }
    public required LanguageLabel VipText { get; init; }

    /// <summary>Only for the player himself.</summary>
    public required Node OwnButtons { get; init; }

    /// <summary>Opens anybody's profile. Who has gone meanwhile has none.</summary>
    public static void Show(long id)
    {
        SoundMgr.Play("ButtonOn");
        MenuMgr.Ins!.Play(LookUp(id));
    }

    public void Init(PlayerPublish? member)
    {
        Member = member;
        var me = GameData.MyPlayerInfo!;
        ShowWho(member?.Name ?? me.Name, member?.Region ?? me.Region, member?.Id ?? me.Id);
        ShowDeeds(member?.Score ?? me.Score, member?.MvpTimes ?? me.MvpTimes, member?.WinTimes ?? me.WinTimes, member?.BestScore ?? me.BestScore);
        LvText.Content = $"{member?.Lv ?? me.Lv}";
        ShowClan(member?.ClanTag ?? me.ClanTag, member?.ClanName ?? me.ClanName, member?.ClanJob ?? me.ClanJob, member?.ClanIcon ?? me.ClanIcon, member?.ClanLv ?? me.ClanLv);
        ShowFleet(member == null ? GameData.AllShips[me.NowShip] : ShipOf(member), member?.NowCaptain ?? me.NowCaptain,
            member?.CaptainLv ?? GameData.AllCaptains.GetValueOrDefault(me.NowCaptain)?.Lv ?? 0);

        foreach (var own in (Node[])[OwnButtons, ExpPorgressBg, VipPanel]) own.Active = member == null;
        if (member == null)
        {
            ShowExperience(me);
            ShowVip();
        }
        else Remember(member);
        ShowChoices();
    }

    static async Routine LookUp(long id)
    {
        var menu = MenuMgr.Ins!;
        bool isOwn = id == GameData.MyPlayerInfo!.Id;
        var member = isOwn ? null : await menu.Busy(MainClient.Ins!.GetPlayerPublish(id));
        if (isOwn || member != null) menu.ForceOpen<PlayerInfoSceneMgr>(profile => profile.Init(member));
        else menu.ShowTips("[[refused]]");
    }

    /// <summary>The player can change his name while he looks at it.</summary>
    void ShowName()
    {
        if (Member == null) ShowWho(GameData.MyPlayerInfo!.Name, GameData.MyPlayerInfo.Region, GameData.MyPlayerInfo.Id);
    }

    public void Close() => CloseAnim("ButtonOff");

    protected override void OnStarted()
    {
        base.OnStarted();
        Guide4MainMgr.StepOn(TapInfoBtn, EditNameBtn.Node);
    }

    void ShowWho(string name, string region, long id)
    {
        Name.Content = name;
        Flag.Sprite = ShipResources.FlagSpr(GameData.GetFalgName(region));
        IdText.UpdateParams(Common.ID2String(id));
    }

    void ShowDeeds(int score, int mvpTimes, int winTimes, int bestScore)
    {
        int league = GameData.GetArenaLvByScore(score);
        LeagueIcon.Sprite = MenuMgr.GetRankSprsSpr(league - 1);
        CupLvName.Value = $"[[league_lv{league}]]";
        (ScoreText.Value, BestValue.Value, WinValue.Value, HeighestScoreValue.Value) = (score, mvpTimes, winTimes, bestScore);
    }

    /// <summary>How far the player is on the way from his level to the next. At the top the last way counts again.</summary>
    void ShowExperience(MyPlayer me)
    {
        var levels = Config.player_lv.All;
        int next = Math.Min(me.Lv, levels.Count - 1);
        int need = levels[next].Exp - levels[next - 1].Exp, have = Math.Max(me.Exp - levels[Math.Min(me.Lv, levels.Count) - 1].Exp, 0);
        ExpText.Content = $"{Math.Min(need, have)}/{need}";
        ExpProgress.Fill = Math.Min(1, have / (float)need);
    }

    void ShowVip()
    {
        int seconds = GameData.GetNowTimeSpanSec(GameData.VipEndTime);
        VipText.Value = seconds == 0 ? "[[home_vip]]" : seconds < Day ? "[[vip_remaining2]]" : "[[vip_remaining1]]";
        VipText.UpdateParams($"{seconds / Day}");
    }

    /// <summary>What is known of a friend is out of date when his profile comes.</summary>
    static void Remember(PlayerPublish member)
    {
        if (GameData.MyFriends.TryGetValue(member.Id, out var friend)) (friend.Name, friend.Score, friend.Region) = (member.Name, member.Score, member.Region);
    }

    static MyShip ShipOf(PlayerPublish member) => new()
    {
        CfgId = member.NowShip, Lv = member.ShipLv, Grade = member.ShipGrade,
        ArmorActived = member.ArmorActive, CannonActived = member.CannonActive, TorpedoActived = member.TorpedoActive, RamActived = member.HornsActive,
    };
}
