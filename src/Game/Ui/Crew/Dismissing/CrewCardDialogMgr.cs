using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>One sailor and his likes, held like a hand of cards: what he is good for, and for how many tokens one more comes or one goes.</summary>
public sealed class CrewCardDialogMgr : BaseDialog, IDraws
{
    const int Hand = 4;

    public required CrewCardUI[] Cards { get; init; }
    public required Image Band { get; init; }
    public required LanguageLabel Name { get; init; }
    public required GiftPlate[] Gifts { get; init; }
    public required Text OwnNum { get; init; }

    /// <summary>One more, and one less.</summary>
    public required Button Btn1 { get; init; }
    public required Button Btn2 { get; init; }
    public required Text NeedTokenText { get; init; }
    public required Text GetTokenText { get; init; }

    public int CrewId { get; private set; }

    static Config.sailor_config.Types.Record Prices => Config.sailor_config.Row;
    static MenuMgr Menu => MenuMgr.Ins!;

    Config.sailor.Types.Record Row => Sailors.Of(CrewId);

    public void Init(int crewId)
    {
        CrewId = crewId;
        Draw();
    }

    public void Draw()
    {
        if (CrewId == 0) return;
        int own = Sailors.Owned(CrewId);
        for (int i = 0; i < Cards.Length; i++)
        {
            Cards[i].Show(Row);
            Cards[i].Node.Parent!.Active = i == 0 || i < own;
        }
        Band.Color = Sailors.ColorOf(Row.Color);
        Name.Value = Sailors.Name(CrewId);
        GiftPlate.Show(Gifts, Row);
        OwnNum.Content = $"×{own}";
        NeedTokenText.Content = $"{Prices.SailorEnlist[Row.Level]}";
        GetTokenText.Content = $"+{Prices.SailorDismiss[Row.Level]}";
        Btn1.Enable(GameData.MyPlayerInfo!.CrewToken >= Prices.SailorEnlist[Row.Level]);
        Btn2.Enable(own > 0);
    }

    /// <summary>Takes one more on.</summary>
    public void Btn1Onclick()
    {
        SoundMgr.Play("ButtonOn");
        Run(IRecruit());
    }

    /// <summary>Lets one go, if the player is sure.</summary>
    public void Btn2Onclick()
    {
        SoundMgr.Play("ButtonOn");
        var (form, place) = Find();
        Menu.ShowPromptDialog(form > 0 ? "[[sell_prompt2]]" : "[[sell_prompt]]", 2).SetBtn1ClickedEvent(() => Run(IDismiss(form, place)));
    }

    /// <summary>Where one of them is on duty, both from 1; 0 and 0 if nowhere.</summary>
    (int Form, int Place) Find()
    {
        for (int form = 0; form < GameData.CrewFormList.Count; form++)
            if (Array.IndexOf(GameData.GetCrewForm(form), CrewId) is >= 0 and var place) return (form + 1, place + 1);
        return (0, 0);
    }

    async Routine IRecruit()
    {
        var rlt = await Menu.Busy(MainClient.Ins!.RecruitCrewByToken(CrewId));
        if (rlt != RecruitCrewByTokenA.Types.Rlt.Success)
        {
            Menu.ShowTips("[[refused]]");
            return;
        }
        SoundMgr.Play(Row.Level >= Sailors.Best ? "GetBestCrew" : "GetCrew");
    }

    async Routine IDismiss(int form, int place)
    {
        var a = await Menu.Busy(MainClient.Ins!.DismissOneCrew(CrewId, form, place));
        if (a.Rlt != DismissOneCrewA.Types.Rlt.Success)
        {
            Menu.ShowTips("[[refused]]");
            return;
        }
        SoundMgr.Play("SellCrew");
        Menu.Show<GetCrewTokenMgr>().Init(a.CrewToken);
    }

    [Template("Scenes/CrewCardDialog")]
    static Node Build()
    {
        CrewCardDialogMgr dialog = null!;
        Text need = new(Lettering.Number), gain = new(Lettering.Number);
        var more = Widgets.PriceButton("Btn1", Spot(618, 732, 582, 168), new LanguageLabel { Value = "[[crew_recruit]]" },
            need, Widgets.On(() => dialog.Btn1Onclick()), "Action", "crew-token");
        var less = Widgets.PriceButton("Btn2", Spot(0, 732, 582, 168), new LanguageLabel { Value = "[[crew_dismiss]]" },
            gain, Widgets.On(() => dialog.Btn2Onclick()), "Plain", "crew-token");
        dialog = new CrewCardDialogMgr
        {
            Cards = [.. Enumerable.Range(0, Hand).Select(_ => CrewCardUI.Make())], Band = new Image(), Name = new LanguageLabel(),
            Gifts = [GiftPlate.Build("Attr1", Spot(564, 198, 540, 186), onParchment: true), GiftPlate.Build("Attr2", Spot(564, 408, 540, 186), onParchment: true)],
            OwnNum = new Text(Lettering.Number.At(88).In(Palette.Confirm.Lighter(0.45f))),
            Btn1 = more.Get<Button>(), Btn2 = less.Get<Button>(), NeedTokenText = need, GetTokenText = gain,
        };
        return Widgets.Dialog(dialog, Area(360, 108, 1200, 900, Middle), new Image { Alpha = 0 },
            new Node("Paper", Row(684))
            {
                new Image("Skin/DialogPlate"),
                new Node("Card", Inset(24, 24, 24, 24))
                {
                    new Image("Skin/Card"), new Node("Band", Row(144)) { dialog.Band },
                    new Node("Line", Row(6).At(0, -144)) { new Image { Color = Palette.DeepInk } }, Widgets.Picture("Light", Spot(-60, 0, 690, 690), "Skin/Glow"),
                    Widgets.Label("Name", Spot(564, 18, 528, 114), dialog.Name, Lettering.Heading.At(68)),
                    Enumerable.Range(0, Hand).Reverse().Select(i => Held(dialog.Cards[i], i)).ToArray(),
                    new Node("OwnNum", Spot(237, 510, 324, 108)) { dialog.OwnNum }, dialog.Gifts.Select(gift => gift.Node).ToArray(),
                },
            }, less, more, Widgets.Cross(() => dialog.CloseAnim("ButtonOff")));
    }

    /// <summary>One lies on top, upright; the others look out behind it.</summary>
    static Node Held(CrewCardUI card, int i)
    {
        var node = new Node($"Held{i + 1}", Box(288, 321).On(TopLeft).Around(new(1, -0.075f)).At(492, -510)) { card.Node };
        node.Roll = 9 * i;
        return node;
    }
}
