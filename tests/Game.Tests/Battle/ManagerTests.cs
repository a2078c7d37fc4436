namespace Korvane.Tests;

public class ManagerTests : BattleFixture
{
    /// <summary>Ship 4 is a bot. Who is chosen sails it, and the ships of those who were cut off.</summary>
    [Theory]
    [InlineData(1, 0, "4")]
    [InlineData(1, 2, "2 4")]
    [InlineData(2, 2, "")]
    public void The_chosen_client_sails_bots_and_lost_ships(long holder, long lost, string expected)
    {
        BattleInfo.Ins.PlayerMap[4].IsAI = true;
        Tell(new Msg.AIHolder { HolderID = holder, Losted = { lost } });
        Assert.Equal((expected, holder == 1), (Sailed(), BattleInfo.Ins.IsAIHolder));

        Tell(new Msg.LostPlayer { PlayerId = 3 });
        Assert.Equal(holder == 1, Sailed().Contains('3'));
        Tell(new Msg.BackPlayer { PlayerId = 3 });
        Assert.Equal(expected, Sailed());

        static string Sailed() => string.Join(' ', PVPMgr.Ins.Ships.Where(ship => ship.Value.Node.Find<AIControllerBase>() is { Enabled: true }).Select(ship => ship.Key));
    }

    /// <summary>His last report came while he was dropping anchor.</summary>
    [Fact]
    public void A_lost_ship_gets_under_way_again()
    {
        Tell(new Msg.SyncTrans { PlayerID = 3, MoveSpeed = 2, SendTime = GameData.GetNowTimeStamp() });
        Tell(new Msg.AIHolder { HolderID = 1, Losted = { 3 } });
        Wait(2.5f);
        Assert.Equal(Ship(3).MaxSpeed, Ship(3).MoveSpeed, 0.1f);
    }

    /// <summary>A loop goes on until somebody stops it.</summary>
    [Fact]
    public void Nothing_of_a_battle_is_heard_behind_it()
    {
        World.Sounds.Bank = new SoundBank("", new[] { "WarSound", "Wave", "Wind", "ShipMove", "Burn" }.Select(id => new Sound(id, SoundKind.Ambience, Loops: true, 1, null, [1])));
        World.Scenes.Load("battle6_1");
        Wait(0.2f);
        (Ship(1).Moving, Ship(3).CurHP) = (true, 1);
        Wait(0.1f);
        Assert.Equal(5, Heard().Count());
        World.Scenes.Load("to_menu");
        Wait(0.1f);
        Assert.Empty(Heard());

        IEnumerable<string> Heard() => World.Sounds.Voices.Where(voice => voice is { IsPlaying: true, Sound.Loops: true }).Select(voice => voice.Id);
    }

    /// <summary>The server has told how things stand before the scene began.</summary>
    [Fact]
    public void Who_comes_into_a_running_battle_finds_the_ships_as_they_are()
    {
        var (info, soon) = (BattleInfo.Ins, GameData.TimeIn(5).DateTime);
        info.PlayerMap[4].CaptainCfgId = 9;
        info.ReConnTrans[1] = new Msg.SyncTrans { PlayerID = 1, PosZ = -250, RotateY = 170 };
        info.ReConnTrans[3] = new Msg.SyncTrans { PlayerID = 3, PosX = 40, PosZ = -200, RotateY = 90 };
        info.ReConnTorpedoIds[3] = 17;
        info.ReConnFrozenDurs[3] = info.ReConnSealDurs[3] = info.ReConnInvisibleDurs[3] = info.ReConnInvisibleDurs[4] = soon;
        info.ItemCds[3] = new() { [3] = soon, [4] = GameData.TimeAgo(1).DateTime };
        World.Scenes.Load("battle6_1");
        Wait(0.2f);

        var ship = Ship(3);
        Assert.Equal((new Vector3(40, 0, -200), 90f, 17), (ship.Node.Position, MathF.Round(ship.Node.Heading), ship.TorpedoIdBegin));
        Assert.Equal(170, CameraCenter.Ins!.Node.Heading, 1f);
        Assert.All([ship.FrozenDur, ship.BeSealDur, ship.GetItemCd(3), Ship(4).InvisibleDur], left => Assert.InRange(left, 4, 5));
        Assert.Equal((0f, 0f), (ship.InvisibleDur, Ship(4).GetItemCd(3)));      // nobody but captain 9 hides
    }

