using static Engine.Place;

namespace Korvane;

/// <summary>All fixed figures of a ship on her builder's plan; a line leads from each group to what makes it so.</summary>
public sealed class ShipAttrsDetailUI : BaseDialog
{
    public required LanguageLabel Name { get; init; }
    public required Image ShipIcon { get; init; }
    public required LanguageLabel FeatureDes { get; init; }
    public required FigureTable Sailing { get; init; }
    public required FigureTable Sub { get; init; }
    public required FigureTable Cannon { get; init; }
    public required FigureTable Crit { get; init; }

    public void Init(Config.ships.Types.Record row)
    {
        string[] speeds = ["[[speed_slow]]", "[[speed_normal]]", "[[speed_fast]]"];
        Name.Value = row.Name;
        ShipIcon.Sprite = "Traced/" + ShipResources.GetBigShipSprById(row.Id);
        FeatureDes.Value = $"[[ship_detail_feature{row.Id}]]";
        Sailing.Show("[[ship_detail_sailing]]", speeds[row.PartsStar[6] - 1],
            ("[[sailor_effect_des3]]", Unit(2, row.Speed)), ("[[garage_turning]]", LanguagesTool.Resolve($"[[ship_detail_op_level{row.PartsStar[5]}]]")),
            ("[[ship_detail_full_sail]]", $"+{row.SpeedUpPer1}%"), ("[[sailor_effect_des19]]", Unit(3, row.SpeedUpDur)), ("[[sailor_effect_des18]]", Unit(3, row.SpeedUpCd)));
        Cannon.Show("[[cannon]]", "", ("[[ship_detail_salvo]]", $"{GameConfig.MainGunNum[row.Id - 1]} × {row.MainCnt}"), ("[[ship_detail_label16]]", Unit(3, row.MainCd)),
            ("[[ship_detail_label19]]", Unit(1, row.MainRange)), ("[[ship_detail_loss]]", $"{100 - row.MinDamagePerDd}%"));
        Crit.Show("[[ship_detail_critical]]", "", ("[[ship_detail_chance]]", $"{row.CritProbability}%"), ("[[damage]]", $"{row.CritDamage * 100}%"));
        Sub.Show(GameData.GetSubStrByType(row.SubWeapon), "", SubWeapon(row));
        Sub.Icon.Sprite = ShipResources.GetShipSubGunSprByType(row.SubWeapon);
    }

    public void ShowRules()
    {
        SoundMgr.Play("ButtonOn");
        var rules = MenuMgr.Ins!.Show<RulesMgr>();
        rules.Init("[[ship_detail_note]]");
        rules.SetAlign(Align.Left);
    }

    public void Close() => CloseAnim("ButtonOff");

    static (string, string)[] SubWeapon(Config.ships.Types.Record row) => row.SubWeapon switch
    {
        Weapon.Crossbow => [("[[ship_detail_label18]]", Unit(3, row.SubCd)), ("[[ship_detail_label19]]", Unit(1, row.SubRange)), ("[[ship_detail_label20]]", Unit(4, row.SubCnt))],
        Weapon.Flame =>
        [
            ("[[ship_detail_label21]]", Unit(3, row.SubCd)), ("[[ship_detail_label22]]", $"{row.SubCnt}"), ("[[ship_detail_label24]]", Unit(2, row.SubSpeed)),
            ("[[ship_detail_label23]]", Unit(1, row.SubOffAngle)),
        ],
        _ => [("[[ship_detail_salvo]]", row.SubCnt + (row.SubWeapon == Weapon.TwinTorpedo ? " × 2" : "")), ("[[ship_detail_label16]]", Unit(3, row.SubCd)), ("[[ship_detail_label17]]", Unit(2, row.SubSpeed))],
    };

    /// <param name="unit">1 metres, 2 metres a second, 3 seconds, 4 shots a second.</param>
    static string Unit(int unit, float value) => LanguagesTool.Resolve($"[[ship_detail_value{unit}]]", LanguagesTool.Number(value));

    [Template("Scenes/ShipAttrsDetailPanel")]
    static Node Build()
    {
        ShipAttrsDetailUI dialog = null!;
        Node sailing = FigureTable.Build(Spot(60, 96, 396, 0), "speed", out var sails), sub = FigureTable.Build(Spot(60, 540, 396, 0), "torpedo", out var weapon);
        Node cannon = FigureTable.Build(Spot(1248, 96, 396, 0), "main-gun", out var guns), crit = FigureTable.Build(Spot(1248, 540, 396, 0), "critical", out var hits);
        dialog = new ShipAttrsDetailUI
        {
            Name = new LanguageLabel(), ShipIcon = new Image(), FeatureDes = new LanguageLabel(),
            Sailing = sails, Sub = weapon, Cannon = guns, Crit = hits,
        };
        return Widgets.Board(dialog, Area(108, 108, 1704, 924, Middle), dialog.Name, dialog.Close, "RibbonBlue",
            new Node("Sheet", Inset(24, 24, 24, 24)) { new Image("Skin/Blueprint") },
            new Node("ShipIcon", Spot(456, 66, 792, 702)) { dialog.ShipIcon },
            Line(456, 132, 816, 342), Line(456, 576, 793, 608), Line(1248, 132, 912, 540), Line(1248, 576, 957, 618),
            sailing, sub, cannon, crit,
            Widgets.Label("Feature", Spot(492, 780, 720, 96), dialog.FeatureDes, Lettering.Body.At(30).In(Palette.Parchment)),
            Widgets.RoundButton("Rules", Box(78, 78).On(TopLeft).Around(Middle).At(18, -18), "help", Widgets.On(() => dialog.ShowRules())));
    }

    static Node Line(float x, float y, float toX, float toY)
    {
        var way = new Vector2(toX - x, y - toY);
        var line = new Node("Pointer", Box(way.Length() + 15, 30).On(TopLeft).Around(Left).At(x, -y)) { new Image("Skin/Pointer") };
        line.Roll = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        return line;
    }
}
