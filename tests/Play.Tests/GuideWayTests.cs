using Msg;

namespace Korvane.Tests;

/// <summary>The menu's guides for players who have come some way: whoever presses what is in the light reaches the end of each.</summary>
public sealed class GuideWayTests : IDisposable
{
    const int Pike = 1, Heron = 2;

    readonly Sailor _sailor = new();

    public void Dispose() => _sailor.Dispose();

    [Theory]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    [InlineData(8)]
    [InlineData(10)]
    [InlineData(11)]
    public void Leads_to_its_end(int type)
    {
        Ship Rich(int id, bool isBuilt) => new() { CfgId = id, Builded = isBuilt, Lv = 10, Grade = 1, NowCaptain = 1, CrewFormIndex = 1, ArmorPices = 500, CannonPices = 500, TorpedoPices = 500, HornsPices = 500 };
        _sailor.Servers.Admit(Device.Id, new Player
        {
            Name = "Juniper", Region = "GB", Lv = 12, Score = 1000, BestScore = 1000, Gold = 100_000, Gem = 300, NowShip = Pike, NowCaptain = 1, NewFightCnt = 4, FightTimes = 300,
            CurAdventure = new Adventure { Id = 1, Progress = 100 },
        }, [Rich(Pike, true), Rich(Heron, false)], [new Msg.Captain { CfgId = 1, Onwed = true, Lv = 1, Pices = 500 }, new Msg.Captain { CfgId = 2, Pices = 500 }]);
        _sailor.Login();
        _sailor.Do(MainClient.Ins!.CompleteGuide(2));
        _sailor.Run(1);
        _sailor.ComeHome();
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
        Assert.True(pilot.HasArrived, $"{pilot.Place}, by{seen}");
        Assert.True(!GameData.GuidSteps.Contains(type), seen);
    }
}
