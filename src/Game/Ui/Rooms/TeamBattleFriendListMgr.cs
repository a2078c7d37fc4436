using static Engine.Place;

namespace Korvane;

/// <summary>Whom one can get into the team: friends, or clan mates.</summary>
public sealed class TeamBattleFriendListMgr : Component
{
    const int Friends = 0;

    /// <summary>When somebody may be asked again.</summary>
    readonly Dictionary<long, double> _waits = [];
    List<Mate> _mates = [];

    public required Choice Tabs { get; init; }
    public required ListView ListView { get; init; }
    public required LanguageLabel EmptyText { get; init; }

    static MyPlayer Me => GameData.MyPlayerInfo!;
    static MenuMgr Menu => MenuMgr.Ins!;

    /// <param name="State">As <see cref="TeamRules"/> has it; above 0 he is away.</param>
    public readonly record struct Mate(long Id, string Name, string Region, int Score, int State);

    public void Draw()
    {
        _mates = [.. (Tabs.Open == Friends ? GameData.MyFriends.Values.Select(friend => new Mate(friend.Id, friend.Name, friend.Region, friend.Score, friend.State))
            // A clan only knows who fights.
            : (GameData.OwnClan?.Members ?? []).Where(member => member.Id != Me.Id).Select(member => new Mate(member.Id, member.Name, member.Region, member.Score, member.State < 0 ? Presence.Busy : member.State)))
            .OrderBy(mate => Math.Min(0, mate.State)).ThenByDescending(mate => mate.Score)];
        ListView.Show(_mates.Count);
        EmptyText.Node.Active = _mates.Count == 0;
        EmptyText.Value = Tabs.Open != Friends && Me.ClanTag == "" ? "[[profile_no_clan]]" : "[[no_has_friends]]";
    }

    protected override void OnCreated() => Tabs.Changed += page =>
    {
        Tabs.Open = page;
        Draw();
        ListView.Refill();
        if (page != Friends && Me.ClanTag != "" && GameData.OwnClan == null) Run(LoadClan());
    };

    async Routine LoadClan()
    {
        await Menu.Busy(MainClient.Ins!.ClanData(Me.ClanTag));
        Draw();
    }

    int WaitOf(long id) => (int)Math.Ceiling(Math.Max(0, _waits.GetValueOrDefault(id) - Time.Now));

    void Press(Mate mate)
    {
        SoundMgr.Play("ButtonOn");
        if (mate.State == Presence.Here && TeamBattleMgr.Ins!.Players.Count >= TeamRules.Seats)
        {
            Menu.ShowTips("[[team_full_tips]]");
            return;
        }
        _waits[mate.Id] = Time.Now + Config.team_battle_config.Row.TeamOptCd;
        Draw();
        Menu.Play(mate.State == Presence.Here ? TeamBattleMgr.Invite(mate.Id) : TeamBattleMgr.AskToJoin(mate.Id));
    }

    public static Node Build(Place place, out TeamBattleFriendListMgr list)
    {
        TeamBattleFriendListMgr made = null!;
        list = made = new TeamBattleFriendListMgr { Tabs = new Choice(), ListView = new ListView { Cell = () => Row(made), Spacing = 12 }, EmptyText = new LanguageLabel() };
        return new("Friends", place)
        {
            list, new Follows(list.Draw), new Image("Skin/Plate"),
            Widgets.Choice("Tabs", new(TopLeft, TopRight, Top, new(0, -24), new(-48, 60)), list.Tabs, "[[friends_title]]", "[[home_clan]]"),
            new Node("List", Inset(18, 24, 18, 108)) { list.ListView },
            Widgets.Label("EmptyText", Inset(36, 36, 36, 120), list.EmptyText, Lettering.Body.In(Palette.ParchmentShade)),
        };
    }

    static Node Row(TeamBattleFriendListMgr list)
    {
        Mate mate = default;
        var text = new LanguageLabel();
        var button = Widgets.TextButton("Btn", Box(141, 54).On(BottomRight).At(-8, 6), text, Widgets.On(() => list.Press(mate)), "Confirm", size: 27);
        var wait = new Text(Lettering.Body.At(28).In(Palette.ParchmentShade));
        var row = Widgets.PlayerLine(Place.Row(108), out var line, hasPlace: false, hasBelow: true, name: 122, button, new Node("Wait", Box(141, 54).On(BottomRight).At(-8, 6)) { wait });
        // His name needs the room of his flag, and a line of its own.
        line.Flag.Node.Active = false;
        foreach (var words in (Node[])[line.Name.Node, line.Below.Node]) words.AnchoredX -= 72;
        line.Name.Node.AnchoredY += 8;
        (line.Name.Node.Width, line.Name.FontSize) = (264, 30);
        Action draw = () =>
        {
            int left = list.WaitOf(mate.Id);
            wait.Content = left > 0 ? $"{left} s" : "";
            button.Active = left == 0 && list.MayPress(mate);
        };
        row.Add(new Cell(index =>
        {
            mate = list._mates[index];
            line.Show(mate.Id, mate.Name, mate.Region, mate.Score);
            line.Say($"[[friend_state{(mate.State > 0 ? 4 : 1 - mate.State)}]]", mate.State == Presence.Here ? Palette.Confirm.Lighter(0.35f) : mate.State < 0 ? Palette.Gold : Palette.ParchmentShade);
            text.Value = mate.State == Presence.Here ? "[[invite]]" : "[[apply_join]]";
            draw();
        }));
        row.Add(new Follows(draw) { Interval = 0.25f });
        return row;
    }

    /// <summary>Who is there can be invited if his score fits. Who sails with others can be asked as long as one is alone.</summary>
    bool MayPress(Mate mate) => TeamBattleMgr.Ins is { Players: [var host, ..] } room && mate.State switch
    {
        Presence.Here => TeamRules.Suits(host.Score, mate.Score) && room.Players.TrueForAll(player => player.Id != mate.Id),
        Presence.InTeam => room.IsHost && room.Players.Count == 1,
        _ => false,
    };
}
