namespace Korvane;

/// <summary>Team 1 brings a ship home, team 2 stops her. From the middle of her way on both return nearer to her goal.</summary>
public sealed partial class PVPMgrHuSong : PVPMgr
{
    int _nowStep;

    public required HuSongShipControl HuSongShip { get; init; }

    /// <summary>Whether the player is near enough to count.</summary>
    public static bool IsMyShipIn => Ins is PVPMgrHuSong { HuSongShip: var ship, MyShipControl: var own } && own.Exists()
        && Vector3.Distance(ship.Node.Position, own.Node.Position) < Info.HuSongShipR;

    /// <summary>Without escorts the ship drifts back to where she started, or to the middle once that is passed.</summary>
    public static bool IsGoingBack => Info.HuSongIn is 0 or 2 && Info.HuSongStep switch
    {
        0 => Info.HuSongProcess > 0,
        1 => Info.HuSongProcess > HuSongPath.Ins!.CenterPercent,
        _ => true,
    };

    /// <summary>Whom she helps just now: a team, both of which may be there (3), or nobody (0). Left alone she drifts back, which is what team 2 wants.</summary>
    public static int Holder => Info is { HuSongIn: 0, HuSongProcess: > 0 } ? 2 : Info.HuSongIn;

    protected override AIControllerBase MakePilot() => new HuSongAIController();

    protected override void OnCreated()
    {
        var row = HuSongShip.Path.Times;
        Place(Info.BirthPos, Info.BirthRot, 1, row.BirthPosS1T1X, row.BirthPosS1T1Z, row.BirthPosS1T1R);
        Place(Info.BirthPos, Info.BirthRot, 2, row.BirthPosS1T2X, row.BirthPosS1T2Z, row.BirthPosS1T2R);
        Place(Info.BirthPos2, Info.BirthRot2, 1, row.BirthPosS2T1X, row.BirthPosS2T1Z, row.BirthPosS2T1R);
        Place(Info.BirthPos2, Info.BirthRot2, 2, row.BirthPosS2T2X, row.BirthPosS2T2Z, row.BirthPosS2T2R);
        base.OnCreated();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        Run(Report());
    }

    protected override void HearServer(MsgHandlers server)
    {
        base.HearServer(server);
        server.On<Msg.HuSongProcess>(this, OnHuSongProcess);
    }

    void OnHuSongProcess(Msg.HuSongProcess news)
    {
        (Info.HuSongProcess, Info.HuSongIn, Info.HuSongInNum, Info.EndTime) = (news.Team1, news.InState, news.Team1Num, news.EndTime);
        (Info.HuSongStep, Info.HuSongShipPos) = (news.HoldState, new(news.StrongholdX, 0, news.StrongholdZ));
        SetStep(news.HoldState);
        HuSongShip.SyncHuSongProcess(news);
    }

    void SetStep(int step)
    {
        if (step == _nowStep) return;
        _nowStep = step;
        if (step != 1) return;
        (Info.BirthPos, Info.BirthRot) = (Info.BirthPos2, Info.BirthRot2);
        HuSongShip.Path.ShowGoal(1);
    }

    /// <summary>The server has no sea of its own: whoever runs the bots tells it where the escorted ship is.</summary>
    async Routine Report()
    {
        while (!Info.GameOver)
        {
            var at = HuSongShip.Node.Position;
            if (Info.IsAIHolder) PVPClient.Ins?.Send(new Msg.HuSongGo { StrongholdX = at.X, StrongholdZ = at.Z, Team1 = Info.HuSongProcess });
            await Wait.Seconds(GameConfig.SyncDelta);
        }
    }

    /// <summary>Place 0 of the lists is not used.</summary>
    static void Place(
        Dictionary<int, Dictionary<int, Vector3>> places, Dictionary<int, Dictionary<int, Quaternion>> turns, int team,
        IReadOnlyList<float> x, IReadOnlyList<float> z, IReadOnlyList<float> heading)
    {
        (places[team], turns[team]) = ([], []);
        for (int i = 1; i < x.Count; i++) (places[team][i], turns[team][i]) = (new(x[i], 0, z[i]), Angles.Turned(heading[i]));
    }
}
