namespace Korvane;

/// <summary>
/// What lies over the picture in a battle. A client without a window has none: the battle asks <c>BattleUI.Ins?</c>
/// and goes on. Its sections stand in the files beside.
/// </summary>
public sealed partial class BattleUI : Component, ISingle<BattleUI>
{
    public static BattleUI? Ins => ISingle<BattleUI>.Ins;

    /// <summary>Always there: the mode's score plate, and the darkness behind it when the battle ends.</summary>
    public required Node BaseUI { get; init; }

    /// <summary>Holds the controls and the advice over them.</summary>
    public required Node ControlUIPanel { get; init; }

    public required Node BeHitUI { get; init; }
    public required StartUI StartUI { get; init; }
    public required RebirthUI RebirthUI { get; init; }
    public required UnfreezUI UnfreezUI { get; init; }
    public required GameOverUI GameOverUI { get; init; }

    /// <summary>Where short words appear, off the target.</summary>
    public required Node TipsPos { get; init; }

    /// <summary>Names the weapon to try, in training battles.</summary>
    public LanguageLabel? TrainingTips { get; init; }

    /// <summary>There once the battle's ships are.</summary>
    public ControlUI ControlUI { get; private set; } = null!;

    /// <summary>Advice on a mode that the player does not know yet.</summary>
    public Node? GuildTips { get; private set; }

    Vector2 _aboveFight;
    BattleControl _toTry;

    static ShipControl? MyShip => PVPMgr.OwnShip;

    protected override void OnCreated()
    {
        Input.MultiTouch = true;
        _aboveFight = TipsPos.Anchored;
    }

    protected override void OnStarted()
    {
        AdviseTraining();
        var controls = ControlLayer.Build(MyShip!);
        ControlUI = controls.Get<ControlUI>();
        if (Resources.Load($"Scenes/ModePointer{GameData.Mode}") is { } pointer) ControlUIPanel.Add(pointer);
        ControlUIPanel.Add(controls);
        if (Resources.Load($"Scenes/ModePlate{GameData.Mode}") is { } plate) BaseUI.Add(plate);
        _plates = [.. BaseUI.All<ModePlate>().Select(plate => plate.Node), .. BaseUI.All<Sentence>().Select(words => words.Node), .. Node.All<PveTitleUI>().Select(title => title.NamePanel)];
        if (GameConfig.HideBattleUI) ClearForFilm();
        MakeShipWidgets();
        ShowFirstPanels();
        ShowKillInfo();
        MyShip!.OnBeShootDo += ShowBeShoot;
        SoundMgr.StopMusic();
        Run(PlayAmbience());
    }

    protected override void OnFrame()
    {
        if (!BattleInfo.Ins.GameOver) return;
        TrainingTips?.Node.Parent!.Active = false;
        if (GameData.BattleMode == BattleMode.Boss && !_isBossTold && MainClient.Ins is { } client)
        {
            _isBossTold = true;
            Play(TellBossDamage(client));
        }
        if (GameData.BattleMode == BattleMode.Pve) HideDeadLabels();
    }

    protected override void OnLateFrame()
    {
        if (!BattleInfo.Ins.GameOver) FollowShips();
    }

    protected override void OnDestroyed()
    {
        Input.MultiTouch = false;
        if (MyShip is { } ship) ship.OnBeShootDo -= ShowBeShoot;
    }

    /// <summary>The player has used it. What he was to try he knows now.</summary>
    public void OnUsed(BattleControl control)
    {
        if (TrainingTips != null && control == _toTry) TrainingTips.Node.Parent!.Active = false;
    }

    void ShowBeShoot() => BeHitUI.Active = true;

    void AdviseTraining()
    {
        if (TrainingTips == null) return;
        var rules = Config.game_config.Row;
        int fights = GameData.MyPlayerInfo!.TranningProgress;
        var plate = TrainingTips.Node.Parent!;
        plate.Active = GameData.IsTraning;
        (_toTry, TrainingTips.Value) = fights >= rules.SkillBtnUnlock ? (BattleControl.Skill, "[[training_use_skill]]")
            : fights >= rules.SubgunBtnUnlock ? (BattleControl.SubWeapon, "[[training_use_torpedo]]") : (BattleControl.Cannon, "[[training_use_cannon]]");
        plate.Width = Math.Min(plate.Width, TrainingTips.Get<Text>().PreferredWidth + 64);
    }

    /// <summary>For films of a battle: everything works, but only the ship's state and the mark on the target are seen.</summary>
    void ClearForFilm()
    {
        foreach (var part in Node.Children.Except([GameOverUI.Node, ControlUIPanel]).Concat(ControlUI.Node.Children.Except([ControlUI.BottomCenter, ControlUI.Target])))
        {
            if (part.Find<Group>() == null) part.Add(new Group());
            part.Get<Group>().Alpha = 0;
        }
    }

    async Routine PlayAmbience()
    {
        if (!GameData.IsGuide) await Wait.Seconds(5);
        SoundMgr.PlayMusic(SoundMgr.BattleBGM);
        await Wait.Seconds(GameRandom.Range(10, 20));
        while (true)
        {
            SoundMgr.Play("BirdSound");
            await Wait.Seconds(GameRandom.Range(60, 120));
        }
    }
}
