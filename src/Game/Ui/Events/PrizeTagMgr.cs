using static Engine.Place;

namespace Korvane;

/// <summary>What a reward is good for: the label that one finds on it.</summary>
public sealed class PrizeTagMgr : BaseDialog
{
    public required Image Frame { get; init; }
    public required Image Icon { get; init; }

    /// <summary>The ship that a skin is for.</summary>
    public required Image ShipIcon { get; init; }

    public required LanguageLabel Name { get; init; }
    public required LanguageLabel Des { get; init; }

    public static string TemplateOf(PrizeKind kind) => kind switch
    {
        PrizeKind.Skin => "BpShipSkinDesDialog",
        PrizeKind.Experience => "BpShipExpPackageDesDialog",
        PrizeKind.SkinToken => "BpShipSkinTokenDesDialog",
        PrizeKind.CrewToken => "BpCrewTokenDesDialog",
        _ => "BpVipDesDialog",
    };

    public void Init(Prize prize)
    {
        (Frame.Sprite, Icon.Sprite) = ($"Skin/Quality{prize.Quality}", prize.Sprite);
        ShipIcon.Node.Active = false;
        switch (prize.Kind)
        {
            case PrizeKind.Skin:
                var skin = Config.ship_skin.Of(prize.Id);
                Say(skin.Name, Bonuses(skin));
                ShipIcon.Node.Active = skin.ShipId != 0;
                if (skin.ShipId != 0) ShipIcon.Sprite = ShipResources.GetShopShipSprById(skin.ShipId);
                break;
            case PrizeKind.Experience: Say("[[bp_exp]]", "[[bp_exp_des]]", LanguagesTool.Number(Config.ship_exp_package.Find(prize.Id)?.Exp ?? 0)); break;
            case PrizeKind.SkinToken: Say("[[skin_tokens]]", "[[bp_skin_tokens_des]]"); break;
            case PrizeKind.CrewToken: Say("[[clan_shop_crew_tokens]]", "[[bp_crew_tokens_des]]"); break;
            default: Say("[[bp_vip1]]", "[[bp_vip_gain1]]"); break;
        }
    }

    public void Close() => CloseAnim("ButtonOff");

    /// <summary>One line for each thing that becomes better.</summary>
    internal static string Bonuses(Config.ship_skin.Types.Record skin)
    {
        (string Key, float Value)[] bonuses =
            [("bp_add_hp", skin.AddHp * 100), ("bp_add_main_damage", skin.AddMainDamage * 100), ("bp_add_speed", skin.AddSpeed), ("bp_add_ram_damage", skin.AddRamDamage * 100)];
        return string.Join('\n', bonuses.Where(bonus => bonus.Value > 0).Select(bonus => LanguagesTool.ConvertKey(bonus.Key, LanguagesTool.Number(bonus.Value))));
    }

    void Say(string name, string about, params string[] values)
    {
        (Name.Value, Des.Value) = (name, about);
        Des.UpdateParams(values);
    }

    [Template("Scenes/BpShipSkinDesDialog")]
    static Node Skin() => Build(Widgets.Words("Kind", Spot(54, 96, 240, 48), "[[garage_skin]]", Lettering.Title.At(30), Align.Left));

    [Template("Scenes/BpShipExpPackageDesDialog")]
    static Node Experience() => Build();

    [Template("Scenes/BpShipSkinTokenDesDialog")]
    static Node SkinToken() => Build();

    [Template("Scenes/BpCrewTokenDesDialog")]
    static Node CrewToken() => Build();

    [Template("Scenes/BpVipDesDialog")]
    static Node Pass() => Build();

    /// <param name="kind">Says what it is, where its name doesn't.</param>
    static Node Build(Node? kind = null)
    {
        var tag = new PrizeTagMgr
        {
            Frame = new Image("Skin/Quality1"), Icon = new Image(), ShipIcon = new Image(),
            Name = new LanguageLabel(), Des = new LanguageLabel(),
        };
        var dialog = Widgets.Dialog(tag, Box(630, 552),
            // From above the picture.
            new Node("String", Box(12, 900).On(Top).Around(Bottom).At(0, 24)) { new Image { Color = Palette.DeepInk }, new Node("Rope", Inset(3, 0, 3, 0)) { new Image { Color = Palette.Rope } } },
            new Node("Frame", Spot(30, 84, 570, 270))
            {
                tag.Frame, new Node("Icon", Inset(60, 18, 60, 21)) { tag.Icon }, new Node("ShipIcon", Box(150, 120).On(BottomRight).At(-12, 12)) { tag.ShipIcon },
            },
            Widgets.Label("Name", Spot(30, 366, 570, 60), tag.Name, Lettering.Chapter.At(50)),
            Widgets.Label("Des", Spot(30, 426, 570, 108), tag.Des, Lettering.Body.At(30).In(Palette.Wood)),
            Widgets.Cross(tag.Close, Box(72, 72).On(TopRight).Around(Middle).At(-15, -39)));
        dialog.Get("Bg").Get<Image>().Sprite = "Skin/RopeTag";
        if (kind != null) dialog.Get("Bg").Add(kind);
        return dialog;
    }
}
