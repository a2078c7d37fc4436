namespace Korvane;

/// <summary>Its guns and torpedoes. Both follow the player as long as nothing stands between.</summary>
public sealed partial class ShipBoss
{
    const float Round = 1, PointBlank = 200, Deck = 2;
    const int SizeOfGuns = 3;

    readonly HashSet<MainGun> _bearing = [];
    float[] _torpedoCds = [];
    float _mainCd;

    public required MainGun[] MainGuns { get; init; }

    async Routine IFight()
    {
        while (true)
        {
            await Wait.Seconds(Round);
            if (Die || TargetShip.Die || BattleInfo.Ins.GameOver) return;
            float distance = Vector3.Distance(Node.Position, TargetShip.Node.Position);
            if (distance > Rd.MainRange || IsHidden(distance)) continue;
            if (_mainCd == 0 && _bearing.Count > 0)
            {
                FireMain(float.Lerp(1, 0.5f, Math.Clamp((distance - PointBlank) / Rd.MainRange, 0, 1)));
                await Wait.Frame;
            }
            FireTorpedo();
        }
    }

    bool IsHidden(float distance) =>
        World.Collisions.Ray(Node.Position, TargetShip.Node.Position - Node.Position + new Vector3(0, Deck, 0), distance, Layers.Obstacle) != null;

    void Load(float dt)
    {
        foreach (var gun in MainGuns)
            if (gun.LockTarget(TargetShip.Node)) _bearing.Add(gun);
            else _bearing.Remove(gun);
        _mainCd = Math.Max(0, _mainCd - dt);
        for (int i = 0; i < _torpedoCds.Length; i++) _torpedoCds[i] = Math.Max(0, _torpedoCds[i] - dt);
    }

    /// <param name="focus">How closely the shells fall, 0 to 1.</param>
    void FireMain(float focus)
    {
        _mainCd = Rd.MainCd;
        Run(Salvo.Fire([.. _bearing], TargetShip, focus, Rd.MainCannonCnt, (gun, offset) =>
        {
            if (BattleInfo.Ins.GameOver) return false;
            var shell = GameObjectPool.GetObj("Cannons/Shot05", needWaitInit: true).Get<BossBullet>();
            shell.Init(gun.FirePosition.Position, Node, TargetShip, offset, Rd.MainSpeed, new(BulletDamage, null, Weapon.Guns));
            gun.Fire(withSmoke: true);
            BattleFx.Play(SoundMgr.ShipFire(SizeOfGuns), Node.Position, BattleFx.Flashes);
            return true;
        }));
    }

    /// <summary>From the first launcher that is loaded.</summary>
    void FireTorpedo()
    {
        int launcher = Array.IndexOf(_torpedoCds, 0);
        if (launcher < 0) return;
        _torpedoCds[launcher] = Rd.SubCd;
        BattleFx.Play("TorpedoFire", Node.Position);
        string template = Rd.SubBatch == 1 ? "Torpedo/boss_torpedo_red" : "Torpedo/boss_torpedo2_red";
        foreach (float place in TorpedoFan.Places(Rd.SubCnt))
            GameObjectPool.GetObj(template, needWaitInit: true).Get<BossTorpedo>().Init(Node, Node.Position, TargetShip.Node.Position,
                place * Rd.SubOffAngle, place * Rd.SubOffPos, Rd.SubSpeed, new(TorpedoDamage, null, Rd.SubBatch == 1 ? Weapon.Torpedo : Weapon.TwinTorpedo));
    }
}
