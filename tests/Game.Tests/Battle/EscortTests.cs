namespace Korvane.Tests;

public class EscortTests() : BattleFixture(mode: Modes.Escort)
{
    static readonly BattleMap.Route _route = BattleMap.Get(1)!.Escort!;

    static HuSongShipControl Convoy => ((PVPMgrHuSong)PVPMgr.Ins).HuSongShip;
    static HuSongPath Path => HuSongPath.Ins!;

    [Fact]
    public void A_share_of_the_way_is_a_place_on_it()
    {
        foreach (var point in _route.Path) Assert.Equal(new Vector3(point.At.X, 0, point.At.Y), Path.GetPosition(point.T), (a, b) => Vector3.Distance(a, b) < 0.01f);
        float length = Enumerable.Range(0, 400).Sum(i => Vector3.Distance(Path.GetPosition(i / 400f), Path.GetPosition((i + 1) / 400f)));
        Assert.Equal(_route.Length, length, 2f);
        var beyond = Path.GetPosition(1.05f);
        Assert.True(Vector3.Distance(beyond, Path.GetPosition(0)) > Vector3.Distance(Path.GetPosition(1), Path.GetPosition(0)));
    }

    /// <summary>Who is in the ring, and which way she goes from 60 % of the way within ten seconds.</summary>
    [Theory]
    [InlineData(1, 1, 1)]
    [InlineData(1, 5, 3)]
    [InlineData(3, 2, 0)]
    [InlineData(2, 0, -1)]
    [InlineData(0, 0, -1)]
    public void She_goes_where_the_side_that_has_her_to_itself_wants(int inside, int escorts, int velocity)
    {
        var at = Path.GetPosition(0.6f);
        Convoy.Node.Position = at;
        Tell(News(0.6f, inside, escorts));
        Assert.Equal((velocity, velocity != 0), (Convoy.Velocity, Convoy.Moving));
        Wait(10);
        float way = Vector3.Dot(Convoy.Node.Position - at, Convoy.Node.Forward);
        Assert.Equal(Math.Sign(velocity), Math.Sign(MathF.Round(way)));
    }

    /// <summary>Without news she drifts on, but never behind the middle once she has passed it.</summary>
    [Fact]
    public void Past_the_middle_she_never_falls_behind_it()
    {
        Convoy.Node.Position = Path.GetPosition(0.52f);
        Tell(News(0.52f, 2, 0));
        Wait(20);
        Assert.Equal(0, Vector3.Distance(Path.GetPosition(0.5f), Convoy.Node.Position), 1f);
    }

    [Fact]
    public void From_the_middle_on_both_sides_return_nearer_to_the_goal()
    {
        var row = Path.Times;
        Assert.Equal(new Vector3(row.BirthPosS1T2X[1], 0, row.BirthPosS1T2Z[1]), BattleInfo.Ins.BirthPos[2][1]);
        Assert.Equal(Path.GetPosition(0.5f), Path.CenterFlag.Position);
        Tell(News(0.5f, 1, 1));
        Tell(News(0.51f, 1, 1));
        Assert.Equal(new Vector3(row.BirthPosS2T2X[1], 0, row.BirthPosS2T2Z[1]), BattleInfo.Ins.BirthPos[2][1]);
        Assert.Equal(Path.GetPosition(1), Path.CenterFlag.Position);
    }

    /// <summary>Only who runs the bots tells the server where she is.</summary>
    [Fact]
    public void The_bot_holder_reports_her_place()
    {
        Wait(1);
        Assert.Empty(Heard.OfType<Msg.HuSongGo>());
        Tell(new Msg.AIHolder { HolderID = 1 });
        Wait(1);
        Assert.InRange(Heard.OfType<Msg.HuSongGo>().Count(), 9, 11);
    }

    /// <summary>A newcomer's advice stands there until it can have been read. Who then stays away hears what everybody hears.</summary>
    [Fact]
    public void When_the_advice_is_gone_the_plate_tells_where_to_sail()
    {
        GameData.IsModeGuide = true;
        World.Scenes.Load("battle3_1");
        Wait(0.1f);
        BattleInfo.Ins.UnlockTime = World.Time.Real;
        Place(1, Path.Start.X, Path.Start.Z - 400);
        var plate = BattleUI.Ins!.Node.All<HuSongUI>().Single();
        Wait(1);
        Assert.Equal("", plate.BeginText.Words);
        Wait(30);
        Assert.Equal("[[battle3_begin_text3]]", plate.BeginText.Words);
    }

    /// <summary>What newcomers of each side are told while the battle goes its way.</summary>
    [Theory]
    [InlineData(1, "1 2 3 4 3 5 6")]
    [InlineData(2, "1 1 3 3 2 3 3")]
    public void Advice_follows_the_battle(int team, string expected)
    {
        BattleInfo.Ins.MyInfo = BattleInfo.Ins.PlayerMap[team == 1 ? 1 : 3];
        BattleInfo.Ins.UnlockTime = World.Time.Real + 1;
        var (at, advice) = (Path.Start, new List<int>());
        Place(1, at.X, at.Z - 400);
        Hear(News(0, 0, 0));
        Place(1, at.X, at.Z - 20);
        Hear(News(0, 0, 0));
        Wait(1);
        Hear(News(0.1f, 1, 1));
        Hear(News(0.1f, 3, 1));
        Hear(News(0.09f, 2, 0));
        Hear(News(0.1f, 1, 1));
        Hear(News(0.6f, 1, 1));
        Assert.Equal(expected, string.Join(' ', advice));

        void Hear(Msg.HuSongProcess news)
        {
            Tell(news);
            advice.Add(PVPMgr.Ins.Advise());
        }
    }

    static Msg.HuSongProcess News(float way, int inside, int escorts)
    {
        var at = Path.GetPosition(way);
        return new() { Team1 = way, InState = inside, Team1Num = escorts, HoldState = way >= 0.5f ? 1 : 0, StrongholdX = at.X, StrongholdZ = at.Z, EndTime = 100 };
    }
}
