using Control = Korvane.BattleControl;

namespace Korvane;

/// <summary>The first battle in its second form: one control after the other appears, and guns are fired from the side.</summary>
public sealed class GuideMgr3 : SeaLesson
{
    const int FirstMate = 1;
    const int Broadside = 12, Left = 14, Right = 15, Hunter = 16, Guard = 17;

    /// <summary>Degrees off the bow from which on all guns bear.</summary>
    const float Abeam = 70;

    /// <summary>Degrees that the view looks past the hunter.</summary>
    const float Aside = 32;

    static readonly Vector3 _start = new(0, 0, -200), _first = new(0, 0, -30), _second = new(160, 0, 30), _secondStart = new(-220, 0, -160);

    bool _hasHit, _hasLookedRight, _hasLookedLeft;

    public required Node Marker { get; init; }
    public required Stronghold Stronghold { get; init; }

    /// <summary>The way to the next place.</summary>
    public required GuideLine MoveLine { get; init; }

    /// <summary>Shows to which sides the guns fire.</summary>
    public required Node MainGunExtend { get; init; }

    public override bool ShowsUnderWay => Is(NewGuideStep.UseAnchor);
    public override float Pace => Is(NewGuideStep.RotateShip) ? 0.1f : 1;
    public override float? MainGunCD => 1;
    public override float? SubGunCD => 1;
    public override float? SpeedUpCd => 5;
    public override bool HoldsTorpedoes => Is(NewGuideStep.ReceiveCaptain) || Is(NewGuideStep.UseShield);
    public override bool ClearsTorpedoes => Is(NewGuideStep.UseShieldComplete);

    /// <summary>Sir Bodo comes to help when he is needed.</summary>
    protected override int Teacher => GetStep < (int)NewGuideStep.ReceiveCaptain ? FirstMate : Talk.Bodo;

    /// <summary>They belong to nobody.</summary>
    protected override string Abroad => "";

    protected override int Type => 2000;
    protected override int Reported => 2000;

    public override int? Damage(Weapon kind, ShipControl by, ShipControl target) => !by.IsMine ? null
        : kind == Weapon.Torpedo && GetStep >= (int)NewGuideStep.YuLei1 ? target.CurHP
        : kind == Weapon.Guns && GetStep >= (int)NewGuideStep.CounterAttack ? target.CurHP < target.MaxHP / 10 ? target.CurHP : target.CurHP / 2
        : null;

    public override void OnHit(Weapon kind, ShipControl by, ShipControl target) => _hasHit |= by.IsMine && kind == Weapon.Guns;

    protected override void SetOut()
    {
        ShowGoal(false);
        Put(_start, HeadingTo(_start, _first));
    }

