namespace Korvane;

/// <summary>Starts the menu's guides when what they teach becomes useful.</summary>
public sealed partial class MainSceneMgr
{
    const int FirstBattleGuide = 15, ChestGuide = 14;

    /// <summary>What has been bought, taken or learned in a dialog, or came out of a chest, may need a guide.</summary>
    bool _hadDialog;

    /// <summary>The player has just learned to open a chest; next he learns to unlock one.</summary>
    public bool NeedCheckGuide14 { get; set; }

    /// <summary>Starts the first guide whose time has come.</summary>
    public void CheckGuide()
    {
        if (Me.IsNewUpgrade || Guide4MainMgr.Ins != null || !Node.IsShown || Menu.OpenBoxCanvas.Active) return;
        foreach (int guide in GameData.GuidSteps.ToArray())
            if (TryGuide(guide)) return;
        if (Menu.CheckIndex == (int)TPopWindowsType.Guide) MoveOn();
    }

    /// <summary>Once the player has seen all pop-ups, and closed whatever he opened since.</summary>
    void GuideAfterDialogs()
    {
        if (Menu.HasDialog || Menu.OpenBoxCanvas.Active) _hadDialog = true;
        else if (_hadDialog && IsFree && (Menu.IsChainOver || Menu.CheckIndex == (int)TPopWindowsType.Guide))
        {
            _hadDialog = false;
            CheckGuide();
        }
    }

    public void ForceCheckGuide14()
    {
        NeedCheckGuide14 = false;
        if (Guide4MainMgr.Ins == null && GameData.GuidSteps.Contains(ChestGuide)) TryGuide(ChestGuide);
    }

    bool TryGuide(int guide)
    {
        switch (guide)
        {
            case 3: return GuideShip(guide, FleetProgress.CheckShipCanLvUp());
            case 4: return GuideShip(guide, FleetProgress.CheckShipCanBuild(ArenaLv));
            case 5: return GuideCaptain(guide, FleetProgress.CheckCaptainCanHire(ArenaLv));
            case 6: return GuideCaptain(guide, FleetProgress.CheckCaptainCanLvUp());
            case 7: return GuideChest(guide, CheckNewChest());
            case 8: return Start(guide, Me.Lv >= Unlocks.Guild && IsOpen("GuildBtn"), "Bottom/GuildBtn");
            case Guides.Training: return Start(guide, Me.TranningProgress < Trainings.Fights && Node.Find("Right/TrainingPanel") != null, "Right/TrainingPanel");
            case 10: return Start(guide, Me.Lv >= Unlocks.Crew && IsOpen("CrewBtn"), "Bottom/CrewBtn");
            case 11: return Start(guide, HasFirstQuest, "Right/AdventureBtn");
            case 12: return GuideWeapon(guide, 1, HasShipWith(Weapon.Crossbow));
            case 13: return GuideWeapon(guide, 2, Me.BestScore >= Config.game_config.Row.RamUnlockScore);
            case ChestGuide: return GuideChest(guide, CheckNewChest2());
            case FirstBattleGuide: return Start(guide, Me.FightTimes == 0, "Bottom/FightBtn");
            case 16: return GuideChest(guide, CheckNewChest3());
            case 17: return GuideWeapon(guide, 3, HasShipWith(Weapon.Flame));
            default: return false;
        }
    }

    bool Start(int guide, bool isDue, string target) => isDue && Begin(guide, Node.Get(target));

    bool GuideShip(int guide, int ship) => ship != 0 && Begin(guide, Node.Get("Bottom/DockBtn"), mgr => mgr.ShipId = ship);

    bool GuideCaptain(int guide, int captain) => captain != 0 && Begin(guide, Node.Get("Bottom/TavernBtn"), mgr => mgr.CaptainId = captain);

    bool GuideChest(int guide, int slot) => slot != 0 && Begin(guide, BoxList[slot - 1].Node);

    /// <summary>A battle that teaches a weapon. Who has fought it on this device needs no guide to it.</summary>
    bool GuideWeapon(int guide, int battle, bool isDue)
    {
        if (GameData.LoadGuideBattle(battle) != 1) return isDue && Begin(guide, target: null);
        Play(Report(guide));
        return false;
    }

    /// <summary>The next guide may have begun meanwhile, and goes on.</summary>
    static async Routine Report(int guide)
    {
        await MainClient.Ins!.CompleteGuide(guide);
        GameData.IsGuide = Guide4MainMgr.Ins.Exists();
    }

    bool Begin(int guide, Node? target, Action<Guide4MainMgr>? setUp = null)
    {
        var mgr = Resources.Load<Guide4MainMgr>();
        setUp?.Invoke(mgr);
        Menu.MainCanvas.Add(mgr.Node);
        mgr.Begin(guide, target);
        return true;
    }

    /// <summary>The first quest is done, and its reward waits.</summary>
    static bool HasFirstQuest =>
        IsSupplyKnown && GameData.CurAdventure is { Id: 1 } && QuestChain.IsReached;

    bool IsOpen(string button) => Node.Get("Bottom/" + button).Get<Button>().Interactable;

    static bool HasShipWith(Weapon sub) => GameData.AllShips.Values.Any(ship => ship.Builded && new ShipPlan(ship).Row.SubWeapon == sub);
}
