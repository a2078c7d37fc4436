namespace Korvane;

/// <summary>The next start of somebody who has played before: no terms to accept, and all that he has won is there.</summary>
static class AgainWay
{
    public static async Routine Go(Pilot pilot)
    {
        await StartWay.Go(pilot);
        var me = GameData.MyPlayerInfo!;
        // He may have lost his battle: that has brought gold, too.
        if (me.FightTimes == 0 || me.Gold <= Config.player_init.Row.Gold) throw new InvalidOperationException("Nothing is left of the last time.");
        await ChestWay.GoThroughPopUps(pilot);
        await pilot.Picture("kept");
    }
}
