namespace Korvane;

/// <summary>A ship and the friends who make her stronger, and what each level of their bond asks and gives.</summary>
public sealed partial class YokeSkillDetailMgr : BaseDialog, IDraws, ISingle<YokeSkillDetailMgr>
{
    public static YokeSkillDetailMgr? Ins => ISingle<YokeSkillDetailMgr>.Ins;

    public required LanguageLabel TopTitle { get; init; }
    public required Image Ribbon { get; init; }
    public required Image SkillIcon { get; init; }
    public required Text LvText { get; init; }
    public required LanguageLabel Des { get; init; }
    public required ListView ListView { get; init; }

    public required SignalLines Lines { get; init; }

    public int ShipId { get; private set; }

    /// <summary>The level that is read.</summary>
    public int CurLv { get; private set; }

    public Config.yoke_skill.Types.Record YokeSkillRd { get; private set; } = null!;

    public void Init(int shipId)
    {
        ShipId = shipId;
        YokeSkillRd = Config.yoke_skill.Of(Config.ships.Of(shipId).YokeSkillId);
        CurLv = Math.Max(1, GameData.GetYokeSkillLevel(shipId));
        Get<ScreenFrame>().Show(BondView.Build([shipId, .. Needs(YokeSkillRd.YokeShips.Count - 1).Select(need => need.Ship).Where(ship => ship != shipId).Take(2)]));
        Draw();
        ListView.Refill(CurLv - 1);
    }

    public void ChangeContentByLv(int lv)
    {
        CurLv = lv;
        Draw();
    }

    public void Draw()
    {
        if (ShipId == 0) return;
        bool isActive = GameData.GetYokeSkillLevel(ShipId) >= CurLv;
        TopTitle.Value = isActive ? "[[yoke_skill_actived]]" : "[[yoke_skill_unactive]]";
        Ribbon.Sprite = isActive ? "Skin/RibbonGreen" : "Skin/RibbonBlue";
        (SkillIcon.Sprite, SkillIcon.Material) = (ShipResources.GetYokeSkillById(YokeSkillRd.Id), isActive ? null : "grey");
        LvText.Content = $"{CurLv}";
        Des.Describe(YokeSkillRd, CurLv);
        ListView.Show(YokeSkillRd.YokeShips.Count - 1);
    }

    /// <summary>The ships that a level asks for, and how far each has to be.</summary>
    public IReadOnlyList<(int Ship, int Lv)> Needs(int level) =>
        [.. YokeSkillRd.YokeShips[level].Split(':').Select(int.Parse).Zip(YokeSkillRd.YokeShipsLv[level].Split(':').Select(int.Parse))];
}
