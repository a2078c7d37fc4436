namespace Korvane;

/// <summary>Places and ships. Everybody but the player is there for his sake.</summary>
public abstract partial class SeaLesson
{
    const int FirstFoe = 10, Names = 3, WithTorpedoes = 1;

    /// <summary>Degrees to either side of the bow that count as straight ahead.</summary>
    const float Straight = 14;

    /// <summary>So near to a marker he has reached it.</summary>
    const float There = 25;

    /// <summary>Degrees a second by which the view turns to what is spoken of.</summary>
    const float Gaze = 40;

    /// <summary>Seconds without a shot.</summary>
    const float Idle = 4;

    /// <summary>Who has sailed so much farther from his goal than he was begins anew.</summary>
    const float Astray = 90;

    protected static void Put(ShipControl ship, Vector3 at, float heading) => ship.InitPos(at, Angles.Turned(heading));

    /// <summary>The player's ship, at rest, with the view over her bow.</summary>
    /// <param name="look">Degrees from there.</param>
    protected static void Put(Vector3 at, float heading, float look = 0)
    {
        Put(Own, at, heading);
        (Own.Moving, Own.MoveSpeed, Own.RotateSpeed) = (false, 0, 0);
        View.Heading = heading + look;
    }

    protected static float HeadingTo(Vector3 from, Vector3 to) => float.RadiansToDegrees(MathF.Atan2(to.X - from.X, to.Z - from.Z));

    /// <summary>Degrees that the player has to turn for it, to starboard when positive.</summary>
    protected static float Off(Vector3 goal) => Angles.Between(Own.Node.Heading, HeadingTo(Own.Node.Position, goal));

    /// <summary>Degrees from the middle of the view, to the right when positive.</summary>
    protected static float TurnTo(Vector3 place) => Angles.Between(View.Heading, HeadingTo(View.Position, place));

    /// <summary>In every frame: the view comes round to it.</summary>
    protected void LookAt(Vector3 place) => View.Turn(Math.Clamp(TurnTo(place), -Gaze * Time.Delta, Gaze * Time.Delta));

    protected static float Far(Vector3 goal) => Vector3.Distance(Own.Node.Position, goal);

    /// <summary>To a marker, with a word about whatever is missing on the way: the anchor, the course, more sail.</summary>
    /// <param name="words">About these three.</param>
    protected LessonStep SailTo(Vector3 goal, string task, (string Anchor, string Helm, string SpeedUp) words, float there = There)
    {
        var (from, heading, far) = (Own.Node.Position, HeadingTo(Own.Node.Position, goal), Far(goal));
        return new LessonStep
        {
            Task = task, Sails = true, Goal = () => goal, Use = [BattleControl.Anchor, BattleControl.Helm, BattleControl.SpeedUp, BattleControl.View],
            Next = () => !Own.Moving ? (BattleControl.Anchor, words.Anchor)
                : MathF.Abs(Off(goal)) > Straight ? (BattleControl.Helm, words.Helm)
                : Own.CurSpeedUpCd == 0 && Own.SpeedUpRemainingTime <= 0 ? (BattleControl.SpeedUp, words.SpeedUp)
                : null,
            Watch = () =>
            {
                if (Far(goal) > far + Astray) Put(from, heading);
            },
            Until = () => Far(goal) < there,
        };
    }

    /// <summary>The country whose flag the others fly.</summary>
    protected virtual string Abroad => GameData.MyPlayerInfo!.Region;

    /// <summary>Another ship. Her number is the player's too that the battle knows her by.</summary>
    /// <param name="ship">What she is; by the player's own ship if it does not matter.</param>
    protected ShipControl Bring(int id, Vector3 at, float heading, int ship = 0, bool needsTorpedoes = false)
    {
        var me = GameData.MyPlayerInfo!;
        if (ship == 0) ship = (id - FirstFoe + me.NowShip) % GameData.AllShips.Count + 1;
        while (needsTorpedoes && Config.ships.Of(ship).Type != WithTorpedoes) ship = ship % GameData.AllShips.Count + 1;
        var own = GameData.AllShips[ship];
        var foe = Battle.Join(new PVPPlayer
        {
            Id = id, Name = LanguagesTool.GetString($"guide_ship{(id - FirstFoe - 1) % Names + 1}"), Score = me.Score, Region = Abroad, Lv = me.Lv,
            ShipCfgId = ship, ShipLv = own.Lv, ShipGrade = own.Grade, TeamID = 2, PosIdx = 1, IsAI = true, CaptainCfgId = me.NowCaptain, CaptainLv = 1,
        });
        Put(foe, at, heading);
        return foe;
    }

    protected static bool IsSunk(int ship) => Battle.Ships[ship].Die;

    /// <summary>Where to turn the view for a ship: -1 left, 1 right, 0 when she is the target.</summary>
    protected static int SideOf(int ship)
    {
        var foe = Battle.Ships[ship].Node;
        return Own.TargetShip == foe ? 0 : TurnTo(foe.Position) < 0 ? -1 : 1;
    }

    /// <summary>Turning the view until she is the target.</summary>
    protected static LessonStep Find(int ship, string task) => new()
    {
        Task = task, Use = [BattleControl.View], Wipe = () => SideOf(ship), Until = () => Own.TargetShip == Battle.Ships[ship].Node,
    };

    /// <summary>For who has an enemy before his guns and doesn't fire.</summary>
    protected (BattleControl, string)? RemindOfGuns() =>
        Own.TargetShip.Exists() && Own.FirstMainCD == 0 && Time.Real - Own.LastAttack > Idle ? (BattleControl.Cannon, "[[guide1_10]]") : null;

    /// <summary>One torpedo fan from there at the player.</summary>
    protected static void Torpedo(ShipControl by) => by.FireTorpedo(by.GetSyncTorpedoFire(Own.Node.Position), 0);

    /// <summary>The stronghold as the enemy holds it, a moment before the end.</summary>
    protected static void OpenStronghold(Node place)
    {
        place.Active = true;
        var info = BattleInfo.Ins;
        (info.Team1Process, info.Team2Process, info.StrongholdProcess, info.StrongholdState, info.StrongholdIn) = (80, 90, 100, 2, 2);
        info.StrongholdPos = place.Position;
    }

    /// <summary>While the player is in the ring it becomes his, and then brings him the victory.</summary>
    protected void Capture(Stronghold place)
    {
        const float turning = 50, earning = 5;
        var info = BattleInfo.Ins;
        bool isIn = Far(place.Node.Position) < place.R;
        info.StrongholdIn = isIn ? 1 : 0;
        if (info.StrongholdState == 1)
        {
            _earned += earning * Time.Delta;
            info.Team1Process = Math.Min(100, 80 + (int)_earned);
        }
        else if (isIn)
        {
            info.StrongholdState = 0;
            info.StrongholdProcess = Math.Max(-100, info.StrongholdProcess - turning * Time.Delta);
            if (info.StrongholdProcess == -100) info.StrongholdState = 1;
        }
    }

    float _earned;

    /// <summary>Shows the way to it while it is far, and how it stands.</summary>
    protected static void ShowGoal(bool isShown)
    {
        if (BattleUI.Ins is not { } hud) return;
        foreach (var plate in hud.BaseUI.All<ModePlate>()) plate.Node.Active = isShown;
        foreach (var pointer in hud.ControlUIPanel.All<GoalPointer>()) pointer.Node.Active = isShown;
    }
}
