namespace Korvane;

/// <summary>How sailors are taken on, by the numbers of the protocol.</summary>
public enum RecruitKind { GoldOne = 1, GoldFive, GemOne, GemFive, GemFree, GoldFree }
