namespace Korvane.Tests;

/// <summary>A whole battle against bots, sailed and fought through the controls on the screen alone.</summary>
public class HudBattleTests
{
    const float FrameTime = 1 / 30f, Longest = 200;
    const int Left = 1, Right = 2, Look = 3;

    static readonly string[] _weapons = ["cannon", "torpedo", "speedUp", "skill"];

    readonly World _world = new();
    float _time;

    static ControlUI Controls => BattleUI.Ins!.ControlUI;
    static ShipControl Ship => PVPMgr.Ins.MyShipControl;

    [Fact]
    public void A_player_fights_from_the_first_shot_to_the_result()
    {
        Settings.Run = new Settings { Data = "", Port = 0, Seed = 3, BattleMode = Modes.KillRace, BattleMap = 1, BattleSeconds = 90 };
        Startup.Begin(_world);
        _world.Root.Add(new Node("Sparring") { new Sparring(Settings.Run) { HasAccount = true, HasNoPlayer = false } });
        Until(() => BattleUI.Ins is { ControlUI.RightBottom.IsShown: true });
        GameData.MyPlayerInfo!.FightTimes = 100;

        for (int i = 0; !BattleInfo.Ins.GameOver; i++)
        {
            if (!Controls.RightBottom.IsShown)
            {
                Run(0.2f);      // sunk, and soon back
                continue;
            }
            Steer();
            Tap(Controls.RightBottom.Get(_weapons[i % _weapons.Length]));
        }
        Until(() => BattleUI.Ins!.GameOverUI.Node.IsShown);
        var record = PVPMgr.Ins.Result!.Records.Single(record => record.PlayerID == GameData.MyPlayerInfo!.Id);
        Startup.End(_world);
        Assert.True(record.Dps > 0, "No shot of the player's has hit.");
    }

    /// <summary>The others don't wait for a program that stood still.</summary>
    [Fact]
    public void The_countdown_ends_with_the_battle_s_beginning_also_after_a_stall()
    {
        Settings.Run = new Settings { Data = "", Port = 0, BattleMode = Modes.KillRace };
        Startup.Begin(_world);
        _world.Root.Add(new Node("Sparring") { new Sparring(Settings.Run) { HasAccount = true, HasNoPlayer = false } });
        Until(() => BattleUI.Ins is { StartUI.Node.IsShown: true });
        _world.Run((float)(BattleInfo.Ins.BeginTime - _world.Time.Real));
        Run(3);
        bool canSail = Controls.RightBottom.IsShown;
        Startup.End(_world);
        Assert.True(canSail);
    }

    [Fact]
    public void A_battle_on_servers_of_its_own_leaves_the_data_folder_to_others()
    {
        var folder = Directory.CreateTempSubdirectory();
        Settings.Run = new Settings { Data = folder.FullName, Port = 0, BattleMode = Modes.KillRace };
        using (LocalServers.Start(Settings.Run, inMemory: true))
        {
            Startup.Begin(_world);
            _world.Root.Add(new Node("Sparring") { new Sparring(Settings.Run) });
            Until(() => Sparring.HasBegun);
            Startup.End(_world);
        }
        folder.Delete(recursive: true);
    }

    /// <summary>Towards the nearest enemy, with him in view.</summary>
    void Steer()
    {
        var enemy = PVPMgr.Ins.Ships.Values.Where(ship => !ship.Die && ship.Info.TeamID != Ship.Info.TeamID).MinBy(ship => Vector3.Distance(ship.Node.Position, Ship.Node.Position));
        if (enemy == null) return;
        float way = Angles.Heading(enemy.Node.Position - Ship.Node.Position);
        Pull(Left, Middle(Controls.LeftBottom.Get("helm")), Angles.Between(Ship.Node.Heading, way) * 3, 0.5f);
        if (Ship.TargetShip == null) Pull(Look, new(960, 800), Angles.Between(CameraCenter.Ins!.Node.Heading, way) * 2, 0.2f);
    }

    void Pull(int finger, Vector2 from, float aside, float seconds)
    {
        _world.Input.Press(finger, from);
        Run(FrameTime);
        _world.Input.Move(finger, from + new Vector2(aside, 0));
        Run(seconds);
        _world.Input.Release(finger, from + new Vector2(aside, 0));
    }

    void Tap(Node control)
    {
        _world.Input.Press(Right, Middle(control));
        Run(0.1f);
        _world.Input.Release(Right, Middle(control));
        Run(FrameTime);
    }

    void Until(Func<bool> isSo)
    {
        while (!isSo()) Run(FrameTime);
    }

    void Run(float seconds)
    {
        for (; seconds > 0; seconds -= FrameTime, _time += FrameTime) _world.Run(FrameTime);
        Assert.True(_time < Longest, $"Still waiting in {_world.Scenes.Name}.");
    }

    static Vector2 Middle(Node node)
    {
        var middle = node.Middle;
        return new(middle.X, middle.Y);
    }
}
