using Control = Korvane.BattleControl;

namespace Korvane;

/// <summary>The first battle of all: to sail, to look around, to fire, and what a captain and a stronghold are good for.</summary>
public sealed class GuideMgr : SeaLesson
{
    const int Gunner = 11, Rival = 12, Guard = 13, Pipaluk = 4;

    /// <summary>Both ships sail around the middle of the sea: the rival within, the player outside. Degrees a second, and metres.</summary>
    const float Rounds = -1.125f, Inner = 300, Outer = 400;

    /// <summary>Degrees that the rival is ahead, so that one has to aim.</summary>
    const float Lead = -7;

    /// <summary>Seconds until the first shells have hit.</summary>
    const float Broadside = 1.8f;

    /// <summary>So long a torpedo needs from one to the other.</summary>
    const float Flight = 100 / 60f;

    static readonly Vector3 _start = new(-200, 0, -200), _buoy = new(-90, 0, -40), _beforeStronghold = new(100, 0, 0);

    float _round = 180;
    bool _wasHit;
    AimPath? _lane;

    /// <summary>Where the marker floats.</summary>
    public required Node Marker { get; init; }

    public required Stronghold Stronghold { get; init; }

    public override bool ShowsUnderWay => Is(GuideStep.UseAnchor);
    public override float Pace => Is(GuideStep.UseAnchor) ? 0.3f : 1;
    public override float? SubGunCD => Is(GuideStep.UseTorpedo2) ? 2 : null;
    public override bool HoldsTorpedoes => Is(GuideStep.UseSkill);
    public override bool ClearsTorpedoes => Is(GuideStep.ToKill1Prompt) || Is(GuideStep.FoundShip);

    protected override int Type => 1;
    protected override int Reported => 100;

    public override bool AllowsDrag(BattleControl control) => base.AllowsDrag(control) && !Is(GuideStep.UseTorpedo);

    /// <summary>The first torpedoes of his life sink whoever they hit, and then one well aimed fan. The guard at the end does not hold out for long either.</summary>
    public override int? Damage(Weapon kind, ShipControl by, ShipControl target) => !by.IsMine ? null
        : kind == Weapon.Guns && target.Info.Id == Guard ? target.MaxHP / 16 + 1
        : kind != Weapon.Torpedo ? null
        : Is(GuideStep.UseTorpedo) ? target.CurHP
        : Is(GuideStep.UseTorpedo2) ? target.MaxHP / 3 + 1
        : null;

    public override void OnHit(Weapon kind, ShipControl by, ShipControl target) => _wasHit |= target.IsMine;

    public override void OnMissedPath()
    {
        if (_lane.Exists()) Run(Flash(_lane.Node.Get("Lane").Get<SeaMark>()));
    }

    protected override void SetOut()
    {
        Marker.Position = _buoy;
        ShowGoal(false);
        Put(_start, HeadingTo(_start, _buoy));
    }

    protected override LessonStep? Make(int step)
    {
        string words = $"[[guide1_{step}]]";
        switch ((GuideStep)step)
        {
            case GuideStep.Move: return Sail() with { Use = [Control.Anchor], Next = () => (Control.Anchor, words), Until = () => Own.Moving };
            case GuideStep.ToDrive:
                var sailing = Sail();
                return sailing with { Next = () => !Own.Moving ? (Control.Anchor, "[[guide1_3]]") : (Control.Helm, words), Until = () => HasUsed(Control.Helm) || sailing.Until!() };
            case GuideStep.SpeedUp: return Sail();
            case GuideStep.UseAnchor:
                Marker.Active = false;
                return new() { Sails = true, Use = [Control.Anchor], Next = () => (Control.Anchor, words), Until = () => HasUsed(Control.Anchor) };
            case GuideStep.AutoMove:
                Put(_buoy, heading: 0);
                return Say(words);
            case GuideStep.FoundRight:
                Bring(Gunner, Own.Node.Position + new Vector3(90, 0, 70), heading: 0);
                return Say(words);
            case GuideStep.ToRight: return Find(Gunner, words);
            case GuideStep.ToFire: return IsSunk(Gunner) ? null : new() { Use = [Control.Cannon], Next = () => (Control.Cannon, words), Until = () => HasUsed(Control.Cannon) };
            // First he sees what his guns have done.
            case GuideStep.UseTorpedo: return IsSunk(Gunner) ? null : new() { Use = [Control.SubWeapon], Next = () => Time.Real - Own.LastAttack < Broadside ? null : AskForTorpedo(words), Until = () => IsSunk(Gunner) };
            case GuideStep.GoodKill:
                _wasHit = false;
                Run(Shoot(Bring(Rival, Own.Node.Position + new Vector3(-120, 0, 0), heading: 0, needsTorpedoes: true), WaitTime));
                return Say(words) with { Until = () => _wasHit || Passed > 15 };
            case GuideStep.ToLeft: return Find(Rival, words);
            case GuideStep.WaitTorpedo:
                Torpedo(Battle.Ships[Rival]);
                return Pause(WaitTime);
            case GuideStep.UseSkill: return new() { Use = [Control.Skill], Next = () => (Control.Skill, words), Until = () => HasUsed(Control.Skill) };
            case GuideStep.WaitTorpedo2: return Pause(WaitTime);
            case GuideStep.ToKill1Prompt:
                GoRound();
                return Say(words) with { Watch = GoRound };
            case GuideStep.UseTorpedo2:
                if (IsSunk(Rival)) return null;
                LayLane();
                // At the top the words don't cover the lane.
                return new() { Task = words, Use = [Control.SubWeapon], Next = () => AskForTorpedo(""), Watch = GoRound, Until = () => IsSunk(Rival) };
            case GuideStep.WaitUseTorpedo2:
                if (_lane.Exists()) _lane.Node.Destroy();
                return Say(words) with { Watch = GoRound };
            case GuideStep.ToKill1:
                return IsSunk(Rival) ? null : new() { Task = words, Use = [Control.Cannon, Control.SubWeapon, Control.Skill], Next = RemindOfGuns, Watch = GoRound, Until = () => IsSunk(Rival) };
            case GuideStep.FoundShip:
                Put(_beforeStronghold, heading: 0, look: -90);
                OpenStronghold(Stronghold.Node);
                ShowGoal(true);
                Bring(Guard, Stronghold.Node.Position, heading: 0);
                return Say(words);
            case GuideStep.NewCaptainTalkRules:
                Own.Board(Pipaluk);
                NodeOf(Control.Skill).Get<SkillBtn>().Ico.Sprite = ShipResources.GetCaptainSkillSprById(Pipaluk);
                return Say(words, Pipaluk);
            case GuideStep.NewCaptainTalk2: return Say(words, Pipaluk);
            case GuideStep.UseSkill2:
                if (IsSunk(Guard)) return null;
                Battle.Ships[Guard].Node.Add(new AIController());
                return AtStronghold(words) with { Task = "", Next = () => Own.TargetShip.Exists() ? (Control.Skill, words) : null, Until = () => HasUsed(Control.Skill) || IsSunk(Guard) };
            case GuideStep.ToKill2: return IsSunk(Guard) ? null : AtStronghold(words) with { Until = () => IsSunk(Guard) };
            case GuideStep.WaitProgress:
                return AtStronghold(words) with { Wipe = null, Next = HoldOn, Until = () => BattleInfo.Ins.Team1Process >= 100 };
            default: return Say(words);
        }
    }

