using static Engine.Place;

namespace Korvane;

/// <summary>The ship is on her way, the enemy is not found yet: a look through the glass, the seconds, and a way back.</summary>
public sealed partial class WaitBattleBeginMgr
{
    /// <summary>Where others are, from the middle of the glass.</summary>
    static readonly Vector2[] _others = [new(-96, 110), new(128, 62), new(84, -116), new(-140, -58)];

    [Template("Scenes/WaitBeginBattle")]
    static Node Build()
    {
        WaitBattleBeginMgr wait = null!;
        wait = new WaitBattleBeginMgr
        {
            RemainingTime = new Text(Lettering.Heading.At(96)),
            CancelBtn = Widgets.TextButton("CancelBtn", Box(336, 108).On(Right).At(-114, 0), "[[cancel]]", Widgets.On(() => wait.CancelByButton()), size: 44),
        };
        return new Node("WaitBeginBattle", Fill)
        {
            // The chosen ship has put to sea already.
            wait, new ScreenFrame { Scenery = menu => Sea(menu.CurShipId) },
            new Image { Alpha = 0, TakesTouches = true },
            new Node("Depth", Row(380).On(Bottom)) { new Image("Skin/Depth") { Alpha = 0.7f } },
            Glass(),
            new Node("TextBg", new(BottomLeft, BottomRight, Bottom, new(0, 60), new(60, 168)))
            {
                new Image("Skin/Plate"),
                Widgets.Words("Text", Box(900, 96).On(Left).At(114, 0), "[[waiting_title]]", Lettering.Heading.At(54), Align.Left),
                new Node("RemainingTime", Box(300, 132).At(210, 0)) { wait.RemainingTime },
                wait.CancelBtn,
            },
        };
    }

    /// <param name="ship">The player's, seen from behind.</param>
    static Node Sea(int ship)
    {
        var offing = new Vector3(0, 0, -6000);
        return new Node("Waiting")
        {
            Vista.Eye(new(offing + new Vector3(0, 22, -120), offing + new Vector3(0, 13, 40), 40)), ShipSkin.OwnShip(ship).Moored(offing + new Vector3(-34, 0, 2), 18),
            new Node("Lighthouse") { new Body("Scenery/Lighthouse") }.Moored(offing + new Vector3(190, 0, 420), 20),
        };
    }

    static Node Glass()
    {
        var glass = new SearchBeam
        {
            Beam = new Node("Beam", Inset(22, 22, 22, 22)) { new Image("Skin/GlassBeam") },
            Others = [.. _others.Select(_ => new Image("Skin/GlassShip"))],
        };
        return new Node("Glass", Area(1088, 158, 524, 524, Right))
        {
            glass, Widgets.Picture("Sea", Fill, "Skin/Glass"), glass.Beam,
            _others.Select((at, i) => new Node($"Other{i + 1}", Box(110, 110).At(at.X, at.Y)) { glass.Others[i] }).ToArray(),
            Widgets.Icon("Own", Box(92, 92), "garage"),
        };
    }
}
