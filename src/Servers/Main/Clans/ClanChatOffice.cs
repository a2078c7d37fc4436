using Msg;

namespace Korvane;

/// <summary>What members say to one another, and the pieces that they ask for and give.</summary>
sealed class ClanChatOffice : Office
{
    public ClanChatOffice(MainServer server) : base(server)
    {
        On<ClanChatRecordsR>((me, _) => new ClanChatRecordsA { Chats = { (Clans.Of(me.Id)?.Lines ?? []).Select(line => Clans.For(me, line)) } });
        On<ClanTalkR>((me, ask) =>
        {
            if (server.People.Of(me).Say(ask.Msg) is { } text && Clans.Of(me.Id) is { } clan) Clans.Say(clan, ClanChatType.CctTalk, me.Id, text);
            return new ClanTalkA();
        });
        On<ClanDonateRequestR>((me, ask) => new ClanDonateRequestA { Rlt = Request(me, ask) });
        On<DonateR>((me, ask) => new DonateA { Rlt = Donate(me, ask.ChatId), Contribution = me.Info.ClanToken, Exp = me.Info.Exp });
        // Clients count from the moment of the last request.
        server.OnSnapshot += (me, player) => player.LastRequest = Calendar.Since(me.AskedAt);
    }

    Clans Clans => Server.Clans;

    static Config.donate.Types.Record Rules => Config.donate.Row;

    ClanDonateRequestA.Types.Rlt Request(Account me, ClanDonateRequestR ask)
    {
        if (Clans.Of(me.Id) is not { } clan || !Pieces.Modules.Contains(ask.Module)) return ClanDonateRequestA.Types.Rlt.Other;
        if (me.Ship(ask.ShipCfgId) is not { Builded: true } ship) return ClanDonateRequestA.Types.Rlt.ErrNotExist;
        if (Calendar.Since(me.AskedAt) < Rules.RequestCd) return ClanDonateRequestA.Types.Rlt.ErrTimeLimited;
        int wanted = ByQuality(ship.CfgId, Rules.RequestOrdinary, Rules.RequestRare, Rules.RequestEpic, Rules.RequestLegend)[Growth.League(me)];
        if (wanted < 1) return ClanDonateRequestA.Types.Rlt.ErrArenaLimited;
        me.AskedAt = Calendar.Now;
        Ask(clan, me.Id, ship.CfgId, ask.Module, wanted);
        Server.Done(me, DailyTasks.AskForPieces);
        return ClanDonateRequestA.Types.Rlt.Success;
    }

    /// <summary>Asks the clan for pieces; who asks again takes his last request back.</summary>
    public void Ask(Clan clan, long id, int ship, ModuleType module, int wanted)
    {
        clan.Lines.RemoveAll(line => line.Plea != null && line.Chat.SenderID == id);
        Clans.Say(clan, ClanChatType.CctRequest, id, "", new ClanPlea { Ship = ship, Module = module, Wanted = wanted });
    }

    /// <summary>Whether it asks for pieces, and still may get some.</summary>
    public bool IsOpen(ClanChatLine line) => line.Plea is { } plea && plea.Received < plea.Wanted && Calendar.Since(line.At) < Rules.QuestDur;

    DonateA.Types.Rlt Donate(Account me, long chat)
    {
        if (Clans.Of(me.Id) is not { } clan || clan.Lines.Find(line => line.Chat.Id == chat) is not { Plea: { } plea } line || !IsOpen(line))
            return DonateA.Types.Rlt.ErrNotExist;
        int most = ByQuality(plea.Ship, Rules.DonateOrdinary, Rules.DonateRare, Rules.DonateEpic, Rules.DonateLegend)[Growth.League(me)];
        if (line.Chat.SenderID == me.Id || plea.Given.GetValueOrDefault(me.Id) >= most) return DonateA.Types.Rlt.Other;
        if (me.Ship(plea.Ship) is not { } ship || Pieces.Count(ship, plea.Module) < 1) return DonateA.Types.Rlt.ErrNotHas;
        Pieces.Add(ship, plea.Module, -1);
        int quality = Config.ships.Of(plea.Ship).Quality;
        me.Info.DonateCnt += Donations.Score(quality);
        Growth.GainExp(me, Rules.RewardExp);
        if (quality <= 2) Server.Done(me, quality == 1 ? DailyTasks.GiveOrdinary : DailyTasks.GiveRare);
        me.BeginClanDay(Calendar.Day);
        int tokens = Math.Min(Rules.RewardContribution[quality], Rules.DailyMaxScore - me.DonatedTokens);
        me.DonatedTokens += tokens;
        Clans.Earn(clan, me.Id, tokens);
        AdventureOffice.Count(me, Quests.ForMates);
        Give(clan, line, Server.People.Of(me));
        return DonateA.Types.Rlt.Success;
    }

    /// <summary>Hands a piece over to the member who has asked.</summary>
    public void Give(Clan clan, ClanChatLine line, Person from)
    {
        var plea = line.Plea!;
        plea.Given[from.Id] = plea.Given.GetValueOrDefault(from.Id) + 1;
        Clans.Send(clan, line);
        if (Server.Accounts.Find(line.Chat.SenderID) is not { } asked) return;
        Pieces.Add(asked.Ship(plea.Ship)!, plea.Module, 1);
        AdventureOffice.Count(asked, Quests.FromMates);
        Server.Notify(asked, NoticeType.NtBeDonated, $"{plea.Ship},{(int)plea.Module},{from.PlainName}");
    }

    static IList<int> ByQuality(int ship, params IList<int>[] columns) => columns[Config.ships.Of(ship).Quality - 1];
}
