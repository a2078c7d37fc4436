namespace Korvane;

/// <summary>For those who have just begun: three practice battles earn a chest.</summary>
public sealed class TrainingBtnMgr : Component
{
    /// <summary>How high the chest jumps when it is earned.</summary>
    const float Jump = 40, Room = 144;

    /// <summary>What stands below makes room for it.</summary>
    public required IReadOnlyList<Node> Below { get; init; }

    public required Image Progress { get; init; }
    public required Node Chest { get; init; }

    /// <summary>A check for each battle that is done, in place of its number.</summary>
    public required IReadOnlyList<Node> Done { get; init; }

    public void OnClick()
    {
        MainClient.Ins!.PlayerActionToS(PlayAcionType.TapTrainingBtn);
        ShowBoxDialog();
    }

    public void ShowBoxDialog()
    {
        SoundMgr.Play("ButtonOn");
        MenuMgr.Ins!.Show<TaskBoxDialog>().Init((IsTask: false, RewardId: 0, CanOpen: false));
    }

    protected override void OnCreated() => MoveBelow(-Room);

    protected override void OnDestroyed() => MoveBelow(Room);

    void MoveBelow(float way)
    {
        foreach (var node in Below) node.AnchoredY += way;
    }

    protected override void OnShown()
    {
        int fights = GameData.MyPlayerInfo?.TranningProgress ?? 0;
        for (int i = 0; i < Done.Count; i++) Done[i].Active = i < fights;
        Progress.Fill = fights / (float)Trainings.Fights;
        Chest.StopTweens();
        (Chest.AnchoredY, Chest.Roll) = (0, 0);
        Run(fights == Trainings.Fights ? Hop() : Wiggle());
    }

    /// <summary>The chest has been opened.</summary>
    protected override void OnFrame()
    {
        if (GameData.MyPlayerInfo is { TranningProgress: > Trainings.Fights }) Node.Destroy();
    }

    async Routine Hop()
    {
        while (true)
        {
            for (int i = 0; i < 2; i++)
            {
                float lean = i == 0 ? 8 : -8;
                await Wait.All(Chest.SlideYTo(Jump, 0.3f), Chest.RollBy(lean, 0.3f));
                await Wait.All(Chest.SlideYTo(0, 0.3f).Eased(t => t * t), Chest.RollBy(-lean, 0.3f));
            }
            await Wait.Seconds(2);
        }
    }

    async Routine Wiggle()
    {
        while (true)
        {
            foreach (var (degrees, seconds) in new[] { (8f, 0.1f), (5f, 0.08f), (2f, 0.03f) })
                foreach (float turn in (float[])[degrees, -degrees, -degrees, degrees]) await Chest.RollBy(turn, seconds);
            await Wait.Seconds(1);
        }
    }
}
