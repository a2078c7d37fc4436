namespace Korvane;

/// <summary>The last chapter's best, a ranking for each ship. She lies alone under the stars, and something behind her is awake.</summary>
public sealed partial class PveFMRankMgr : BaseDialog
{
    Msg.GetPveFMRankA _ranking = new() { SelfInfo = new() };
    List<Msg.Player4PveRank> _players = [];

    public required ListView ListView { get; init; }
    public required ListView ListView2 { get; init; }
    public required ListView ListView3 { get; init; }
    public required PveFmRankItemUI Own { get; init; }
    public required LanguageLabel ShipName { get; init; }

    public int ShipId => _ranking.ShipId;
    public Msg.Player4PveRank this[int index] => _players[index];

    /// <summary>The own band of places.</summary>
    public int OwnBand => PveRanks.BandOf(_ranking.SelfInfo.Rank);

    static MenuMgr Menu => MenuMgr.Ins!;

    public static void Open() => Menu.Play(IOpen());

    public void ChangeShip(int shipId)
    {
        if (shipId == ShipId) return;
        SoundMgr.Play("ButtonOn");
        Run(IRefreshRank(shipId));
    }

    public void Init(Msg.GetPveFMRankA ranking)
    {
        (_ranking, _players) = (ranking, [.. ranking.Players.OrderBy(player => player.Rank)]);
        ranking.ShipId = Math.Clamp(ranking.ShipId, 1, GameData.AllShips.Count);
        ShipName.Value = Config.ships.Of(ShipId).Name;
        Get<ScreenFrame>().Show(Sea(ShipId));
        ListView.Count = _players.Count;
        ListView.Refill();
        ListView2.Show(Config.pve_f_mode_rank.All.Count);
        ListView3.Show(GameData.AllShips.Count);
        Own.Show(ranking.SelfInfo);
    }

    /// <summary>To the own place among the others, if it is in the list.</summary>
    void SelfItemOnclick()
    {
        int place = _players.FindIndex(player => player.Id == GameData.MyPlayerInfo!.Id);
        if (place < 0) return;
        SoundMgr.Play("ButtonOn");
        ListView.Refill(Math.Max(0, place - 2));
    }

    static async Routine IOpen()
    {
        var ranking = await Menu.Busy(MainClient.Ins!.GetPveFMRank(0));
        Menu.Open<PveFMRankMgr>(ranks => ranks.Init(ranking));
    }

    async Routine IRefreshRank(int shipId) => Init(await Menu.Busy(MainClient.Ins!.GetPveFMRank(shipId)));
}
