using static Engine.Place;

namespace Korvane;

/// <summary>An event match as a boat in the regatta: the sail tells what it is, the hull how long one can still join.</summary>
public sealed class ActiveMatchItemUI : Component, ICell
{
    MyActiveMatchInfo _match = null!;

    public required Node Boat { get; init; }
    public required Image Sail { get; init; }
    public required Image Pennant { get; init; }
    public required Image Icon { get; init; }

    /// <summary>On the cup: the own clan's.</summary>
    public required Image Emblem { get; init; }
    public required Image Badge { get; init; }
    public required LanguageLabel Name { get; init; }
    public required LanguageLabel EndTime { get; init; }
    public required Text SelfRank { get; init; }
    public required Text SelfPoint { get; init; }

    /// <summary>How long it runs, or until it opens.</summary>
    public required Node Waiting { get; init; }
    public required LanguageLabel StateText { get; init; }
    public required Countdown RemainingTime { get; init; }

    /// <summary>Its rewards are there.</summary>
    public required Node Rewards { get; init; }

    public void ScrollCellIndex(int index)
    {
        _match = ActiveMatchListMgr.Ins!.Matches[index];
        var phase = _match.Phase();
        Sail.Sprite = phase == MatchPhase.Waiting ? "Skin/MatchSailWaiting" : "Skin/MatchSail";
        Pennant.Sprite = $"Skin/MatchPennant{(int)phase + 1}";
        Icon.Sprite = _match.Picture();
        Emblem.Node.Active = _match.IsOfClans() && GameData.MyPlayerInfo!.ClanIcon > 0;
        Emblem.Sprite = ShipResources.GuildIconIns(GameData.MyPlayerInfo!.ClanIcon);
        Badge.Node.Active = _match.Badge() != null;
        Badge.Sprite = _match.Badge();
        _match.WriteName(Name);
        EndTime.Value = phase == MatchPhase.Settled ? "[[active_match_has_end]]" : "[[active_match_end_time]]";
        EndTime.UpdateParams(GameData.GetRemainingTime(GameData.GetNowTimeSpanSec(_match.SettlementTime)));
        (SelfRank.Content, SelfPoint.Content) = (RankRow.PlaceOf(_match.SelfRank), LanguagesTool.Number(_match.SelfPoint));
        (Waiting.Active, Rewards.Active) = (phase != MatchPhase.Settled, phase == MatchPhase.Settled);
        StateText.Value = phase == MatchPhase.Running ? "[[remaining_time]]" : "[[open_remaining]]";
        RemainingTime.End = phase == MatchPhase.Running ? _match.CurEndTime : _match.NextBeginTime;
        RemainingTime.Get<Text>().Color = phase == MatchPhase.Running ? Palette.Parchment : Palette.Own.Lighter(0.4f);
    }

    /// <summary>She rides the waves, out of step with her neighbours.</summary>
    protected override void OnStarted()
    {
        float turn = 0.8f + GameRandom.Range(0f, 0.5f);
        Boat.Roll = -turn;
        _ = Boat.RollBy(2 * turn, 2 + turn).Looping(Loop.PingPong);
        _ = Boat.SlideYTo(Boat.AnchoredY - 12, 1.6f + turn).Looping(Loop.PingPong);
    }

    void Open()
    {
        SoundMgr.Play("ButtonOn");
        if (_match.Phase() == MatchPhase.Settled) ActiveMatchRewardMgr.Show(_match.MatchId);
        else ActiveMatchDetailMgr.Show(_match.MatchId);
    }

    public static Node Build()
    {
        ActiveMatchItemUI item = null!;
        item = new ActiveMatchItemUI
        {
            Boat = new Node("Boat", Box(345, 876).On(Bottom).At(0, 58)), Sail = new Image("Skin/MatchSail"), Pennant = new Image(), Icon = new Image(),
            Emblem = new Image(), Badge = new Image(), Name = new LanguageLabel(), EndTime = new LanguageLabel(),
            SelfRank = new Text(Lettering.Number.At(38)), SelfPoint = new Text(Lettering.Number.At(38)), StateText = new LanguageLabel(), RemainingTime = new Countdown(),
            Waiting = new Node("Waiting", Spot(36, 735, 273, 81)) { new Image("Skin/Timer") }, Rewards = new Node("Rewards", Spot(18, 729, 309, 90)),
        };
        item.Waiting.Add([
            Widgets.Icon("Icon", Box(54, 54).On(Left).At(9, 0), "clock"), Widgets.Label("State", Inset(69, 42, 12, 4), item.StateText, Lettering.Small),
            new Node("Time", Inset(69, 4, 12, 32)) { new Text(Lettering.Number.At(32)), item.RemainingTime },
        ]);
        item.Rewards.Add(Widgets.TextButton("Btn", Fill, "[[active_match_receive]]", Widgets.On(() => item.Open()), "Action", "gift", 32));
        item.Boat.Add(
        [
            Widgets.Picture("Mast", Box(18, 780).On(Top).At(0, -6), "Skin/MatchMast"), new Node("Pennant", Box(78, 34).On(Top).Around(Left).At(9, -24)) { item.Pennant },
            new Node("Hull", Spot(0, 702, 345, 174)) { new Image("Skin/MatchHull") },
            new Node("Sail", Spot(6, 66, 333, 642))
            {
                item.Sail, Widgets.On(() => item.Open()),
                new Node("Icon", Spot(22, 30, 288, 288)) { item.Icon, new Node("Emblem", Box(86, 86).At(0, 40)) { item.Emblem } },
                new Node("Badge", Spot(24, 246, 72, 72)) { item.Badge },
                Widgets.Label("Name", Spot(24, 351, 285, 54), item.Name, Lettering.Chapter.At(38)),
                Widgets.Label("EndTime", Spot(24, 405, 285, 36), item.EndTime, Lettering.Small.At(24).In(Palette.WoodDark)),
                Widgets.Pressed("Ranks", Spot(27, 456, 279, 138), "Skin/ButtonPlain", Widgets.On(() => ActiveMatchRankMgr.Show(item._match.MatchId)),
                    Widgets.Icon("Place", Spot(40, 9, 66, 66), "ranking"), Widgets.Icon("Points", Spot(172, 9, 66, 66), "score-cup"),
                    new Node("SelfRank", Spot(12, 75, 123, 48)) { item.SelfRank }, new Node("SelfPoint", Spot(144, 75, 123, 48)) { item.SelfPoint }),
            },
            item.Waiting, item.Rewards,
        ]);
        return new Node("Match", Column(375)) { item, item.Boat };
    }
}
