namespace Korvane;

/// <summary>Tells the player when what he does cannot be saved, his progress on this machine too, once each time that it begins.</summary>
public sealed class SaveWatch : Component
{
    const int InFront = 900;
    const float ReadingTime = 6;

    bool _wasUnsaved;

    public static Node Make() => new("SaveWatch") { new Canvas { Order = InFront }, new SaveWatch() };

    protected override void OnFrame()
    {
        bool wasUnsaved = _wasUnsaved;
        _wasUnsaved = SafeFile.IsAnyUnwritten;
        if (wasUnsaved || !_wasUnsaved) return;
        Tell("[[unsaved_tip]]");
    }

    /// <summary>What the computer refuses, in front of everything and long enough to be read.</summary>
    public void Tell(string tip, params string[] values)
    {
        TextTipsMgr.Create(Node, tip, values);
        TextTipsMgr.Ins!.WaitTime = ReadingTime;
    }
}
