using Msg;

namespace Korvane.Tests;

/// <summary>A member's days in his clan, with a bad line and over midnight.</summary>
public sealed class ClanDayTests : IDisposable
{
    readonly Sailor _ada = new();

    public ClanDayTests()
    {
        _ada.Servers.Admit(Device.Id,
            new Player { Name = "Ada", Region = "GB", Lv = 6, Score = 300, BestScore = 900, Gold = 5000, Gem = 500, ClanToken = 100, NowShip = 1, NowCaptain = 1, NewFightCnt = 4, FightTimes = 50 },
            [new Ship { CfgId = 1, Builded = true, Lv = 3, Grade = 1, NowCaptain = 1 }], [new Msg.Captain { CfgId = 1, Lv = 1, Onwed = true }]);
        _ada.JoinClan();
        _ada.Arrive();
    }

    public void Dispose() => _ada.Dispose();

    static MenuMgr Menu => MenuMgr.Ins!;

    ClanShopItemUI? Chest => _ada.World.Root.All<ClanShopItemUI>().FirstOrDefault(good => Prize.Of(good.Record).Kind == PrizeKind.Chest);

    [Theory]
    [MemberData(nameof(MenuFaultTests.Every), MemberType = typeof(MenuFaultTests))]
    public void The_store_is_filled_in_the_end(Fault fault)
    {
        _ada.Servers.Faults.Add("ClanShopA", fault);
        Menu.Open<ClanShopMgr>();
        _ada.Until(() => _ada.World.Root.All<ClanShopItemUI>().Any() && !Menu.Loading.Node.Active);
    }

    /// <summary>He has paid for it, and sees what was in it.</summary>
    [Fact]
    public void A_chest_whose_answer_is_lost_opens_once_the_line_is_back()
    {
        Menu.Open<ClanShopMgr>();
        _ada.Until(() => Chest != null && !Menu.Loading.Node.Active);
        _ada.Servers.Faults.Add("BuyClanShopItemA", Fault.Cut);
        _ada.Tap(Chest!.Btn);
        _ada.Until(() => Menu.OpenBoxCanvas.Active);
    }

    [Fact]
    public void Whoever_asks_for_others_to_invite_sees_them_from_the_first_one()
    {
        Menu.Open<InviteMgr>();
        _ada.Until(() => GameData.InvitePlayers.Count > 0);
        _ada.Run(1);
        var list = _ada.Find<InviteMgr>()!.ListView;
        list.Offset = list.MaxOffset;
        Assert.NotEqual(0, list.Offset);
        _ada.Press("[[clan_invite_others]]");
        _ada.Run(1);
        Assert.Equal(0, list.Offset);
    }

    [Fact]
    public void The_log_opens_by_itself_when_a_new_member_may_sign()
    {
        Menu.Open<ClanSignMgr>();
        _ada.Until(() => _ada.Find<ClanSignMgr>() != null);
        _ada.Run(1);
        _ada.Idle(GameData.MyPlayerInfo!.ClanActiveTime - GameData.Now - TimeSpan.FromSeconds(2));
        _ada.Run(1);
        Assert.False(_ada.Find<ClanSignMgr>()!.SignBtn.Interactable);
        _ada.Run(1.5);
        Assert.True(_ada.Find<ClanSignMgr>()!.SignBtn.Interactable);
        _ada.Press("[[clan_sign_in]]");
        _ada.Until(() => GameData.MyPlayerInfo!.HasClanSign);
    }

    /// <summary>The board closes, as ever: there is nothing more to pay for.</summary>
    [Fact]
    public void A_new_name_is_paid_once_though_its_answer_is_lost()
    {
        WriteName();
        _ada.Servers.Faults.Add("RenameGuildA", Fault.Cut);
        _ada.Press("[[clan_rename]]");
        _ada.Until(() => _ada.Find<ModifyGuildNameDialogMgr>() == null);
        Assert.Equal("Larks II", GameData.MyPlayerInfo!.ClanName);
    }

    /// <summary>Servers that were started anew can't answer again, but his record tells of it.</summary>
    [Fact]
    public void A_name_that_the_clan_has_by_now_is_not_for_sale()
    {
        WriteName();
        Assert.True(_ada.Find<ModifyGuildNameDialogMgr>()!.Btn.Interactable);
        _ada.Servers.Main.Clans.OwnedBy(GameData.MyPlayerInfo!.Id)!.Info.Name = "Larks II";
        _ada.Do(MainClient.Ins!.GetPlayerInfo());
        _ada.Run(1);
        Assert.False(_ada.Find<ModifyGuildNameDialogMgr>()!.Btn.Interactable);
    }

    void WriteName()
    {
        _ada.Do(Found());
        _ada.Until(() => GameData.MyPlayerInfo!.ClanJob == ClanJob.Leader);
        Menu.Open<ModifyGuildNameDialogMgr>();
        _ada.Until(() => _ada.Find<ModifyGuildNameDialogMgr>() is { Animationing: false });
        _ada.Run(0.5);
        _ada.World.Input.Type(" II");
        _ada.Run(0.1);

        static async Routine Found()
        {
            await MainClient.Ins!.LeaveClan();
            await MainClient.Ins.CreateClan("Larks", "GB", "", 1, 1, 12);
        }
    }

    /// <summary>The clan tells everybody of the new member, himself too.</summary>
    [Fact]
    public void Who_is_let_in_stands_in_the_list_once()
    {
        _ada.Do(Apply());
        _ada.Until(() => GameData.OwnClan?.Condition == ClanCharter.OnApproval);
        _ada.Run(5);
        Assert.Single(GameData.OwnClan!.Members, member => member.Id == GameData.MyPlayerInfo!.Id);
        Assert.Equal(GameData.OwnClan.Members.Count, GameData.MyClan!.MemberNum);

        static async Routine Apply()
        {
            var client = MainClient.Ins!;
            await client.LeaveClan();
            await client.SearchClan("", 1, 40, 0, recommend: true);
            var clan = GameData.Clans.Find(clan => clan.Condition == ClanCharter.OnApproval)!;
            await client.ApplyJoinClan(clan.Tag, clan.Name, clan.Icon);
        }
    }
}
