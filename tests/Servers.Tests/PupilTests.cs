using Msg;

namespace Korvane.Tests;

/// <summary>What the servers do for somebody who has never played.</summary>
public sealed class PupilTests : IDisposable
{
    readonly Harbour _harbour = new(settings => (settings.Lesson, settings.BattleSeconds) = (1, 5));
    readonly Client _client;

    public PupilTests() => _client = _harbour.SignIn();

    public void Dispose() => _harbour.Dispose();

    [Fact]
    public void Guides_stay_open_until_they_are_finished()
    {
        Assert.StartsWith("1,2,", Look().GuideSteps);
        Assert.True(_client.Ask<CompleteGuideA>(new CompleteGuideR { GuideId = 1 }).Ok);
        Assert.StartsWith("2,", _harbour.SignIn(again: true).Ask<PlayerInfoA>(new PlayerInfoR()).GuideSteps);
    }

    [Fact]
    public void Three_training_battles_earn_one_chest()
    {
        long id = Look().Player.Id;
        for (int fights = 0; fights < 3; fights++)
        {
            Assert.Equal((fights, PickTaskChestA.Types.Rlt.ErrProccessErr), (Look().Player.NewFightCnt, Pick().Rlt));
            new Seat(_harbour, _client.Ask<JoinNewFightMatchA>(new JoinNewFightMatchR()).PvpPort, id).Sail();
            _client.Next<GameOver>(within: 60);
        }
        Assert.DoesNotContain($"{Guides.Training}", Look().GuideSteps.Split(','));
        var chest = Pick();
        Assert.Equal(PickTaskChestA.Types.Rlt.Success, chest.Rlt);
        Assert.NotEmpty(chest.Pices);
        Assert.Equal((4, PickTaskChestA.Types.Rlt.ErrTimeErr), (Look().Player.NewFightCnt, Pick().Rlt));
    }

    /// <summary>Whoever is led to it opens a chest before its time for nothing, once.</summary>
    [Fact]
    public void Haste_is_free_while_it_is_taught()
    {
        var me = _harbour.Servers.Accounts.All.Single();
        me.Info.Gem = 100;
        me.Chests.AddRange([new() { Idx = 1, Quality = 3, Arena = 1 }, new() { Idx = 2, Quality = 3, Arena = 1 }, new() { Idx = 3, Quality = 3, Arena = 1 }]);
        Assert.Equal(94, Hurry(1));
        int begins = Config.guide.All.First(row => row is { Type: 7, Active: 1 }).Step;
        _client.Ask<CompleteGuideStepA>(new CompleteGuideStepR { Step = 10_700 + begins });
        Assert.Equal((94, 88), (Hurry(2), Hurry(3)));
    }

    PlayerInfoA Look() => _client.Ask<PlayerInfoA>(new PlayerInfoR());

    PickTaskChestA Pick() => _client.Ask<PickTaskChestA>(new PickTaskChestR { IsNewFight = true });

    int Hurry(int chest) => _client.Ask<PickChestA>(new PickChestR { Idx = chest, IsPickByDiamond = 1 }).Diamond;
}
