using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>A clan looked at from close by: its banner is pulled so near that all its members find room on the cloth.</summary>
public sealed class GuildInfoMgr : BaseDialog, ISingle<GuildInfoMgr>, IDraws
{
    public static GuildInfoMgr? Ins => ISingle<GuildInfoMgr>.Ins;

    bool _wasSelf;

    /// <summary>The clan shown.</summary>
    public string Tag { get; private set; } = "";

    public List<Player4Clan> Members { get; } = [];

    public required Image Cloth { get; init; }
    public required Image Icon { get; init; }
    public required Text NameText { get; init; }
    public required Image Flag { get; init; }
    public required Text IdText { get; init; }
    public required Text Des { get; init; }
    public required Text MemberNum { get; init; }
    public required Amount ScoreText { get; init; }
    public required Amount WeeklyActive { get; init; }
    public required Amount SeasonActive { get; init; }
    public required LanguageLabel Condition { get; init; }

    public required Node JoinBtn { get; init; }
    public required LanguageLabel JoinText { get; init; }
    public required Node QuiteBtn { get; init; }
    public required LanguageLabel QuiteText { get; init; }
    public required Node EditBtn { get; init; }
    public required ListView ListView { get; init; }

    static MyPlayer Me => GameData.MyPlayerInfo!;

    /// <summary>It is the player's own.</summary>
    public bool IsSelf => Tag == Me.ClanTag;

    ClanData? Clan => IsSelf ? GameData.OwnClan : GameData.TempClan is { } clan && clan.Tag == Tag ? clan : null;

    /// <summary>Looks at any clan. One that is gone meanwhile can't be shown.</summary>
    public static void Show(string tag)
    {
        SoundMgr.Play("ButtonOn");
        MenuMgr.Ins!.Play(LookUp(tag));
    }

    static async Routine LookUp(string tag)
    {
        var menu = MenuMgr.Ins!;
        if ((await menu.Busy(MainClient.Ins!.ClanData(tag))).Success) menu.ForceOpen<GuildInfoMgr>(dialog => dialog.Init(tag));
        else menu.ShowTips("[[clan_destroy_tips]]");
    }

    public void Init(string tag) => (Tag, _wasSelf) = (tag, tag == Me.ClanTag);

    public void Draw()
    {
        // He has just joined it, or left.
        if (IsSelf != _wasSelf) CloseAnim();
        if (Clan is not { } clan) return;
        Cloth.Sprite = $"GuildIcon/banner{clan.Icon}";
        ShipResources.SetGuildIcon(Icon, clan.Icon, clan.Lv);
        (NameText.Content, IdText.Content, Des.Content) = (clan.Name, $"#{clan.Tag}", clan.Description.Heard());
        Flag.Sprite = ShipResources.FlagSpr(GameData.GetFalgName(clan.Region));
        MemberNum.Content = $"{clan.Members.Count} / {ClanEntry.MostMembers}";
        (ScoreText.Value, WeeklyActive.Value, SeasonActive.Value) = (clan.Score, clan.DonateWeekly, clan.Donations);
        int required = ClanCharter.RequiredScore(clan.RequireScoreIdx);
        Condition.UpdateParams(ClanRights.ConditionOf(clan.Condition), LanguagesTool.Number(required));

        JoinBtn.Active = Me.ClanTag == "" && clan.Condition != ClanCharter.Closed && Me.Score >= required;
        JoinText.Value = clan.Condition == ClanCharter.Open ? "[[join]]" : "[[apply]]";
        (QuiteBtn.Active, EditBtn.Active) = (IsSelf, IsSelf && Me.ClanJob == ClanJob.Leader);
        QuiteText.Value = Me.ClanJob == ClanJob.Leader && clan.Members.Count > 1 ? "[[hand_over_guild]]" : "[[quite]]";

        Members.Clear();
        Members.AddRange(clan.Members.OrderByDescending(member => member.Score).ThenByDescending(member => member.ClanJob).ThenBy(member => member.State));
        ListView.Show(Members.Count);
    }

    void Join()
    {
        if (Clan is { } clan) ClanEntry.Join(clan.Tag, clan.Name, clan.Icon, clan.Members.Count);
    }

    public void Close() => CloseAnim("ButtonOff");

