using Msg;

namespace Korvane;

/// <summary>A clan with all its rooms and books, and a player in it.</summary>
static class ClanStages
{
    const string Tag = "TIDE";

    static readonly (string Name, string Region, int Score, ClanJob Job, int Given, int State, int Ship, int Captain)[] _crew =
    [
        ("Mira", "IN", 902, ClanJob.Leader, 60, -1, 7, 4), ("Old Tom", "IE", 548, ClanJob.DeputyLeader, 80, 0, 3, 3), ("Juniper", "GB", 486, ClanJob.Elders, 50, 0, 5, 1), ("Wren", "NL", 471, ClanJob.Elders, 40, 0, 8, 8),
        ("Barnaby", "CA", 402, ClanJob.Member, 24, 0, 2, 6), ("Hattie", "DK", 812, ClanJob.Member, 12, 0, 9, 5), ("Ottilie", "AT", 377, ClanJob.Member, 12, 4000, 3, 9), ("Pip", "NZ", 318, ClanJob.Member, 10, 172_800, 1, 2),
        ("Tove", "SE", 290, ClanJob.Member, 10, 432_000, 2, 11), ("Mabel", "AU", 268, ClanJob.Member, 0, 3000, 6, 12), ("Kwame", "GH", 251, ClanJob.Member, 0, 0, 4, 13), ("Ines", "PT", 214, ClanJob.Member, 0, 0, 1, 14),
    ];

    static readonly (string Name, int Emblem, string Region, int Members, int Score, int Condition)[] _clans =
    [
        ("Nine Lives", 5, "FR", 39, 4, 1), ("Stormy Petrels", 86, "IE", 36, 8, 1), ("Late Tide", 82, "JP", 33, 3, 1), ("Lucky Anchor", 22, "DE", 31, 4, 2), ("Lantern Watch", 12, "GB", 28, 4, 2),
        ("Copper Kettle", 18, "NL", 27, 1, 1), ("Pinch and Co.", 13, "US", 24, 3, 1), ("Polite Sharks", 9, "NO", 22, 5, 1), ("Bare Bones", 24, "PL", 16, 1, 2), ("Slow and Steady", 41, "IT", 9, 1, 1),
    ];

    /// <summary>An officer, so that all can be seen.</summary>
    public static void SetOut() => SetOut(ClanJob.DeputyLeader);

    static void SetOut(ClanJob job)
    {
        GarageStages.SetOut();
        var me = GameData.MyPlayerInfo!;
        (me.ClanTag, me.ClanLv, me.ClanJob, me.ClanToken, me.ContributionTimes, me.CanReceiveWage, me.ClanRefreshTime) = (Tag, 5, job, 212, 2, 1000, GameData.TimeIn(22_360));
        GameData.MyClan = new ShortClanData { Tag = Tag, Name = me.ClanName, Icon = me.ClanIcon, Lv = 5, Region = "GB", MemberNum = _crew.Length, Condition = 2, RequireScoreIdx = 4, Description = "We keep a light on. Bring your own tea." };
        GameData.TempClan = new ClanData
        {
            Tag = Tag, Name = me.ClanName, Icon = me.ClanIcon, Lv = 5, Region = "GB", Condition = 2, RequireScoreIdx = 4, Description = GameData.MyClan.Description, Score = 5339,
            Fund = 31_400, Token = 64, Prestige = 820, DonateWeekly = 4120, Donations = 18_260, Members = { _crew.Select((_, i) => Member(i)) },
        };
        if (job == ClanJob.Leader) GameData.TempClan.Members[0].ClanJob = ClanJob.DeputyLeader;
        GameData.TempClan.Members.First(member => member.Id == me.Id).ClanJob = job;
        foreach (var (by, gems) in ((int, int)[])[(1, 180), (3, 60), (5, 400)])
            GameData.ClanPackList.Add(new ClanPack { PackId = by, SenderId = IdOf(by), Name = _crew[by].Name, Region = _crew[by].Region, Score = _crew[by].Score, ClanJob = _crew[by].Job, Amount = gems });
        Talk();
        Gather();
    }

    static long IdOf(int place) => _crew[place].Name == GameData.MyPlayerInfo!.Name ? GameData.MyPlayerInfo.Id : 100 + place;

    static Player4Clan Member(int place)
    {
        var (name, region, score, job, given, state, _, _) = _crew[place];
        return new() { Id = IdOf(place), Name = name, Region = region, Score = score, ClanJob = job, Contribution = given, State = state, HasSign = place < 9 };
    }

    /// <summary>As they come into a room.</summary>
    public static Player4ClanMatch Fighter(int place)
    {
        var (name, region, score, _, _, _, ship, captain) = _crew[place];
        return new() { Id = IdOf(place), Name = name, Region = region, Score = score, NowShip = ship, NowCaptain = captain, ShipLv = 8 + place, ShipGrade = 2 };
    }

