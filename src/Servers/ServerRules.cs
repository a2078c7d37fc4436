using System.Reflection;
using System.Text.Json;

namespace Korvane;

/// <summary>
/// The numbers that only the servers need; the others stand in the tables. content/tables/battle-rules.md tells what each one
/// does.
/// </summary>
sealed record ServerRules(
    ServerRules.BattleRules Battle, ServerRules.ModeRules Modes, ServerRules.MatchingRules Matching, ServerRules.BestPlayerRules BestPlayer,
    ServerRules.RewardRules Rewards, ServerRules.ChestRules Chests, ServerRules.IdleRules Idle, ServerRules.WelcomeRules Welcome,
    ServerRules.BotRules Bots, ServerRules.ClanRules Clans, ServerRules.EventRules Events, ServerRules.VideoRules Videos)
{
    public sealed record BattleRules(
        int RespawnSeconds, int QuietSeconds, double SameHitSeconds, double BondResetShare, int ItemsOnSea, float PickupRadius);

    public sealed record ModeRules(
        int CountdownSeconds, int[] Offered, StrongholdRules Stronghold, EscortRules Escort, LengthRule KillRace, LengthRule DeathMatch,
        LengthRule FreeForAll, StarRules Stars, FlagRules Flags);

    public sealed record StrongholdRules(float CapturePerSecond, int MostCapturing, int[] FasterAfter);
    public sealed record EscortRules(int OpensAfter);
    public sealed record LengthRule(int Seconds);
    public sealed record StarRules(int Seconds, int MostOnSea);
    public sealed record FlagRules(int Seconds, int Interval, int ReturnAfter);

    public sealed record MatchingRules(float WeakTakes);
    public sealed record BestPlayerRules(float Sinking, float Damage, float GoalSecond, float Star);

    public sealed record RewardRules(
        float DefeatShare, int ScoreWin, int[] ScoreDefeat, int PassWin, int PassDefeat, int SeasonTokensWin);

    public sealed record ChestRules(int Slots, int AfterDefeats, float OwnShipsShare);
    public sealed record IdleRules(int MostHours);

    public sealed record VideoRules(int Battles, int ChestTimes);

    public sealed record WelcomeRules(
        int PiecesOfFirstShip, int ModuleToUpgrade, int PiecesOfFirstCaptain, int BattlesPaidAsWon, int KillRaces, int[] Chests, int[][] Guides);

    public sealed record BotRules(string[] Names, string[] Regions, string[] Talk, string[] Answers);
    public sealed record EventRules(int[] Matches, int[] PackPieces, Dictionary<string, int> GiftCodes, FairRules Fairs);

    public sealed record FairRules(
        int[] OwnPack, int[] TopUp, int[] SkinTokens, int[] Anniversary, int AnniversaryEvery, int TokensWin, int TokensDefeat, int TokensADay);

    public sealed record ClanRules(int BeatSeconds, int BossTokens, string[] Names, string[] Abouts, string[] Greetings, string[] Talk);

    public static ServerRules Of { get; } = Load();

    static ServerRules Load()
    {
        using var file = Assembly.GetExecutingAssembly().GetManifestResourceStream("server.json")!;
        return JsonSerializer.Deserialize<ServerRules>(file, Handwriting.Form)!;
    }
}
