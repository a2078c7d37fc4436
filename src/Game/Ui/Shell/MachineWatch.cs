namespace Korvane;

/// <summary>Tells the player what his machine refuses, in front of everything. It sees by itself when nothing can be saved any more.</summary>
public sealed class MachineWatch : Component, ISingle<MachineWatch>
{
    const int InFront = 900;
    const float ReadingTime = 6;

    bool _wasUnsaved;

    public static MachineWatch? Ins => ISingle<MachineWatch>.Ins;

    public static Node Build() => new("MachineWatch") { new Canvas { Order = InFront }, new MachineWatch() };

    /// <summary>Stays long enough to be read.</summary>
    public void Tell(string tip, params string[] values)
    {
        TextTipsMgr.Create(Node, tip, values);
        TextTipsMgr.Ins!.WaitTime = ReadingTime;
    }

    protected override void OnFrame()
    {
        bool isUnsaved = SafeFile.IsAnyUnwritten;
        if (isUnsaved && !_wasUnsaved) Tell("[[unsaved_tip]]");
        _wasUnsaved = isUnsaved;
    }
}
