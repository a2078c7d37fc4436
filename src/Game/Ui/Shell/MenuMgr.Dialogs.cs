namespace Korvane;

/// <summary>Dialogs, prompts and tips.</summary>
public sealed partial class MenuMgr
{
    /// <summary>Opens one of several dialogs of the same class at once. Others open by their class.</summary>
    public Node ShowDialog(string name)
    {
        var dialog = Resources.Load("Scenes/" + name) ?? throw new KeyNotFoundException($"There is no dialog \"{name}\".");
        dialog.Name = name;
        DialogPanel.Add(dialog);
        return dialog;
    }

    /// <summary>Opens a large dialog behind the spinner.</summary>
    /// <param name="end">Sets it up before it is seen.</param>
    public async Routine IShowDialog(string name, Action<Node>? end = null)
    {
        ShowLoading(true);
        try
        {
            await Wait.Frame;
            var dialog = ShowDialog(name);
            end?.Invoke(dialog);
            await Wait.Frame;
        }
        finally
        {
            ShowLoading(false);
        }
    }

    /// <summary>Asks or tells something. With one button it stands in the middle.</summary>
    /// <param name="content">A key such as "[[exit_prompt]]", or plain text.</param>
    public PromptDialogMgr ShowPromptDialog(string content, int btnNum)
    {
        var prompt = Show<PromptDialogMgr>();
        prompt.Init(content, btnNum);
        return prompt;
    }

    /// <summary>Tells with a sound why something can't be done.</summary>
    public PromptDialogMgr Refuse(string why)
    {
        SoundMgr.Play("ErrorSound");
        return ShowPromptDialog(why, 1);
    }

    /// <summary>Whether a battle or a room may begin. While the server prepares to pause nothing does, and the player is told.</summary>
    public bool MayBegin()
    {
        if (GameData.IsMaintaining) Refuse("[[will_maintain]]");
        return !GameData.IsMaintaining;
    }

    /// <summary>A short word that rises and fades. A newer one takes its place.</summary>
    public void ShowTips(string tips, params string[] pms) => TextTipsMgr.Create(MainCanvas, tips, pms);

    /// <summary>The dialog in front of the others. News that slides by is none.</summary>
    public Node? TopDialog => DialogPanel.Children.LastOrDefault(dialog => dialog.Find<NoticeMgr>() == null);

    /// <summary>Whether something is asked or shown over the screens.</summary>
    public bool HasDialog => TopDialog != null;

    /// <summary>Closes all dialogs but questions.</summary>
    public void ClearDialog()
    {
        foreach (var dialog in DialogPanel.Children)
            if (dialog.Find<PromptDialogMgr>() == null) dialog.Destroy();
    }

    public Node? OpenDialog(string name) => DialogPanel.Children.FirstOrDefault(dialog => dialog.Name == name);
}
