using Google.Protobuf;
using Msg;

namespace Korvane.Tests;

/// <summary>The menu's guides for players who have come some way. They press nothing but what is in the light.</summary>
public sealed class GuideWayTests : IDisposable
{
    const int Pike = 1, Heron = 2, Carpenter = 2, Gunner = 44, Winder = 74, PutAtWeapon = 1011, PutAtGuns = 1013;

    readonly Sailor _sailor = new();

    public void Dispose() => _sailor.Dispose();

    [Theory]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    [InlineData(7)]
    [InlineData(8)]
    [InlineData(9)]
    [InlineData(10)]
    [InlineData(11)]
    [InlineData(14)]
    [InlineData(16)]
    public void Leads_to_its_end(int type)
    {
        Come(type);
        string seen = Follow(type);
        Assert.True(!GameData.GuidSteps.Contains(type), seen);
    }

    /// <summary>He has been to the crew before the guide came, has spent what he had, and nobody comes for nothing. Who has nobody is praised for nobody.</summary>
    /// <param name="taken">The place of the first sailor, 0 for nobody on duty.</param>
    /// <param name="last">The last thing that it asks for.</param>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(0, PutAtGuns, Carpenter, Gunner)]
    [InlineData(1, PutAtGuns, Carpenter, Gunner)]
    [InlineData(11, 0, Gunner)]
    [InlineData(11, PutAtWeapon, Gunner, Winder)]
    [InlineData(21, 0, Winder)]
    public void Leads_through_the_crew_whoever_serves_there_already(int taken, int last, params int[] sailors)
    {
        int[] crew = new int[30];
        if (taken > 0) crew[taken - 1] = sailors[0];
        var me = Come(10, [.. sailors.Select(id => new Crew { Id = id, OwnNum = 1 })]);
        (me.Info.Gold, me.Info.Gem) = (0, 0);
        me.FreeGoldRecruit = me.FreeGemRecruit = _sailor.Wall.GetUtcNow().UtcDateTime.AddDays(1);
        me.Info.CrewForms[0].FormStr = string.Join(',', crew);
        _sailor.ComeHome();
        string seen = Follow(10);
        Assert.EndsWith(sailors.Length == 0 ? "1002 1009" : $"{(last == 0 ? "1002" : last)} 1014", seen);
    }

    public static IEnumerable<object[]> Failures =>
        from at in ((int Type, string Answer)[])
        [
            (3, "UpgradeModuleA"), (3, "UpgradeShipA"), (4, "BuildShipA"), (5, "HireCaptainA"), (6, "UpgradeCaptainA"), (7, "PickChestA"),
            (10, "RecruitCrewA"), (10, "ChangeCrewFormA"), (11, "ReceiveAdventureRewardA"), (14, "OpenChestA"), (16, "PickChestA"),
        ]
        from fault in (Fault[])[Fault.Refuse, Fault.Cut]
        select (object[])[at.Type, at.Answer, fault];

    /// <summary>What it leads to is refused again and again, or done without an answer.</summary>
    [Theory, MemberData(nameof(Failures))]
    public void Holds_nobody_at_what_fails(int type, string answer, Fault fault)
    {
        Come(type);
        _sailor.Servers.Faults.Add(answer, fault, fault == Fault.Refuse ? 100 : 1);
        Follow(type);
        Assert.NotEqual(0, _sailor.Servers.Faults.Struck);
        _sailor.Run(2);
        Assert.False(GameData.IsGuide || Guide4MainMgr.Ins.Exists());
    }

    /// <summary>It would point at the harbour that the chest covers.</summary>
    [Fact]
    public void The_next_one_waits_until_the_chest_is_put_away()
    {
        Come(16);
        GameData.GuidSteps = [16, 14];
        MainSceneMgr.Ins!.CheckGuide();
        _sailor.Run(1);
        Hand.Tap(_sailor.World, Guide4MainMgr.Ins!.Target!);
        _sailor.Until(() => MenuMgr.Ins!.OpenBoxCanvas.Active);
        _sailor.Run(10);
        Assert.Null(Guide4MainMgr.Ins);
        MenuMgr.Ins!.HideOpenBoxPanel();
        _sailor.Run(1);
        Assert.Equal(14, Guide4MainMgr.Ins?.Type);
    }

    /// <summary>He scrolls what lies in the light, or thinks better of it before he lets go.</summary>
    [Fact]
    public void Waits_for_who_has_only_dragged()
    {
        Come(16);
        GameData.GuidSteps = [16];
        MainSceneMgr.Ins!.CheckGuide();
        _sailor.Run(1);
        var (input, at) = (_sailor.World.Input, Guide4MainMgr.Ins!.Target!.Middle);
        var (from, to) = (new Vector2(at.X, at.Y), new Vector2(at.X, at.Y + 200));
        input.Press(0, input.Mouse = from);
        _sailor.Run(0.1f);
        input.Move(0, input.Mouse = to);
        _sailor.Run(0.1f);
        input.Release(0, to);
        _sailor.Run(10);
        Assert.Equal(16, Guide4MainMgr.Ins?.Type);
    }

    /// <summary>Home, as somebody who can do all that the guide teaches.</summary>
    Account Come(int type, params IEnumerable<IMessage> more)
    {
        const int training = 9, readyChest = 16;
        Ship Rich(int id, bool isBuilt) => new() { CfgId = id, Builded = isBuilt, Lv = 10, Grade = 1, NowCaptain = 1, CrewFormIndex = 1, ArmorPices = 500, CannonPices = 500, TorpedoPices = 500, HornsPices = 500 };
        var chests = Enumerable.Range(1, 4).Select(slot => new BattleChest { Idx = slot, Quality = 3, Arena = 1, State = type == readyChest && slot == 1 ? ChestStates.Unlocking : ChestStates.Locked });
        _sailor.Servers.Admit(Device.Id, new Player
        {
            Name = "Juniper", Region = "GB", Lv = type == readyChest ? 3 : 12, Score = 1000, BestScore = 1000, Gold = 100_000, Gem = 300, NowShip = Pike, NowCaptain = 1,
            NewFightCnt = type == training ? 0 : 4, FightTimes = 300, CurAdventure = new Adventure { Id = 1, Progress = 100 },
        }, [Rich(Pike, true), Rich(Heron, false)], [new Msg.Captain { CfgId = 1, Onwed = true, Lv = 1, Pices = 500 }, new Msg.Captain { CfgId = 2, Pices = 500 }], chests.Concat(more));
        _sailor.Login();
        _sailor.Do(MainClient.Ins!.CompleteGuide(2));
        _sailor.Run(1);
        _sailor.ComeHome();
        return _sailor.Servers.Accounts.All.Single(account => account.Info.Name == "Juniper");
    }

    /// <summary>To where the guide ends, or lets him go.</summary>
    /// <returns>Its steps on the way.</returns>
    string Follow(int type)
    {
        GameData.GuidSteps = [type];
        MainSceneMgr.Ins!.CheckGuide();
        Assert.Equal(type, Guide4MainMgr.Ins?.Type);

        string seen = "";
        var pilot = new Pilot(async it =>
        {
            while (Guide4MainMgr.Ins is { } guide)
            {
                if (!seen.EndsWith($" {guide.GetStep()}")) seen += $" {guide.GetStep()}";
                await LessonWay.Follow(it, guide);
            }
        });
        _sailor.World.Root.Add(new Node("Pilot") { pilot });
        for (int i = 0; i < 80 && !pilot.HasArrived; i++) _sailor.Run(1);
        Assert.True(pilot.HasArrived, $"{pilot.Place}, {pilot.Trouble}, by{seen}");
        return seen;
    }
}
