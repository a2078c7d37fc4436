namespace Korvane;

/// <summary>Somebody who takes part in a battle, and what he sails with.</summary>
public sealed partial class PVPPlayer
{
    public long Id { get; set; }
    public string Name { get; set; } = "";
    public int Score { get; set; }
    public int BestScore { get; set; }
    public string Region { get; set; } = "";
    public int Lv { get; set; }

    /// <summary>A bot that the server made up.</summary>
    public bool IsAI { get; set; }

    /// <summary>From 1; in the free for all everybody is a team.</summary>
    public int TeamID { get; set; }

    /// <summary>Where the ship appears, from 1.</summary>
    public int PosIdx { get; set; }

    public string ClanTag { get; set; } = "";
    public string ClanName { get; set; } = "";
    public int ClanLv { get; set; }
    public int ClanIcon { get; set; }

    public int ShipCfgId { get; set; }

    /// <summary>The ship's picture, under the sails of his side as the player sees it.</summary>
    public string ShipSpr => TeamID == BattleInfo.Ins.MyInfo.TeamID ? ShipResources.GetShipSprById(ShipCfgId) : ShipResources.GetFoeSprById(ShipCfgId);

    public int ShipLv { get; set; }
    public int ShipGrade { get; set; }

    public bool IsArmorActived { get; set; }
    public bool IsCannonActived { get; set; }
    public bool IsSubActived { get; set; }
    public bool IsRamActived { get; set; }

    /// <summary>0 for none; so are the other skins and the coating.</summary>
    public int ShipArmorSkin { get; set; }

    public int ShipCannonSkin { get; set; }
    public int ShipSailSkin { get; set; }
    public int ShipHornsSkin { get; set; }
    public int CoatingId { get; set; }

    public int CaptainCfgId { get; set; }
    public int CaptainLv { get; set; }

    public int YokeSkillId { get; set; }
    public int YokeSkillLv { get; set; }

    /// <summary>Somebody of the same team sails the same ship, or has the same captain.</summary>
    public bool SameShip { get; set; }

    /// <inheritdoc cref="SameShip"/>
    public bool SameCaptain { get; set; }
}
