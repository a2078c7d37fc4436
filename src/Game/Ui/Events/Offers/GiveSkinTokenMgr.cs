using static Engine.Place;

namespace Korvane;

/// <summary>Skin tokens come free with gems. The packs are dabs on a painter's board, and what was earned is one step from being taken.</summary>
public sealed class GiveSkinTokenMgr : EventPanel, ISingle<GiveSkinTokenMgr>
{
    static readonly Vector2[] _dabs = [new(168, 531), new(348, 267), new(612, 213), new(888, 297), new(936, 579), new(696, 747)];

    public static GiveSkinTokenMgr? Ins => ISingle<GiveSkinTokenMgr>.Ins;

    /// <summary>Gems of each pack, and the tokens that come with them.</summary>
    public required Text[] Gems { get; init; }
    public required Text[] Tokens { get; init; }

    public required LanguageLabel Rules1 { get; init; }
    public required Text Num { get; init; }
    public required Node Btn { get; init; }
    public required Node CompletedIcon { get; init; }

    public override void Draw()
    {
        var packs = Config.iaps_shop.All;
        var rows = Config.give_skin_token_active.All;
        for (int i = 0; i < Gems.Length; i++)
        {
            Gems[i].Node.Parent!.Active = i < rows.Count;
            if (i < rows.Count) (Gems[i].Content, Tokens[i].Content) = (LanguagesTool.Number(packs[i].DiamondNum), LanguagesTool.Number(rows[i].SkinToken));
        }
        if (GameData.SkinTokenActiveInfo is not { } info) return;
        Rules1.UpdateParams(Dates.Period(info.ActiveTime));
        Num.Content = LanguagesTool.Number(info.RewardSkinToken);
        (Btn.Active, CompletedIcon.Active) = (!info.HasReceived, info.HasReceived);
        Btn.Get<Button>().Interactable = info.RewardSkinToken > 0;
        Btn.Get<Image>().Sprite = info.RewardSkinToken > 0 ? "Skin/ButtonAction" : "Skin/ButtonDisabled";
    }

    public void Receive()
    {
        SoundMgr.Play("ButtonOn");
        Run(IReceive());
    }

    async Routine IReceive()
    {
        int had = GameData.MyPlayerInfo!.SkinToken;
        await Menu.Busy(MainClient.Ins!.ReceiveGiveSkinToken());
        if (GameData.MyPlayerInfo.SkinToken > had) Menu.ShowTips("[[receive_success]]");
    }

    [Template("Scenes/GiveSkinTokenPanel")]
    static Node Build()
    {
        GiveSkinTokenMgr panel = null!;
        Text[] gems = [.. _dabs.Select(_ => new Text(Lettering.Number.At(40)))], tokens = [.. _dabs.Select(_ => new Text(Lettering.Chapter.At(44)))];
        panel = new GiveSkinTokenMgr
        {
            Gems = gems, Tokens = tokens, Rules1 = new LanguageLabel { Value = "[[give_skin_token_des]]" }, Num = new Text(Lettering.Number.At(120)) { Align = Align.Left },
            Btn = Widgets.TextButton("Btn", Spot(36, 582, 468, 132), "[[receive]]", Widgets.On(() => panel.Receive()), "Action", size: 72),
            CompletedIcon = Widgets.Icon("CompletedIcon", Spot(204, 582, 132, 132), "check"),
        };
        return Frame("GiveSkinTokenPanel", 1692, 900, panel,
        [
            Widgets.Picture("Board", Spot(0, 0, 1104, 864), "Skin/PaintBoard"),
            .. _dabs.Select((at, i) => Widgets.Pressed($"Pack{i + 1}", Spot(at.X - 126, at.Y - 126, 252, 252), $"Skin/Dab{i + 1}", Widgets.On(() => panel.ToGemShop()),
                Widgets.Icon("Icon", Spot(60, 21, 132, 132), $"gems-pile-{i + 1}"), new Node("Gems", Spot(30, 144, 192, 48)) { gems[i] },
                new Node("NumBg", Spot(51, 201, 150, 66))
                {
                    new Image("Skin/Card"), Widgets.Icon("Token", Box(57, 57).On(Left).At(9, 2), "skin-token"), new Node("Num", Inset(72, 4, 12, 2)) { tokens[i] },
                })),
            new Node("NowTokenPanel", Spot(1152, 72, 540, 750))
            {
                new Image("Skin/Plate"), Widgets.Picture("Ship", Spot(60, -90, 420, 390), "Skins/hull_14_1"),
                Widgets.Words("Text", Spot(36, 312, 468, 60), "[[give_skin_token_now_text]]", Lettering.Title.At(44)),
                Widgets.Icon("Image", Spot(78, 384, 168, 168), "skin-token"), new Node("Num", Spot(270, 384, 234, 168)) { panel.Num },
                panel.Btn, panel.CompletedIcon,
            },
            Widgets.Label("Rules1", Spot(1140, 828, 564, 72), panel.Rules1, Lettering.Title.At(26)),
        ]);
    }
}
