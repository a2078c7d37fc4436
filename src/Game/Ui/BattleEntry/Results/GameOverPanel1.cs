namespace Korvane;

/// <summary>Last page after a battle: what the player gets, hung up one after another, and what his ship has learned.</summary>
public sealed partial class GameOverPanel1 : ResultPage
{
    const float Between = 0.15f;

    /// <summary>The chest, the score, points for the battle pass, experience, gold, and what a clan pays who fights for it.</summary>
    public required Node[] Items { get; init; }

    public required Text ScoreText { get; init; }
    public required Text BpScoreText { get; init; }
    public required Image BpIcon { get; init; }
    public required Node BpHelp { get; init; }
    public required Text ExpText { get; init; }
    public required Text PlayerLv { get; init; }
    public required Text GoldText { get; init; }
    public required Text ClanTokenText { get; init; }
    public required Text ClanBattleGemText { get; init; }

    public required Image BoxCard { get; init; }
    public required Image BoxIcon { get; init; }
    public required LanguageLabel BoxName { get; init; }
    public required Node MVPTag { get; init; }

    /// <summary>There is no place for one more chest at home.</summary>
    public required Node TipsText { get; init; }

    public required ShipProgress Ship { get; init; }

    /// <summary>Gems picked up from the water.</summary>
    public required Node DiamonItem { get; init; }

    public required Text AddDiamondNum { get; init; }

    /// <summary>How many of a day's gems there have been; after the last one, a word about that.</summary>
    public required Node GemsToday { get; init; }

    public required Node MaxTips { get; init; }
    public required Image GemBar { get; init; }
    public required Text GemProgress { get; init; }

    Node Btn => Node.Get("Ok");

    public bool IsWin { get; private set; }
    public int BoxQuality { get; private set; }

    static int MaxGems => Config.battle_item.Of(5).MaxNum;

    public override void GameOver(Msg.GameOver mgo)
    {
        var me = BattleInfo.Ins.MyInfo;
        IsWin = mgo.WinTeam == me.TeamID;
        var record = mgo.Records.FirstOrDefault(record => record.PlayerID == me.Id) ?? new Msg.BattleRecord { MatchScore = -1, AddGemByItem = -1 };
        ShowGains(record);
        ShowGems(record);
        ShowChest(record, isBest: mgo.MvpID == me.Id);
        ShowOffer(record);
        Ship.Init(me.ShipCfgId, record);
        if (record.MatchScore != -1) Ship.Node.Active = false;
        // A result that was kept for the player is in what the server has told him since.
        if (!GameOverBMgr.Ins.Exists()) Book(record);
        Run(Present());
    }

    public override void Continue()
    {
        if (!IsLock) base.Continue();
    }

    public void ShowBpScoreDes() => Explain("[[bp_score_des]]");
    public void ShowDiamondItemDes() => Explain("[[diamond_item_rules]]", $"{MaxGems}");

    void ShowGains(Msg.BattleRecord record)
    {
        bool isMatch = record.MatchScore != -1;
        ScoreText.Content = BattleFigures.Change(record.Cup);
        BpScoreText.Content = $"+{(isMatch ? record.MatchScore : record.BpScore)}";
        if (isMatch) BpIcon.Sprite = "Icon/star";
        BpHelp.Active = !isMatch;
        (ExpText.Content, PlayerLv.Content) = ($"+{record.Exp}", $"{GameData.MyPlayerInfo!.Lv}");
        Items[3].Active = record.Exp > 0;

        Items[4].Active = record.RewardGold > 0;
        GoldText.Content = $"+{record.RewardGold}";
        Items[5].Active = record.ClanBattleRewardGem > 0;
        (ClanTokenText.Content, ClanBattleGemText.Content) = ($"+{Config.clan.Row.JoinBattleReward}", $"+{record.ClanBattleRewardGem}");
    }

