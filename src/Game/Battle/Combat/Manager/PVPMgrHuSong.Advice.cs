namespace Korvane;

/// <summary>What a player who is new to the escort should do next.</summary>
public sealed partial class PVPMgrHuSong
{
    bool _wasNear;

    public override int Advise()
    {
        bool isNear = IsMyShipIn, wasNear = _wasNear;
        _wasNear |= isNear;
        if (Info.MyInfo.TeamID != 1) return IsGoingBack ? 2 : wasNear ? 3 : 1;
        if (isNear && Time.Real <= Info.UnlockTime) return 2;
        if (Info.HuSongIn == 3) return 4;
        if (Info.HuSongStep > 0 && HuSongShip.ForwardTimes != 1) return 6;
        return HuSongShip.ForwardTimes switch { 0 => 1, 1 => 3, _ => 5 };
    }
}
