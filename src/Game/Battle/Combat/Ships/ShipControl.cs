namespace Korvane;

/// <summary>
/// A ship in battle: who sails it and what with. How it moves, fires and sinks stands in the files beside. Outside battles
/// the same model only idles, and this goes.
/// </summary>
public sealed partial class ShipControl : Component, ICenter, ITouch
{
    PVPPlayer _info = null!;
    int _frames;

    public ShipControl() => _sway = new Sway(this);

    /// <summary>Who sails it. Set before it enters the world.</summary>
    public PVPPlayer Info
    {
        get => _info;
        set
        {
            _info = value;
            Rd = Config.ships.Of(value.ShipCfgId);
            SkillRd = Config.ship_skill.Find(Rd.SkillId);
            YokeSkillRd = Config.yoke_skill.Find(value.YokeSkillId);
            CoatingRd = Config.coating.Find(value.CoatingId);
            CapRd = Config.captains.Find(value.CaptainCfgId);
            _attributes = Measure(value);
        }
    }

    public Config.ships.Types.Record Rd { get; private set; } = null!;

    /// <summary>What this kind of ship can do besides.</summary>
    public Config.ship_skill.Types.Record? SkillRd { get; private set; }

    /// <summary>The bond with other ships of the fleet, at the level that <see cref="Info"/> tells.</summary>
    public Config.yoke_skill.Types.Record? YokeSkillRd { get; private set; }

    public Config.coating.Types.Record? CoatingRd { get; private set; }
    public Config.captains.Types.Record? CapRd { get; private set; }

    /// <summary>The captain on board.</summary>
    public Captain? Cap { get; private set; }

    /// <summary>Whether the player himself sails it.</summary>
    public bool IsMine => PVPMgr.Ins.MyShipControl == this;

    /// <summary>Where it is aimed at.</summary>
    public Vector3 Center => Node.ToWorld(Hull.Node.LocalPosition);

    /// <summary>Width, height and length.</summary>
    public Vector3 Size { get; init; }

    /// <summary>What shells, torpedoes and rams meet.</summary>
    public required Collider Hull { get; init; }

    /// <summary>How it looks.</summary>
    public required Body Body { get; init; }

    public required ShipSkin Skin { get; init; }

    /// <summary>All that is seen of it: it rocks and sinks, while the ship's own node keeps its level course.</summary>
    public required Node Bodys { get; init; }

    /// <summary>Above the masts, where marks and labels hang.</summary>
    public required Node ShipTopPoint { get; init; }

    /// <summary>Where the captain stands.</summary>
    public required Node CaptainPos { get; init; }

    /// <summary>Flies the player's colours, until the ship sinks.</summary>
    public required Node Flag { get; init; }

    /// <summary>Burns while the ship is badly hurt.</summary>
    public required Node FireFx { get; init; }

    /// <summary>Puts the captain on board, hoists the player's flag and makes the launchers ready.</summary>
    public void InitInfo()
    {
        CurTorpedoCDs = new float[Rd.SubBatch];
        Body.Team = Info.TeamID == BattleInfo.Ins.MyInfo.TeamID ? Team.Own : Team.Enemy;
        (Skin.ShipArmorSkin, Skin.ShipCannonSkin, Skin.ShipSailSkin) = (Info.ShipArmorSkin, Info.ShipCannonSkin, Info.ShipSailSkin);
        Skin.SetCoatingId(Info.CoatingId);
        ShipSkin.Hoist(Body, Info.Region);
        Board(Info.CaptainCfgId);
        CurHP = MaxHP;
    }

    /// <summary>Puts a captain on board, in place of who was there.</summary>
    public void Board(int id)
    {
        Cap?.Node.Destroy();
        CapRd = Config.captains.Find(id);
        if (ShipResources.CaptainIns(id) is not { } captain) return;
        CaptainPos.Add(captain);
        Cap = captain.Find<Captain>();
        if (Cap != null) (Cap.SC, Cap.CD) = (this, SkillCooldown());
    }

    /// <summary>Puts the ship somewhere at once.</summary>
    public void InitPos(Vector3 position, Quaternion rotation)
    {
        (Node.Position, Node.Rotation) = (position, rotation);
        _track.Stop();
    }

    /// <summary>To its place of departure.</summary>
    public void GoToStart() => InitPos(BattleInfo.Ins.BirthPos[Info.TeamID][Info.PosIdx], BattleInfo.Ins.BirthRot[Info.TeamID][Info.PosIdx]);

    /// <summary>Brings it back whole at its place of departure.</summary>
    public void ReBorth()
    {
        Die = false;
        GoToStart();
        if (GameData.BattleMode == BattleMode.Normal) Protect();
        Refit();
        CurHP = MaxHP;
    }

    protected override void OnCreated()
    {
        if (!PVPMgr.Ins.Exists()) Destroy();
    }

    protected override void OnShown()
    {
        if (Info == null) return;
        Refit();
        if (GameData.BattleMode == BattleMode.Pve) Run(IRestoreHP());
    }

    protected override void OnFrame()
    {
        if (Die || BattleInfo.Ins.GameOver)
        {
            Silence();
            return;
        }
        CountDown(Time.Delta);
        var (place, turned) = (Node.Position, Node.Rotation);
        Move(Time.Delta);
        Drag(place, turned, Time.Delta);
        if (!App.IsBatchMode) _sway.Pass(Time.Delta);
        CarryBurnSound();
        if (_frames % (Info.IsAI ? 10 : 3) == 0) Aim();
        Load(Time.Delta);
        _frames++;
    }

    /// <summary>With a battle that ends, or that its player leaves.</summary>
    protected override void OnDestroyed() => Silence();

    /// <summary>Everything as it leaves the harbour: upright, loaded, at rest and free of all spells.</summary>
    public void Refit()
    {
        _sway.Reset();
        Hull.Enabled = Flag.Active = true;
        FireFx.Active = false;
        Stop();
        ClearStatus();
        ClearMainSubCd();
        Cap?.Recharge();
        _heat.Reset();
        CurSGCD = 0;
        _frames = 0;
    }

    /// <summary>The player's own experience decides for every captain on the sea.</summary>
    float SkillCooldown()
    {
        var rules = Config.game_config.Row;
        bool isNew = GameData.MyPlayerInfo!.FightTimes < rules.NewSkillCdFt || Info.CaptainLv == 0;
        return isNew ? rules.NewSkillCd : CapRd!.Cd[Info.CaptainLv];
    }
}
