namespace Korvane;

/// <summary>The chests that battles have won. One unlocks at a time; another one may queue behind it.</summary>
public sealed partial class MainSceneMgr
{
    /// <summary>Until this level the player is shown how a chest opens.</summary>
    const int LessonLv = 3;

    /// <summary>The four slots, the first one first.</summary>
    public required IReadOnlyList<ChestSlot> BoxList { get; init; }

    /// <summary>Draws all slots.</summary>
    public void InitBoxList()
    {
        GameData.MoveQueueOn();
        for (int i = 0; i < BoxList.Count; i++) BoxList[i].Show(ViewOf(i + 1));
    }

    /// <param name="index">The slot, from 1.</param>
    public void OpenBox(int index)
    {
        if (!GameData.BattleChests.TryGetValue(index, out var chest)) return;
        SoundMgr.Play("ButtonOn");
        if (chest.IsReady) Menu.OpenBox(index, openType: 2);
        else Menu.ShowOpenBox(index);
    }

    /// <summary>The slot of a locked chest, or 0.</summary>
    public static int CheckNewChest() => SlotOf(chest => chest.State == ChestStates.Locked);

    /// <summary>The same when it may be unlocked now.</summary>
    public static int CheckNewChest2() => GameData.IsAnyChestUnlocking ? 0 : CheckNewChest();

    /// <summary>The slot of a beginner's chest that is ready to be opened, or 0.</summary>
    public static int CheckNewChest3() => Me.Lv > LessonLv ? 0 : SlotOf(chest => chest.IsReady);

    static int SlotOf(Func<MyChest, bool> isMeant) => GameData.BattleChests.Values.FirstOrDefault(isMeant)?.Idx ?? 0;

    static ChestView ViewOf(int slot)
    {
        if (!GameData.BattleChests.TryGetValue(slot, out var chest)) return ChestView.Empty;
        bool mayQueue = GameData.IsAnyChestUnlocking && GameData.GetWaitOpenChest() < 0 && GameData.BPInfo is { VipState: > 0 };
        return chest.State switch
        {
            ChestStates.Queued => ChestView.Queued,
            ChestStates.Locked => mayQueue ? ChestView.MayQueue : ChestView.Locked,
            _ => chest.OpenTime <= GameData.Now ? ChestView.Finished : ChestView.Unlocking,
        };
    }
}
