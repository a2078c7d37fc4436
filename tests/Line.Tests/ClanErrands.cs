using Msg;
using static Korvane.Tests.Errand;

namespace Korvane.Tests;

/// <summary>What a player does in his clan, or to have one.</summary>
static class ClanErrands
{
    static readonly Action<Clan> _member = _ => { };

    public static Errand[] All =>
    [
        new("CreateClanA", sailor =>
        {
            GuildSceneMgr.Open();
            sailor.Press("[[clan_found]]");
            sailor.Until(() => sailor.Find<EditGuildInfoDialogMgr>() != null);
            sailor.Find<EditGuildInfoDialogMgr>()!.NameInput.Content = "Night Owls";
            sailor.Press("[[clan_found]]");
        }),
        new("ApplyJoinClanA", Open<GuildSceneMgr>("[[join]]")),
        new("QuickJoinClanA", Open<GuildSceneMgr>("[[clan_join_now]]")),
        new("DealClanInviteA", sailor =>
        {
            sailor.Servers.Main.Clans.All[0].Invited.Add(GameData.MyPlayerInfo!.Id);
            sailor.Do(MainClient.Ins!.GetInvitedList());
            sailor.Until(() => GameData.InviteList.Count > 0);
            ClanEntry.Accept(GameData.InviteList[0]);
        }),
        new("LeaveClanA", Open<GuildSceneMgr>("[[clan_ours]]", "[[quite]]", "[[yes]]")) { Clan = _member },

        new("EditClanA", At(() => EditGuildInfoDialogMgr.Open(isCreate: false), "[[settings_done]]")) { Clan = Led() },
        new("RenameGuildA", sailor =>
        {
            Menu.Open<ModifyGuildNameDialogMgr>();
            sailor.Until(() => sailor.World.Input.Focus != null);
            sailor.World.Input.Type(EditKey.Backspace);
            sailor.Press("[[clan_rename]]");
        }) { Clan = Led() },
        new("DealClanApplyA", Open<ApplyJoinGuildMgr>("[[yes]]")) { Clan = Led(clan => clan.Applicants.Add(Rivals.Ids.First())) },
        new("ClanInviteA", Open<InviteMgr>("[[invite]]")) { Clan = Led() },
        new("HandOverClanA", Open<GiveUpGuildMgr>("[[hand_over_guild]]", "[[yes]]")) { Clan = Led() },
        new("AdjustJobA", sailor => AboutMate(sailor, mate => mate.GuildBtn1)) { Clan = Led() },
        new("RemoveClanMemberA", sailor => AboutMate(sailor, mate => mate.GuildBtn3)) { Clan = Led() },

        new("ClanDailySignA", Open<ClanSignMgr>(log => log.SignBtn)) { Clan = _member },
        new("ReceiveClanWelfareA", Open<ClanSignMgr>(log => log.ReceiveWageBtn), me => me.Wages = 300) { Clan = _member },
        new("SendClanWelfareA", Open<ClanSignMgr>(log => log.SendBtn, "[[yes]]")) { Clan = Led(clan => clan.Info.Prestige = 10_000) },
        new("ContributionA", Open<ClanLvUpMgr>(level => level.Items[1].Btn)) { Clan = _member },
        new("ClanLvUpA", Open<ClanLvUpMgr>(level => level.LvUpBtn)) { Clan = Led(clan => (clan.Info.Fund, clan.Info.Token) = (1_000_000, 10_000)) },
        new("ExchangeClanTokenA", Open<ExchangeClanTokenMgr>("[[clan_exchange]]")) { Clan = _member },
        new("ExchangeClanPrestigeA", Open<ExchangeClanPrestigeMgr>("[[clan_exchange]]")) { Clan = Led(clan => clan.Info.Token = 10) },
        new("BuyClanShopItemA", At<ClanShopItemUI>(() => Menu.Open<ClanShopMgr>(), good => good.Btn.Node), me => me.Info.ClanToken = 1000) { Clan = _member },
        new("RefreshClanShopManuallyA", Open<ClanShopMgr>("[[clan_shop_renew]]")) { Clan = Led(clan => clan.Info.Fund = 10_000) },
        new("PickOneClanPackA", sailor => Unpack(sailor, "[[receive]]")) { Clan = SendParcels },
        new("PickAllClanPackA", sailor => Unpack(sailor, "[[take_all]]")) { Clan = SendParcels },
        new("ClanDonateRequestA", Open<AskForMgr>(cupboard => cupboard.Node.All<Button>().First(button => button.Node.Name == "Drawer"))) { Clan = _member },
        new("DonateA", Open<GuildSceneMgr>("[[clan_requests]]", "[[clan_request_give]]"), me => me.Ship(1)!.ArmorPices = 5)
        {
            Clan = clan => clan.Lines.Add(new ClanChatLine
            {
                Chat = new ClanChat { Id = 1, MsgType = ClanChatType.CctRequest, SenderID = clan.Members[0].Id }, At = Now,
                Plea = new ClanPlea { Ship = 1, Module = ModuleType.MtArmor, Wanted = 10 },
            }),
        },
        new("ClanTalkA", sailor =>
        {
            GuildSceneMgr.Open();
            CompanyErrands.Say(sailor);
        }) { Clan = _member },

        new("ReceiveClanBossRewardA", At(() => Menu.ChangeToBossBattle(force: true), "[[receive]]")) { Clan = Sink },
        new("ResetClanBossA", At<BossBattleSceneMgr>(() => Menu.ChangeToBossBattle(force: true), boss => boss.ResetPanel.Get("Gems"), "[[yes]]")) { Clan = Sink },
    ];

    static MenuMgr Menu => MenuMgr.Ins!;

    /// <summary>By him, who has come last.</summary>
    static Action<Clan> Led(Action<Clan>? with = null) => clan =>
    {
        (clan.Members[0].Job, clan.Members[^1].Job) = (ClanJob.Member, ClanJob.Leader);
        with?.Invoke(clan);
    };

    static void SendParcels(Clan clan) => clan.Gifts.AddRange(Enumerable.Range(1, 3).Select(id => new ClanGift { Id = id, From = clan.Members[0].Id, Gems = 10 * id, Waiting = { clan.Members[^1].Id } }));

    static void Sink(Clan clan) => clan.Boss = new ClanBoss { Came = Now, Kills = 1, Damage = { [clan.Members[^1].Id] = 1000 } };

    static DateTime Now => new(2026, 5, 6, 10, 0, 0);

    static void AboutMate(Sailor sailor, Func<PlayerInfoSceneMgr, Component> button)
    {
        PlayerInfoSceneMgr.Show(GameData.OwnClan!.Members[0].Id);
        sailor.Press(button);
    }

    static void Unpack(Sailor sailor, string button)
    {
        GuildSceneMgr.Open();
        sailor.Press("[[clan_ours]]");
        sailor.Until(() => GameData.ClanPackList.Count > 0);
        Menu.Open<ClanPackListMgr>();
        sailor.Press(button);
    }
}
