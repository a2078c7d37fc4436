using Msg;

namespace Korvane;

sealed partial class Account
{
    public List<DailyTask> Tasks { get; set; } = [];
    public int TaskDay { get; set; }
    public int TaskWeek { get; set; }
    public int TaskScore { get; set; }
    public int WeeklyTaskScore { get; set; }

    /// <summary>The rewards for task points that he has taken: five of the day, two of the week.</summary>
    public bool[] TaskRewards { get; set; } = new bool[7];

    public List<Achievement> Achievements { get; set; } = [];
}
