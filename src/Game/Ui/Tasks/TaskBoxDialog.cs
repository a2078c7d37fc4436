using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>A chest for the points of tasks, or the one that three practice battles earn. Until these are fought, it leads to the next.</summary>
public sealed class TaskBoxDialog : ChestContentsDialog, ISingle<TaskBoxDialog>
{
    const int Slots = 4;

    /// <summary>Steps of the guide that leads to the first practice battle.</summary>
    const int GuideToChest = 902, GuideToBattle = 903;

    /// <summary>The height that the contents have there.</summary>
    const float AbovePrompt = 318;

    bool _canOpen;
    int _rewardId;

    public static TaskBoxDialog? Ins => ISingle<TaskBoxDialog>.Ins;

    /// <summary>It is paid with the points of tasks.</summary>
    public bool IsTask { get; private set; }

    public required LanguageLabel BtnText { get; init; }

    /// <summary>What the training is good for.</summary>
    public required Node PromptText { get; init; }

    /// <summary>A padlock for each battle that is still to be fought, a tick for each that has been.</summary>
    public required Image[] Locks { get; init; }

    static int Training => GameData.MyPlayerInfo!.TranningProgress;

    public void Init((bool IsTask, int RewardId, bool CanOpen) what)
    {
        (IsTask, _rewardId, _canOpen) = what;
        Contents.Node.Height = IsTask ? ChestDialogs.WholeHeight : AbovePrompt;
        int chest = IsTask ? Config.quest_award.Of(_rewardId).AwardChestId : TaskRewards.TrainingChest;
        Present(chest, GameData.MyArenaLv(), IsTask ? "[[tasks_chest]]" : "[[home_training_chest]]");
        PromptText.Active = !IsTask;
        PromptText.Get<LanguageLabel>().Value = Training == Trainings.Fights ? "[[guide16_1]]" : "[[guide9_1]]";
        foreach (var (i, padlock) in Locks.Index())
        {
            padlock.Node.Active = !IsTask;
            padlock.Sprite = i < Training ? "Icon/check" : "Icon/lock";
        }
        if (IsTask) BtnText.Value = _canOpen ? "[[open]]" : "[[ok]]";
        else
        {
            // Neither the first battle nor the chest is to be missed.
            CanClose = Training is not (0 or Trainings.Fights);
            Node.Get("Bg/Close").Active = CanClose;
            BtnText.Value = Training == Trainings.Fights ? "[[open]]" : "[[fight]]";
        }
    }

    public void BtnOnclick()
    {
        if (Animationing) return;
        if (IsTask ? _canOpen : Training == Trainings.Fights)
        {
            SoundMgr.Play("ButtonOn");
            Run(IOpen());
        }
        else if (!IsTask && Training < Trainings.Fights) Fight();
        else Close();
    }

    protected override void OnCreated() => AnimationEndCallBack = () => Guide4MainMgr.StepOn(GuideToChest, Bg.Get("Paper/Btn"));

    void Fight()
    {
        if (!Menu.MayBegin()) return;
        SoundMgr.Play("ButtonOn");
        Guide4MainMgr.At(GuideToBattle)?.SendOverToServer();
        GameData.SetBattleKind(training: true);
        if (GameData.BattleChests.Count >= Slots)
        {
            Menu.Show<BoxFullDialogMgr>();
            return;
        }
        GameData.IsGuide = false;
        GameData.IsReconnectBattle = false;
        World.Scenes.Load("loading");
    }

    async Routine IOpen()
    {
        CardResourceMgr.Ins!.ClearCards();
        if (!await Menu.Busy(Ask())) return;
        ChestOpening.Show(ChestId);
        CloseWithoutSound();
    }

    async Routine<bool> Ask() => IsTask && _rewardId != TaskRewards.DailyChest
        ? await MainClient.Ins!.PickTaskWeeklyChest(_rewardId) == PickTaskWeeklyChestA.Types.Rlt.Success
        : await MainClient.Ins!.PickTaskChest(isTraining: !IsTask) == PickTaskChestA.Types.Rlt.Success;

    [Template("Scenes/TaskBoxPanel")]
    static Node Build()
    {
        TaskBoxDialog dialog = null!;
        var text = new LanguageLabel();
        Image[] locks = [.. Enumerable.Range(0, Trainings.Fights).Select(_ => new Image())];
        dialog = new TaskBoxDialog
        {
            Portrait = ChestDialogs.Portrait(), BtnText = text, Locks = locks,
            PromptText = Widgets.Words("PromptText", Spot(588, 438, 636, 144), "[[guide9_1]]", Lettering.Chapter.At(36)),
        };
        dialog.Portrait.Node.Add(locks.Select((padlock, i) => new Node($"Lock{i + 1}", Box(114, 114).On(Bottom).At((i - 1) * 150, 30)) { padlock }).ToArray());
        return ChestDialogs.Inside("TaskBoxPanel", dialog,
            Widgets.TextButton("Btn", ChestDialogs.WholeRow, text, Widgets.On(() => dialog.BtnOnclick()), "Action", size: 60), dialog.PromptText);
    }
}