    bool Is(GuideStep step) => GetStep == (int)step;

    LessonStep Sail() => SailTo(_buoy, "[[new_guide_tips_1]]", ("[[guide1_3]]", "[[guide1_4]]", "[[guide1_5]]"));

    /// <summary>All weapons and the whole sea. Who leaves it behind is brought back.</summary>
    LessonStep AtStronghold(string words) => new()
    {
        Task = words, Speaker = Pipaluk, Sails = true, Goal = () => Stronghold.Node.Position, Next = RemindOfGuns, Use = Enum.GetValues<BattleControl>(), Wipe = () => IsSunk(Guard) ? 0 : SideOf(Guard),
        Watch = () =>
        {
            if (Far(Stronghold.Node.Position) > 420) Put(_beforeStronghold, heading: 0, look: -90);
            if (IsSunk(Guard)) Capture(Stronghold);
        },
    };

    (BattleControl, string)? HoldOn() => Far(Stronghold.Node.Position) < Stronghold.R ? Own.Moving ? (Control.Anchor, "[[guide1_6]]") : null
        : !Own.Moving ? (Control.Anchor, "[[guide1_3]]")
        : MathF.Abs(Off(Stronghold.Node.Position)) > 30 ? (Control.Helm, "[[guide1_4]]")
        : null;

    /// <summary>The rival fires until she hits: the player is to learn that she is there.</summary>
    async Routine Shoot(ShipControl rival, float after)
    {
        await Wait.Seconds(after);
        while (!_wasHit && Is(GuideStep.GoodKill))
        {
            rival.ClearMainSubCd();
            rival.ChangeTargetShip(Own.Node);
            rival.FireMain(rival.GetSyncMainFire(), 0);
            await Wait.Seconds(4);
        }
    }

    void GoRound()
    {
        _round += Rounds * Time.Delta;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(_round));
        var away = new Vector3(sin, 0, cos);
        Put(Own, away * Outer, _round - 90);
        if (!IsSunk(Rival)) Put(Battle.Ships[Rival], RivalAt(0), _round + Lead - 90);
        View.Heading = _round + 180;
    }

    Vector3 RivalAt(float seconds)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(_round + Lead + Rounds * seconds));
        return new Vector3(sin, 0, cos) * Inner;
    }

    /// <summary>Where the torpedoes have to run: to where the rival will be by then.</summary>
    void LayLane()
    {
        var button = NodeOf(Control.SubWeapon).Find<TorpedoBtn>();
        if (button == null) return;
        _lane = new AimPath();
        var lane = new Node("Lane") { new SeaMark(Pattern.Arrows) { Size = new(30, 120), Color = Palette.Confirm.Lighter(0.35f) } };
        lane.LocalPosition = new(0, 0, 75);
        Own.Node.Add(new Node("Prompt") { _lane, lane });
        _lane.Node.LookAt(RivalAt(Flight));
        button.PromptPath = _lane;
    }

    static async Routine Flash(SeaMark lane)
    {
        var usual = lane.Color;
        for (int i = 0; i < 3; i++)
        {
            lane.Color = Palette.Enemy;
            await Wait.Seconds(0.2f);
            lane.Color = usual;
            await Wait.Seconds(0.2f);
        }
    }
}
