/*
 * Shows one control of the battle display at a time. Each template hands Show a function that
 * finds the control's node, along with the ship, captain or set-up it needs. Show wraps these in a
 * BattleStage, whose Then passes the node on to BattleStage.Only. The function runs only when Then
 * is called, so it may use the live battle, as Sealed does.
 */
namespace Korvane;

/// <summary>The battle's controls, each alone and ready to be used.</summary>
static class HudControls
{
    [Template("Stages/BattleTiller")]
    static Node Tiller() => Show(hud => hud.ControlUI.LeftBottom.Get("helm"));

    /// <summary>
    /// The mode goes in as setUp and not in the finding function, which already needs a display to
    /// work on.
    /// </summary>
    [Template("Stages/BattleWheel")]
    static Node Wheel() => Show(hud => hud.ControlUI.LeftBottom.Get("helm2"), setUp: () => GameData.ControlMode = 2);

    [Template("Stages/BattleAnchor")]
    static Node Anchor() => Show(hud => hud.ControlUI.LeftBottom.Get("anchor"));

    [Template("Stages/BattleCannon")]
    static Node Cannon() => Show(hud => hud.ControlUI.RightBottom.Get("cannon"));

    [Template("Stages/BattleSpeedUp")]
    static Node SpeedUp() => Show(hud => hud.ControlUI.RightBottom.Get("speedUp"));

    [Template("Stages/BattleTorpedo")]
    static Node Torpedo() => Show(hud => hud.ControlUI.RightBottom.Get("torpedo"));

    /// <summary>
    /// The same node as for Torpedo; only the ship differs, 4 in place of 5.
    /// </summary>
    [Template("Stages/BattleTwinTorpedo")]
    static Node TwinTorpedo() => Show(hud => hud.ControlUI.RightBottom.Get("torpedo"), ship: 4);

    [Template("Stages/BattleCrossbow")]
    static Node Crossbow() => Show(hud => hud.ControlUI.RightBottom.Get("subgun"), ship: 7);

    [Template("Stages/BattleFlame")]
    static Node Flame() => Show(hud => hud.ControlUI.RightBottom.Get("shotgun"), ship: 12);

    /// <summary>One that is aimed.</summary>
    [Template("Stages/BattleSkill")]
    static Node Skill() => Show(hud => hud.ControlUI.RightBottom.Get("skill"), captain: 8);

    /// <summary>Under an enemy's seal.</summary>
    [Template("Stages/BattleSkillSealed")]
    static Node Sealed() => Show(hud =>
    {
        var ship = PVPMgr.Ins.MyShipControl;
        // Time left and longest time are set alike, so the seal starts out whole, at 60 of 60.
        ship.BeSealDur = ship.MaxBeSealDur = 60;
        return hud.ControlUI.RightBottom.Get("skill");
    });

    [Template("Stages/BattleChat")]
    static Node Chat() => Show(hud =>
    {
        var chat = hud.ControlUI.Node.All<ChatUI>().First();
        chat.ShowMessage();
        return chat.Node;
    });

    [Template("Stages/BattleFaces")]
    static Node Faces() => Show(hud =>
    {
        var chat = hud.ControlUI.Node.All<ChatUI>().First();
        chat.ShowEmoji();
        return chat.Node;
    });

    /// <summary>
    /// Whatever part is picked, the cancel button is kept with it. Without a setUp an empty action
    /// is handed over, so SetUp is not null.
    /// </summary>
    static Node Show(Func<BattleUI, Node> part, int ship = 5, int captain = 1, Action? setUp = null) => new("Stage")
    {
        new BattleStage { Ship = ship, Captain = captain, SetUp = setUp ?? (() => { }), Then = hud => BattleStage.Only(part(hud), hud.ControlUI.CancelBtn.Node) },
    };
}
