namespace Korvane.Benches;

/// <summary>
/// An expedition of a middling player, in the real client on servers in memory. He closes in, shows the enemy his side, and fires what is
/// loaded, a little late. Between the stages he repairs when it is time, or takes the perk that helps most. He is never raised.
/// </summary>
sealed class ExpeditionRun : IDisposable
{
    const float FrameTime = 1 / 20f;
    const double Reaction = 0.5;        // s between two looks at his guns
    const float Near = 120, TorpedoRange = 150, TorpedoSpeed = 50, Broadside = 80;
    const float RepairBelow = 0.6f;

    static readonly int[] _liked = [1, 4, 5, 11, 12, 17, 2, 9, 19, 6, 10, 18, 8];

    readonly World _world = new();
    readonly SharedClock _wall = new();
    readonly LocalServers _servers;
    double _fires, _looks, _freeFrom;
    Vector3 _was;

    public ExpeditionRun(int chapter, ExpeditionFleet fleet, int seed)
    {
        var settings = Settings.Run = new Settings { Data = "", Port = 0, Seed = seed, Lesson = 0 };
        _servers = LocalServers.Start(settings, inMemory: true, _wall);
        GameConfig.UseServers("127.0.0.1", _servers.Ports);
        _world.Time.Wall = _wall;
        Startup.Begin(_world);
        SignIn(chapter, fleet, seed);
    }

    /// <summary>Stages won.</summary>
    public int Won { get; private set; }

    /// <summary>Per cent of the hull that were left after each of them.</summary>
    public List<int> Hulls { get; } = [];

    static ShipControl Own => PVPMgr.Ins.MyShipControl;

    static bool IsFighting => PVPMgr.Ins.Exists() && PVPMgr.Ins is PVPMgrPve { Ships.Count: > 1 } && !BattleInfo.Ins.GameOver;

    public void Dispose()
    {
        Startup.End(_world);
        _servers.Dispose();
    }

    public void Sail()
    {
        GameData.SetBattleKind(BattleMode.Pve);
        GameData.UseShipId = GameData.MyPlayerInfo!.NowShip;
        _world.Scenes.Load("loading");
        while (Find<PveOverMgr>() == null)
        {
            Frame();
            if (IsFighting) Fight(_world.Time.Now);
            else if (PVPMgr.Ins.Exists()) Answer();
        }
        Won = BattleInfo.Ins.PveIndex - 1;
        if (Hulls.Count < Won) Hulls.Add(100 * Own.CurHP / Own.MaxHP);
    }

    /// <summary>Comes with the ships that he has by then.</summary>
    void SignIn(int chapter, ExpeditionFleet fleet, int seed)
    {
        var life = new Career(_servers, _wall, Habit.Casual, Device.Id, seed);
        life.Leave();
        var me = life.Me;
        (me.Info.BestScore, me.Info.Score, me.Info.FightTimes, me.Info.Gem, me.Chapter) = (2000, 2000, 100, 0, chapter);
        (me.Info.NowShip, me.Ships) = (fleet.Best, [.. fleet.Ships.Select(ship => ship.Clone())]);
        _world.Scenes.Load("login");
        while (_world.Scenes.Name != "menu1")
        {
            Frame();
            Find<ProtocolMgr>()?.Continue();
        }
        for (int i = 0; i < 20; i++) Frame();
    }

    void Frame()
    {
        _wall.Advance(FrameTime);
        _servers.Advance(FrameTime);
        _world.Run(FrameTime);
    }

    T? Find<T>() where T : Component => _world.Scenes.Current?.All<T>().FirstOrDefault(one => one.Node.IsShown);

    void Fight(double now)
    {
        var enemies = PVPMgr.Ins.Ships.Values.Where(ship => ship != Own && !ship.Die).ToList();
        if (Own.Die || enemies.Count == 0) return;
        var foe = enemies.MinBy(ship => Vector3.Distance(ship.Node.Position, Own.Node.Position))!;
        var way = foe.Node.Position - Own.Node.Position;
        float off = Angles.Between(Own.Node.Heading, Angles.Heading(way)), distance = way.Length();
        Steer(now, distance > Near ? off : off > 0 ? off - Broadside : off + Broadside);
        if (now < _fires) return;
        _fires = now + Reaction;
        if (distance < Own.MainGunRange && Own.CanFireMain(foe.Node))
        {
            Own.ChangeTargetShip(foe.Node);
            Own.FireMain3();
        }
        FireSub(foe, distance);
        if (Own.CurSpeedUpCd == 0 && MathF.Abs(off) < 20) Own.SkillSpeedUp(0);
    }

    void FireSub(ShipControl foe, float distance)
    {
        if (Own.NJ == null && Own.SG == null)
        {
            if (distance < TorpedoRange && Own.CanFireTorpedo()) Own.FireTorpedo3(foe.Node.Position + foe.Node.Forward * foe.MoveSpeed * distance / TorpedoSpeed);
        }
        else if (distance < Own.Rd.SubRange)
        {
            Own.ChangeTargetShip(foe.Node);
            if (Own.NJ != null && !Own.NJTooHot) Own.FireSub2(foe);
            else if (Own.SG is { } flame && Own.CurSGCD == 0 && flame.LockTarget(foe.Node)) Own.FireShot2();
        }
    }

    /// <summary>Who gets nowhere has run aground, and turns for a while.</summary>
    void Steer(double now, float turn)
    {
        Own.Moving = true;
        if (now > _looks)
        {
            if (Vector3.Distance(_was, Own.Node.Position) < 4) _freeFrom = now + 3;
            (_looks, _was) = (now + 2, Own.Node.Position);
        }
        Own.RotateSpeed = now < _freeFrom ? Own.Rd.RotateSpeed : Math.Clamp(turn, -Own.Rd.RotateSpeed, Own.Rd.RotateSpeed);
    }

    /// <summary>What he is asked between the stages.</summary>
    void Answer()
    {
        if (BattleInfo.Ins.PveIndex - 1 > Hulls.Count) Hulls.Add(100 * Own.CurHP / Own.MaxHP);
        if (Find<PveChooseBuffMgr>() is { } perks)
        {
            var offers = perks.Panel.All<PveChooseBuffItemUI>().ToList();
            bool isHurt = Own.CurHP < RepairBelow * Own.MaxHP;
            Click(offers.MinBy(offer => offer.Id == 0 ? isHurt ? -1 : 99 : Array.IndexOf(_liked, offer.Id) is >= 0 and var place ? place : 50)!.Node);
            Click(perks.TakeBtn);
        }
        else if (Find<PveSuccessMgr>() is { } won) Click(won.Node.Get("Bg/Ok"));
        else if (Find<PveRecoverMgr>() is { } more) Click(more.Node.Get("Bg/GiveUp"));
        else if (Find<PveRebirthMgr>() is { } raise) Click(raise.Node.Get("Bg/GiveUp"));
        else if (Find<PromptDialogMgr>() is { Animationing: false } prompt) Click(prompt.Btn1.Node);
    }

    void Click(Node on)
    {
        var at = on.Middle;
        _world.Input.Press(0, new(at.X, at.Y));
        _world.Input.Release(0, new(at.X, at.Y));
        Frame();
    }
}
