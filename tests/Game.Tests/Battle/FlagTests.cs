namespace Korvane.Tests;

public class FlagTests() : BattleFixture(mode: Modes.Flags)
{
    static PVPMgrFlag Battle => (PVPMgrFlag)PVPMgr.Ins;

    [Fact]
    public void The_server_hears_where_flags_may_rise()
    {
        var places = Heard.OfType<Msg.GameConfigM2>().Single().FlagProducers;
        Assert.Equal(BattleMap.Get(1)!.Stars.Points, places.Select(place => new Vector2(place.X, place.Z)));
        Assert.Equal(Enumerable.Range(1, places.Count), places.Select(place => place.Id));
    }

    [Theory]
    [InlineData(true, "PickFlag")]
    [InlineData(false, "")]
    public void The_bot_holder_alone_reports_who_sails_into_a_flag(bool isHolder, string expected)
    {
        BattleInfo.Ins.IsAIHolder = isHolder;
        Reports();
        Tell(new Msg.GenerateFlag { Flag = At(1, 200, -200) });
        Place(3, 200, -200);
        Wait(0.1f);
        Assert.Equal(expected, Reports());
    }

    [Fact]
    public void Flags_are_carried_dropped_and_brought_back()
    {
        Tell(new Msg.GenerateFlag { Flag = At(1, 100, -200) });
        Tell(new Msg.PickFlagA { FlagId = 1, PlayerId = 3, OwnFlagCnt = 2 });
        Assert.Equal((0, 2), (Battle.Flags.Count, BattleInfo.Ins.CarriedBy(2)));

        Tell(new Msg.DropFlag { PlayerId = 3, Flags = { At(2, 0, -200), At(3, 20, -200) } });
        Tell(new Msg.ReturnFlag { Flag = At(3, 50, -300) });
        Tell(new Msg.ReturnFlag { Flag = At(9, 0, 0) });
        Assert.Equal((2, 0), (Battle.Flags.Count, BattleInfo.Ins.CarriedBy(2)));
        Assert.Equal(new Vector3(50, 0, -300), Battle.Flags[3].Node.Position);

        // Told anew after the line was cut, each is there once.
        Tell(new Msg.GenerateFlag { Flag = At(3, 50, -300) });
        Wait(0.1f);
        Assert.Equal(2, World.Scenes.Current!.All<Flag>().Count());
    }

    static Msg.Flag At(int id, int x, int z) => new() { Id = id, X = x, Z = z };
}
