namespace Korvane;

/// <summary>Of the winners' stages, those are there on which a ship lies.</summary>
sealed class OccupiedStages(Node stages, Node places) : Component
{
    protected override void OnShown()
    {
        foreach (var stage in stages.Children) stage.Active = places.Get(stage.Name).Children.Length > 0;
    }
}
