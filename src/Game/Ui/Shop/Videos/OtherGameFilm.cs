namespace Korvane;

/// <summary>Stands in for the other game's own film: a look at its island.</summary>
sealed class OtherGameFilm : Component
{
    public required OfferStage Stage { get; init; }

    protected override void OnStarted() => Stage.Show(OfferStage.OtherGame);
}
