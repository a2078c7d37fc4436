namespace Korvane;

/// <summary>Each for himself: who sinks most ships.</summary>
public sealed class PVPMgrAlone : PVPMgr;
