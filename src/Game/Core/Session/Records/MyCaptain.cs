namespace Korvane;

public sealed class MyCaptain
{
    public int CfgId { get; set; }
    public bool Owned { get; set; }
    public int Lv { get; set; }
    public int Pices { get; set; }
    public int UseTimes { get; set; }

    /// <summary>The player has looked at him.</summary>
    public bool IsLoked { get; set; }

    /// <summary>A list has shown him since the program started.</summary>
    public bool IsLoked2 { get; set; }

    public static MyCaptain ParseMsg(Msg.Captain captain)
    {
        var made = new MyCaptain();
        made.MergeMsg(captain);
        return made;
    }

    /// <summary>Takes over everything that the message can tell, zeros too.</summary>
    public void MergeMsg(Msg.Captain captain)
    {
        CfgId = captain.CfgId;
        Owned = captain.Onwed;
        Lv = captain.Lv;
        Pices = captain.Pices;
        UseTimes = captain.UseTimes;
    }

    public MyCaptain Clone() => (MyCaptain)MemberwiseClone();
}
