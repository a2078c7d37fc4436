using Msg;

namespace Korvane.Tests;

/// <summary>Ada and Bob, two whole clients on the same servers, both at home.</summary>
public abstract class PairFixture : IDisposable
{
    private protected Sailor Ada { get; }
    private protected Mate Bob { get; }

    /// <param name="days">So much later than other tests they meet.</param>
    protected PairFixture(int days = 0)
    {
        Ada = new(settings => settings.BattleSeconds = 20);
        Ada.Wall.Advance(TimeSpan.FromDays(days).TotalSeconds);
        Bob = Ada.Meet();
        Admit(Device.Id, "Ada");
        Admit("mate", "Bob");
        Ada.Login();
        Bob.Do(() => Mate.World.Scenes.Load("login"));
        Until(() => Mate.World.Root.All<ProtocolMgr>().Any() || Mate.World.Scenes.Name == "menu1");
        Bob.Do(() => Mate.World.Root.All<ProtocolMgr>().FirstOrDefault()?.Continue());
        Until(() => Mate.World.Scenes.Name == "menu1");
        Ada.Run(3);
        Hand.DismissGreetings();
        Bob.Do(Hand.DismissGreetings);
        Ada.Run(1);
    }

    public void Dispose() => Ada.Dispose();

    /// <summary>Until it is so with Bob.</summary>
    protected void Until(Func<bool> isSo) => Ada.Until(() => Bob.Ask(isSo), otherwise: "Bob still waits.");

    protected void UntilBothFight(double seconds = 60) => Ada.Until(() => PVPMgr.Ins.Exists() && Bob.Ask(() => PVPMgr.Ins.Exists()), seconds);

    protected void JoinBobsClan()
    {
        Bob.Do(() => Hand.Do(Mate.World, MainClient.Ins!.CreateClan("Night Owls", "GB", "", 1, 1, 12)));
        Until(() => GameData.MyPlayerInfo!.ClanTag != "");
        Ada.Do(Join());
        Ada.Until(() => GameData.MyPlayerInfo!.ClanTag != "");

        static async Routine Join()
        {
            await MainClient.Ins!.SearchClan("Night Owls", 1, 40, 0, recommend: false);
            await MainClient.Ins.ApplyJoinClan(GameData.Clans[0].Tag, GameData.Clans[0].Name, GameData.Clans[0].Icon);
        }
    }

    void Admit(string device, string name) => Ada.Servers.Admit(device,
        new Player { Name = name, Region = "GB", Lv = 6, Score = 300, BestScore = 300, Gold = 5000, Gem = 500, NowShip = 1, NowCaptain = 1, NewFightCnt = 4, FightTimes = 50 },
        [new Ship { CfgId = 1, Builded = true, Lv = 3, Grade = 1, NowCaptain = 1, CannonPices = 5 }], [new Msg.Captain { CfgId = 1, Lv = 1, Onwed = true }]);
}
