namespace Korvane;

/// <summary>Carries mines. The server lays them: see PVPMgr.</summary>
public sealed class Captain07 : Captain
{
    public override int MaxCount => SC?.CapRd == null ? 0 : (int)MathF.Round(Sp3);
}
