namespace Korvane;

/// <summary>
/// The clan's boss, with what the main server and the boss's table give it for this attack. It follows the player and fights him; how
/// stands in the files beside.
/// </summary>
public sealed partial class ShipBoss : Component, ISingle<ShipBoss>, ICenter, IHitTaker, ITouch
{
    Playing? _burnSound;

    public static ShipBoss? Ins => ISingle<ShipBoss>.Ins;

    public required Collider Hull { get; init; }
    public required Vector3 Size { get; init; }

    public Vector3 Center => Hull.Node.Position;

    /// <summary>Above it, where numbers hang.</summary>
    public required Node ShipTopPoint { get; init; }

    /// <summary>All that is seen of it.</summary>
    public required Node Bodys { get; init; }

    /// <summary>Burns while it is badly hurt.</summary>
    public required Node FireFx { get; init; }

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
        _torpedoCds = new float[Rd.SubBatch];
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
        foreach (var gun in MainGuns) gun.BeShoot();
        Shudder();
        ShowState();
        if (!Die) return;
        battle.GameOver = true;
        Run(IWreck());
    }

    public void OnTouch(Collider other)
    {
        if (other.Layer == Layers.Ship && !Die) BattleFx.Play("ShipHitShip", Node.Position);
    }

    protected override void OnStarted()
    {
        ShowState();
        Run(IFight());
    }

    protected override void OnFrame()
    {
        if (Die || BattleInfo.Ins.GameOver) return;
        Chase(Time.Delta);
        Load(Time.Delta);
        if (_burnSound != null) _burnSound.At = Node.Position;
    }

    protected override void OnDestroyed() => _burnSound?.Stop();

    void ShowState()
    {
        bool isBurning = Distress.Burns(HP, MaxHP, FireFx.Active);
        if (isBurning && !Die) _burnSound ??= SoundMgr.Play("Burn", Node.Position);
        else
        {
            _burnSound?.Stop();
            _burnSound = null;
        }
        FireFx.Active = isBurning;
    }
}
