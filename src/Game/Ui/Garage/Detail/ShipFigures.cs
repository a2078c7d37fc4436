namespace Korvane;

/// <summary>What a ship can do: her level, her attributes against those of all others, and her skills.</summary>
public sealed partial class ShipFigures : Component
{
    const float FillTime = 0.3f, FlipTime = 0.2f;

    Job? _flip;

    public required Text LvText { get; init; }
    public required Text MaxLv { get; init; }
    public required Image GradeIcon { get; init; }
    public required StarRow GradeStars { get; init; }
    public required Image ExpProgress { get; init; }
    public required Text ExpText { get; init; }
    public required ExpPackageButton[] Packages { get; init; }

    /// <summary>The two faces of the middle: what she is worth now, and what may become of her.</summary>
    public required Node AttrsPanel { get; init; }
    public required Node ComparePanel { get; init; }

    public required CountUp[] AttrValues { get; init; }
    public required Image[] AttrProgressbars { get; init; }

    /// <summary>What the next level adds.</summary>
    public required Text[] AttrGains { get; init; }
    public required StarRow SpeedStars { get; init; }
    public required Image CompareImage { get; init; }

    /// <summary>Both faces show her special weapon.</summary>
    public required Image[] SubGunIcons { get; init; }
    public required LanguageLabel Attr3Text { get; init; }

    public required Image SkillIcon { get; init; }
    public required LanguageLabel SkillDes { get; init; }
    public required Image YokeSkill { get; init; }
    public required Text YokeLv { get; init; }
    public required LanguageLabel YokeDes { get; init; }

    /// <summary>What the bar shows; behind the ship's record while it fills.</summary>
    public int CurLv { get; private set; }
    public int CurExp { get; private set; }
    public int MaxExp { get; private set; }

    static IReadOnlyList<Config.ships_exp.Types.Record> Levels => Config.ships_exp.All;

    /// <param name="isOther">Another ship than before: nothing counts up.</param>
    public void Draw(ShipPlan plan, bool isOther)
    {
        var (ship, row) = (plan.Ship, plan.Row);
        ShowExp(ship.Lv, ship.Exp, ship.Grade);
        ShowGrade(ship.Grade);
        for (int i = 0; i < AttrValues.Length; i++)
        {
            int value = plan.Value(ShipPlan.Modules[i]);
            AttrValues[i].Show(value, isOther);
            AttrGains[i].Content = plan.LevelGain(ShipPlan.Modules[i]) is > 0 and var gain ? $"+{gain}" : "";
            AttrProgressbars[i].Fill = (float)value / plan.Full(ShipPlan.Modules[i]);
        }
        SpeedStars.Show(row.PartsStar[0]);
        CompareImage.Sprite = "Compared/" + string.Join('-', ShipComparison.Of(plan).Select(part => (int)MathF.Round(100 * Math.Clamp(part, 0.04f, 1))));
        foreach (var icon in SubGunIcons) icon.Sprite = plan.Icon(Msg.ModuleType.MtTorpedo);
        Attr3Text.Value = plan.Name(Msg.ModuleType.MtTorpedo);
        ShowPackages(plan);
        ShowSkills(row);
    }

    public void ShowGrade(int grade)
    {
        GradeIcon.Sprite = $"Skin/Grade{GameData.GetShipGradeLv(grade)}";
        GradeStars.Show(GameData.GetShipGradeStar(grade));
    }

    /// <summary>Turns the middle over.</summary>
    public void ChangeRightShow()
    {
        if (_flip is { IsRunning: true }) return;
        SoundMgr.Play("ButtonOn");
        _flip = Play(Flip());
    }

    /// <summary>Fills the bar level by level, from what it shows to what the ship has learnt.</summary>
    public async Routine Learn(MyShip ship)
    {
        while (true)
        {
            bool isFull = CurLv < ship.Lv;
            int from = CurExp, to = isFull ? MaxExp : Progress(ship.Lv, ship.Exp).Exp;
            await Node.Animate(FillTime, () => part => ShowBar((int)float.Lerp(from, to, part), MaxExp)).Eased(Ease.Linear);
            if (!isFull) return;
            CurLv++;
            LvText.Content = $"{CurLv}";
            ShowBar(0, Progress(CurLv, 0).Max);
        }
    }

    /// <summary>How much of a level is learnt. At the last one it is the step before.</summary>
    static (int Exp, int Max) Progress(int lv, int exp)
    {
        int next = Math.Min(lv, Levels.Count - 1), start = Levels[next - 1].Exp, max = Levels[next].Exp - start;
        return (Math.Clamp(exp - start, 0, max), max);
    }

    void ShowExp(int lv, int exp, int grade)
    {
        CurLv = lv;
        LvText.Content = $"{lv}";
        MaxLv.Content = $"/{ShipPlan.MaxLv(grade)}";
        var (now, max) = Progress(lv, exp);
        ShowBar(now, max);
    }

    void ShowBar(int exp, int max)
    {
        (CurExp, MaxExp) = (exp, max);
        ExpProgress.Fill = (float)exp / max;
        ExpText.Content = $"{exp}/{max}";
    }

    public void ShowPackages(ShipPlan plan)
    {
        bool canLearn = plan.State > ShipState.NotBuilt && ShipTraining.CanLearn(plan.Ship.Exp, plan.Ship.Lv, plan.Ship.Grade);
        for (int i = 0; i < Packages.Length; i++) Packages[i].Show(GameData.ExpPackageNums.ElementAtOrDefault(i), canLearn);
    }

    /// <summary>What a ship does by herself.</summary>
    public static void ShowSkill(Config.ships.Types.Record row, Image icon, LanguageLabel words)
    {
        var skill = Config.ship_skill.Of(row.SkillId);
        icon.Sprite = ShipResources.GetShipSkillById(skill.Id);
        words.Describe(skill);
    }

    void ShowSkills(Config.ships.Types.Record row)
    {
        ShowSkill(row, SkillIcon, SkillDes);
        int level = GameData.GetYokeSkillLevel(row.Id);
        (YokeSkill.Sprite, YokeSkill.Material) = (ShipResources.GetYokeSkillById(row.YokeSkillId), level > 0 ? null : "grey");
        YokeLv.Node.Parent!.Active = level > 0;
        YokeLv.Content = $"{level}";
        YokeDes.Describe(Config.yoke_skill.Of(row.YokeSkillId), Math.Max(1, level));
    }

    async Routine Flip()
    {
        var (from, to) = AttrsPanel.Active ? (AttrsPanel, ComparePanel) : (ComparePanel, AttrsPanel);
        await from.Animate(FlipTime, () => part => from.LocalScale = new(1 - part, 1, 1));
        (from.Active, to.Active) = (false, true);
        await to.Animate(FlipTime, () => part => to.LocalScale = new(part, 1, 1));
        from.LocalScale = Vector3.One;
    }
}
