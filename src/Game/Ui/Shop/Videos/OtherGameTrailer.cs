using static Engine.Place;

namespace Korvane;

/// <summary>The harbour's puppet theatre in small: after the greetings it opens for a while beside the button that leads to the other game.</summary>
public sealed class OtherGameTrailer : Component
{
    const string TimesKey = "total_show_ad_promotion_times";
    const float Grow = 0.3f, Seconds = 12;

    Job? _playing;

    public required Node Theatre { get; init; }

    /// <summary>How often it has opened by itself since the program began.</summary>
    public static int Times { get; set; }

    public static int TotalTimes
    {
        get => PlayerPrefs.GetInt(TimesKey);
        private set
        {
            PlayerPrefs.SetInt(TimesKey, value);
            PlayerPrefs.Save();
        }
    }

    static bool IsDue
    {
        get
        {
            var (me, rules) = (GameData.MyPlayerInfo!, Config.other.Row);
            return me.ShowAdPromotion && me.FightTimes >= Config.unlock_sys.Row.AdPromotion
                && Times < rules.AdPromotionAutoShowTimes && TotalTimes < rules.TotalAdPromotionAutoShowTimes;
        }
    }

    /// <summary>Chooses the game of which this menu tells.</summary>
    public static void Choose() => GameData.AdPromotionType = GameData.MyPlayerInfo!.AdPromotionState switch { 2 => 0, 1 => 1, _ => GameRandom.Range(0, 2) };

    public void CheckShow()
    {
        if (IsDue) Run(IGreet());
    }

    public void Open() => _playing = Run(IShow());

    public void Close()
    {
        _playing?.Stop();
        Theatre.Active = false;
    }

    protected override void OnHidden() => Close();

    /// <summary>The pop-up before it is just leaving.</summary>
    async Routine IGreet()
    {
        await Wait.Seconds(Grow);
        if (MenuMgr.Ins!.HasDialog) return;
        Times++;
        TotalTimes++;
        Open();
    }

    async Routine IShow()
    {
        Theatre.Scale = 0;
        Theatre.Active = true;
        await Theatre.ScaleTo(1, Grow);
        await Wait.Seconds(Seconds);
        await Theatre.ScaleTo(0, Grow);
        Theatre.Active = false;
    }

    public static Node Build(Place place, out OtherGameTrailer trailer)
    {
        var picture = new Image();
        var stage = new OfferStage { Picture = picture };
        var theatre = Widgets.Pressed("Theatre", Fill.Around(Right), "Skin/Theatre", Widgets.On(() => MainSceneMgr.Ins!.ShowAdPromotion()),
            new Node("Film", Inset(36, 36, 36, 36))
            {
                new Clip(), new OtherGameFilm { Stage = stage }, stage, picture,
                Widgets.Picture("CurtainLeft", Spot(0, 0, 46, 208), "Skin/CurtainLeft"), Widgets.Picture("CurtainRight", Spot(342, 0, 46, 208), "Skin/CurtainRight"),
            });
        theatre.Active = false;
        return new Node("Trailer", place) { (trailer = new OtherGameTrailer { Theatre = theatre }), theatre };
    }
}
