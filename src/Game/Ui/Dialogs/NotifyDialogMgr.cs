namespace Korvane;

/// <summary>The board with the harbour's news.</summary>
public sealed class NotifyDialogMgr : BaseDialog, ISingle<NotifyDialogMgr>
{
    public static NotifyDialogMgr? Ins => ISingle<NotifyDialogMgr>.Ins;

    public static void Create(Node parent, Action? closeCallbak) { }
}