    static void Talk()
    {
        int minutes = 40;
        Say(ClanChatType.CctTalk, 0, "IN,902,Mira,Who left a torpedo in the umbrella stand?");
        Say(ClanChatType.CctTalk, 1, "IE,548,Old Tom,It was raining.");
        Say(ClanChatType.CctChangeJob, 3, "NL,471,Wren,2,1");
        Say(ClanChatType.CctTalk, 3, "NL,471,Wren,Elder! I would like to thank my cat.");
        Say(ClanChatType.CctTalk, 2, "GB,486,Juniper,The cat was our first choice.");
        Say(ClanChatType.CctRequest, 3, "Wren,8,1,10,7,0");
        Say(ClanChatType.CctRequest, 2, "Juniper,5,3,10,4,0");
        Say(ClanChatType.CctRequest, 4, "Barnaby,2,4,10,2,0");
        Say(ClanChatType.CctRequest, 5, "Hattie,3,2,6,1,0");
        Say(ClanChatType.CctBattleResult, 0, "7,1,IN,Mira,IE,Old Tom,NL,Wren");
        Say(ClanChatType.CctBattleResult, 1, "8,0,IE,Old Tom,CA,Barnaby");
        Say(ClanChatType.CctBattleResult, 0, "1,2,Mira");

        void Say(ClanChatType type, int by, string text)
        {
            int id = GameData.ClanChats.Count + 1;
            GameData.ClanChats[id] = new MyClanChat { Id = id, SenderId = IdOf(by), Msg = text, MsgType = type, SendAt = GameData.TimeAgo(minutes * 60) };
            minutes -= 3;
        }
    }

    static void Gather()
    {
        Open(1, 108, 0, 1, 3, 5);
        Open(2, 260, 4, 10);
        Open(3, 485, 6, 7, 8, 9, 11);
        GameData.ClanMatchRooms[1].PlayerStates[IdOf(5)] = RoomMates.Choosing;

        static void Open(long id, int age, params int[] players) => GameData.ClanMatchRooms[id] = new MyClanMatchRoom
        {
            Id = id, CreateTime = GameData.TimeAgo(age), Players = [.. players.Select(Fighter)], PlayerStates = players.ToDictionary(IdOf, _ => RoomMates.Ready),
        };
    }

    static void Join()
    {
        SetOut();
        GameData.ClanMatchRooms[1].Players.Add(Fighter(2));
        GameData.ClanMatchRooms[1].PlayerStates[GameData.MyPlayerInfo!.Id] = RoomMates.Ready;
    }

    static void Lead() => SetOut(ClanJob.Leader);

    static void BeAlone()
    {
        SamplePlayer.SetOut();
        GameData.MyPlayerInfo!.ClanTag = "";
    }

    static void Find() => GameData.Clans.AddRange(_clans.Select(clan => new ShortClanData
    {
        Tag = clan.Name == "Lantern Watch" ? Tag : clan.Name, Name = clan.Name, Icon = clan.Emblem, Lv = 3, Region = clan.Region, MemberNum = clan.Members, RequireScoreIdx = clan.Score, Condition = clan.Condition,
    }));

    static Node Clan(int page, Action? set = null, Action? then = null) => Stage.Menu(set ?? SetOut, menu => menu.Open<GuildSceneMgr>(clan =>
    {
        clan.Draw();
        clan.Show(page);
        then?.Invoke();
    }));

    static Node Over<T>(Action<T>? setUp = null, Action? set = null) where T : Component => Stage.Menu(set ?? SetOut, menu => menu.Open<GuildSceneMgr>(clan =>
    {
        clan.Draw();
        clan.Show(GameData.MyPlayerInfo!.ClanTag == "" ? 2 : 1);
        menu.Open(setUp);
    }));

    [Template("Stages/ClanTalk")]
    static Node InTalk() => Clan(0);

    [Template("Stages/ClanRequests")]
    static Node InRequests() => Clan(0, then: () => GuildChatMgr.Ins!.ShowPage(1));

    [Template("Stages/ClanNews")]
    static Node InNews() => Clan(0, then: () => GuildChatMgr.Ins!.ShowPage(2));

    [Template("Stages/Clan")]
    static Node InHall() => Clan(1);

    [Template("Stages/ClanSearch")]
    static Node InSearch() => Clan(2, BeAlone, Find);

    [Template("Stages/ClanRooms")]
    static Node InRooms() => Clan(3);

