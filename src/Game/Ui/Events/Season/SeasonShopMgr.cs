using static Engine.Place;

namespace Korvane;

/// <summary>What a season's tokens buy stands in a trophy cabinet. When the season ends its shelves are filled again.</summary>
public sealed class SeasonShopMgr : BaseDialog, IDraws, ISingle<SeasonShopMgr>
{
    public static SeasonShopMgr? Ins => ISingle<SeasonShopMgr>.Ins;

    public required Countdown RemainingTime { get; init; }

    /// <summary>Lines the goods up.</summary>
    public required Node Content { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;
    static IReadOnlyList<Config.season_shop.Types.Record> Goods => Config.season_shop.All;

    public void Draw()
    {
        if (GameData.SeasonShopState.Count < Goods.Count) Fill();
        RemainingTime.End = GameData.MyPlayerInfo!.SeasonEndTime;
        while (Content.Children.Length < Goods.Count) Content.Add(SeasonShopItemUI.Build());
        for (int i = 0; i < Goods.Count; i++) Content.Children[i].Get<SeasonShopItemUI>().Show(Goods[i], GameData.SeasonShopState[i]);
    }

    public void Close() => CloseAnim("ButtonOff");

    protected override void OnCreated() => Node.Add(new Renews(() => GameData.MyPlayerInfo!.SeasonEndTime, BeginSeason));

    static void Fill() => GameData.SeasonShopState = [.. Goods.Select(row => row.MaxNum)];

    static async Routine BeginSeason(MainClient client)
    {
        await Menu.Busy(client.GetSeasonChangeInfo());
        Fill();
        GameData.HasChanged();
        Menu.ShowNewSeasonDialog();
    }

    [Template("Scenes/SeasonShopDialog")]
    static Node Build()
    {
        SeasonShopMgr shop = null!;
        shop = new SeasonShopMgr
        {
            RemainingTime = new Countdown(),
            Content = new Node("Content", new(TopLeft, TopRight, Top, default, new(-30, 0))) { new Stack { Lanes = 3, Spacing = 18, Before = 12, After = 24 } },
        };
        var time = new Text(Lettering.Number);
        var timer = Widgets.Timer("RemainingTime", Area(36, 42, 336, 60, TopLeft), time);
        time.Node.Add(shop.RemainingTime);
        return Widgets.Showcase(shop, "[[season_shop]]", shop.Close, OpenSea.Frame(hasPurses: false),
            new Node("Cabinet", new(new(0.5f, 0), new(0.5f, 1), Middle, new(0, -93), new(1368, -66)))
            {
                new Image("Skin/Cabinet"),
                Widgets.Icon("Cup1", Box(120, 114).On(TopLeft).At(114, 108), "trophy"), Widgets.Icon("Cup2", Box(120, 114).On(TopRight).At(-114, 108), "trophy"),
                new Node("View", Inset(39, 60, 39, 66)) { new ScrollView(), shop.Content },
            },
            timer, Widgets.Purse("Tokens", Area(1560, 42, 222, 60, TopRight), "season-token", () => GameData.MyPlayerInfo!.SeasonToken));
    }
}
