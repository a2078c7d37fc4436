using static Engine.Place;

namespace Korvane;

/// <summary>The week is over: what its ranking pays lights up the harbour. One after another, if there is more.</summary>
public sealed class WeekRankRewardMgr : Component, ISingle<WeekRankRewardMgr>
{
    const float TurnTime = 30, FadeTime = 0.2f;

    bool _isTaken;
    Msg.WeekRankReward? _reward;

    public static WeekRankRewardMgr? Ins => ISingle<WeekRankRewardMgr>.Ins;

    public required Node Light { get; init; }
    public required Text Num { get; init; }
    public required LanguageLabel Title { get; init; }

    /// <summary>Where the gems come from.</summary>
    public required Node Icon { get; init; }

    protected override void OnCreated()
    {
        if (MenuMgr.Ins is { } menu) menu.CapainCanTouch = false;
        if (GameData.WeeklyRankRewards is not [var first, ..]) return;
        _reward = first;
        Num.Content = $"×{first.Gem}";
        Title.Value = first.Type == Contests.OfClans ? "[[weekly_rank_g_title]]" : "[[weekly_rank_p_title]]";
        SoundMgr.Play("WeeklyRankReward");
    }

    protected override void OnStarted() => Light.RollBy(-180, TurnTime).Eased(Ease.Linear).Looping(Loop.Onward);

    protected override void OnFrame()
    {
        if (Input.Keys.WentDown(Key.Enter)) Take();
    }

    void Take()
    {
        if (_isTaken) return;
        _isTaken = true;
        SoundMgr.Play("ButtonOn");
        // It has been paid already, and counts in the purse from now on.
        if (_reward != null)
        {
            GameData.WeeklyRankRewards.Remove(_reward);
            MenuMgr.Ins!.AnimationGetDiamond(Icon, _reward.Gem, toC: false);
        }
        Play(End());
    }

    async Routine End()
    {
        await Get<Group>().FadeTo(0, FadeTime);
        Node.Destroy();
    }

    protected override void OnDestroyed()
    {
        if (MenuMgr.Ins is not { } menu) return;
        menu.CapainCanTouch = true;
        if (GameData.WeeklyRankRewards.Count == 0 && menu.CheckIndex == (int)TPopWindowsType.WeeklyRankRewards) menu.CheckIndex++;
    }

    [Template("Scenes/WeekRankRewardPanel")]
    static Node Build()
    {
        WeekRankRewardMgr reward = null!;
        reward = new WeekRankRewardMgr
        {
            Light = Widgets.Picture("Light", Box(3000, 3000).At(0, -6), "Skin/LampBeams"), Num = new Text(Lettering.Number.At(126)), Title = new LanguageLabel(),
            Icon = Widgets.Picture("Icon", Area(460, 150, 1000, 1100, Middle), "gem_light"),
        };
        return new Node("WeekRankReward", Fill)
        {
            reward, new ScreenFrame { Back = reward.Take }, new Group(), new Image { Color = Palette.SeaDeep.Mix(Palette.DeepInk, 0.3f) with { A = 0.86f }, TakesTouches = true },
            reward.Light, reward.Icon,
            Widgets.Picture("Sparkle1", Area(822, 420, 120, 120, Middle), "Skin/Sparkle"), Widgets.Picture("Sparkle2", Area(1011, 477, 78, 78, Middle), "Skin/Sparkle"),
            Widgets.Ribbon("Title", Area(504, 36, 912, 132, Top), reward.Title, "RibbonBlue"),
            new Node("Num", Area(660, 753, 600, 126, Bottom)) { reward.Num },
            Widgets.TextButton("Take", Area(690, 894, 540, 150, Bottom), "[[receive]]", Widgets.On(() => reward.Take()), "Action", size: 72),
        };
    }
}