    [Template("Scenes/GuildInfoPanel")]
    static Node Build()
    {
        GuildInfoMgr info = null!;
        info = new GuildInfoMgr
        {
            Cloth = new Image("GuildIcon/banner1"), Icon = new Image(), NameText = new Text(Lettering.Heading.At(52)) { HasMarkup = false }, Flag = new Image(),
            IdText = new Text(Lettering.Body.At(28).In(Palette.Parchment)) { Align = Align.Left, HasMarkup = false },
            Des = new Text(Lettering.Body) { Align = Align.TopLeft, HasMarkup = false },
            MemberNum = new Text(Lettering.Number.At(30)) { Align = Align.Right }, ScoreText = new Amount(),
            WeeklyActive = new Amount(), SeasonActive = new Amount(), Condition = new LanguageLabel { Value = "[[clan_condition]]" },
            JoinText = new LanguageLabel(), QuiteText = new LanguageLabel(),
            JoinBtn = new Node("Join", Spot(60, 777, 504, 108)), QuiteBtn = new Node("Quite", Spot(60, 777, 504, 96)),
            EditBtn = Widgets.RoundButton("Edit", Spot(498, 60, 66, 66), "pencil", Widgets.On(() => EditGuildInfoDialogMgr.Open(isCreate: false))),
            ListView = new ListView { Cell = Member, Spacing = 12 },
        };
        info.JoinBtn.Add(Widgets.TextButton("Btn", Fill, info.JoinText, Widgets.On(() => info.Join()), "Action", "flag", 60));
        info.QuiteBtn.Add(Widgets.TextButton("Btn", Fill, info.QuiteText, Widgets.On(GuildMainMgr.Quite), size: 42));
        return Widgets.Dialog(info, Area(168, 90, 1584, 966, Middle), info.Cloth,
            Widgets.Picture("Rope", Spot(-528, -24, 2640, 27), "Skin/Clothesline"),
            Widgets.Picture("Peg1", Spot(123, -24, 18, 48), "Skin/Peg"), Widgets.Picture("Peg2", Spot(1443, -24, 18, 48), "Skin/Peg"),
            new Node("Icon", Spot(180, 42, 264, 264)) { info.Icon },
            new Node("Name", Spot(42, 300, 540, 102)) { Widgets.Picture("Ribbon", Fill, "Skin/Ribbon"), new Node("Text", Inset(96, 24, 96, 6)) { info.NameText } },
            new Node("Flag", Spot(204, 417, 54, 36)) { info.Flag }, new Node("Id", Spot(273, 417, 240, 36)) { info.IdText }, info.EditBtn,
            new Node("Paper", Spot(60, 465, 504, 99)) { new Image("Skin/Card"), new Node("Des", Inset(24, 12, 20, 12)) { info.Des } },
            Fact(60, 576, "friends", new Node("Value", Inset(72, 0, 18, 0)) { info.MemberNum }), Fact(318, 576, "trophy", Number(info.ScoreText)),
            new Node("Activity", Spot(60, 645, 504, 78)) { new Image("Skin/Well"), Activity(1, "[[this_week]]", info.WeeklyActive), Activity(38, "[[this_season]]", info.SeasonActive) },
            Widgets.Label("Condition", Spot(60, 726, 504, 39), info.Condition, Lettering.Body.In(Palette.Parchment)),
            info.JoinBtn, info.QuiteBtn,
            new Node("Members", Spot(612, 48, 924, 834)) { new Image("Skin/DialogPlate"), new Node("List", Inset(27, 27, 27, 27)) { info.ListView } },
            Widgets.Cross(info.Close, Box(78, 78).On(TopRight).Around(Middle).At(-18, -24)));
    }

    static Node Number(Amount value) => new("Value", Inset(110, 0, 18, 0)) { new Text(Lettering.Number.At(30)) { Align = Align.Right }, value };

    static Node Fact(float x, float y, string icon, Node value) => new(icon, Spot(x, y, 246, 60))
    {
        new Image("Skin/Well"), value, Widgets.Icon("About", Box(46, 46).On(Left).At(12, 0), icon),
    };

    static Node Activity(float y, string when, Amount value) => new(when, Spot(0, y, 504, 39))
    {
        Widgets.Words("About", Inset(18, 0, 180, 0), when, Lettering.Small, Align.Left), Number(value),
    };

    /// <summary>A member. Only his own clan sees where he is.</summary>
    static Node Member()
    {
        var job = new LanguageLabel();
        Text score = new(Lettering.Number.At(30)) { Align = Align.Left }, given = new(Lettering.Number.At(30)) { Align = Align.Left };
        var row = Widgets.PlayerLine(Row(78), out var line, hasPlace: true, hasBelow: true, name: 212,
            Widgets.Label("Job", Box(124, 60).On(Right).At(-310, 0), job, Lettering.Body, Align.Left),
            Widgets.Icon("Cup", Box(42, 42).On(Right).At(-262, 0), "trophy"), new Node("Score", Box(96, 60).On(Right).At(-158, 0)) { score },
            Widgets.Icon("Fund", Box(44, 44).On(Right).At(-112, 0), "clan-fund"), new Node("Given", Box(90, 60).On(Right).At(-14, 0)) { given });
        row.Add(new Cell(index =>
        {
            var member = Ins!.Members[index];
            line.Show(member.Id, member.Name, member.Region, member.Score, index + 1);
            job.Value = $"[[guild_job{(int)member.ClanJob}]]";
            job.Get<Text>().Color = line.IsOwn ? Palette.Wood : PlayerLine.ColourOf(member.ClanJob);
            (score.Content, given.Content) = (LanguagesTool.Number(member.Score), LanguagesTool.Number(member.Contribution));
            line.ShowState(Ins.IsSelf ? member.State : null);
        }));
        return row;
    }
}
