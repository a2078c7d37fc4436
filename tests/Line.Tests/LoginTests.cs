namespace Korvane.Tests;

public class LoginTests
{
    [Fact]
    public void A_new_player_reaches_the_menu_with_all_his_lists()
    {
        using var sailor = new Sailor();
        sailor.Login();
        Assert.True(GameData.HasChannelLogin);
        Assert.Equal((15, 16), (GameData.AllShips.Count, GameData.AllCaptains.Count));
        Assert.NotEmpty(GameData.ShopChestList);
        Assert.NotEmpty(GameData.MyTaskList);
        Assert.Equal(0, GameData.LoginType);
    }

    /// <summary>He accepts them at once, or when the login has come by again; or the line goes on the way from there into the menu.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(20)]
    [InlineData(null)]
    public void A_line_lost_over_the_terms_leads_into_the_menu_with_a_sign_in(int? patience)
    {
        using var sailor = new Sailor();
        sailor.World.Scenes.Load("login");
        sailor.Until(() => sailor.Find<ProtocolMgr>() != null);
        MainClient.Ins!.Disconnect();
        if (patience == null) sailor.World.Scenes.Load("menu1");
        else
        {
            sailor.Run(patience.Value);
            Assert.Single(sailor.World.Scenes.Current!.All<ProtocolMgr>()).Continue();
        }
        sailor.Until(() => sailor.World.Scenes.Name == "menu1");
        sailor.Until(() => GameData.HasChannelLogin && !MenuMgr.Ins!.Loading.Node.Active);
    }

    /// <summary>They come again with the way in.</summary>
    [Fact]
    public void The_terms_hide_no_sign_that_nobody_answers()
    {
        using var sailor = new Sailor();
        sailor.World.Scenes.Load("login");
        sailor.Until(() => sailor.Find<ProtocolMgr>() != null);
        sailor.Servers.Faults.Add("update", Fault.Cut, 5);
        MainClient.Ins!.Disconnect();
        sailor.Until(() => sailor.Obstacle == "NetWorkTipsPanel");
        Assert.Null(sailor.Find<ProtocolMgr>());
        sailor.Until(() => sailor.Find<ProtocolMgr>() != null && sailor.Obstacle == null);
    }

    /// <summary>A sign-in has more patience, the first and all others.</summary>
    [Fact]
    public void In_the_menu_a_server_that_falls_silent_is_given_up_soon()
    {
        using var sailor = new Sailor();
        for (int i = 0; i < 2; i++)
        {
            sailor.Login();
            sailor.Run(3);
            sailor.Servers.Faults.Add("Ping", Fault.Lose, 100);
            sailor.Until(() => !GameData.HasChannelLogin, 17);
        }
    }

    /// <summary>Whoever is refused is often cut off, too.</summary>
    [Fact]
    public void A_refusal_is_told_once_and_waits_to_be_read()
    {
        using var sailor = new Sailor();
        sailor.Servers.Faults.Add("DeviceLoginA", Fault.Refuse);
        sailor.World.Scenes.Load("login");
        sailor.Until(() => sailor.Find<PromptDialogMgr>() != null);
        MainClient.Ins!.Disconnect();
        sailor.Run(20);
        Assert.Equal("[[sign_in_refused]]", Assert.Single(sailor.World.Scenes.Current!.All<PromptDialogMgr>()).ContentText.Value);
        Assert.False(GameData.HasChannelLogin);
        sailor.AnswerPrompt();
        sailor.Until(() => GameData.HasChannelLogin);
    }

    [Theory]
    [InlineData(false, "battle_guide")]
    [InlineData(true, "loading")]
    public void A_battle_that_runs_comes_before_the_first_lesson(bool isFighting, string scene)
    {
        using var sailor = new Sailor();
        if (isFighting) sailor.JoinBattle();
        if (!sailor.World.Templates.Has("battle_guide")) sailor.World.Templates.Add("battle_guide", () => new Node("battle_guide"));
        sailor.World.Scenes.Load("login");
        sailor.Until(() => sailor.Find<ProtocolMgr>() != null);
        GameData.GuidSteps = [1];
        sailor.Find<ProtocolMgr>()!.Continue();
        sailor.Until(() => sailor.World.Scenes.Name != "login");
        Assert.Equal((scene, !isFighting), (sailor.World.Scenes.Name, GameData.IsGuide));
    }

    /// <summary>It may mend the way there.</summary>
    [Fact]
    public void A_patch_that_has_come_works_before_the_main_server_is_called()
    {
        var data = Directory.CreateTempSubdirectory();
        using (var sailor = new Sailor(settings => settings.Data = data.FullName))
        {
            File.WriteAllText(Path.Combine(data.CreateSubdirectory("update").FullName, "patch.lua"), "Game.log('patched')");
            bool? wasConnected = null;
            void Hear(string text, string trace, LogKind kind) => wasConnected ??= text == "patched" ? MainClient.Ins!.Connected : null;
            Log.Received += Hear;
            sailor.Login();
            Log.Received -= Hear;
            Assert.False(wasConnected);
        }
        data.Delete(recursive: true);
    }
}
