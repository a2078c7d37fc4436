namespace Korvane;

/// <summary>Daily tasks, achievements, sign-in rewards and tutorials.</summary>
public static partial class GameData
{
    public static OrderedDictionary<int, Msg.DailyTask> MyTaskList { get; private set; } = [];
    public static DateTimeOffset TaskRefreshTime { get; set; }
    public static int CurTaskScore { get; set; }
    public static int CurWeeklyTaskScore { get; set; }

    /// <summary>Which of the seven task chests are taken.</summary>
    public static List<bool> TaskRewardStates { get; set; } = [];

    public static string TaskRewardAmount { get; set; } = "";

    public static OrderedDictionary<Msg.AchType, Msg.Achievement> Achs { get; private set; } = [];

    public static List<Msg.SignItem> SignItems { get; private set; } = [];
    public static int NewSignIndex { get; set; }
    public static DateTimeOffset NewSignNextTime { get; set; }

    /// <summary>-1 when there is no such event.</summary>
    public static int TimeLimitSignIndex { get; set; }

    public static DateTimeOffset TimeLimitSignNextTime { get; set; }
    public static string TimeLimitSignTimeStr { get; set; } = "";

    /// <summary>Guides that are still to come.</summary>
    public static List<int> GuidSteps { get; set; } = [];

    public static bool IsGuide { get; set; }

    /// <summary>A guided player is not to wander off.</summary>
    public static bool IsBackLocked => IsGuide;

    /// <summary>The weapon that the running guided battle teaches, 0 for none.</summary>
    public static int GuideBattleMode { get; set; }

    /// <summary>Chooses the first tutorial.</summary>
    public static int GuideMode { get; set; }

    static void ResetTasks()
    {
        MyTaskList = [];
        TaskRewardStates = [];
        Achs = [];
        SignItems = [];
        (NewSignIndex, TimeLimitSignIndex) = (Due.SignDays + 1, -1);        // until the server tells
        GuidSteps = [];
        IsGuide = false;
        GuideBattleMode = 0;
    }
}
