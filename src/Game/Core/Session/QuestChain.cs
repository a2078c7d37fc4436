using Quest = Config.adventure.Types.Record;

namespace Korvane;

/// <summary>Where the player stands in the islands' quests. Every quest before the current one is done.</summary>
static class QuestChain
{
    public static Quest? Current => GameData.CurAdventure is { } quest ? Config.adventure.Find(quest.Id) : null;

    /// <summary>Of the current quest; one more than there are islands when all is done.</summary>
    public static int Island => Math.Min(Current?.IslandId ?? int.MaxValue, Config.island.All.Count + 1);

    /// <summary>How far the current quest is. What the player has is looked up each time.</summary>
    public static int Progress => Current is { } quest && Quests.Reached(quest, ShipLevel, CaptainLevel, Sailors) is { } reached ? reached : GameData.CurAdventure?.Progress ?? 0;

    public static bool IsReached => Current is { } quest && Progress >= quest.Condition;

    /// <summary>Counts what the player has done, if the current quest asks for it.</summary>
    public static void Count(int kind)
    {
        if (Current?.QuestType == kind) GameData.CurAdventure!.Progress++;
    }

    public static List<Quest> Of(int island)
    {
        var chain = new List<Quest>();
        for (var next = Quests.First(island); next != null; next = next.NextId > 0 ? Config.adventure.Find(next.NextId) : null) chain.Add(next);
        return chain;
    }

    /// <summary>The server does the same; what it says with the player's record holds.</summary>
    public static void GoOnFrom(Quest done)
    {
        GameData.CurAdventure = new Msg.Adventure { Id = Quests.After(done) };
        GameData.HasChanged();
    }

    static int? ShipLevel(int id) => GameData.AllShips.GetValueOrDefault(id) is { Builded: true } ship ? ship.Lv : null;

    static int? CaptainLevel(int id) => GameData.AllCaptains.GetValueOrDefault(id) is { Owned: true } captain ? captain.Lv : null;

    static int Sailors(int level) => GameData.CrewList.Values.Where(card => Config.sailor.Find(card.Id)?.Level == level).Sum(card => card.OwnNum);
}
