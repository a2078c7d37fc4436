using static Engine.Place;

namespace Korvane;

/// <summary>An event match from close by: its rules and tasks, what its places are worth, and the way into it.</summary>
public sealed class ActiveMatchDetailMgr : Component, ISingle<ActiveMatchDetailMgr>
{
    public static ActiveMatchDetailMgr? Ins => ISingle<ActiveMatchDetailMgr>.Ins;

    long _id;

    public IReadOnlyList<MatchBand> Rds { get; private set; } = [];

    public required LanguageLabel Name { get; init; }
    public required LanguageLabel Tips { get; init; }
    public required Image Badge { get; init; }
    public required Text SelfRank { get; init; }
    public required Text SelfPoint { get; init; }
    public required IReadOnlyList<MatchTaskUI> TaskList { get; init; }
    public required ListView ListView { get; init; }
    public required LanguageLabel StateText { get; init; }
    public required Countdown RemainingTime { get; init; }
    public required Button FightBtn { get; init; }
    public required Node RulesBtn { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    public static void Show(long match) => Menu.Open<ActiveMatchDetailMgr>(detail => detail.Init(match));

    public void Init(long match)
    {
        _id = match;
        if (EventMatch.Find(match) is not { } info) return;
        Get<ScreenFrame>().Show(Sea(info));
        Rds = MatchBand.Of(info.IsOfClans());
        ListView.Count = Rds.Count;
        ListView.Refill();
    }

    /// <summary>The list is fetched anew whenever a match begins or ends. One that is gone closes its screen.</summary>
    void Draw()
    {
        if (EventMatch.Find(_id) is not { } match)
        {
            Menu.Close(this);
            return;
        }
        match.WriteName(Name);
        match.WriteRules(Tips);
        Badge.Sprite = match.Badge() ?? "Icon/clan";
        (SelfRank.Content, SelfPoint.Content) = (RankRow.PlaceOf(match.SelfRank), LanguagesTool.Number(match.SelfPoint));
        MatchTaskUI.Show(TaskList, match.TaskList);
        RulesBtn.Active = match.IsOfClans() || match.Kind() == ActiveMatchKind.Hunt;

        var phase = match.Phase();
        StateText.Value = phase switch { MatchPhase.Settled => "[[active_match_has_end]]", MatchPhase.Running => "[[remaining_time]]", _ => "[[open_remaining]]" };
        RemainingTime.Node.Active = phase != MatchPhase.Settled;
        RemainingTime.End = phase == MatchPhase.Running ? match.CurEndTime : match.NextBeginTime;
        RemainingTime.Get<Text>().Color = phase == MatchPhase.Running ? Palette.Parchment : Palette.Own.Lighter(0.4f);
        FightBtn.Get<ButtonTouch>().SetInteractable(phase == MatchPhase.Running);
        FightBtn.Get<Image>().Sprite = phase == MatchPhase.Running ? "Skin/ButtonAction" : "Skin/ButtonDisabled";
    }

    void Fight()
    {
        SoundMgr.Play("ButtonOn");
        if (EventMatch.Find(_id) is not { } match) return;
        if (!match.IsOfClans()) Menu.ChangeToBattleReady4ActiveMatch(match);
        else if (GameData.MyPlayerInfo!.ClanTag == "") GuildSceneMgr.Open();
        else GuildSceneMgr.OpenRoom(0);
    }

    /// <summary>The hunt's are its table of scores: the ninth row first, which is for a sunk ship.</summary>
    void ShowClanRankRules()
    {
        SoundMgr.Play("ButtonOn");
        var rules = Menu.Show<RulesMgr>();
        rules.SetAlign(Align.Left);
        if (EventMatch.Find(_id)?.Kind() != ActiveMatchKind.Hunt)
        {
            rules.Init("[[active_match_clan_rank_rules]]");
            return;
        }
        var scores = Config.kill_mode_rank.All;
        rules.Init("[[kill_mode_rules]]", [$"{scores[8].Score}", .. scores.Take(8).Select(row => $"{row.Score}")]);
    }

    [Template("Scenes/ActiveMatchDetailPanel")]
    static Node Build()
    {
        ActiveMatchDetailMgr detail = null!;
        detail = new ActiveMatchDetailMgr
        {
            Name = new LanguageLabel(), Tips = new LanguageLabel(), Badge = new Image(),
            SelfRank = new Text(Lettering.Number.At(48)) { Align = Align.Left }, SelfPoint = new Text(Lettering.Number.At(48)) { Align = Align.Left },
            TaskList = [.. Enumerable.Range(0, MatchTaskUI.Slots).Select(i => MatchTaskUI.Make(Spot(30, 393 + i * 162, 480, 147)))],
            ListView = new ListView { Cell = () => Band(detail), Spacing = 12 }, StateText = new LanguageLabel(), RemainingTime = new Countdown(),
            FightBtn = Widgets.On(() => detail.Fight()), RulesBtn = Widgets.RoundButton("RulesBtn", Spot(33, 123, 66, 66), "help", Widgets.On(() => detail.ShowClanRankRules())),
        };
        return Widgets.Screen(detail, detail.Name, () => Menu.Close(detail), new ScreenFrame { HasVeil = false },
            new Node("Following") { new Follows(detail.Draw) { Interval = 1 } },
            new Node("Rules", Area(36, 144, 540, 900, Left))
            {
                new Image("Skin/Plate"),
                new Node("Paper", Spot(30, 30, 480, 204))
                {
                    new Image("Skin/Card"), new Node("Badge", Spot(24, 27, 84, 84)) { detail.Badge },
                    Widgets.Label("Tips", Spot(132, 21, 324, 162), detail.Tips, Lettering.Body.At(30), Align.Left), detail.RulesBtn,
                },
                Widgets.Pressed("Ranks", Spot(30, 255, 480, 114), "Skin/ButtonPlain", Widgets.On(() => ActiveMatchRankMgr.Show(detail._id)),
                    Widgets.Icon("Place", Spot(36, 15, 78, 78), "ranking"), new Node("SelfRank", Spot(126, 9, 126, 90)) { detail.SelfRank },
                    Widgets.Icon("Points", Spot(258, 15, 78, 78), "score-cup"), new Node("SelfPoint", Spot(348, 9, 120, 90)) { detail.SelfPoint }),
                detail.TaskList.Select(task => task.Node).ToArray(),
            },
            new Node("Rewards", Area(1344, 144, 540, 660, Right)) { new Image("Skin/Plate"), new Node("List", Inset(30, 30, 30, 30)) { detail.ListView } },
            new Node("Timer", Area(1344, 819, 540, 66, BottomRight))
            {
                new Image("Skin/Timer"), Widgets.Icon("Icon", Box(48, 48).On(Left).At(12, 0), "clock"),
                Widgets.Label("State", Inset(75, 3, 276, 3), detail.StateText, Lettering.Body.In(Palette.ParchmentShade), Align.Left),
                new Node("Time", Inset(264, 3, 18, 3)) { new Text(Lettering.Number.At(38)) { Align = Align.Right }, detail.RemainingTime },
            },
            Widgets.TextButton("Fight", Area(1344, 906, 540, 138, BottomRight), "[[home_battle]]", detail.FightBtn, "Action", "battle", 68));
    }

    static Node Band(ActiveMatchDetailMgr detail)
    {
        Text places = new(Lettering.Number.At(40)), gems = new(Lettering.Number.At(48)) { Align = Align.Left };
        var medal = Widgets.Picture("Medal", Box(72, 72).On(Left).At(60, 0), "Skin/PlaceMedal1");
        var row = Widgets.Row("Band", Row(110), medal,
            new Node("RankText", Box(168, 60).On(Left).At(12, 0)) { places },
            Widgets.Icon("Gems", Box(78, 78).On(Right).At(-144, 0), "gems"), new Node("GemText", Box(120, 60).On(Right).At(-12, 0)) { gems });
        row.Add(new Cell(index =>
        {
            medal.Active = index == 0 && detail.Rds[0].Last == 1;
            (places.Content, gems.Content) = (detail.Rds[index].Places, LanguagesTool.Number(detail.Rds[index].Gems));
        }));
        return row;
    }

    /// <summary>Everybody is about to sail through the gate.</summary>
    static Node Sea(MyActiveMatchInfo match)
    {
        var gate = new Node("Gate") { new Body("Scenery/StartGate") };
        gate.Position = new(0, 0, 34);
        return new Node("Start")
        {
            new Surroundings { Weather = Weather.Fair with { Clouds = 2 } }, Vista.Eye(new(new(0, 17, -128), new(0, 33, 40), Angle: 42)), gate,
            Racer(0, -18, 205), Racer(-36, 66, 192, Team.Enemy), Racer(34, 84, 196), Racer(78, 40, 200, Team.Enemy), Racer(-84, 28, 186), Racer(2, 150, 190, Team.Enemy),
        };

        Node Racer(float x, float z, float heading, Team team = Team.Own)
        {
            var ship = new Node("Ship") { new Body(ShipResources.ShipPath(match.Ship())) { Team = team } };
            (ship.Position, ship.Heading) = (new(x, 0, z), heading);
            return ship;
        }
    }
}
