using static Engine.Place;

namespace Korvane;

/// <summary>Over an attack on the clan's boss: what is left of it, and of the time.</summary>
public sealed class BossTitleUI : Component
{
    int _shownHp;
    float _dur;

    public required Image BossHPImg { get; init; }

    /// <summary>What was lost a moment ago.</summary>
    public required Image Loss { get; init; }

    public required Text HpTxt { get; init; }
    public required Text TimeTxt { get; init; }

    protected override void OnStarted()
    {
        _dur = Config.boss_config.Row.BattleDurationTime;
        _shownHp = Boss.HP;
        BossHPImg.Fill = Loss.Fill = Share;
        HpTxt.Content = $"{LanguagesTool.Number(Boss.HP)}/{LanguagesTool.Number(Boss.MaxHP)}";      // in thousands from the first hit on
    }

    protected override void OnFrame()
    {
        ShowHp();
        if (BattleInfo.Ins.GameOver) return;
        _dur = Math.Max(0, _dur - Time.Delta);
        TimeTxt.Content = PveTitleUI.Clock(_dur);
        if (_dur == 0) BattleInfo.Ins.GameOver = true;
    }

    static ShipBoss Boss => ShipBoss.Ins!;

    static float Share => Math.Clamp((float)Boss.HP / Boss.MaxHP, 0, 1);

    void ShowHp()
    {
        if (Boss.HP == _shownHp) return;
        _shownHp = Boss.HP;
        BossHPImg.Fill = Share;
        float from = Loss.Fill;
        _ = Loss.Node.Animate(1, () => t => Loss.Fill = float.Lerp(from, Share, t));
        HpTxt.Content = $"{Thousands.Short(Boss.HP)}/{Thousands.Short(Boss.MaxHP)}";
    }

    public static Node Build()
    {
        var title = new BossTitleUI
        {
            BossHPImg = new Image("Skin/BarEnemy"), Loss = new Image("Skin/BarLoss"),
            HpTxt = new Text(Lettering.Number.At(40)), TimeTxt = new Text(Lettering.Heading.At(42)),
        };
        return new Node("BossTitleUI", Fill)
        {
            title,
            HullHeader.Build(title.BossHPImg, title.Loss, title.HpTxt, Widgets.Icon("Icon", Inset(12, 12, 12, 12), "sunk")),
            new Node("Time", Area(870, 105, 180, 66, Top)) { new Image("Skin/Plate"), new Node("Text", Inset(18, 6, 18, 4)) { title.TimeTxt } },
        };
    }
}
