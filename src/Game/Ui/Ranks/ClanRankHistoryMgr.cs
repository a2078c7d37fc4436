using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>A cabinet with the cups of past seasons, the latest on the top shelf: whose they were stands on them.</summary>
public sealed class ClanRankHistoryMgr : BaseDialog
{
    const int Cups = 3;

    public IReadOnlyList<HistoryClanRankInfo> InfoList { get; private set; } = [];

    public required ListView ListView { get; init; }
    public required Node EmptyText { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    public static void Open() => Menu.Play(IOpen());

    public void Init(GetClanRankHistoryA history)
    {
        InfoList = [.. Sorted(history.RankInfos)];
        EmptyText.Active = InfoList.Count == 0;
        ListView.Count = InfoList.Count;
        ListView.Refill();
    }

    /// <summary>The latest first, by its first day; one that can't be read comes last.</summary>
    public static IEnumerable<HistoryClanRankInfo> Sorted(IEnumerable<HistoryClanRankInfo> seasons) =>
        seasons.OrderByDescending(season => Dates.FirstOf(season.TimeStr) ?? DateTime.MinValue);

    static async Routine IOpen()
    {
        var history = await Menu.Busy(MainClient.Ins!.GetClanRankHistory());
        Menu.Open<ClanRankHistoryMgr>(dialog => dialog.Init(history));
    }

    [Template("Scenes/ClanRankHistoryPanel")]
    static Node Build()
    {
        ClanRankHistoryMgr history = null!;
        history = new ClanRankHistoryMgr
        {
            ListView = new ListView { Cell = () => Shelf(history) },
            EmptyText = Widgets.Words("EmptyText", Inset(33, 33, 33, 60), "[[ranks_past_none]]", Lettering.Body.At(34).In(Palette.ParchmentShade)),
        };
        return Widgets.Board(history, Area(216, 138, 1488, 900, Middle), new Image("Skin/Cupboard"),
            new LanguageLabel { Value = "[[ranks_past]]" }, () => history.CloseAnim("ButtonOff"), "Ribbon",
            new Node("List", Inset(33, 33, 33, 63)) { history.ListView }, history.EmptyText);
    }

    static Node Shelf(ClanRankHistoryMgr history)
    {
        var time = new Text(Lettering.Body.At(28));
        var cups = Enumerable.Range(0, Cups).Select(i => new Cup(i)).ToArray();
        return new Node("Season", Row(258))
        {
            Widgets.Picture("Shelf", new(BottomLeft, BottomRight, Bottom, default, new(0, 60)), "Skin/CupShelf"),
            new Node("Time", Spot(30, 48, 300, 102)) { new Image("Skin/Card"), new Node("Text", Inset(18, 6, 18, 6)) { time } },
            cups.Select(cup => cup.Node).ToArray(),
            new Cell(index =>
            {
                var season = history.InfoList[index];
                time.Content = Dates.Period(season.TimeStr);
                for (int i = 0; i < Cups; i++) cups[i].Show(season.Clans.ElementAtOrDefault(i));
            }),
        };
    }

    /// <summary>What a clan has won. A press looks at it, if it still exists.</summary>
    sealed class Cup
    {
        readonly Image _emblem = new(), _lv = new();
        readonly Text _name = new(Lettering.Title.At(34)) { HasMarkup = false };
        string _tag = "";

        public Node Node { get; }

        public Cup(int place)
        {
            float size = place == 0 ? 189 : 165;
            Node = new Node($"Cup{place + 1}", Spot(336 + place * 358, 0, 358, 258))
            {
                Widgets.On(Press), Widgets.Picture("Glow", Box(400, 300).At(0, 40), "Skin/Glow"),
                new Node("Cup", Box(size, size).On(Bottom).At(0, 51))
                {
                    new Image($"Skin/Cup{place + 1}"), new Node("Emblem", Box(size * 0.5f, size * 0.5f).At(0, size * 0.14f)) { _emblem },
                    new Node("Lv", Box(48, 57).On(BottomRight).At(27, 9)) { _lv },
                },
                new Node("Name", Box(310, 48).On(Bottom).At(0, 4)) { _name },
            };
        }

        public void Show(ClanData4RankHistory? clan)
        {
            Node.Active = clan != null;
            if (clan == null) return;
            (_tag, _name.Content) = (clan.ClanTag, clan.ClanName);
            (_emblem.Sprite, _lv.Sprite) = (ShipResources.GuildIconIns(clan.Icon), ShipResources.GetGuildLvSpr(Math.Max(1, clan.Lv)));
        }

        void Press()
        {
            if (_tag != "") GuildInfoMgr.Show(_tag);
            else
            {
                SoundMgr.Play("ButtonOn");
                Menu.ShowTips("[[clan_destroy_tips]]");
            }
        }
    }
}
