namespace Korvane;

/// <summary>Carries mines. The server names them, and then everybody sees them: see PVPMgr.</summary>
public sealed class Captain07 : Captain
{
    public override int MaxCount => SC?.CapRd == null ? 0 : (int)MathF.Round(Sp3);

    /// <summary>Wants to lay one ahead of the bow.</summary>
    public void PutMine()
    {
        var at = SC.Node.Position + SC.Node.Forward * SC.Size.Z;
        PVPClient.Ins?.Send(new Msg.PutMine { PlayerId = SC.Info.Id, X = at.X, Z = at.Z, Dur = Sp1 });
    }
}
