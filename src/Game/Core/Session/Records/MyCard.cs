namespace Korvane;

/// <summary>A reward that is waiting to be turned over.</summary>
public sealed class MyCard
{
    public const int Gem = -1, Gold = 0, CaptainPice = 5;

    /// <summary>One of the above, or 1 to 4 for a piece of that <see cref="Msg.ModuleType"/>.</summary>
    public int Type { get; set; }

    /// <summary>The ship or captain it is for, else 0.</summary>
    public int Id { get; set; }

    public long Num { get; set; }

    /// <summary>Which of the card models shows it.</summary>
    public int Index { get; set; }

    public void MergeMsg(Msg.Pice pice)
    {
        if (pice.ShipCfgId != 0)
        {
            Id = pice.ShipCfgId;
            if ((int)pice.PiceType is >= 1 and <= 4) Type = (int)pice.PiceType;
        }
        else
        {
            Id = pice.CapCfgId;
            Type = CaptainPice;
        }
        Num = pice.PiceCnt;
    }
}
