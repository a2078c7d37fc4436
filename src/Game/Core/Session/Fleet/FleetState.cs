namespace Korvane;

/// <summary>What can be done for ships, or for captains.</summary>
public enum FleetState { Nothing, CanImprove, CanGet }
