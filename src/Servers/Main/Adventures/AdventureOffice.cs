using Msg;

namespace Korvane;

/// <summary>The islands' quests, one after the other. Battles are counted here; the rest is looked up when it is asked for.</summary>
sealed class AdventureOffice : Office
{
    public AdventureOffice(MainServer server) : base(server)
    {
        On<ReceiveAdventureRewardR>(Claim);
        server.OnSnapshot += (me, player) => player.CurAdventure = Look(me);
    }

    /// <summary>Counts a battle for the quest that he is on.</summary>
    public void CountBattle(Account me, Room room, PVPPlayer sailed, BattleRecord record, bool won, bool isBest)
    {
        var quest = Look(me);
        if (Config.adventure.Find(quest.Id) is { } row) quest.Progress = QuestsInBattle.After(row, quest.Progress, room.Mode, sailed, record, won, isBest);
    }

    /// <summary>Counts what he has done in his clan.</summary>
    /// <param name="kind">Of the quests that ask for it.</param>
    public static void Count(Account me, int kind)
    {
        var quest = Look(me);
        if (Config.adventure.Find(quest.Id)?.QuestType == kind) quest.Progress++;
    }

    /// <summary>Where he stands. What can be read off his ships, captains and crew is not counted.</summary>
    static Adventure Look(Account me)
    {
        var quest = me.Info.CurAdventure ??= new Adventure { Id = 1 };
        if (Config.adventure.Find(quest.Id) is not { } row) return quest;
        quest.Progress = Quests.Reached(row,
            shipLevel: id => me.Ship(id) is { Builded: true } ship ? ship.Lv : null, captainLevel: id => me.Captain(id) is { Onwed: true } captain ? captain.Lv : null,
            sailors: level => me.Crew.Where(card => Config.sailor.Of(card.Id).Level == level).Sum(card => card.OwnNum)) ?? quest.Progress;
        return quest;
    }

    ReceiveAdventureRewardA Claim(Account me, ReceiveAdventureRewardR ask)
    {
        var quest = Look(me);
        if (ask.Id != quest.Id || Config.adventure.Find(quest.Id) is not { } row) return new ReceiveAdventureRewardA { Rlt = ReceiveAdventureRewardA.Types.Rlt.ErrId };
        if (quest.Progress < row.Condition) return new ReceiveAdventureRewardA();

        var answer = new ReceiveAdventureRewardA
        {
            Rlt = ReceiveAdventureRewardA.Types.Rlt.Success, RewardGold = row.Gold, RewardGem = row.Gem, RewardToken = row.SailorFragment,
        };
        if (row.Captains.Count > 1) answer.Pices.Add(new Pice { CapCfgId = row.Captains[0], PiceCnt = row.Captains[1] });
        for (int module = 1; module < row.ShipsMoudle.Count; module++)
            if (row.ShipsMoudle[module] > 0) answer.Pices.Add(Part(row.ShipsMoudle[0], (ModuleType)module, row.ShipsMoudle[module]));
        if (row.ShipsRandom.Count > 1) answer.Pices.Add(Part(row.ShipsRandom[0], Dice.Pick(Pieces.Modules), row.ShipsRandom[1]));
        Pieces.Give(me, answer.Pices);
        me.Info.Gold += row.Gold;
        me.Info.Gem += row.Gem;
        me.Info.CrewToken += row.SailorFragment;
        if (row.ChestId > 0)
        {
            var loot = Loot.Open(me, row.ChestId, Growth.League(me), Dice);
            answer.RewardGold += loot.Gold;
            answer.Pices.AddRange(loot.Pices);
        }
        me.Info.CurAdventure = new Adventure { Id = Quests.After(row) };
        return answer;
    }

    static Pice Part(int ship, ModuleType module, int count) => new() { ShipCfgId = ship, PiceType = module, PiceCnt = count };
}
