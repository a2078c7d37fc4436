/*
 * Checks which reminders App expects for a player and when they are shown. Expected gives pairs of
 * a kind and the seconds until then, and NewNotify shows a kind after a delay unless the player
 * returns. The service is static, so Dispose takes it away.
 */
namespace Korvane.Tests;

public sealed class NotificationTests : SessionFixture, IDisposable
{
    readonly List<string> _shown = [];

    public NotificationTests() => LocalNotification.Service = (title, message) => _shown.Add($"{title}: {message}");

    public void Dispose() => LocalNotification.Service = null;

    [Fact]
    public void A_player_waits_for_what_is_open_to_him_and_still_to_come()
    {
        Assert.Empty(App.Expected());
        var player = GameData.MyPlayerInfo!;
        (player.Lv, player.CrewFreeTime4Gold, player.CrewFreeTime4Gem) = (40, Noon, Noon.AddHours(1));
        (player.LeagueState, player.LeagueEnd) = (1, Noon.AddHours(2));    // his league is not open yet
        int[] opening = [0, -5, 60, 30];
        for (int i = 0; i < opening.Length; i++) GameData.BattleChests[i] = new() { State = i == 0 ? 0 : 1, OpenTime = Noon.AddSeconds(opening[i]) };
        // Chest 0 isn't unlocking and chest 1 is done. Of the other two the later one counts, 60
        // and not 30. Free crew for gold is due now and left out; for gems it is an hour off.
        Assert.Equal([(6, 60), (7, 3600)], App.Expected());
    }

    [Fact]
    public void He_hears_of_it_unless_he_is_back_before()
    {
        var world = new World();
        Startup.Begin(world);
        // A delay of 0 shows nothing.
        App.Ins!.NewNotify(6, 0);
        App.Ins.NewNotify(3, 2);
        Pass(3);
        App.Ins.NewNotify(3, 2);
        // The player returns before the 2 seconds are over, which cancels the second reminder; the
        // first had already been shown.
        App.Ins.Focus(isGained: true);
        Pass(3);
        Startup.End(world);
        Assert.Equal(["Korvane: New goods have arrived in the shop."], _shown);

        void Pass(int seconds)
        {
            for (int i = 0; i < seconds * 10; i++) world.Run(0.1f);
        }
    }
}
