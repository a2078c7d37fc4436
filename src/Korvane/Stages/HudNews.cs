/*
 * Fills the battle display with made-up news and shows it whole or in parts. Templates that go
 * through Show give a function that first makes something happen and then returns the nodes to
 * keep. The others give BattleStage their own Then or SetUp and hide nothing themselves. The whole
 * display is filled by Tell, which uses the same Hit, Sink and Say as the single parts, so a
 * change to one of these shows in both.
 */
namespace Korvane;

/// <summary>What the battle's display tells, each alone.</summary>
static class HudNews
{
    /// <summary>Everything at once: the measure for the whole.</summary>
    [Template("Stages/BattleHud")]
    static Node All() => new("Stage") { new BattleStage { Then = Tell } };

    [Template("Stages/BattleMark")]
    static Node Mark() => Show(hud => [hud.ControlUI.Target]);

    [Template("Stages/BattleMarkOfCrossbow")]
    static Node MarkOfCrossbow() => Show(hud => [hud.ControlUI.Target], ship: 7);

    /// <summary>Names and bars over ships.</summary>
    [Template("Stages/BattleLabels")]
    static Node Labels() => Show(_ => []);

    [Template("Stages/BattleOwnShip")]
    static Node OwnShip() => Show(hud =>
    {
        // The items are picked up straight on the ship, so none has to lie in her way.
        foreach (int item in (int[])[BattleItems.Speed, BattleItems.Loading]) PVPMgr.Ins.MyShipControl.PickItem(item);
        return [hud.ControlUI.BottomCenter];
    });

    [Template("Stages/BattleDamage")]
    static Node Damage() => Show(hud =>
    {
        Hit(hud);
        return [hud.ControlUI.Damages.Node];
    });

    [Template("Stages/BattleKills")]
    static Node Kills() => Show(hud =>
    {
        Sink(hud);
        return [hud.ControlUI.TopRight];
    });

    [Template("Stages/BattleTalk")]
    static Node Talk() => Show(hud =>
    {
        Say(hud);
        return [hud.ControlUI.ChatContentUI.Node];
    });

    [Template("Stages/BattleStart")]
    static Node Start() => new("Stage")
    {
        new BattleStage
        {
            Then = hud =>
            {
                // The beginning is put 5.5 seconds ahead of the world's real time before the start
                // is shown, so there is still something to wait for.
                BattleInfo.Ins.BeginTime = hud.World!.Time.Real + 5.5;
                hud.ShowStart();
            },
        },
    };

    [Template("Stages/BattleSunk")]
    static Node Sunk() => new("Stage")
    {
        new BattleStage
        {
            Then = hud =>
            {
                // The ship's health and the notice on the display are set apart; both are needed
                // for the picture of a sunk player.
                PVPMgr.Ins.MyShipControl.CurHP = 0;
                hud.ShowRebirth(8);
            },
        },
    };

    [Template("Stages/BattleFrozen")]
    static Node Frozen() => new("Stage")
    {
        new BattleStage
        {
            Then = hud =>
            {
                // The ship's own time and the one given to the display are both 6; change them
                // together, or the two disagree.
                PVPMgr.Ins.MyShipControl.FrozenDur = 6;
                PVPMgr.Ins.MyShipControl.ShowFrozen();
                hud.ShowUnfreez(6);
            },
        },
    };

    [Template("Stages/BattleSettings")]
    static Node Settings() => new("Stage") { new BattleStage { Then = hud => hud.Node.Add(Resources.Load("Scenes/BattleSettingPanel")!) } };

    [Template("Stages/BattleScores")]
    static Node Scores() => new("Stage") { new BattleStage { Then = hud => hud.Node.All<BattleRangeBtn>().First().Ask() } };

    [Template("Stages/BattleTraining")]
    static Node Training() => new("Stage") { new BattleStage { SetUp = Train } };

    /// <summary>
    /// Runs as SetUp and not as Then, since it chooses the kind of battle. MyPlayerInfo must exist
    /// by then.
    /// </summary>
    static void Train()
    {
        GameData.SetBattleKind(training: true);
        GameData.MyPlayerInfo!.TranningProgress = 1;
    }

    static Node Show(Func<BattleUI, Node[]> parts, int ship = 5) => new("Stage")
    {
        new BattleStage
        {
            Ship = ship,
            Then = hud =>
            {
                // The function runs before anything is hidden, for it may first bring forth what
                // is to be seen. An empty answer, as from Labels, keeps just the UnLockT node, so
                // the display's other parts do not cover the ships' names.
                var shown = parts(hud);
                BattleStage.Only(shown is [] ? [hud.ControlUI.Target.Get("TargetUI/UnLockT")] : shown);
            },
        },
    };

    static void Tell(BattleUI hud)
    {
        foreach (int item in (int[])[BattleItems.Speed, BattleItems.Loading]) PVPMgr.Ins.MyShipControl.PickItem(item);
        Hit(hud);
        Sink(hud);
        Say(hud);
    }

    /// <summary>
    /// One entry for each of three weapons, 2400 damage together, and apart from them a critical
    /// hit of 428 over the enemy's ship.
    /// </summary>
    static void Hit(BattleUI hud)
    {
        hud.AddDamage(Weapon.Guns, 1240);
        hud.AddDamage(Weapon.Torpedo, 810);
        hud.AddDamage(Weapon.Captain, 350);
        hud.SHowShipHitedTips(BattleStage.Enemy.Info.Id, 428, isCrit: true);
    }

    /// <summary>
    /// Each entry has another weapon, so three kinds of kill stand in the list at once.
    /// </summary>
    static void Sink(BattleUI hud)
    {
        hud.AddKillUI(Weapon.Guns, SamplePlayer.Id, 5);
        hud.AddKillUI(Weapon.Captain, 1, 2);
        hud.AddKillUI(Weapon.Ram, 4, 3);
    }

    static void Say(BattleUI hud)
    {
        hud.ShowCapBubble(2, 3, 30);
        hud.ShowEmoji(1, 2, 30);
    }
}
