using Msg;

namespace Korvane;

/// <summary>The islands' quests, one after the other. Battles are counted here; the rest is looked up when it is asked for.</summary>
sealed class AdventureOffice : Office
{
    const int ShipLevel = 24, CaptainLevel = 25, CrewLevel = 28;

    public AdventureOffice(MainServer server) : base(server)
    {
        On<ReceiveAdventureRewardR>(Claim);
        server.OnSnapshot += (me, player) => player.CurAdventure = Look(me);
    }

    /// <summary>Counts a battle for the quest that he is on.</summary>
    public void CountBattle(Account me, Room room, PVPPlayer sailed, BattleRecord record, bool won, bool isBest)
    {
        var quest = Look(me);
        if (Config.adventure.Find(quest.Id) is { } row) quest.Progress = Quests.After(row, quest.Progress, room.Mode, sailed, record, won, isBest);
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
        if (row.QuestType == ShipLevel) quest.Progress = me.Ship(row.Param[0]) is { Builded: true } ship && ship.Lv >= row.Param[2] ? 1 : 0;
        if (row.QuestType == CaptainLevel) quest.Progress = me.Captain(row.Param[1]) is { Onwed: true } captain && captain.Lv >= row.Param[2] ? 1 : 0;
        if (row.QuestType == CrewLevel)
            quest.Progress = me.Crew.Where(card => Config.sailor.Of(card.Id).Level == row.Param[2]).Sum(card => card.OwnNum);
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
        if (row.ShipsRandom.Count > 1) answer.Pices.Add(Part(row.ShipsRandom[0], Pieces.Modules[Dice.Next(Pieces.Modules.Length)], row.ShipsRandom[1]));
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
        me.Info.CurAdventure = new Adventure { Id = Next(row) };
        return answer;
    }

    static Pice Part(int ship, ModuleType module, int count) => new() { ShipCfgId = ship, PiceType = module, PiceCnt = count };

    /// <summary>The next quest of the island, then the first of the next island; the last row marks the end of them all.</summary>
    static int Next(Config.adventure.Types.Record row)
    {
        var rows = Config.adventure.All;
        if (row.NextId != 0) return row.NextId;
        return rows.FirstOrDefault(other => other.IslandId == row.IslandId + 1 && other.LastId == 0)?.Id ?? rows.Count;
    }
}
