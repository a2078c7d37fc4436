namespace Korvane.Tests;

/// <summary>The lessons about single weapons, and the ways out of all lessons.</summary>
public sealed class LessonBattleTests : IDisposable
{
    readonly Sailor _sailor = new();

    public void Dispose() => _sailor.Dispose();

    [Theory]
    [InlineData(1, 12, false)]
    [InlineData(1, 12, true)]
    [InlineData(2, 13, false)]
    [InlineData(2, 13, true)]
    [InlineData(3, 17, false)]
    [InlineData(3, 17, true)]
    public void A_weapon_is_learnt_by_everybody(int weapon, int guide, bool isClumsy)
    {
        Enter(weapon, guide);
        var pilot = new Pilot(it => LessonWay.Learn(it, isClumsy));
        _sailor.World.Root.Add(new Node("Pilot") { pilot });
        string seen = "";
        for (double time = 0; !pilot.HasArrived; time += 0.5)
        {
            int step = (BattleGuide.Ins as SeaLesson)?.GetStep ?? 0;
            if (!seen.EndsWith($" {step}")) seen += $" {time}: {step}";
            Assert.True(time < 400, $"{pilot.Place}, by steps{seen}");
            _sailor.Run(0.5);
            pilot.Station = null;
        }
        ExpectHome(guide);
    }

    [Fact]
    public void Who_needs_no_lesson_leaves_it()
    {
        Enter(weapon: 2, guide: 13);
        _sailor.World.Scenes.Current!.All<TrainingCloseBtn>().Single().Ask();
        _sailor.Run(1);
        _sailor.AnswerPrompt();
        ExpectHome(13);
    }

    /// <summary>The back key asks whether to leave, and takes the question back. In the first lesson it does so from its first words on.</summary>
    [Theory]
    [InlineData(2, 13, 4)]
    [InlineData(0, 1, 1)]
    public void Who_asked_to_leave_by_a_key_can_stay_by_one(int weapon, int guide, int step)
    {
        Enter(weapon, guide);
        ((SeaLesson)BattleGuide.Ins!).GoTo(step);
        foreach (bool isAsked in (bool[])[true, false])
        {
            _sailor.World.Input.PressBack();
            _sailor.Run(1);
            Assert.Equal(isAsked, _sailor.Find<PromptDialogMgr>() != null);
        }
        Assert.False(((SeaLesson)BattleGuide.Ins!).IsOver);
    }

    /// <summary>A battle that he chose to try something counts for nothing, so he may leave it at any time, also when its server can't be told.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_practice_battle_has_a_way_out(bool isCutOff)
    {
        _sailor.Login();
        _sailor.Run(3);
        Hand.DismissGreetings();
        _sailor.Do(MainClient.Ins!.BeginTraining(1, 1));
        _sailor.Until(() => GameData.RoomID != 0);
        _sailor.World.Scenes.Load("loading");
        _sailor.Until(() => BattleUI.Ins?.ControlUI != null);
        _sailor.Run(2);
        _sailor.World.Input.PressBack();
        _sailor.Run(1);
        Assert.Equal("[[exit_training_tips]]", _sailor.Find<PromptDialogMgr>()!.ContentText.Value);
        if (isCutOff) PVPClient.Ins!.Disconnect();
        _sailor.AnswerPrompt();
        _sailor.Until(() => _sailor.World.Scenes.Name == "menu1", 30);
        _sailor.Run(5);
        Assert.Equal("menu1", _sailor.World.Scenes.Name);
    }

    /// <summary>Whoever plays with keys turns the view with one, though the ship lies still.</summary>
    [Fact]
    public void An_enemy_is_found_without_a_mouse()
    {
        Enter(weapon: 0, guide: 1);
        var lesson = (SeaLesson)BattleGuide.Ins!;
        lesson.GoTo((int)GuideStep.ToRight);
        _sailor.Run(1);
        Assert.Equal((int)GuideStep.ToRight, lesson.GetStep);
        _sailor.World.Input.Keys.Press(Key.Tab);
        _sailor.Run(1);
        Assert.Equal((int)GuideStep.ToFire, lesson.GetStep);
    }

    /// <summary>The guns come into sight while the key is still down.</summary>
    [Fact]
    public void The_key_that_answers_a_teacher_does_not_fire()
    {
        Enter(weapon: 0, guide: 1, lesson: "battle_guide_2");
        var lesson = (SeaLesson)BattleGuide.Ins!;
        lesson.GoTo((int)NewGuideStep.RotateShipToLockComplete);
        _sailor.Run(1);
        _sailor.World.Input.Keys.Press(Key.Space);
        _sailor.Run(0.5);
        _sailor.World.Input.Keys.Release(Key.Space);
        _sailor.Run(3);
        Assert.Equal((int)NewGuideStep.Fire2, lesson.GetStep);
    }

