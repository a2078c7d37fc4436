namespace Korvane;

/// <summary>A small sea with a ship and an enemy on it, where a captain uses his skill. A camera of its own films it.</summary>
sealed class SkillScene : Component
{
    const float Overture = 0.9f, Flight = 0.8f, Lasts = 3.2f, Finale = 0.6f;
    const int OwnShip = 5, FoeShip = 3;

    /// <summary>Far from all that the menu shows, and from one another.</summary>
    static readonly Vector3 _away = new(-9000, 0, 0), _apart = new(-2000, 0, 0);

    static readonly Vector3 _ownPlace = new(-46, 0, -4), _foePlace = new(50, 0, 14);

    readonly Node _own = new Node("Own") { new Body(ShipResources.ShipPath(OwnShip)) { Team = Team.Own } }.Moored(_ownPlace, 62);
    readonly Node _foe = new Node("Foe") { new Body(ShipResources.ShipPath(FoeShip)) { Team = Team.Enemy } }.Moored(_foePlace, 118);

    public required int Captain { get; init; }

    /// <summary>Called when the film is over.</summary>
    public required Action Ended { get; init; }

    public Node Build(RenderTexture film)
    {
        var eye = new Node("Camera") { new Camera { FieldOfView = 34, Target = film, Weather = Weather.Of("HarbourDay") } };
        var view = View.Around(new(-2, 17, 4), 8, 16, 176);
        eye.LocalPosition = view.Eye;
        eye.LookAt(view.Target);
        return new Node("SkillScene") { this, eye, _own, _foe }.Moored(_away + Captain * _apart, 0);
    }

    protected override void OnStarted() => Run(Show());

    async Routine Show()
    {
        await Wait.Seconds(Overture);
        await UseSkill();
        await Wait.Seconds(Finale);
        Ended();
    }

    async Routine UseSkill()
    {
        switch (Captain)
        {
            case Captains.FireRing: await Last(Put(SkillModels.Flames(58), _own)); break;
            case Captains.Shield: await Last(Burn("ShieldCircle", _own, size: 0.85f)); break;
            case Captains.Wall: await Last(Put(new Node("Wall") { new Effect("Skills/ShieldFace") }, _own, ahead: 40)); break;
            case Captains.Ice: await Throw("IceBullet", $"FrozenMesh/FrozenMesh{FoeShip}"); break;
            case Captains.Healing: await Last(Burn("TreatmentFx", _own)); break;
            case Captains.Slowness: await Throw("SlowBullet", "SlowFx"); break;
            case Captains.Mines: await LayMine(); break;
            case Captains.ShockWave: await Roll(); break;
            case Captains.Invisibility: await Vanish(); break;
            case Captains.Frenzy: await Last(Burn("SkillKuangbao", _own)); break;
            case Captains.Turret: await FireTurret(); break;
            case Captains.Nova: await Shine(); break;
            case Captains.Shark: await SendShark(); break;
            case Captains.Seal: await Throw("SealBullet", "SealFx"); break;
            case Captains.CounterShield: await Last(Burn("CounterShield", _own)); break;
            default: await Last(Burn("BlessingFx", _own)); break;
        }
    }

    /// <param name="ahead">Towards the enemy.</param>
    Node Put(Node thing, Node at, float ahead = 0)
    {
        thing.LocalPosition = at.LocalPosition + ahead * Vector3.Normalize(_foePlace - _ownPlace);
        Node.Add(thing);
        thing.LookAt(at == _own ? _foe.Position : _own.Position);
        return thing;
    }

    Node Burn(string effect, Node at, float size = 1)
    {
        var thing = new Node("Skill") { new Effect("Skills/" + effect) { Size = size } };
        at.Add(thing);
        return thing;
    }

    static async Routine Last(Node thing)
    {
        await Wait.Seconds(Lasts);
        foreach (var effect in thing.All<Effect>()) effect.Finish();
    }

    void Blast(string effect, Node at) => Put(new Node("Blast") { new Effect(effect) { RemovesItself = true } }, at);

    async Routine Throw(string shell, string effect)
    {
        var thing = Put(new Node("Shell") { new Body("Skills/" + shell) }, _own);
        thing.Scale = 2;
        await Fly(thing, Flight, 30);
        thing.Destroy();
        await Last(Burn(effect, _foe));
    }

    /// <summary>To the enemy, in a bow.</summary>
    static Tween Fly(Node thing, float seconds, float height)
    {
        thing.LocalPosition = _ownPlace;
        return thing.Animate(seconds, () => part => thing.LocalPosition = Vector3.Lerp(_ownPlace, _foePlace, part) + new Vector3(0, 8 + 4 * height * part * (1 - part), 0)).Eased(Ease.Linear);
    }

    async Routine LayMine()
    {
        var mine = Put(new Node("Mine") { new Body("Skills/SkillMineBlue") }, _own, ahead: 58);
        mine.Scale = 2.2f;
        await _foe.MoveTo(mine.Position + new Vector3(14, 0, 0), 1.6f);
        Blast("Skills/SkillMineBomb", mine);
        mine.Destroy();
        await Wait.Seconds(1.4f);
    }

    async Routine Roll()
    {
        var wave = Put(new Node("Wave") { new Effect("Skills/ShockWave") { Rate = 0.7f } }, _own);
        wave.LocalScale = new(1, 1, 0.1f);
        await Wait.Seconds(0.7f);
        Blast("Particles/Hit", _foe);
        await Wait.Seconds(1.2f);
    }

    async Routine Vanish()
    {
        Blast("Particles/Invisible", _own);
        _own.Get<Body>().Cover = "Materials/Hidden";
        await Wait.Seconds(Lasts);
        _own.Get<Body>().Cover = null;
    }

    async Routine FireTurret()
    {
        var raft = Put(new Node("Turret") { new Body("Skills/SkillTurretBlue") }, _own, ahead: 46);
        raft.Scale = 1.8f;
        for (int shot = 0; shot < 3; shot++)
        {
            await Wait.Seconds(0.8f);
            Blast("Particles/MuzzleSmoke", raft);
            Blast("Particles/Hit", _foe);
        }
    }

    async Routine Shine()
    {
        Blast("Skills/Nova", _own);
        await Wait.Seconds(0.5f);
        Blast("Skills/NovaDamageFx", _foe);
        await Wait.Seconds(2);
    }

    async Routine SendShark()
    {
        var shark = Put(new Node("Shark") { new Effect("Skills/SkillShayu") { Size = 1.6f } }, _own);
        _ = shark.ScaleTo(2, 1.8f);
        await shark.MoveTo(_foe.Position, 1.8f).Eased(Ease.Linear);
        shark.Destroy();
        Blast("Skills/ShayuHitFx", _foe);
        await Wait.Seconds(1);
    }
}
