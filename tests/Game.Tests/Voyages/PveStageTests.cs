namespace Korvane.Tests;

/// <summary>The stages of expeditions, as the tables lay them out and as they are drawn beyond the last chapter.</summary>
public class PveStageTests
{
    [Fact]
    public void Every_fifth_stage_of_a_chapter_has_one_boss()
    {
        Startup.Begin(new World());
        for (int chapter = 1; chapter < Campaign.EndlessChapter; chapter++)
            for (int stage = 1; stage <= PveStage.Count(chapter); stage++)
            {
                var foes = PveStage.Of(chapter, stage).Foes;
                Assert.Equal(stage % 5 == 0 ? 1 : 0, foes.Count(foe => foe.IsBoss));
                if (stage % 5 == 0) Assert.Equal(foes.Max(foe => foe.Lv), foes.Single(foe => foe.IsBoss).Lv);
            }
    }

    [Fact]
    public void A_stage_promises_gems_until_they_have_been_taken()
    {
        Startup.Begin(new World());
        GameData.PveRewardReceiveIndex = [1];
        Assert.Equal((0, true), (PveReward.Gems(1, 3), PveReward.Gems(1, 5) > 0));
    }

    [Theory]
    [InlineData(1, 3, 4)]
    [InlineData(19, 3, 4)]
    [InlineData(20, 4, 5)]
    [InlineData(50, 5, 5)]
    [InlineData(200, 5, 5)]
    public void Beyond_the_map_enemies_share_the_levels_of_their_stage(int stage, int fewest, int most)
    {
        Startup.Begin(new World());
        for (int seed = 0; seed < 40; seed++)
        {
            GameRandom.Seed(seed);
            var foes = PveStage.Of(Campaign.EndlessChapter, stage).Foes;
            Assert.InRange(foes.Count, fewest, most);
            Assert.Equal(foes.Count, foes.Select(foe => foe.Place).Distinct().Count());
            Assert.All(foes, foe => Assert.True(foe.Lv is >= 1 and <= 200 && (foe.BeyondLv == 0 || foe.Lv == 200)));
            int budget = 6 + stage * 5 + (stage % 5 == 0 ? 10 : 0);
            Assert.InRange(foes.Sum(foe => foe.Lv + foe.BeyondLv), budget, budget + 19);
        }
    }

    /// <summary>Ships begin in open water, and reefs lie neither on land nor on a ship.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    public void Nobody_begins_on_a_rock(int scene)
    {
        var world = new World();
        Startup.Begin(world);
        SamplePlayer.SetOut();
        GameData.SetBattleKind(BattleMode.Pve);
        GameData.PveInfo = new() { PveIndex = scene == 5 ? Campaign.EndlessChapter : scene };
        world.Root.Add(new Node("PvPBase") { new BattleInfo { PveShipId = 5, PveIndex = 2, PveRemainingTime = 900 } });
        world.Scenes.Load($"battle_pve{scene}");
        world.Run(0.1f);
        var battle = (PVPMgrPve)PVPMgr.Ins;
        for (int stage = 1; stage <= 10; stage++)
        {
            battle.Sea.Lay(PveStage.Of(GameData.PveInfo.PveIndex, stage).Reefs);
            Assert.All(BattleInfo.Ins.BirthPos.Values.SelectMany(team => team.Values), place => Assert.True(AIMgr.Ins.Waters.Room(new(place.X, place.Z)) > 20, $"{place}"));
            Assert.True(AIMgr.Ins.AllPoints.Length > 8);
        }
        Startup.End(world);
    }
}
