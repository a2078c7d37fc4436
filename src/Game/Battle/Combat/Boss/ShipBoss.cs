namespace Korvane;

/// <summary>The clan's boss, with what the main server and the boss's table give it for this attack.</summary>
public sealed class ShipBoss : Component, ISingle<ShipBoss>, ICenter, IHitTaker
{
    public static ShipBoss? Ins => ISingle<ShipBoss>.Ins;

    public required Collider Hull { get; init; }
    public required Vector3 Size { get; init; }

    public Vector3 Center => Hull.Node.Position;

    /// <summary>Above it, where numbers hang.</summary>
    public required Node ShipTopPoint { get; init; }

    public bool Die => HP < 1;

    public int MaxHP { get; private set; }
    public int HP { get; private set; }

    /// <summary>How it sails and fires.</summary>
    public Config.boss_config.Types.Record Rd { get; private set; } = null!;

    public int BulletDamage { get; private set; }
    public int TorpedoDamage { get; private set; }

    /// <summary>Whom it fights.</summary>
    public ShipControl TargetShip { get; private set; } = null!;

    /// <summary>Before it enters the world.</summary>
    public void Init(Config.boss_config.Types.Record row, ShipControl target)
    {
        (Rd, TargetShip) = (row, target);
        (MaxHP, HP) = (GameData.BossMaxHP, GameData.BossCurHP);
        (BulletDamage, TorpedoDamage) = (GameData.BossCannonDamage, GameData.BossTorpedoDamage);
        Node.LookAt(target.Node.Position);
    }

    /// <summary>All damage counts for the clan, even what goes beyond the last hit point.</summary>
    public void BeShoot(LocalHit hit)
    {
        if (Die) return;
        if (hit.By == TargetShip)
        {
            BattleUI.Ins?.AddDamage(hit.Kind, hit.Damage);
            BattleUI.Ins?.ShowBossHitedTips(hit.Damage, hit.IsCrit);
        }
        var battle = BattleInfo.Ins;
        if (!battle.GameOver) battle.Damage2Boss += hit.Damage;
        HP -= hit.Damage;
        if (Die) battle.GameOver = true;
    }
}
