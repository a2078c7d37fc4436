namespace Korvane;

/// <summary>A dialog with prizes that the server has credited and the player hasn't taken yet: his purse doesn't count them.</summary>
public interface IHoldsPrizes
{
    IEnumerable<Prize> Held { get; }
}
