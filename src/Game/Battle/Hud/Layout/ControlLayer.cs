using static Engine.Place;

namespace Korvane;

/// <summary>The control layer for the ship that the player sails and the helm that he chose.</summary>
static class ControlLayer
{
    public static Node Build(ShipControl ship)
    {
        var frozen = Enumerable.Range(0, 6).Select(_ => new Image("Skin/Frost")).ToArray();
        var cancel = new CancelBtn { Icon = new Image("Skin/Cancel") };
        var cancelNode = new Node("CancelBtn", Area(1761, 471, 114, 114, BottomRight)) { cancel.Icon, cancel };
        cancelNode.Active = false;

        var controls = new ControlUI
        {
            Target = new Node("Target") { TargetMarks.Target() },
            LeftBottom = new Node("LeftBottom", Fill) { Helms.Build(frozen[0]), Helms.Anchor(frozen[1]) },
            RightBottom = new Node("RightBottom", Fill) { Weapons.Build(ship, cancel, frozen.AsSpan(2)), cancelNode },
            BottomCenter = new Node("BottomCenter", Fill) { OwnShip.Bar(), OwnShip.Helps(ship) },
            TopRight = new Node("TopRight", Fill),
            CancelBtn = cancel,
            Damages = new DamageRollView(),
            Kills = new KillRollViewUI(),
            ChatContentUI = BattleChatTextContentUI.Build(),
            Kill1 = new Text(Lettering.Heading.At(40)) { Color = Palette.Own.Lighter(0.3f) },
            Kill2 = new Text(Lettering.Heading.At(40)) { Color = Palette.Warn.Lighter(0.3f) },
            VsPanel = new Node("VsPanel", Area(1692, 36, 192, 60, TopRight)) { new Image("Skin/Quiet") },
            FrozenUIs = frozen,
        };
        controls.RightBottom.Add(new Node("RollViewUI", Area(1218, 888, 190, 160, BottomRight)) { controls.Damages, new RollViewUI() });
        controls.VsPanel.Add(new Node("Kill1", Box(66, 54).On(Left).At(6, 0)) { controls.Kill1 });
        controls.VsPanel.Add(new Node("Icon", Box(46, 46)) { new Image("Icon/sunk") });
        controls.VsPanel.Add(new Node("Kill2", Box(66, 54).On(Right).At(-6, 0)) { controls.Kill2 });
        controls.TopRight.Add([controls.VsPanel, new Node("RollViewUI", Area(1536, 112, 348, 240, TopRight)) { controls.Kills, new RollViewUI() }]);

        var signal = new NetState { Icon = new Node("Icon", Fill) { new Image("Icon/weak-signal") } };
        signal.Icon.Active = false;
        return new Node("ControlUI", Fill)
        {
            new Node("View", Fill) { new ViewRotateUI() },
            controls,
            new KeyControls { Controls = controls },
            controls.Target, controls.BottomCenter, controls.LeftBottom, controls.RightBottom, controls.TopRight,
            new Node("MiddleLeft", Fill) { controls.ChatContentUI.Node },
            ChatPanel.Build(),
            GameData.IsOnServer ? new[] { new Node("NetState", Area(510, 45, 54, 54, TopLeft)) { signal, signal.Icon }, WifiUI.Make(Area(378, 45, 54, 54, TopLeft)) } : [],
        };
    }
}
