using Quest = Config.adventure.Types.Record;

namespace Korvane;

/// <summary>The adventure's quests: one after the other, island after island. Every quest before the current one is done.</summary>
static class QuestChain
{
    public const int ShipLevel = 24, CaptainLevel = 25, FromMates = 26, ForMates = 27, CrewLevel = 28;

    static IReadOnlyList<Quest> Rows => Config.adventure.All;

    public static Quest? Current => GameData.CurAdventure is { } quest ? Config.adventure.Find(quest.Id) : null;

    /// <summary>Of the current quest; one more than there are islands when all is done.</summary>
    public static int Island => Math.Min(Current?.IslandId ?? int.MaxValue, Config.island.All.Count + 1);

    /// <summary>How far the current quest is. Sailors that the player has are counted anew each time.</summary>
    public static int Progress => Current is { QuestType: CrewLevel } quest ? Sailors(quest) : GameData.CurAdventure?.Progress ?? 0;

    public static bool IsReached => Current is { } quest && Progress >= quest.Condition;

    /// <summary>Counts what the player has done, if the current quest asks for it.</summary>
    /// <param name="isMeant">By what the quest names: ship, captain, level, number.</param>
    public static void Count(int kind, Func<IReadOnlyList<int>, bool>? isMeant = null)
    {
        if (Current is { } quest && quest.QuestType == kind && isMeant?.Invoke(quest.Param) != false) GameData.CurAdventure!.Progress++;
    }

    public static List<Quest> Of(int island)
    {
        var chain = new List<Quest>();
        for (var next = First(island); next != null; next = next.NextId > 0 ? Config.adventure.Find(next.NextId) : null) chain.Add(next);
        return chain;
    }

    /// <summary>The server goes on in the same way; what it says with the player's record holds.</summary>
    public static void GoOnFrom(Quest done)
    {
        int next = done.NextId != 0 ? done.NextId : First(done.IslandId + 1)?.Id ?? Rows.Count;
        GameData.CurAdventure = new Msg.Adventure { Id = next, Progress = Config.adventure.Find(next) is { } quest ? Reached(quest) : 0 };
        GameData.HasChanged();
    }

    /// <summary>What the player has done of it before it was asked for.</summary>
    static int Reached(Quest quest) => quest.QuestType switch
    {
        ShipLevel => GameData.AllShips.GetValueOrDefault(quest.Param[0]) is { Builded: true } ship && ship.Lv >= quest.Param[2] ? 1 : 0,
        CaptainLevel => GameData.AllCaptains.GetValueOrDefault(quest.Param[1]) is { Owned: true } captain && captain.Lv >= quest.Param[2] ? 1 : 0,
        CrewLevel => Sailors(quest),
        _ => 0,
    };

    static int Sailors(Quest quest) =>
        GameData.CrewList.Values.Where(card => Config.sailor.Find(card.Id)?.Level == quest.Param[2]).Sum(card => card.OwnNum);

    static Quest? First(int island) => Rows.FirstOrDefault(quest => quest.IslandId == island && quest.LastId == 0);
}
