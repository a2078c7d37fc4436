namespace Korvane;

/// <summary>What captains' skills do to the ship, its own captain's and others'.</summary>
public sealed partial class ShipControl
{
    const float HullOfEffects = 41;     // metres; what lies around a ship was made for one of that length

    float _slow, _slowDur;

    float Bulk => Size.Z / HullOfEffects;

    /// <summary>A second one only renews the time of the first.</summary>
    public void SkillShieldCircle(float dur, float hp)
    {
        if (dur <= 0 || Die) return;
        if (Spsd.Exists()) Spsd.Dur = dur;
        else Spsd = ShipShieldCircle.Raise(this, dur, hp);
    }

    /// <inheritdoc cref="SkillShieldCircle"/>
    public void SkillCounterShield(float dur)
    {
        if (dur <= 0 || Die) return;
        if (Scsd.Exists())
        {
            Scsd.Dur = dur;
            return;
        }
        Scsd = new ShipCounterShield(this, dur);
        Node.Add(new Node("CounterShield") { Scsd, new Effect("Skills/CounterShield") { Team = Body.Team, Size = Bulk } });
    }

    /// <param name="showDelta">Seconds that a hit uncovers it.</param>
    public void SkillInvisible(float dur, float showDelta)
    {
        if (Die) return;
        (InvisibleDur, MShowDelta) = (Math.Max(0, dur), showDelta);
        HideShowDur = 0;
    }

    public void SkillKuangBao(float dur)
    {
        bool wasOn = KuangBaoDur > 0;
        KuangBaoDur = Math.Max(0, dur);
        if (!wasOn) ShowStatus("Skills/SkillKuangbao", float.PositiveInfinity, ship => ship.KuangBaoDur > 0);
    }

    /// <summary>Nearly stops it; it gets its speed back little by little.</summary>
    public void SkillSlow(float dur)
    {
        if (BeBlessingDur > 0) return;
        _slow = _slowDur = dur;
        ShowStatus("Skills/SlowFx", dur, ship => ship.BeBlessingDur <= 0, on: Bodys);
    }

    /// <summary>Frees it from all spells.</summary>
    public void BeBlessing(float dur)
    {
        if (dur <= 0 || Die) return;
        BattleFx.Play("BeBlessing", Node.Position);
        (BeSealDur, FrozenDur, _slow, BeBlessingDur) = (0, 0, 0, dur);
        ShowStatus("Skills/BlessingFx", dur, ship => ship.BeBlessingDur > 0);
    }

    public void JustShowTreatmentFx(float dur) => ShowStatus("Skills/TreatmentFx", dur);

    public void ShowSealed() => ShowStatus("Skills/SealFx", BeSealDur, ship => ship.BeSealDur > 0);

    /// <summary>Ice in the shape of this ship, which breaks at its end.</summary>
    public void ShowFrozen()
    {
        BattleFx.Play("IceBox", Node.Position);
        ShowStatus($"Skills/FrozenMesh/FrozenMesh{Rd.Id}", FrozenDur + 0.1f, ship => ship.FrozenDur > 0, Bodys, size: 1, ended: () =>
        {
            BattleFx.Play("IceBox", Node.Position);
            SkillModels.Place(new Node("FrozenBroken") { new Effect("Skills/FrozenMesh/FrozenBroken") { RemovesItself = true } }, Node.Position);
        });
    }

    /// <param name="lasts">Asked each frame; the ship's end ends it too.</param>
    /// <param name="on">What it clings to; otherwise it keeps level.</param>
    /// <param name="size">As it was made; otherwise it fits the ship.</param>
    public void ShowStatus(string effect, float dur, Func<ShipControl, bool>? lasts = null, Node? on = null, float? size = null, Action? ended = null)
    {
        if (App.IsBatchMode || Die) return;
        var shown = new StatusFx(this, dur, lasts);
        if (ended != null) shown.Ended += ended;
        (on ?? Node).Add(new Node("Status") { shown, new Effect(effect) { Team = Body.Team, Size = size ?? Bulk, Layer = Cameras } });
    }

    /// <summary>Leaves it only part of the way and the turn that it has just made.</summary>
    void Drag(Vector3 place, Quaternion turned, float dt)
    {
        if (_slow <= 0) return;
        _slow = Math.Max(0, _slow - dt);
        float share = 1 - _slow / _slowDur;
        Node.Position = Vector3.Lerp(place, Node.Position, share);
        Node.Rotation = Quaternion.Normalize(Quaternion.Lerp(turned, Node.Rotation, share));
    }

    /// <summary>Hides a ship that is invisible and not hurt just now.</summary>
    void Veil(float dt)
    {
        (InvisibleDur, HideShowDur) = (Math.Max(0, InvisibleDur - dt), Math.Max(0, HideShowDur - dt));
        bool isHidden = InvisibleDur > 0 && HideShowDur <= 0;
        if (isHidden == IsInvisible) return;
        IsInvisible = isHidden;
        if (App.IsBatchMode) return;
        Cover(!isHidden ? null : Body.Team == Team.Own ? "Materials/Outline" : "Materials/Hidden");
        SkillModels.Place(new Node("Veil") { new Effect("Particles/Invisible") { RemovesItself = true } }, Center);
    }

    /// <summary>All that is aboard goes with the ship. Friends see her outline; enemies see nothing, nor what burns or foams on her.</summary>
    void Cover(string? material)
    {
        foreach (var body in Node.All<Body>()) body.Cover = material;
        foreach (var effect in Node.All<Effect>()) effect.Layer = Cameras;
    }

    /// <summary>Those that show what happens on her: none where an enemy hides.</summary>
    uint Cameras => IsInvisible && Body.Team != Team.Own ? 0u : 1;
}
