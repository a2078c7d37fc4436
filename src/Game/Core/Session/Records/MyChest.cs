namespace Korvane;

/// <summary>A chest won in battle, in one of the home screen's slots.</summary>
public sealed class MyChest
{
    /// <summary>The slot, from 1.</summary>
    public int Idx { get; set; }

    /// <summary>Its row in the chests' table.</summary>
    public int BoxId { get; set; }

    /// <summary>How it looks. The arena in which it was received decides that once and for all.</summary>
    public int Quality { get; set; }

    public int Arena { get; set; }

    /// <summary>It holds pieces of captains instead of ships.</summary>
    public bool IsForCaptains => Config.chest.Find(BoxId) is { Type: 2 };

    /// <summary>One of <see cref="ChestStates"/>.</summary>
    public int State { get; set; }

    public DateTimeOffset OpenTime { get; set; }

    /// <summary>Seconds that unlocking will take, known until it begins.</summary>
    public int OpenNeed { get; set; }

    /// <summary>It will open by itself, but hasn't yet.</summary>
    public bool IsUnlocking => State == ChestStates.Unlocking && OpenTime > GameData.Now;

    public bool IsReady => State == ChestStates.Unlocking && OpenTime <= GameData.Now;

    /// <summary>Seconds until it is ready, or that it will take from when it begins.</summary>
    public int Left => State == ChestStates.Unlocking ? GameData.GetNowTimeSpanSec(OpenTime) : OpenNeed;

    public bool Mvp { get; set; }
    public int AdOpenTimes { get; set; }

    public static MyChest ParseMsg(Msg.BattleChest chest)
    {
        var made = new MyChest();
        made.MergeMsg(chest);
        return made;
    }

    public void MergeMsg(Msg.BattleChest chest)
    {
        Idx = chest.Idx;
        BoxId = chest.Quality;
        Quality = Config.chest.Of(BoxId).Quality[GameData.MyArenaLv()];
        Arena = chest.Arena;
        State = chest.State;
        CorrectOpenTime(chest.RemainTime);
        if (State != ChestStates.Unlocking) OpenNeed = chest.RemainTime;
        Mvp = chest.Mvp;
        AdOpenTimes = chest.AdOpenTimes;
    }

    /// <param name="since">When it began, if not now.</param>
    public void Unlock(DateTimeOffset? since = null) => (State, OpenTime) = (ChestStates.Unlocking, (since ?? GameData.Now).AddSeconds(OpenNeed));

    /// <summary>After an answer that starts the unlocking, or shortens it.</summary>
    public void CorrectOpenTime(int remainTime) => OpenTime = GameData.TimeIn(remainTime);
}
