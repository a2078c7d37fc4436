using static Engine.Place;

namespace Korvane;

/// <summary>Another game introduces itself in the harbour's puppet theatre. Who watches for a while gets gems for it, once.</summary>
public sealed class AdPromotionDialogMgr : BaseDialog, IDraws, ISingle<AdPromotionDialogMgr>
{
    public static AdPromotionDialogMgr? Ins => ISingle<AdPromotionDialogMgr>.Ins;

    /// <summary>The claim. It sleeps and counts the seconds that are left until then.</summary>
    public required Node Btn { get; init; }
    public required LanguageLabel BtnText { get; init; }

    public required Node GemIcon { get; init; }
    public required Node BtnDownload { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;
    static Config.other.Types.Record Rd => Config.other.Row;

    /// <summary>The shop pages of the two games.</summary>
    static string? URL => Settings.Run.PromotedGames.Split(',').ElementAtOrDefault(GameData.AdPromotionType);

    public void Draw()
    {
        bool isTaken = GameData.MyPlayerInfo!.HasReceivedAdPromotion;
        Btn.Active = !isTaken;
        BtnDownload.AnchoredX = isTaken ? 0 : -276;
    }

    public void Receive()
    {
        if (Animationing) return;
        SoundMgr.Play("ButtonOn");
        Run(IReceive());
    }

    public void Download()
    {
        SoundMgr.Play("ButtonOn");
        MainClient.Ins!.ClickAdPromotion();
        App.OpenUrl(URL);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        Run(IRemaining());
    }

    async Routine IRemaining()
    {
        Btn.Get<Button>().Enable(false);
        for (int left = Rd.AdPromitionRewardCd; left > 0; left--)
        {
            BtnText.Value = $"{left}";
            await Wait.Seconds(1);
        }
        BtnText.Value = "[[receive]]";
        Btn.Get<Button>().Enable(true);
    }

    async Routine IReceive()
    {
        await Menu.Busy(MainClient.Ins!.ReceiveAdPromotion());
        Menu.AnimationGetDiamond(GemIcon, 0, toC: false);
    }

    [Template("Scenes/AdPromotionDialog")]
    static Node Build()
    {
        AdPromotionDialogMgr dialog = null!;
        var text = new LanguageLabel();
        var picture = new Image();
        var stage = new OfferStage { Picture = picture };
        var claim = Widgets.PriceButton("Btn", Box(480, 132).On(Bottom).At(276, -186), text,
            new Text(Lettering.Number) { Content = LanguagesTool.Number(Rd.AdPromitionReward) }, Widgets.On(() => dialog.Receive()), icon: "gems");
        dialog = new AdPromotionDialogMgr
        {
            Btn = claim, BtnText = text, GemIcon = claim.Get("Price"),
            BtnDownload = Widgets.Pressed("Download", Box(480, 132).On(Bottom).At(-276, -186), "Skin/ButtonPlain", Widgets.On(() => dialog.Download()),
                Widgets.Picture("Icon", Box(96, 96).On(Left).At(26, 4), OtherGameFilm.Sign),
                Widgets.Words("Text", Inset(140, 16, 24, 8), "[[other_game]]", Lettering.Button.At(54))),
        };
        return Widgets.Dialog(dialog, Box(1272, 750).At(0, 72),
            new Node("Frame", Fill) { new Image("Skin/Theatre") },
            new Node("Film", Inset(36, 36, 36, 36)) { new Clip(), new OtherGameFilm { Stage = stage }, stage, picture },
            Widgets.Picture("CurtainLeft", Spot(36, 36, 156, 678), "Skin/CurtainLeft"), Widgets.Picture("CurtainRight", Spot(1080, 36, 156, 678), "Skin/CurtainRight"),
            Widgets.Picture("Valance", Spot(36, 36, 1200, 78), "Skin/Valance"),
            dialog.BtnDownload, claim,
            Widgets.Cross(() => dialog.CloseAnim("ButtonOff"), Box(78, 78).On(TopRight).Around(Middle).At(-12, -12)));
    }
}
