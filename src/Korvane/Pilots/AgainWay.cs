namespace Korvane;

/// <summary>The next start of somebody who has played before: no terms to accept, and all that he has won is there.</summary>
static class AgainWay
{
    public static async Routine Go(Pilot pilot)
    {
        await StartWay.Go(pilot);
        var me = GameData.MyPlayerInfo!;
        if (me.FightTimes == 0 || me.WinTimes == 0 || me.Score == 0) throw new InvalidOperationException("Nothing is left of the last time.");
        await ChestWay.GoThroughPopUps(pilot);
        await pilot.Picture("kept");
    }
}
