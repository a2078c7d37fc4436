namespace Korvane;

/// <summary>What a hit did, as every hit message tells it.</summary>
readonly record struct Blow(int Damage, int CurHP, bool Killed, int Reborth, bool IsCrit, bool ActiveSkill);