    [Template("Stages/ClanRoom")]
    static Node InRoom() => Clan(3, Join, () =>
    {
        var page = GuildSceneMgr.Ins!.Panels[3].Get<GuildBattleMgr>();
        page.Draw();
        page.Hear(new MyClanBattleChat { Id = 1, RoomId = 1, SenderId = 100, Msg = "IN,902,Mira,Who takes the left side?", SendAt = GameData.Now });
        page.Hear(new MyClanBattleChat { Id = 2, RoomId = 1, SenderId = 101, Msg = "IE,548,Old Tom,I do. My gun only points there.", SendAt = GameData.Now });
    });

    /// <summary>As the chat shows them to who has no clan.</summary>
    [Template("Stages/ClanInvited")]
    static Node Invited() => Stage.Menu(() =>
    {
        BeAlone();
        GameData.InviteList.AddRange(_clans.Take(3).Select(clan => new InviteInfo { ClanTag = clan.Name, ClanName = clan.Name, ClanRegion = clan.Region, ClanIcon = clan.Emblem, ClanLv = 3, MemberNum = clan.Members }));
    }, menu => menu.MainCanvas.Add(new Node("Chat", Place.Box(1320, 780))
    {
        new ScreenFrame(), new Image("Skin/DialogPlate"), ClanChatPages.Invitations("Invitations", Place.Inset(48, 48, 48, 48)),
    }));

    [Template("Stages/ClanFound")]
    static Node Found() => Over<EditGuildInfoDialogMgr>(form => form.InitSate(isCreate: true), BeAlone);

    [Template("Stages/ClanFlag")]
    static Node Change() => Over<EditGuildInfoDialogMgr>(form => form.InitSate(isCreate: false), Lead);

    [Template("Stages/ClanName")]
    static Node Rename() => Over<ModifyGuildNameDialogMgr>(set: Lead);

    [Template("Stages/ClanRegion")]
    static Node Region() => Over<GuildFlagMgr>(flags => flags.Init("GB", 12));

    [Template("Stages/ClanMembers")]
    static Node Members() => Over<GuildInfoMgr>(info => info.Init(Tag));

    [Template("Stages/ClanOther")]
    static Node Other() => Over<GuildInfoMgr>(info =>
    {
        GameData.TempClan = new ClanData
        {
            Tag = "NINE", Name = "Nine Lives", Icon = 5, Lv = 7, Region = "FR", Condition = 1, RequireScoreIdx = 3, Description = "Eight to go.", Score = 8120, DonateWeekly = 6120, Donations = 24_200,
            Members = { _crew.Select((_, i) => Member(i)).Where(member => member.Id != GameData.MyPlayerInfo!.Id) },
        };
        info.Init("NINE");
    }, BeAlone);

    [Template("Stages/ClanLevel")]
    static Node Level() => Over<ClanLvUpMgr>();

    [Template("Stages/ClanGivers")]
    static Node Givers() => Over<ContributionRankMgr>(rank => rank.Init(GameData.OwnClan!.Members.Where(member => member.Contribution > 0)));

    [Template("Stages/ClanSign")]
    static Node Sign() => Over<ClanSignMgr>();

    [Template("Stages/ClanSigned")]
    static Node Signed() => Over<ClanSignListMgr>(list => list.Init(GameData.OwnClan!.Members));

    [Template("Stages/ClanShop")]
    static Node Shop() => Over<ClanShopMgr>(shop => shop.Init(new ClanShopA
    {
        RefreshTime = 22_360, ShopItems = { Config.clan_shop.All.Select(row => new ClanShopItem { CfgId = row.Id, RemainingNum = 70 - row.Id * 11, TodayHasBuy = row.Id == 1 ? 1 : 0 }) },
    }));

    [Template("Stages/ClanGifts")]
    static Node Gifts() => Over<ClanGiftMgr>(_ => IapMediater.Ins?.InitializePurchasing());

    [Template("Stages/ClanPacks")]
    static Node Packs() => Over<ClanPackListMgr>();

    [Template("Stages/ClanTokens")]
    static Node Tokens() => Over<ExchangeClanTokenMgr>();

    [Template("Stages/ClanPrestige")]
    static Node Prestige() => Over<ExchangeClanPrestigeMgr>();

    [Template("Stages/ClanRules")]
    static Node Rules() => Over<ClanTokenRulesMgr>();

    [Template("Stages/Donations")]
    static Node Ask() => Over<AskForMgr>();

    [Template("Stages/ClanInvite")]
    static Node Invite() => Over<InviteMgr>(_ => GameData.InvitePlayers.AddRange(_crew.Skip(5).Select((_, i) => Member(i + 5))));

    [Template("Stages/ClanHandOver")]
    static Node HandOver() => Over<GiveUpGuildMgr>(set: Lead);

    [Template("Stages/ClanApplications")]
    static Node Applications() => Over<ApplyJoinGuildMgr>(_ => GameData.ApplyJoinPlayers.AddRange([Member(7), Member(9), Member(11)]));
}
