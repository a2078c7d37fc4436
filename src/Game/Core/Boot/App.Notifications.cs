namespace Korvane;

/// <summary>While the player is elsewhere, the game tells him when something is ready.</summary>
public sealed partial class App
{
    readonly List<Job> _notifications = [];

    /// <summary>Plans all that will happen in the time to come, in the order of the game's settings.</summary>
    public void CheckNotify()
    {
        foreach (var (id, seconds) in Expected()) NewNotify(id, seconds);
    }

    /// <param name="delayTime">Seconds. What is here already is no news.</param>
    public void NewNotify(int id, int delayTime)
    {
        if (delayTime >= 1) _notifications.Add(Run(Notify(id, delayTime)));
    }

    /// <summary>What the player waits for, and for how many seconds yet.</summary>
    internal static IEnumerable<(int Id, int Seconds)> Expected()
    {
        if (GameData.MyPlayerInfo is not { } player) yield break;
        var unlock = Config.unlock_sys.Row;
        var config = Config.game_config.Row;
        int arena = GameData.GetArenaLvByScore(player.BestScore);
        foreach (int id in config.NotifyIds)
        {
            DateTimeOffset? time = id switch
            {
                1 when arena >= unlock.League && player.LeagueState is LeagueStates.Chest or LeagueStates.Members => player.LeagueEnd,
                2 when arena >= unlock.Rank => GameData.WeeklyRankRefreshTime,
                3 when arena >= unlock.Shop => GameData.ShopRefreshTime,
                4 when arena >= unlock.Quest => GameData.TaskRefreshTime,
                5 when arena >= unlock.Gift && player.GiftProcess is 2 or 3 => player.LastDaily.AddSeconds(config.GiftDur),
                6 => GameData.BattleChests.Values.FirstOrDefault(chest => chest.IsUnlocking)?.OpenTime,
                7 when player.Lv >= unlock.Crew => FreeRecruit(player),
                _ => null,
            };
            if (time != null) yield return (id, GameData.GetNowTimeSpanSec(time.Value));
        }
    }

    /// <summary>The sooner of the two that is still to come.</summary>
    static DateTimeOffset FreeRecruit(MyPlayer player)
    {
        var (gold, gem) = (player.CrewFreeTime4Gold, player.CrewFreeTime4Gem);
        return gold > GameData.Now && gold < gem ? gold : gem;
    }

    void DropNotifications()
    {
        foreach (var notification in _notifications) notification.Stop();
        _notifications.Clear();
    }

    static async Routine Notify(int id, int delayTime)
    {
        await Wait.RealSeconds(delayTime);
        LocalNotification.Show(LanguagesTool.ConvertKey("korvane"), LanguagesTool.ConvertKey($"notify_content{id}"));
    }
}
