namespace Korvane;

public sealed partial class PVPPlayer
{
    /// <summary>What the crew's cards add up to. It stays ashore when the clan fights its boss.</summary>
    public CrewBonuses Crew { get => GameData.BattleMode == BattleMode.Boss ? CrewBonuses.None : field; set; } = CrewBonuses.None;

    public static PVPPlayer Parse(Msg.PVPPlayer player) => new()
    {
        Id = player.Id, Name = player.Name, Region = player.Region, Lv = player.Lv, IsAI = player.IsAI,
        Score = player.Score, BestScore = player.BestScore, TeamID = player.TeamID, PosIdx = player.PosIdx,
        ClanTag = player.ClanTag, ClanName = player.ClanName, ClanLv = player.ClanLv, ClanIcon = player.ClanIcon,
        ShipCfgId = player.ShipCfgId, ShipLv = player.ShipLv, ShipGrade = player.ShipGrade,
        IsArmorActived = player.ArmorBuilded, IsCannonActived = player.CannonBuilded,
        IsSubActived = player.TorpedoBuilded, IsRamActived = player.HornsBuiled,
        ShipArmorSkin = player.ShipArmorSkin, ShipCannonSkin = player.ShipCannonSkin,
        ShipSailSkin = player.ShipSailSkin, ShipHornsSkin = player.ShipHornsSkin, CoatingId = player.CoatingId,
        CaptainCfgId = player.CaptainCfgId, CaptainLv = player.CaptainLv,
        YokeSkillId = player.YokeSkillId, YokeSkillLv = player.YokeSkillLv,
        SameShip = player.SameShip, SameCaptain = player.SameCaptain,
        Crew = CrewBonuses.Of(player.Crews, Config.sailor.Find),
    };

    public float GetCrewAddAttr(CrewAttr attr) => Crew[attr];
}
