using Msg;

namespace Korvane;

/// <summary>
/// A page with two rankings, of players and of clans. The server is asked for each once as long as the screen is open, and again only when it
/// had nobody in it.
/// </summary>
public abstract class RankPage : Component
{
    /// <summary>Three are on the podium already.</summary>
    const int FirstRow = 3;

    /// <summary>Each answer tells the end in whole seconds from when it was sent.</summary>
    static readonly TimeSpan _inexact = TimeSpan.FromHours(1);

    /// <summary>Of the period to which the rankings belong.</summary>
    DateTimeOffset _end;

    (IReadOnlyList<RankedPlayer> Rows, RankedPlayer? Own) _players = ([], null);
    (IReadOnlyList<ClanData4Rank> Rows, ClanData4Rank? Own) _clans = ([], null);

    /// <summary>Players or clans.</summary>
    public required Choice Btns { get; init; }
    public required RankBoard Board { get; init; }
    public required WinnersSteps Podium { get; init; }

    /// <summary>Until the ranking begins anew.</summary>
    public required Countdown RemainingTime { get; init; }

    protected bool ShowsClans => Btns.Open == 1;

    protected static MenuMgr Menu => MenuMgr.Ins!;
    protected static MainClient Client => MainClient.Ins!;
    protected static MyPlayer Me => GameData.MyPlayerInfo!;

    protected abstract DateTimeOffset End { get; }
    protected abstract Routine<(IEnumerable<RankedPlayer> Rows, RankedPlayer? Own)> AskPlayers();
    protected abstract Routine<WeeklyRankClansA> AskClans();

    /// <summary>What the next period brings.</summary>
    protected abstract Routine Renew(MainClient client);

    public void ChangeRank(bool showClan)
    {
        Btns.Open = showClan ? 1 : 0;
        OnChanged();
        if (showClan ? _clans.Rows.Count > 0 : _players.Rows.Count > 0) ShowRows();
        else
        {
            Board.Clear();
            Podium.Node.Active = false;
            Run(Load(showClan));
        }
    }

    protected virtual void OnChanged() { }

    protected override void OnCreated()
    {
        Node.Add(new Renews(() => End, Renew) { MayAsk = () => !Menu.HasDialog });
        Btns.Changed += page =>
        {
            SoundMgr.Play("ButtonOn");
            ChangeRank(page == 1);
        };
    }

    protected override void OnShown() => ChangeRank(showClan: false);

    protected override void OnLateFrame()
    {
        RemainingTime.End = End;
        Follow(End);
    }

    async Routine Load(bool clans)
    {
        if (clans)
        {
            var a = await Menu.Busy(AskClans());
            Know(a.Clans, a.SelfInfo);
        }
        else
        {
            var (rows, own) = await Menu.Busy(AskPlayers());
            Know(rows, own);
        }
    }

    internal void Know(IEnumerable<ClanData4Rank> rows, ClanData4Rank? own)
    {
        _clans = ([.. rows.OrderBy(clan => clan.Rank)], own);
        if (ShowsClans) ShowRows();
    }

    internal void Know(IEnumerable<RankedPlayer> rows, RankedPlayer? own)
    {
        _players = ([.. rows.OrderBy(player => player.Rank)], own);
        if (!ShowsClans) ShowRows();
    }

    void ShowRows()
    {
        Podium.Node.Active = true;
        if (ShowsClans)
        {
            Podium.Show(_clans.Rows);
            Board.Show(_clans.Rows, _clans.Own, FirstRow);
        }
        else
        {
            Podium.Show(_players.Rows);
            Board.Show(_players.Rows, _players.Own, FirstRow);
        }
    }

    /// <summary>With a new period both rankings are out of date, whoever has asked for it: at midnight others do so too.</summary>
    void Follow(DateTimeOffset end)
    {
        bool isNew = _end != default && end > _end + _inexact;
        _end = end;
        if (!isNew) return;
        (_players, _clans) = (([], null), ([], null));
        ChangeRank(ShowsClans);
    }
}
