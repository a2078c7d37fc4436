using static Engine.Place;

namespace Korvane;

/// <summary>The way out of a battle that counts for nothing: a practice that the player chose, or a lesson that he does not need.</summary>
public sealed class TrainingCloseBtn : Component
{
    PromptDialogMgr? _question;

    public static Node Build()
    {
        var close = new TrainingCloseBtn();
        var button = Quiet.Button("CloseBtn", 240, "Icon/close", Widgets.On(close.Ask));
        // In a lesson nothing else is in that corner.
        if (GameData.IsGuide) button.Place = Area(1812, 36, 72, 72, TopRight);
        button.Add(close);
        return button;
    }

    public void Ask()
    {
        if (_question.Exists() || BattleInfo.Ins.GameOver || BattleGuide.Ins is SeaLesson { IsOver: true }) return;
        _question = PromptDialogMgr.Ask(BattleUI.Ins!.Node, GameData.IsGuide ? "[[skip_guide_tips]]" : "[[exit_training_tips]]", 2);
        _question.SetBtn1ClickedEvent(Leave);
        if (!GameData.IsGuide) return;
        _question.SetBtn1Text("[[yes]]");
        _question.SetBtn2Text("[[no]]");
    }

    /// <summary>The back key does the same, but not while somebody speaks to a pupil. Only the very first lesson can be left at any time.</summary>
    public void GoBack()
    {
        if (BattleGuide.Ins is null or GuideMgr or SeaLesson { Panel.IsTalking: false }) Ask();
    }

    void Leave()
    {
        SoundMgr.Play("ButtonOn");
        if (BattleGuide.Ins is SeaLesson lesson)
        {
            lesson.Leave();
            return;
        }
        BattleInfo.Ins.GameOver = true;
        PVPClient.Ins?.Send(new Msg.ExitTraining());
        World.Scenes.Load("to_menu");
    }
}
