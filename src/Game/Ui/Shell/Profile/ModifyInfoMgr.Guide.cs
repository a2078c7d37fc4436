namespace Korvane;

/// <summary>The lesson in which a new player gives himself a name. It goes on as he does.</summary>
public sealed partial class ModifyInfoMgr
{
    const int TapEditBtn = 203, TapEditNameBtn = 204, EditName = 205, SaveName = 206;

    void FollowGuide()
    {
        AnimationEndCallBack = () => Guide4MainMgr.StepOn(TapEditBtn, Name.Node);
        Name.Began += () => Guide4MainMgr.StepOn(TapEditNameBtn, null);
    }

    /// <summary>Tells why a name cannot be had. Then the lesson begins again at the name.</summary>
    void Refuse(string why)
    {
        var prompt = MenuMgr.Ins!.ShowPromptDialog(why, 1);
        if ((Guide4MainMgr.At(EditName) ?? Guide4MainMgr.At(SaveName)) is not { } guide) return;
        guide.Node.Active = false;
        prompt.SetBtn1ClickedEvent(() =>
        {
            guide.Node.Active = true;
            guide.PreStep(Name.Node, guide.GetStep() - TapEditNameBtn);
        });
    }
}
