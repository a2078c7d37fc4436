using Msg;

namespace Korvane;

/// <summary>A participant of a battle, human or bot, with his ship as it is now. Times are those of the room's clock.</summary>
sealed class Fighter : IWarship
{
    const double Forgiven = 30;     // s without connection at the end that don't count as leaving

    readonly Room _room;
    double _guardUntil;

    public Fighter(PVPPlayer info, BattlePlan plan, Room room)
    {
        _room = room;
        Info = info;
        IsWeak = plan.Weak.Contains(info.Id);
        Ship = ShipAttributes.Of(info);
        FullHp = Hp = Ship.MaxHP();
        Captain = Config.captains.Find(info.CaptainCfgId);
        Record = new BattleRecord { PlayerID = info.Id, TeamID = info.TeamID };
    }

    public PVPPlayer Info { get; }
    public long Id => Info.Id;
    public int Team => Info.TeamID;
    public bool IsBot => Info.IsAI;

    /// <summary>Takes more damage, to the joy of a beginner.</summary>
    public bool IsWeak { get; }

    public ShipAttributes Ship { get; }
    public Config.captains.Types.Record? Captain { get; }
    public BattleRecord Record { get; }

    // --- his client ---

    public Caller? Caller { get; set; }

    /// <summary>His battle scene runs; what is sent earlier is lost.</summary>
    public bool IsReady { get; set; }

    /// <summary>A human whose battle scene doesn't run. Somebody else's client sails his ship.</summary>
    public bool IsAway => !IsBot && !IsReady;

    public double LostAt { get; set; }

    /// <summary>Gone for good.</summary>
    public bool HasLeft { get; set; }

    /// <summary>A battle that ends now ends without him.</summary>
    public bool IsMissing => !IsBot && (HasLeft || Caller == null && _room.Now > LostAt + Forgiven);

    // --- the ship ---

    public int FullHp { get; }
    public int Hp { get; set; }
    public bool IsAfloat => Hp > 0;
    public float HpShare => (float)Hp / FullHp;

    /// <summary>Where his driver last saw the ship.</summary>
    public SyncTrans? Trans { get; set; }

    public Vector2 At => Trans == null ? default : new(Trans.PosX, Trans.PosZ);

    public int TorpedoId { get; set; }

    public double SunkAt { get; set; }

    /// <summary>When a sunk ship returns.</summary>
    public double BackAt { get; set; }

    /// <summary>The last shot, hit or speed-up; ships recover in quiet.</summary>
    public double StirredAt { get; set; }

    public double QuietSince => Math.Max(StirredAt, Math.Max(FrozenUntil, SealedUntil));

    public double SafeUntil { get; set; }
    public double SpeedUntil { get; set; }
    public double FrozenUntil { get; set; }
    public double SealedUntil { get; set; }
    public double BlessedUntil { get; set; }

    /// <summary>Share of the damage that a blessing keeps away.</summary>
    public float Blessing { get; set; }

    public double HiddenUntil { get; set; }
    public double FrenzyUntil { get; set; }
    public double CounterUntil { get; set; }

    /// <summary>When the captain was last told to act.</summary>
    public double CaptainOrderedAt { get; set; }

    /// <summary>How many of his orders nobody has reported yet.</summary>
    public int BlowsUnderWay { get; set; }

    /// <summary>When the captain's skill can be used again.</summary>
    public double CaptainReadyAt { get; set; }

    /// <summary>Until when each kind of item works, by its number.</summary>
    public Dictionary<int, double> Items { get; } = [];

    /// <summary>Whom he has rammed during this speed-up. The first one ends it, though late reports of others still count.</summary>
    public HashSet<long> Rammed { get; } = [];

    /// <summary>Salvos that do more damage than others, by their number.</summary>
    public Dictionary<long, float> Salvos { get; } = [];

    /// <summary>The bond that makes the salvo after a sinking stronger is waiting for it.</summary>
    public bool HasSunk { get; set; }

    /// <summary>Seconds in which he served the goal of the mode.</summary>
    public int GoalSeconds { get; set; }

    /// <summary>Stars or flags on board.</summary>
    public int Carried { get; set; }

    ShipAttributes IWarship.Attributes => Ship;
    public bool IsSpeeding => SpeedUntil > _room.Now && Rammed.Count == 0;
    bool IWarship.IsCaptainResting => CaptainReadyAt > _room.Now;

    bool IWarship.IsOnGuard()
    {
        if (_guardUntil > _room.Now) return true;
        _guardUntil = _room.Now + HitRules.GuardSeconds;
        return false;
    }

    public bool IsFoe(Fighter other) => Team != other.Team;

    public bool Has(int skill) => Ship.Skill?.Id == skill;

    /// <summary>A value of the captain at his level.</summary>
    public float OfCaptain(int value)
    {
        if (Captain == null) return 0;
        var levels = value switch { 1 => Captain.Sp1, 2 => Captain.Sp2, _ => Captain.Sp3 };
        return levels.Count == 0 ? 0 : levels[Math.Clamp(Info.CaptainLv, 0, levels.Count - 1)];
    }

    /// <summary>As good as new, at the place where he began. Only his driver knows that place: until he tells, the ship takes nothing at her wreck.</summary>
    public void Return(double now, double safe)
    {
        Hp = FullHp;
        Trans = null;
        StirredAt = now;
        SafeUntil = now + safe;
        SpeedUntil = FrozenUntil = SealedUntil = BlessedUntil = HiddenUntil = FrenzyUntil = CounterUntil = CaptainReadyAt = 0;
        Items.Clear();
        Salvos.Clear();
    }
}