    [Fact]
    public void Items_come_go_and_take_effect()
    {
        Tell(new Msg.ItemSync { Items = { new Msg.Item { ItemID = 5, Type = 3, X = 10 }, new Msg.Item { ItemID = 6, Type = 4 } } });
        Tell(new Msg.ItemSync { Items = { new Msg.Item { ItemID = 5, Type = 3, X = 10 } } });
        var item = Assert.Single(PVPMgr.Ins.Items).Value;
        Assert.Equal(new Vector3(10, 5, 0), item.Position);

        Tell(new Msg.PickupItem { PlayerId = 3, ItemID = 5, Type = 3 });
        Assert.Empty(PVPMgr.Ins.Items);
        float length = Config.battle_item.Of(3).Dur;
        Assert.Equal(length, Ship(3).GetItemCd(3), 0.1f);
        Wait(1);
        Assert.Equal(Ship(3).Node.Position.Z, item.Position.Z, 1f);
        Wait(1.2f);
        Assert.False(item.Exists());
    }

    /// <summary>Torpedo 7 is still under way when the next three are named.</summary>
    [Fact]
    public void Torpedoes_are_named_alike_everywhere()
    {
        var ship = Ship(1);
        Place(1, 0, -250, heading: 180);
        Tell(Fire(7));
        Assert.Equal([7, 8, 9], ship.TorpedoBullets.Keys.Order());
        ship.ClearMainSubCd();
        Tell(Fire(7));
        Assert.Equal([7, 8, 9, 10, 11, 12], ship.TorpedoBullets.Keys.Order());
        Tell(new Msg.SyncTorpedoDestroy { PlayerID = 1, TorpedoIdx = 8 });
        Assert.DoesNotContain(8, ship.TorpedoBullets.Keys);

        static Msg.SyncTorpedoFire Fire(int id) => new() { PlayerID = 1, OZ = -250, ToZ = -400, TorpedoIdB = id, SendTime = GameData.GetNowTimeStamp() };
    }

    /// <summary>More than five seconds with fewer than 20 frames each. The settings tell it, even if they are open.</summary>
    [Theory]
    [InlineData(0.1f, Screen.LowQuality)]
    [InlineData(0.04f, Screen.BestQuality)]
    public void A_battle_that_runs_badly_is_drawn_with_less_and_the_choice_stays(float frame, int quality)
    {
        GameData.QualityLevel = Screen.BestQuality;
        BattleUI.Ins!.OpenSettings();
        for (float time = 0; time < 8; time += frame) World.Run(frame);
        Assert.Equal(quality == Screen.BestQuality, BattleSettingSceneMgr.Ins!.Quality.IsOn);
        Assert.Equal((quality, Screen.BestQuality), (World.Screen.Quality, GameData.QualityLevel));

        World.Scenes.Current!.Destroy();
        World.Run(frame);
        Assert.Equal(Screen.BestQuality, World.Screen.Quality);
    }

    [Fact]
    public void News_that_come_after_a_battle_meet_nobody()
    {
        World.Scenes.Current!.Destroy();
        Wait(0.1f);
        Tell(new Msg.LostPlayer { PlayerId = 3 });
        Assert.True(PVPClient.Ins!.Connected);
    }

    [Fact]
    public void The_end_clears_the_sea_and_comes_once()
    {
        var results = new[] { 1, 2 }.Select(team => new Msg.GameOver { WinTeam = team, MvpID = 2 }).ToArray();
        PVPMgr.Ins.OnMsgGameOver(results[0]);
        PVPMgr.Ins.OnMsgGameOver(results[1]);
        Wait(0.1f);
        Assert.Same(results[0], PVPMgr.Ins.Result);
        Assert.Empty(PVPMgr.Ins.Ships);
        Assert.False(PVPClient.Ins!.Connected);
        var podium = PVPMgr.Ins.GameOverShips!.Get("Pos");
        Assert.Equal((2, 1), (podium.Get("1").Children[0].Get<ShipControl>().Info.Id, podium.Get("2").Children[0].Get<ShipControl>().Info.Id));
    }

    [Fact]
    public void A_captain_is_tried_out_on_an_empty_sea()
    {
        SamplePlayer.SetOut();
        GameConfig.TestCaptain = true;
        try
        {
            World.Scenes.Load("battle6_1");
            Wait(0.1f);
            Assert.Equal((5, 15), (PVPMgr.Ins.MyShipControl.Rd.Id, PVPMgr.Ins.Ships.Values.Single().CapRd!.Id));
        }
        finally
        {
            GameConfig.TestCaptain = false;
        }
    }
}