    /// <summary>She may have stopped by herself, and the button still shows the anchor.</summary>
    [Fact]
    public void The_key_that_a_lesson_shows_drops_the_anchor()
    {
        Enter(weapon: 0, guide: 1);
        var lesson = (SeaLesson)BattleGuide.Ins!;
        lesson.GoTo((int)GuideStep.UseAnchor);
        _sailor.Run(1);
        _sailor.World.Input.Keys.Press(Key.Down);
        _sailor.Run(1);
        Assert.Equal((int)GuideStep.AutoMove, lesson.GetStep);
    }

    /// <summary>Who aims has to see the water, and a weapon that loads is no use pointing at.</summary>
    [Fact]
    public void The_hand_rests_while_torpedoes_are_aimed_and_loaded()
    {
        Enter(weapon: 0, guide: 1);
        var lesson = (SeaLesson)BattleGuide.Ins!;
        lesson.GoTo((int)GuideStep.UseTorpedo);
        _sailor.Run(1);
        Assert.True(lesson.Panel.IsPointing);
        _sailor.World.Input.Keys.Press(Key.F);
        _sailor.Run(0.5);
        Assert.False(lesson.Panel.IsPointing);
        _sailor.World.Input.Keys.Release(Key.F);
        _sailor.Run(0.5);
        Assert.False(lesson.Panel.IsPointing);
        _sailor.Until(() => lesson.Panel.IsPointing || lesson.GetStep != (int)GuideStep.UseTorpedo, 10);
    }

    /// <summary>The lesson needs no line, and the server hears of its end at the next sign-in.</summary>
    [Fact]
    public void A_line_lost_in_a_lesson_loses_nothing()
    {
        Enter(weapon: 0, guide: 1);
        MainClient.Ins!.Disconnect();
        _sailor.Run(10);
        Assert.Equal("battle_guide", _sailor.World.Scenes.Name);
        ((SeaLesson)BattleGuide.Ins!).Leave();
        ExpectHome(1);
        Assert.Contains(1, _sailor.Servers.Accounts.All.Single().Guides);
    }

    /// <summary>He may have played elsewhere, and be about to learn it all again.</summary>
    [Fact]
    public void A_known_player_on_a_new_device_is_asked_who_he_is()
    {
        Enter(weapon: 0, guide: 1, before: () => GameData.SetOtherAccout(true, "Juniper", 100));
        Assert.NotNull(_sailor.Find<OtherAccountDialogMgr>());
    }

    public static TheoryData<Fault> Faults => [.. Enum.GetValues<Fault>()];

    [Theory]
    [MemberData(nameof(Faults))]
    public void Whatever_becomes_of_the_report_he_gets_home(Fault fault)
    {
        Enter(weapon: 0, guide: 1);
        _sailor.Servers.Faults.Add("CompleteGuideA", fault);
        ((SeaLesson)BattleGuide.Ins!).Leave();
        _sailor.Until(() => _sailor.World.Scenes.Name == "menu1" && !MenuMgr.Ins!.Loading.Node.Active && MainClient.Ins!.Connected, 200);
        Assert.Equal((false, 0), (BattleGuide.Ins.Exists(), GameData.GuideBattleMode));
    }

    void Enter(int weapon, int guide, Action? before = null, string lesson = "battle_guide")
    {
        _sailor.Arrive();
        _sailor.Servers.Accounts.All.Single().IsPupil = true;
        GameData.GuidSteps = [guide];
        GameData.SetBattleKind();
        before?.Invoke();
        (GameData.IsGuide, GameData.GuideBattleMode) = (true, weapon);
        if (weapon == 0) _sailor.World.Root.Add(new Node("PvPBase") { new BattleInfo() });
        _sailor.World.Scenes.Load(weapon == 0 ? lesson : "loading");
        _sailor.Until(() => BattleGuide.Ins is SeaLesson);
        _sailor.Run(1);
    }

    void ExpectHome(int guide)
    {
        _sailor.Until(() => _sailor.World.Scenes.Name == "menu1", 90);
        _sailor.Run(2);
        Assert.DoesNotContain(guide, GameData.GuidSteps);
        Assert.Equal(0, GameData.GuideBattleMode);
    }
}
