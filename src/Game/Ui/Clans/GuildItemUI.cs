using static Engine.Place;

namespace Korvane;

/// <summary>A clan's banner on the line: whose it is, how many there are, and a way in. A press looks at the clan.</summary>
public sealed class GuildItemUI : Component
{
    const int Lanes = 5;
    const float Wide = 345, High = 354;

    static readonly float[] _tilts = [0.9f, -0.6f, 0.4f, -1, 0.7f];

    Msg.ShortClanData _clan = null!;

    public required Image Bg { get; init; }
    public required Image Icon { get; init; }
    public required Image Flag { get; init; }
    public required Text Name { get; init; }
    public required Text MemberNum { get; init; }
    public required Text ScoreText { get; init; }

    /// <summary>Where nobody may join, it says so in place of the button.</summary>
    public required LanguageLabel TypeText { get; init; }

    public required Button Btn { get; init; }
    public required LanguageLabel BtnText { get; init; }

    void Show(Msg.ShortClanData clan)
    {
        _clan = clan;
        Bg.Sprite = $"GuildIcon/banner{clan.Icon}";
        ShipResources.SetGuildIcon(Icon, clan.Icon, clan.Lv);
        Flag.Sprite = ShipResources.FlagSpr(GameData.GetFalgName(clan.Region));
        Name.Content = clan.Name;
        bool isOwn = clan.Tag == GameData.MyPlayerInfo!.ClanTag;
        Name.Color = isOwn ? Palette.Gold : Palette.Parchment;
        MemberNum.Content = $"{clan.MemberNum} / {ClanEntry.MostMembers}";
        ScoreText.Content = $"{LanguagesTool.Number(ClanCharter.RequiredScore(clan.RequireScoreIdx))}+";
        bool isOpen = clan.Condition == ClanCharter.Open, mayJoin = GameData.MyPlayerInfo.ClanTag == "" && clan.Condition is (ClanCharter.Open or ClanCharter.OnApproval);
        (Btn.Node.Active, TypeText.Node.Active) = (mayJoin, !mayJoin);
        Btn.Get<Image>().Sprite = isOpen ? "Skin/ButtonConfirm" : "Skin/ButtonPlain";
        BtnText.Value = isOpen ? "[[join]]" : "[[apply]]";
        TypeText.Value = $"[[join_guild_condition{clan.Condition}]]";
    }

    /// <summary>One line with its banners.</summary>
    public static Node Line()
    {
        var items = Enumerable.Range(0, Lanes).Select(Make).ToArray();
        return new("Line", Row(High + 12))
        {
            new Cells(items), Widgets.Picture("Rope", new(TopLeft, TopRight, Top, new(0, 14), new(0, 27)), "Skin/Clothesline"), items.Select(item => item.Node).ToArray(),
        };
    }

    static GuildItemUI Make(int lane)
    {
        GuildItemUI item = null!;
        item = new GuildItemUI
        {
            Bg = new Image(), Icon = new Image(), Flag = new Image(), Name = new Text(Lettering.Title.At(40)) { HasMarkup = false },
            MemberNum = new Text(Lettering.Number) { Align = Align.Left }, ScoreText = new Text(Lettering.Number.At(30)) { Align = Align.Left },
            TypeText = new LanguageLabel(), BtnText = new LanguageLabel(),
            Btn = Widgets.On(() => ClanEntry.Join(item._clan.Tag, item._clan.Name, item._clan.Icon, item._clan.MemberNum)),
        };
        var banner = new Node("Banner", Box(Wide, High).On(Top).At((lane - 2) * 369, -12))
        {
            item, item.Bg, Widgets.On(() => GuildInfoMgr.Show(item._clan.Tag)),
            Widgets.Picture("Peg1", Box(18, 48).On(TopLeft).Around(Top).At(36, 24), "Skin/Peg"),
            Widgets.Picture("Peg2", Box(18, 48).On(TopRight).Around(Top).At(-36, 24), "Skin/Peg"),
            new Node("Icon", Spot(18, 24, 138, 138)) { item.Icon },
            new Node("Flag", Spot(192, 45, 57, 38)) { item.Flag },
            new Node("Members", Spot(192, 96, 140, 42)) { item.MemberNum },
            new Node("Name", Spot(18, 168, Wide - 36, 54)) { item.Name },
            Widgets.Icon("Cup", Spot(24, 234, 60, 60), "score-cup"),
            new Node("Score", Spot(88, 234, 84, 60)) { item.ScoreText },
            Widgets.TextButton("Btn", Spot(177, 231, 144, 75), item.BtnText, item.Btn, "Confirm", size: 30),
            Widgets.Label("Type", Spot(177, 231, 150, 75), item.TypeText, Lettering.Small.In(Palette.Parchment)),
        };
        banner.Roll = _tilts[lane];
        return item;
    }

    sealed class Cells(GuildItemUI[] items) : Component, ICell
    {
        public void ScrollCellIndex(int index)
        {
            for (int i = 0; i < items.Length; i++)
            {
                int clan = index * Lanes + i;
                items[i].Node.Active = clan < GameData.Clans.Count;
                if (clan < GameData.Clans.Count) items[i].Show(GameData.Clans[clan]);
            }
        }
    }
}