    protected override LessonStep? Make(int step)
    {
        MoveLine.Node.Active = MainGunExtend.Active = Marker.Active = false;
        switch ((NewGuideStep)step)
        {
            case NewGuideStep.Welcom: return Tell(1);
            case NewGuideStep.Welcom2: return Tell(2);
            case NewGuideStep.Move1:
                Mark(_first);
                return new() { Task = Tip(1), Sails = true, Use = [Control.Anchor], Next = () => (Control.Anchor, "[[new_guide_bubble_1]]"), Until = () => Own.Moving };
            case NewGuideStep.SpeedUp: return Ahead(_first, Tip(1));
            case NewGuideStep.UseAnchor:
                return new() { Sails = true, Use = [Control.Anchor], Next = () => (Control.Anchor, "[[guide1_6]]"), Until = () => HasUsed(Control.Anchor) };
            case NewGuideStep.Move1Complete: return Tell(3);
            case NewGuideStep.Move2:
                Mark(_second);
                return Turn(Tip(3), _first, () => MathF.Abs(Off(_second)) < 5) with { Goal = () => _second };
            case NewGuideStep.DragScreen:
                Own.Node.Heading = HeadingTo(Own.Node.Position, _second);
                var sailing = Ahead(_second, Tip(17));
                return sailing with { Use = [Control.SpeedUp, Control.View], Wipe = LookAround, Next = () => LookAround() == 0 ? sailing.Next!() : null };
            case NewGuideStep.Move2Complete:
                Put(_start, heading: 0);
                return null;
            case NewGuideStep.MainFireTalk1:
                Put(_start, heading: 0);
                Bring(Broadside, _start + new Vector3(0, 0, 170), heading: 90);
                return Tell(8);
            case NewGuideStep.MainFireTalk2: return Tell(9);
            case NewGuideStep.RotateShipToLock: return ShowSide(Broadside, _start);
            case NewGuideStep.RotateShipToLockComplete: return Tell(10);
            case NewGuideStep.Fire2:
                _hasHit = false;
                bool isLast = NextRow == (int)NewGuideStep.YuLei2Complete;
                return new() { Use = [Control.Cannon], Watch = () => Aim(Broadside), Next = () => (Control.Cannon, Tip(7)), Until = () => _hasHit && !isLast || IsSunk(Broadside) };
            case NewGuideStep.Fire2Complete: return Tell(11);
            case NewGuideStep.YuLei1:
                return IsSunk(Broadside) ? null : new() { Use = [Control.SubWeapon], Watch = () => Aim(Broadside), Next = () => AskForTorpedo(Tip(8)), Until = () => IsSunk(Broadside) };
            case NewGuideStep.WaitForYuLei1Compelete: return Pause(0.8f);
            case NewGuideStep.YuLei1Complete: return Tell(12);
            case NewGuideStep.YuLeiTalk: return Tell(13);
            case NewGuideStep.YuLei2:
                Put(_start, heading: 0);
                Bring(Left, _start + new Vector3(-32, 0, 160), heading: 90);
                Bring(Right, _start + new Vector3(32, 0, 175), heading: 90);
                return new()
                {
                    Use = [Control.SubWeapon, Control.View], Wipe = () => Own.TargetShip.Exists() ? 0 : SideOf(IsSunk(Left) ? Right : Left),
                    Next = () => AskForTorpedo(Tip(9)), Until = () => IsSunk(Left) && IsSunk(Right),
                };
            case NewGuideStep.YuLei2Complete: return Tell(14);
            case NewGuideStep.FindTargetShip:
                Put(_start, heading: 0);
                Bring(Hunter, _start + new Vector3(-92, 0, -76), heading: -45, needsTorpedoes: true);      // out of sight
                return Find(Hunter, Tip(10));
            case NewGuideStep.WaitTorpedo:
                View.Heading = HeadingTo(Own.Node.Position, Battle.Ships[Hunter].Node.Position) + Aside;      // else his own ship hides what is coming
                Torpedo(Battle.Ships[Hunter]);
                return Pause(0.8f);
            case NewGuideStep.ReceiveCaptain: return Tell(15);
            case NewGuideStep.UseShield: return new() { Use = [Control.Skill], Next = () => (Control.Skill, Tip(11)), Until = () => HasUsed(Control.Skill) };
            case NewGuideStep.WaitTorpedoHit: return Pause(1);
            case NewGuideStep.UseShieldComplete: return Tell(16) with { Watch = () => LookAt(Battle.Ships[Hunter].Node.Position) };
            case NewGuideStep.ShieldTalk: return Tell(17);
            case NewGuideStep.CounterAttack: return Sink(Hunter, Tip(12));
            case NewGuideStep.CounterAttackComplete: return Tell(18);
            case NewGuideStep.FindTreasure:
                Stronghold.Node.Active = true;
                Put(_secondStart, HeadingTo(_secondStart, Goal));
                return Tell(19);
            case NewGuideStep.MoveToTreasure: return Ahead(Goal, Tip(13), there: 260) with { Use = [Control.Anchor, Control.SpeedUp] };
            case NewGuideStep.FindShipInTreasure:
                OpenStronghold(Stronghold.Node);
                ShowGoal(true);
                Bring(Guard, Vector3.Lerp(Goal, Own.Node.Position, 0.33f), HeadingTo(Goal, Own.Node.Position) + 90);
                return Tell(20);
            case NewGuideStep.RotateShip: return ShowSide(Guard, Own.Node.Position);
            case NewGuideStep.AttackShipInTreasure: return Sink(Guard, Tip(14));
            case NewGuideStep.AttackShipInTreasureComplete: return Tell(21);
            case NewGuideStep.ContinueMoveToTreasure:
                Lay(Goal);
                return SailTo(Goal, Tip(15), ("[[new_guide_bubble_1]]", "[[guide1_4]]", "[[new_guide_bubble_3]]"), Stronghold.R * 0.8f) with { Use = [Control.Anchor, Control.Helm, Control.SpeedUp] };
            case NewGuideStep.ContinueMoveToTreasureComplete: return Tell(22);
            case NewGuideStep.WaitProgress:
                return new() { Task = Tip(16), Show = [], Watch = () => Capture(Stronghold), Until = () => BattleInfo.Ins.Team1Process >= 100 };
            case NewGuideStep.ProgressComplete: return Tell(24);
            case NewGuideStep.WaitProgressComplete: return Tell(23);
            default: return null;
        }
    }

