namespace Korvane;

/// <summary>The ring around the escorted ship, in the colour of whom it helps.</summary>
public sealed class HuSongExtent : Component, ISingle<HuSongExtent>
{
    public static HuSongExtent? Ins => ISingle<HuSongExtent>.Ins;

    public required GoalRing Ring { get; init; }

    /// <summary>Within so many metres a ship counts.</summary>
    public float R => Ring.R;

    protected override void OnFrame()
    {
        int holder = PVPMgrHuSong.Holder;
        Ring.Color = holder is 0 or 3 ? GoalRing.Idle : holder == BattleInfo.Ins.MyInfo.TeamID ? Palette.Own : Palette.Enemy;
    }
}
