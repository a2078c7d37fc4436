namespace Korvane;

/// <summary>Takes damage in battles that no server judges: a ship of the campaign, the clan's boss and who fights it.</summary>
public interface IHitTaker
{
    void BeShoot(LocalHit hit);
}