    Vector3 Goal => Stronghold.Node.Position;

    bool Is(NewGuideStep step) => GetStep == (int)step;

    static string Tip(int number) => $"[[new_guide_tips_{number}]]";

    static LessonStep Tell(int number) => Say($"[[new_guide_text_{number}]]") with { Show = [] };

    void Mark(Vector3 place)
    {
        (Marker.Active, Marker.Position) = (true, place);
        Lay(place);
    }

    void Lay(Vector3 to)
    {
        MoveLine.Node.Active = true;
        MoveLine.To = to;
    }

    /// <summary>Straight on: she needs nobody at the helm, and stops for nobody.</summary>
    LessonStep Ahead(Vector3 goal, string task, float there = 25)
    {
        Mark(goal);
        Marker.Active = there <= 25;
        Own.Node.Heading = HeadingTo(Own.Node.Position, goal);
        return new()
        {
            Task = task, Sails = true, Use = [Control.SpeedUp], Next = () => !Own.Moving ? (Control.Anchor, "[[new_guide_bubble_1]]") : Own.CurSpeedUpCd == 0 ? (Control.SpeedUp, "[[new_guide_bubble_3]]") : null,
            Watch = () =>
            {
                Own.RotateSpeed = 0;
                if (Passed > 3 && !Own.Moving) Own.Moving = true;
            },
            Until = () =>
            {
                if (Far(goal) > there) return false;
                (Own.Moving, Own.MoveSpeed) = (false, 0);
                return true;
            },
        };
    }

    /// <summary>The helm alone, until she lies as she is to lie. Who goes far away begins anew.</summary>
    LessonStep Turn(string task, Vector3 from, Func<bool> isDone) => new()
    {
        Task = task, Sails = true, Use = [Control.Helm], Next = () => Own.RotateSpeed == 0 ? (Control.Helm, "[[guide1_4]]") : null,
        Watch = () =>
        {
            if (Far(from) > 140) Put(from, Own.Node.Heading);
        },
        Until = () =>
        {
            if (!isDone()) return false;
            Own.RotateSpeed = 0;
            return true;
        },
    };

    LessonStep ShowSide(int foe, Vector3 from)
    {
        MainGunExtend.Active = true;
        var turn = Turn(Tip(6), from, () => Own.CanFireMain(Battle.Ships[foe].Node) && MathF.Abs(Off(Battle.Ships[foe].Node.Position)) > Abeam);
        return turn with
        {
            Watch = () =>
            {
                turn.Watch!();
                Aim(foe);
            },
        };
    }

    LessonStep Sink(int foe, string words) => new()
    {
        Task = words, Use = [Control.Cannon, Control.SubWeapon, Control.View], Wipe = () => SideOf(foe), Next = RemindOfGuns, Until = () => IsSunk(foe),
    };

    static void Aim(int foe) => Own.ChangeTargetShip(Battle.Ships[foe].Node);

    /// <summary>To the right, and back over the bow to the left.</summary>
    int LookAround()
    {
        float side = Angles.Between(Own.Node.Heading, View.Heading);
        _hasLookedRight |= side > 20;
        _hasLookedLeft |= _hasLookedRight && side < 0;
        return !_hasLookedRight ? 1 : !_hasLookedLeft ? -1 : 0;
    }
}
