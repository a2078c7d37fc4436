namespace Korvane;

/// <summary>Hangs over what the battle is about, or points to it from the screen's edge.</summary>
public abstract class GoalPointer : Component
{
    const float Sides = 100, Foot = 200, Head = 150;      // kept free, in units of the canvas
    const float Clear = 160, Soft = 60;     // from the own ship and the marked one: nearer it is gone, and it comes back by degrees

    /// <summary>Points down at the thing, or towards it.</summary>
    public required Node ArrImage { get; init; }

    /// <summary>Its opacity over the goal: ships fight behind it.</summary>
    protected virtual float OverGoal => 0.6f;

    /// <summary>In every frame of the battle: tells how the goal stands, and points at it.</summary>
    protected abstract void Show();

    protected override void OnLateFrame()
    {
        if (BattleInfo.Ins.GameOver) Node.Active = false;
        else Show();
    }

    /// <summary>On a rhombus around the upper middle, clear of helm and weapons in the corners, when the goal is out of sight.</summary>
    protected void PointAt(Vector3 goal, float lift)
    {
        if (World.Seen.Camera is not { } camera || CanvasUI.Ins is not { } canvas) return;
        var (screen, seen) = (World.Screen.Size, camera.ToScreen(goal));
        // What lies behind appears upside down.
        var at = seen.Z > 0 ? new Vector2(seen.X, seen.Y) : screen - new Vector2(seen.X, seen.Y);
        bool isInSight = seen.Z > 0 && at.X > 0 && at.Y > 0 && at.X < screen.X && at.Y < screen.Y;
        if (isInSight)
        {
            Node.Position = new(at.X, at.Y + canvas.UI2ScreenWidth(lift), 0);
            Get<Group>().Alpha = OverGoal * Math.Min(Away(PVPMgr.Ins.MyShipControl.Node), Away(TargetUI.MarkedShip));
            ArrImage.Roll = 0;
            return;
        }
        Get<Group>().Alpha = 1;
        var middle = new Vector2(screen.X / 2, screen.Y * 3 / 4);
        var way = Vector2.Normalize(at - middle);
        var (a, b) = (middle.X - canvas.UI2ScreenWidth(Sides), middle.Y - canvas.UI2ScreenWidth(Foot));
        at = middle + way / (Math.Abs(way.X) / a + Math.Abs(way.Y) / b);
        Node.Position = new(at.X, Math.Min(at.Y, screen.Y - canvas.UI2ScreenWidth(Head)), 0);
        ArrImage.Roll = float.RadiansToDegrees(MathF.Atan2(way.X, -way.Y));
    }

    /// <summary>0 on a ship that the player must see, 1 clear of her.</summary>
    float Away(Node? ship)
    {
        if (ship == null) return 1;
        var at = TargetUI.Spot(ship, World.Seen.Camera!) with { Z = 0 };
        return Math.Clamp((Vector3.Distance(at, Node.Position) / CanvasUI.Ins!.UI2ScreenWidth(1) - Clear) / Soft, 0, 1);
    }
}
