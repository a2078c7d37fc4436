using Msg;

namespace Korvane.Tests;

public class ProfileTests : MenuFixture
{
    public ProfileTests() => GameData.AllShips[1] = new MyShip { CfgId = 1, Lv = 1, Grade = 1 };

    /// <summary>Promote, demote, send away: "+" may be pressed, "-" is grey, a blank is not there.</summary>
    [Theory]
    [InlineData(ClanJob.Leader, ClanJob.DeputyLeader, "-+-")]
    [InlineData(ClanJob.Leader, ClanJob.Elders, "++-")]
    [InlineData(ClanJob.Leader, ClanJob.Member, "+-+")]
    [InlineData(ClanJob.DeputyLeader, ClanJob.Member, "  +")]
    [InlineData(ClanJob.DeputyLeader, ClanJob.Elders, "   ")]
    [InlineData(ClanJob.Elders, ClanJob.Member, "   ")]
    public void Officers_may_move_those_below_them(ClanJob own, ClanJob other, string choices)
    {
        var profile = Open(own, "K7", other);
        Assert.Equal(choices, string.Concat(new[] { profile.GuildBtn1, profile.GuildBtn2, profile.GuildBtn3 }.Select(button =>
            !button.Node.Active ? ' ' : button.Interactable ? '+' : '-')));
    }

    [Theory]
    [InlineData(ClanJob.Leader, 3, true)]
    [InlineData(ClanJob.DeputyLeader, 3, false)]
    [InlineData(ClanJob.DeputyLeader, 2, true)]
    [InlineData(ClanJob.Elders, 2, false)]
    [InlineData(ClanJob.Elders, 1, true)]
    public void Who_may_invite_depends_on_how_open_the_clan_is(ClanJob own, int condition, bool mayInvite)
    {
        GameData.MyClan = new ShortClanData { Condition = condition };
        Assert.Equal(mayInvite, Open(own, "", ClanJob.None).InviteJoinGuildBtn.Node.Active);
    }

    /// <summary>At the top the last step counts again, and ends full.</summary>
    [Theory]
    [InlineData(0, 0.5f, 0.5f)]
    [InlineData(1, 0.5f, 0.5f)]
    [InlineData(1, 3f, 1f)]
    public void The_bar_shows_the_way_to_the_next_level(int fromTop, float gained, float full)
    {
        var levels = Config.player_lv.All;
        int lv = fromTop == 1 ? levels.Count : 2, next = Math.Min(lv, levels.Count - 1);
        var me = GameData.MyPlayerInfo!;
        (me.Lv, me.Exp) = (lv, levels[lv - 1].Exp + (int)(gained * (levels[next].Exp - levels[next - 1].Exp)));
        var profile = Menu.Show<PlayerInfoSceneMgr>();
        profile.Init(null);
        Assert.Equal(full, profile.ExpProgress.Fill, 0.05f);
    }

    /// <summary>Who empties the name and goes away keeps the old one; who presses Enter there is told.</summary>
    [Fact]
    public void An_empty_name_is_refused_only_where_it_was_meant()
    {
        var edit = Menu.Show<ModifyInfoMgr>();
        Wait(0.3f);
        edit.Name.Focus();
        edit.Name.Content = "";
        PressBack();
        Wait(0.5f);
        Assert.Empty(Menu.DialogPanel.Children);

        edit = Menu.Show<ModifyInfoMgr>();
        Wait(0.3f);
        GameData.MyPlayerInfo!.Region = "NO";       // another one than he has chosen here
        edit.Name.Focus();
        foreach (var key in (EditKey[])[EditKey.All, EditKey.Backspace]) World.Input.Type(key);
        World.Input.Keys.Press(Key.Enter);
        World.Input.Type(EditKey.Enter);
        Wait(0.5f);
        Assert.Equal("[[name_empty_prompt]]", Menu.DialogPanel.All<PromptDialogMgr>().Single().ContentText.Value);
        Assert.True(edit.Btn1.Interactable);        // the flag can still be saved
    }

    [Fact]
    public void From_the_countries_the_back_key_leads_back_step_by_step()
    {
        var edit = Menu.Show<ModifyInfoMgr>();
        Wait(0.3f);
        edit.Name.Content = "Marisol";
        edit.ChangeCountry();
        World.Run(FrameTime);
        Tap(edit.Countries.Content.Children[0].Get<Button>());
        string[] titles = [.. Enumerable.Range(0, 2).Select(_ =>
        {
            PressBack();
            return edit.Title.Value!;
        })];
        Assert.Equal(["[[country]]", "[[menu_profile]]"], titles);
        Assert.Equal("Marisol", edit.Name.Content);
        PressBack();
        Wait(0.5f);
        Assert.False(edit.Exists());
    }

    /// <summary>Behind the profile there is a stage of its own, which goes with it.</summary>
    [Fact]
    public void Closing_it_brings_the_harbour_back()
    {
        var profile = Open(ClanJob.None, "", ClanJob.None);
        Assert.False(Menu.MainCamPanel.Active);
        PressBack();
        Wait(0.5f);
        Assert.Equal((false, true), (profile.Exists(), Menu.MainCamPanel.Active));
    }

    /// <summary>The lesson in naming points at what comes next, and begins again at the name when that cannot be had.</summary>
    [Fact]
    public void A_lesson_goes_on_as_the_player_names_himself()
    {
        // The table leaves it out: a shorter way to a name has taken its place.
        for (int step = 1; step < 8; step++) Config.guide.All.Add(new Config.guide.Types.Record { Type = 2, Step = step, Active = 1 });
        var panel = Resources.Load("Scenes/GuidePanel")!;
        Menu.MainCanvas.Add(panel);
        var guide = panel.Get<Guide4MainMgr>();
        guide.Begin(2, null);
        guide.NextStep(null, 1);
        GameData.IsGuide = true;

        Menu.Show<PlayerInfoSceneMgr>().Init(null);
        World.Run(FrameTime);
        Expect(203, "EditNameBtn");
        var edit = Menu.Show<ModifyInfoMgr>();
        Wait(0.5f);
        Expect(204, "RenameField");
        edit.Name.Focus();
        Expect(205, null);

        edit.Name.Content = "";
        edit.Name.Blur();
        Assert.False(guide.Node.Active);
        Wait(0.5f);
        Tap(Menu.DialogPanel.All<PromptDialogMgr>().Single().Btn1);
        Expect(204, "RenameField");
        Assert.True(guide.Node.Active);
        edit.Name.Focus();
        edit.Name.Blur();
        Expect(206, "Btn1");
        GameData.IsGuide = false;

        void Expect(int step, string? target) => Assert.Equal((step, target), (guide.GetStep(), guide.Target?.Name));
    }

    PlayerInfoSceneMgr Open(ClanJob own, string clan, ClanJob other)
    {
        (GameData.MyPlayerInfo!.ClanTag, GameData.MyPlayerInfo.ClanJob) = (own == ClanJob.None ? "" : "K7", own);
        var profile = Menu.Show<PlayerInfoSceneMgr>();
        profile.Init(new PlayerPublish { Id = 9, Name = "Marisol", NowShip = 2, ShipLv = 1, ShipGrade = 1, NowCaptain = 1, ClanTag = clan, ClanJob = other });
        World.Run(FrameTime);
        return profile;
    }
}
