namespace Korvane;

/// <summary>Gulls bring three chests a day, one after another: some are taken, one may have come, others are on their way.</summary>
public sealed partial class GiftsSceneMgr : BaseDialog, IDraws, ISingle<GiftsSceneMgr>
{
    bool _isDue;

    public static GiftsSceneMgr? Ins => ISingle<GiftsSceneMgr>.Ins;

    /// <summary>Each with its gull, its chest and its name.</summary>
    public required IReadOnlyList<Node> Btns { get; init; }

    /// <summary>Light behind the next one; it pulses when that can be taken.</summary>
    public required Node Light { get; init; }

    public required Node ReceiveBtn { get; init; }

    /// <summary>Until the next one, or the next three.</summary>
    public required Node RemainigTimeBg { get; init; }
    public required Countdown RemainingTime { get; init; }
    public required LanguageLabel Des { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    public void Draw()
    {
        int step = GameData.GiftStep, shown = Math.Min(step, GameData.Gifts);
        _isDue = GameData.IsGiftDue;
        for (int i = 0; i < Btns.Count; i++)
        {
            bool isTaken = i + 1 < step;
            Btns[i].Anchored = i + 1 == shown ? _near : i + 1 < shown ? _taken[i] : _coming[i];
            Btns[i].Scale = i + 1 == shown ? 1 : Small;
            Btns[i].Get("Gull").Active = !isTaken;
            Btns[i].Get("Raft").Active = Btns[i].Get("ReceivedIcon").Active = isTaken;
        }
        Light.Active = ReceiveBtn.Active = _isDue;
        RemainigTimeBg.Active = !_isDue;
        RemainingTime.End = GameData.GiftTime;
        Des.Value = step > GameData.Gifts ? "[[gifts_new]]" : "[[gifts_des]]";
        Des.UpdateParams($"{Config.game_config.Row.GiftDur / 3600}");
    }

    /// <param name="index">From 1.</param>
    public void ReceiveGift(int index)
    {
        SoundMgr.Play("ButtonOn");
        Menu.Open<GiftBoxDialog>(gift => gift.Init(index));
    }

    protected override void OnFrame()
    {
        if (_isDue != GameData.IsGiftDue) Draw();
        base.OnFrame();
    }
}
