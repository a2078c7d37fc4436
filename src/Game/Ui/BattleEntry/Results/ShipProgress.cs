namespace Korvane;

/// <summary>What the player's ship has learned in a battle: her bar fills, and runs over into the next level.</summary>
public sealed class ShipProgress : Component
{
    const float FillTime = 0.8f;

    public required Text Name { get; init; }
    public required Text ShipLvText { get; init; }
    public required Image ShipExpProgress { get; init; }
    public required Node Bar { get; init; }
    public required Text ShipAddExp { get; init; }

    /// <summary>Says that she has learned nothing, or why.</summary>
    public required Node MaxLvText { get; init; }

    /// <summary>Experience to keep, for any ship.</summary>
    public required Text ExpPackageNum { get; init; }

    /// <summary>The larger the package, the finer its card.</summary>
    public required Image ExpPackageIcon { get; init; }

    /// <summary>Has she risen?</summary>
    public required Node Risen { get; init; }

    public int CurShipLv { get; private set; }

    /// <summary>Within this level.</summary>
    public int CurShipExp { get; private set; }

    public int CurShipMaxExp { get; private set; }

    /// <summary>Still to be added.</summary>
    public int AddExp { get; private set; }

    public int NewLv { get; private set; }

    static IList<Config.ships_exp.Types.Record> Levels => Config.ships_exp.All;

    public void Init(int shipId, Msg.BattleRecord record)
    {
        var ship = GameData.AllShips[shipId];
        (CurShipLv, NewLv, AddExp) = (Math.Max(1, ship.Lv), record.NowShipLv, record.ShipExp);
        (int start, CurShipMaxExp) = Span(CurShipLv);
        CurShipExp = Math.Clamp(ship.Exp - start, 0, CurShipMaxExp);

        Name.Content = LanguagesTool.Resolve(Config.ships.Of(shipId).Name);
        ShipLvText.Content = $"{CurShipLv}";
        ShipAddExp.Content = $"+{AddExp}";
        ShipAddExp.Node.Active = Bar.Active = AddExp > 0;
        MaxLvText.Active = AddExp == 0;
        // Only who has left gains nothing himself. A ship that was lent to him learns nothing either way.
        MaxLvText.Get<LanguageLabel>().Value = record.Exp == 0 ? "[[result_left]]" : "[[result_ship_nothing]]";
        var (kind, count) = record.ShipExpPackage.Split(',') is [var first, var second] ? (first, second) : ("1", "0");
        (ExpPackageIcon.Sprite, ExpPackageNum.Content) = ($"Skin/Quality{kind}", $"+{count}");
        ShowFill();
    }

    public async Routine Gain()
    {
        while (AddExp > 0)
        {
            int room = CurShipMaxExp - CurShipExp;
            bool isOver = AddExp > room;
            await FillTo(isOver ? CurShipMaxExp : CurShipExp + AddExp);
            if (!isOver || CurShipLv >= NewLv) return;
            AddExp -= room;
            await RiseLevel();
        }
    }

    async Routine RiseLevel()
    {
        CurShipLv++;
        var banner = Resources.Load<LvUpAnimMgr>().Node;
        ShipLvText.Node.Parent!.Add(banner);
        banner.Scale = 0.5f;
        bool isOver = false;
        banner.Get<LvUpAnimMgr>().NewLv(CurShipLv, () => isOver = true);
        await Wait.Until(() => isOver);

        if (CurShipLv < Levels.Count) CurShipMaxExp = Span(CurShipLv).Length;
        CurShipExp = 0;
        ShowFill();
        ShipLvText.Content = $"{CurShipLv}";
        Risen.Active = true;
        _ = Pop(ShipLvText.Node);
    }

    async Routine FillTo(int target)
    {
        int from = CurShipExp;
        await Node.Animate(FillTime, () => share =>
        {
            CurShipExp = (int)float.Lerp(from, target, share);
            ShowFill();
        }).Eased(Ease.Linear);
        CurShipExp = target;
        ShowFill();
    }

    void ShowFill() => ShipExpProgress.Fill = CurShipExp / (float)Math.Max(1, CurShipMaxExp);

    /// <summary>Where a level begins, and how much leads to the next. The last one keeps the span of the one before.</summary>
    static (int Start, int Length) Span(int level)
    {
        int next = Math.Min(level, Levels.Count - 1);
        return (Levels[next - 1].Exp, Levels[next].Exp - Levels[next - 1].Exp);
    }

    static Tween Pop(Node number)
    {
        number.Scale = 1.3f;
        return number.ScaleTo(1, 0.3f);
    }
}
