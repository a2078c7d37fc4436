using Control = Korvane.BattleControl;

namespace Korvane;

/// <summary>A lesson about one weapon: crossbow, ram or flame. Its first two rows have led here from the menu.</summary>
public sealed class GuideMgr2 : SeaLesson
{
    const int Nearest = 11, Second = 12, Third = 13, TargetShip = 9;
    const int Crossbow = 1, Ram = 2, Flame = 3;

    /// <summary>So much nearer than the weapon reaches, in metres.</summary>
    const int Reserve = 15;

    /// <summary>Bolts that sink a target: one fewer than make the crossbow too hot.</summary>
    const int Bolts = 13;

    static readonly Vector3 _start = new(-200, 0, -200);

    readonly int _weapon = Math.Clamp(GameData.GuideBattleMode, Crossbow, Flame);

    protected override bool IsFirst => false;
    protected override int Type => _weapon switch { Ram => 13, Flame => 17, _ => 12 };
    protected override int First => 2;
    protected override int Reported => 1100 + 100 * _weapon;

    public override int? Damage(Weapon kind, ShipControl by, ShipControl target) =>
        by.IsMine && kind == Weapon.Crossbow ? target.MaxHP / Bolts + 1 : null;

    public override void OnHit(Weapon kind, ShipControl by, ShipControl target)
    {
        if (target.Die) target.Node.Find("Mark")?.Destroy();
    }

    protected override void SetOut()
    {
        ShowGoal(false);
        Put(_start, heading: 0);
        float far = _weapon switch { Ram => 100, Flame => 400, _ => 350 };
        var ahead = _start + new Vector3(0, 0, far);
        if (_weapon == Flame) Target(Third, ahead - new Vector3(10, 0, 0));
        Target(Nearest, _weapon == Flame ? ahead + new Vector3(10, 0, 0) : ahead);
    }

    protected override LessonStep? Make(int step)
    {
        string words = $"[[guide{Type}_{step}]]";
        // The ram needs no step to get near enough.
        int what = _weapon == Ram && step > 3 ? step + 1 : step;
        switch (what)
        {
            case 4:
                return new()
                {
                    Sails = true, Use = [Control.Anchor], Next = () => Own.Moving ? null : (Control.Anchor, words),
                    Until = () => Far(Battle.Ships[Nearest].Node.Position) <= Own.Rd.SubRange - Reserve,
                };
            case 5: return IsSunk(Nearest) ? null : Attack(Nearest, "", words);
            case 7:
                var (ahead, aside) = _weapon switch { Ram => (120, 80), Flame => (280, 320), _ => (200, 180) };
                Target(Second, Own.Node.Position + Own.Node.Forward * ahead + Own.Node.Right * aside);
                return Say(words);
            case 8: return Attack(Second, words, _weapon == Ram ? "[[guide13_4]]" : $"[[guide{Type}_5]]");
            default: return Say(words);
        }
    }

    void Target(int id, Vector3 at)
    {
        var ship = Bring(id, at, Own.Node.Heading, TargetShip);
        var mark = new Node("Mark") { new SeaMark(Pattern.Ring) { Size = new(60, 60), Color = Palette.Gold } };
        ship.Node.Add(mark);
    }

    /// <summary>The first target lies straight ahead; for the second one he does everything himself.</summary>
    LessonStep Attack(int foe, string task, string words)
    {
        var target = Battle.Ships[foe].Node;
        var (from, heading) = (Own.Node.Position, Own.Node.Heading);
        var weapon = _weapon == Ram ? Control.SpeedUp : Control.SubWeapon;
        bool isFree = task != "";
        return new()
        {
            Task = task, Goal = () => target.Position, Sails = isFree || _weapon == Ram, Use = isFree ? [Control.Anchor, Control.Helm, weapon, Control.View] : _weapon == Ram ? [Control.Anchor, weapon] : [weapon, Control.View],
            Wipe = SideToLook,
            Next = () => SideToLook() == 0 ? Advise(target.Position, weapon, words, isFree) : null,      // one thing at a time
            Watch = () =>
            {
                // Past her, or far out at sea: once more from the beginning.
                bool isPast = _weapon == Ram && !isFree && MathF.Abs(Off(target.Position)) > 90 && Far(target.Position) > 50;
                if (isPast || Far(target.Position) > 600) Put(from, isFree ? HeadingTo(from, target.Position) : heading);
            },
            Until = () => IsSunk(foe),
        };

        int SideToLook() => _weapon == Ram || Far(target.Position) > Own.Rd.SubRange || IsBeside(foe) ? 0 : SideOf(foe);
    }

    /// <summary>The first two targets of the flame burn together, whichever he aims at.</summary>
    bool IsBeside(int foe) => _weapon == Flame && foe == Nearest && Own.TargetShip == Battle.Ships[Third].Node;

    /// <summary>Under way, towards her, near enough, now.</summary>
    (BattleControl, string)? Advise(Vector3 target, BattleControl weapon, string words, bool isFree)
    {
        if (_weapon == Ram) return isFree && MathF.Abs(Off(target)) > 12 ? (Control.Helm, "[[guide1_4]]") : Own.CurSpeedUpCd == 0 ? (weapon, words) : null;
        if (_weapon == Flame ? Own.SGLocked : Own.NJLocked) return (_weapon == Flame ? Own.CurSGCD == 0 : !Own.NJTooHot) ? (weapon, words) : null;
        // Too far away, or the weapon does not reach over to that side.
        if (!isFree) return null;
        return MathF.Abs(Off(target)) > 12 ? (Control.Helm, "[[guide1_4]]") : Own.Moving ? null : (Control.Anchor, "[[guide1_3]]");
    }
}