    void ShowGems(Msg.BattleRecord record)
    {
        DiamonItem.Active = record.AddGemByItem >= 0;
        AddDiamondNum.Content = $"+{record.AddGemByItem}";
        MaxTips.Active = record.TodayGemPick >= MaxGems;
        GemsToday.Active = !MaxTips.Active;
        GemBar.Fill = record.TodayGemPick / (float)MaxGems;
        GemProgress.Content = $"{record.TodayGemPick} / {MaxGems}";
    }

    void ShowChest(Msg.BattleRecord record, bool isBest)
    {
        // Who had left gains no score though his team has won: no slot would have brought him a chest.
        bool hadNoPlace = IsWin && record.Cup > 0 && GameData.BattleChests.Count == 4;
        var chest = Config.chest.Find(record.ChestId);
        // Among the chests that a kept result finds at home its own may be the last one.
        TipsText.Active = hadNoPlace && (chest == null || !GameOverBMgr.Ins.Exists());
        MVPTag.Active = isBest;
        Items[0].Active = chest != null || hadNoPlace;
        if (chest == null)
        {
            // Nothing was given: an empty card says why.
            BoxIcon.Material = "locked";
            return;
        }
        BoxQuality = chest.Quality[Math.Clamp(record.ChestLv, 0, chest.Quality.Count - 1)];
        BoxCard.Sprite = $"Skin/Quality{BoxQuality}";
        BoxIcon.Sprite = ShipResources.GetChestSpr(BoxQuality, chest.IsForCaptains);
        BoxName.Value = $"[[chest{record.ChestId - 2}]]";
    }

    /// <summary>Until the way home brings the server's own figures.</summary>
    void Book(Msg.BattleRecord record)
    {
        var player = GameData.MyPlayerInfo!;
        player.Score += record.Cup;
        player.BestScore = Math.Max(player.BestScore, player.Score);
        if (IsWin) player.WinTimes++;
        if (GameData.BPInfo is { } pass) pass.CurScore += record.BpScore;
        if (record.ShipExp == 0 || !GameData.AllShips.TryGetValue(BattleInfo.Ins.MyInfo.ShipCfgId, out var ship)) return;
        // Ships are not asked for on the way home.
        (ship.Exp, ship.Lv) = (ShipTraining.Learn(ship.Exp, ship.Lv, ship.Grade, record.ShipExp).Exp, record.NowShipLv);
    }

    async Routine Present()
    {
        IsUIAnimationing = true;
        Btn.Active = AdBtn.Active = false;
        Ship.Get<Group>().Alpha = 0;
        var shown = Items.Where(item => item.Active).ToList();
        foreach (var item in shown) item.Get<Group>().Alpha = 0;
        await Wait.Seconds(0.4f);
        if (Items[0].Active && BoxQuality > 0) SoundMgr.Play(BoxQuality > 2 ? "GoodBox" : "NormalBox");
        await Wait.All([.. shown.SelectMany((item, i) => Enter(item, i * Between))]);

        Btn.Active = true;
        AdBtn.Active = HasExtraReward;
        Btn.Scale = 0.7f;
        _ = Btn.ScaleTo(1, 0.3f);
        IsUIAnimationing = false;
        if (!Ship.Node.Active) return;
        await Wait.All(Enter(Ship.Node, 0));
        await Ship.Gain();
    }

    static Tween[] Enter(Node item, float after)
    {
        const float seconds = 0.35f;
        item.Scale = 0.7f;
        return [item.ScaleTo(1, seconds).Eased(Ease.Linear).After(after), item.Get<Group>().FadeTo(1, seconds).Eased(Ease.Linear).After(after)];
    }

    void Explain(string rules, params string[] values)
    {
        SoundMgr.Play("ButtonOn");
        var panel = Resources.Load<RulesMgr>();
        Node.Add(panel.Node);
        panel.Init(rules, values);
        panel.SetAlign(Align.Left);
    }
}
