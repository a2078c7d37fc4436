namespace Korvane;

/// <summary>The menu's frame with a player, and the dialogs that stand in it.</summary>
static class MenuStages
{
    [Template("Stages/Menu")]
    static Node Build() => Scene();

    [Template("Stages/Prompt")]
    static Node Prompt() => Scene(menu => menu.CheckGoldEnough(1_000_000));

    /// <summary>A short word, and news at the top.</summary>
    [Template("Stages/Tips")]
    static Node Tips() => Scene(menu =>
    {
        menu.ShowTips("[[make_friends_tips]]");
        menu.Announce(new() { MsgType = Msg.NoticeType.NtEmail });
    });

    [Template("Stages/Busy")]
    static Node Busy() => Scene(menu => menu.ShowLoading(true));

    [Template("Stages/Settings")]
    static Node Settings() => Scene(menu => menu.ShowSetting());

    [Template("Stages/SettingsBattle")]
    static Node SettingsBattle() => Scene(menu => menu.Show<SettingSceneMgr>().ShowBattlePage());

    [Template("Stages/SettingsLanguage")]
    static Node SettingsLanguage() => Scene(menu => menu.Show<SettingSceneMgr>().ChangeLanguage());

    [Template("Stages/Profile")]
    static Node Profile() => Scene(menu => menu.ShowRename());

    [Template("Stages/ProfileOfMember")]
    static Node ProfileOfMember() => Scene(menu =>
    {
        (GameData.MyPlayerInfo!.ClanTag, GameData.MyPlayerInfo.ClanJob) = ("K7", Msg.ClanJob.Leader);
        menu.Show<PlayerInfoSceneMgr>().Init(new()
        {
            Id = 998_877, Name = "Marisol", Region = "MX", Lv = 7, Score = 1203, BestScore = 1310, WinTimes = 88, MvpTimes = 12, NowShip = 12, ShipLv = 5, ShipGrade = 2,
            NowCaptain = 4, CaptainLv = 3, ClanTag = "K7", ClanName = "Lantern Watch", ClanJob = Msg.ClanJob.Member, ClanIcon = 12, ClanLv = 3,
        });
    });

    [Template("Stages/EditName")]
    static Node EditName() => Scene(menu => menu.Show<ModifyInfoMgr>());

    [Template("Stages/EditCountry")]
    static Node EditCountry() => Scene(menu => menu.Show<ModifyInfoMgr>().ChangeCountry());

    [Template("Stages/NewName")]
    static Node NewName() => Scene(menu => menu.Show<NewNameMgr>());

    [Template("Stages/Inspect")]
    static Node Inspect() => Scene(menu => menu.ShowShare());

    [Template("Stages/Staff")]
    static Node Staff() => Scene(menu => menu.MainCanvas.Add(Resources.Load<StaffPanelMgr>().Node));

    [Template("Stages/Rules")]
    static Node Rules() => Scene(menu => menu.Show<RulesMgr>().Init("[[bp_rules]]"));

    [Template("Stages/Notices")]
    static Node Notices() => Scene(menu =>
    {
        GameData.NoticeList.AddRange([new() { Id = 1, Sender = "[[will_maintain]]", Msg = "[[guild_boss_rules_des]]" }, new() { Id = 2, Sender = "Korvane", Msg = "[[pve_rules]]" }]);
        NotifyDialogMgr.Create(menu.DialogPanel, null);
    });

    [Template("Stages/Loading")]
    static Node Loading()
    {
        (GameData.Mode, GameData.MapID) = (Modes.Stronghold, 2);
        return Still(App.Ins!.World.Templates.Make("loading")!);
    }

    [Template("Stages/ToMenu")]
    static Node ToMenu() => Still(App.Ins!.World.Templates.Make("to_menu")!);

    /// <summary>A scene half way, without servers.</summary>
    static Node Still(Node scene)
    {
        foreach (var mgr in scene.All<Component>().Where(one => one is LoadingMgr or ToMenuMgr)) mgr.Enabled = false;
        foreach (var way in scene.All<Voyage>()) way.Part = 0.42f;
        foreach (var loading in scene.All<LoadingMgr>()) loading.TipText.Value = "[[tips2]]";
        return scene;
    }

    [Template("Stages/CaptainSpeaks")]
    static Node CaptainSpeaks() => Scene(menu => menu.Open<BattleReadySceneMgr>(_ => menu.LetCaptainSay("[[captain_speak1_1]]")));

    [Template("Stages/LeftMenu")]
    static Node LeftMenu() => Scene(menu => menu.ShowLeftMenu());

    static Node Scene(Action<MenuMgr>? then = null) => Stage.Menu(SamplePlayer.SetOut, then);
}
