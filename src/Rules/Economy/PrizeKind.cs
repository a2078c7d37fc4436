namespace Korvane;

public enum PrizeKind
{
    Gold, Gem, CrewToken, SkinToken, PartsToken, SeasonToken, ClanToken,
    /// <summary>Its id says which package.</summary>
    Experience,
    /// <summary>Of a ship; without a module they are of all its modules.</summary>
    ShipPieces,
    CaptainPieces,
    Skin, Sailor,
    /// <summary>Its id is the row in the table of chests.</summary>
    Chest,
    /// <summary>Cards of ships or of captains; its id is the quality.</summary>
    ShipPack, CaptainPack,
    /// <summary>The battle pass itself.</summary>
    Pass,
}
