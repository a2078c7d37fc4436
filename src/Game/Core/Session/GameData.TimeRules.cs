namespace Korvane;

public static partial class GameData
{
    const int Day = 86400;

    /// <summary>Whole seconds until then, a started one included; 0 once it has passed.</summary>
    public static int GetNowTimeSpanSec(DateTimeOffset time) => (int)Math.Clamp(Math.Ceiling((time - Now).TotalSeconds), 0, int.MaxValue);

    /// <summary>What the battle server's clock shows now, in milliseconds.</summary>
    public static long GetNowTimeStamp() => (long)(Now - SubTime).TotalMilliseconds;

    /// <summary>A countdown: "00:00:59", "1d 01:01:01".</summary>
    public static string GetRemainingTime(int second)
    {
        string days = second >= Day ? LanguagesTool.ConvertKey("time_days", $"{second / Day}") + "\u00A0" : "";
        return $"{days}{second % Day / 3600:00}:{second % 3600 / 60:00}:{second % 60:00}";
    }

    /// <summary>Seconds until the player may ask the clan for pieces again.</summary>
    public static int GetAskForRemaining() =>
        GetNowTimeSpanSec(MyPlayerInfo!.LastRequest.AddSeconds(Config.donate.Row.RequestCd));
}
