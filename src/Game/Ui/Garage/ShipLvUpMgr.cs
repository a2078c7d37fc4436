namespace Korvane;

/// <summary>A ship has gained a level or a grade: her figures count up to what they are now.</summary>
public sealed class ShipLvUpMgr : Component
{
    const float Between = 0.25f, Count = 0.35f, Pop = 0.2f;

    Node? _lvUpAnim;

    public required Image Icon { get; init; }
    public required Image SubIcon { get; init; }
    public required Image[] Bgs { get; init; }

    /// <summary>Hull, main guns, special weapon and ram.</summary>
    public required Text[] Values { get; init; }

    public int[] OldValues { get; private set; } = [0, 0, 0, 0];
    public int[] NewValues { get; private set; } = [0, 0, 0, 0];

    /// <summary>0 when a grade was gained.</summary>
    public int NewLv { get; private set; }

    public int NewGrade { get; private set; }

    /// <summary>Called when the dialog is gone, however it went.</summary>
    public Action? EndCallback { get; private set; }

    static float ModuleShare => CfgMgr.GetTable<Config.game_config>().Row.ModuleUpRate;

    public void InitByLvUp(MyShip ship, int newLv, Action? cb)
    {
        (NewLv, EndCallback) = (newLv, cb);
        var figures = Figures(ship);
        int grade = ship.Grade;
        int Value(int i, int level)
        {
            var (byLevel, byGrade) = figures[i];
            int module = ship.Modules[i].IsActived ? byGrade[grade + 1] - byGrade[grade] : 0;
            return byLevel[level] + byGrade[grade] + (int)MathF.Floor(ModuleShare * module);
        }
        Show(ship, i => Value(i, newLv - 1), i => Value(i, newLv));
    }

    /// <summary>The modules' share of the new grade was there before.</summary>
    public void InitByGradeUp(MyShip ship, int newGrade, Action? cb)
    {
        (NewGrade, EndCallback) = (newGrade, cb);
        var figures = Figures(ship);
        Show(ship,
            i => figures[i].ByLevel[ship.Lv] + figures[i].ByGrade[newGrade - 1] + (int)MathF.Floor(ModuleShare * (figures[i].ByGrade[newGrade] - figures[i].ByGrade[newGrade - 1])),
            i => figures[i].ByLevel[ship.Lv] + figures[i].ByGrade[newGrade]);
    }

    protected override void OnStarted() => Play(Present());

    protected override void OnDestroyed() => EndCallback?.Invoke();

    static (IList<int> ByLevel, IList<int> ByGrade)[] Figures(MyShip ship)
    {
        var row = CfgMgr.GetTable<Config.ships>().GetRecordById(ship.CfgId)!;
        return [(row.Hps, row.HpsStartUp), (row.Damages, row.DamagesStartUp), (row.SubDamages, row.SubDamagesStartUp), (row.HornsDamages, row.HornsDamagesStartUp)];
    }

    void Show(MyShip ship, Func<int, int> before, Func<int, int> after)
    {
        var row = CfgMgr.GetTable<Config.ships>().GetRecordById(ship.CfgId)!;
        Icon.Sprite = ShipResources.GetBigShipSprById(ship.CfgId);
        SubIcon.Sprite = ShipResources.GetShipSubGunSprByType(row.Type, row.SubBatch);
        foreach (var bg in Bgs) bg.Sprite = $"Skin/Quality{row.Quality}";
        for (int i = 0; i < Values.Length; i++)
        {
            (OldValues[i], NewValues[i]) = (before(i), after(i));
            Values[i].Content = $"{OldValues[i]}";
        }
    }

    async Routine Present()
    {
        var group = Get<Group>();
        group.Alpha = 0;
        await group.FadeTo(1, 0.2f);
        BeginLvUpAnim();
        await Wait.All([.. Enumerable.Range(0, Values.Length).Select(CountUp)]);
        await Wait.Seconds(0.6f);
        await group.FadeTo(0, 0.15f);
        Node.Destroy();
    }

    void BeginLvUpAnim()
    {
        _lvUpAnim?.Destroy();
        _lvUpAnim = Resources.Load("Scenes/LvUpAnimPanel")!;
        _lvUpAnim.Get<LvUpAnimMgr>().NewLv(NewLv, null);
        Node.Add(_lvUpAnim);
        _lvUpAnim.Position = Icon.Node.Position;
        _lvUpAnim.X -= 70;
    }

    async Routine CountUp(int i)
    {
        await Wait.Seconds(i * Between);
        SoundMgr.Play("NumChanged");
        var text = Values[i];
        _ = text.Node.Animate(Count, () => share => text.Content = $"{(int)float.Lerp(OldValues[i], NewValues[i], share)}");
        await text.Node.ScaleTo(1.3f, Pop);
        await text.Node.ScaleTo(1, Pop);
    }
}
