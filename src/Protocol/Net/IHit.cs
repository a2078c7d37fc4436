using Google.Protobuf;

namespace Msg;

/// <summary>Who has struck whom. Every weapon has a message of its own for it, by which clients report and the server answers.</summary>
public interface IStrike : IMessage
{
    long PlayerID { get; set; }
    long TargetID { get; set; }
}

/// <summary>What the server makes of it. Some weapons tell less.</summary>
public interface IHit : IStrike
{
    int Damage { get; set; }
    int CurHP { get; set; }
    bool Killed { get; set; }

    /// <summary>Seconds until the sunk ship comes back.</summary>
    int Reborth { get; set; }

    bool IsCrit { get => false; set { } }

    /// <summary>Some skill took part; which one follows from the ships.</summary>
    bool ActiveSkill { get => false; set { } }

    /// <summary>The launcher that a torpedo came from.</summary>
    int Batch => 0;
}

partial class MainHitVote : IStrike;
partial class SubHitVote : IStrike;
partial class TorpedoHitVote : IStrike;
partial class ShotHitVote : IStrike;
partial class HornsHitVote : IStrike;
partial class FinalHitVote : IStrike;
partial class CaptainHitVote : IStrike;

partial class MainHit : IHit;
partial class SubHit : IHit;
partial class TorpedoHit : IHit;
partial class SyncShotHit : IHit;
partial class HornsHit : IHit;
partial class FinalHit : IHit;
partial class CaptainHit : IHit;
