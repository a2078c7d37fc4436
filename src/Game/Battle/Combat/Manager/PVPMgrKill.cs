namespace Korvane;

/// <summary>Two teams: who sinks more ships.</summary>
public sealed class PVPMgrKill : PVPMgr;
