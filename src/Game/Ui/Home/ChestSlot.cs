using static Engine.Place;

namespace Korvane;

/// <summary>A slot of the home screen, with its chest and what can be done with it.</summary>
public sealed class ChestSlot : Component
{
    const float TipHeight = 24, TipBob = 10, BobTime = 0.4f;
    const float LightTime = 8;

    static readonly Place _high = Inset(14, 94, 14, 16), _low = Inset(14, 62, 14, 16);

    ChestView _view;
    int _price = -1;

    /// <summary>From 1.</summary>
    public required int Idx { get; init; }

    public required Image Bg { get; init; }
    public required Image Box { get; init; }

    /// <summary>Shines around a chest that is ready, and turns behind it.</summary>
    public required Node Glow { get; init; }
    public required Node Chosen { get; init; }
    public required Node Light { get; init; }

    public required LanguageLabel OpenText { get; init; }
    public required Image OpenBtn { get; init; }

    public required Countdown RemainingTime { get; init; }
    public required Node OpenBoxBg { get; init; }
    public required Node DiamondPanel { get; init; }
    public required Node AdPanel { get; init; }
    public required Text NeedDiamond { get; init; }

    public required Node MvpTag { get; init; }
    public required Node MvpBack { get; init; }
    public required Node AdIcon { get; init; }
    public required LanguageLabel UnlockTips { get; init; }

    public void Show(ChestView view)
    {
        var chest = GameData.BattleChests.GetValueOrDefault(Idx);
        bool wasReady = _view == ChestView.Finished;
        _view = chest == null ? ChestView.Empty : view;
        bool isThere = _view != ChestView.Empty, isUnlocking = _view == ChestView.Unlocking, isReady = _view == ChestView.Finished;

        Bg.Sprite = isThere ? $"Skin/Quality{chest!.Quality}" : "Skin/ChestPlace";
        Box.Node.Active = isThere;
        Box.Sprite = isThere ? ShipResources.GetChestSpr(chest!.Quality, chest.IsForCaptains) : null;
        Box.Node.Place = isUnlocking ? _high : _low;
        MvpTag.Active = MvpBack.Active = chest is { Mvp: true };

        ShowCaption();
        RemainingTime.Node.Active = OpenBoxBg.Active = isUnlocking;
        AdPanel.Active = chest is { AdOpenTimes: > 0 };
        DiamondPanel.Active = !AdPanel.Active;
        AdIcon.Active = AdPanel.Active && !isUnlocking && !isReady;
        if (isUnlocking) Count(chest!);

        Glow.Active = Chosen.Active = Light.Active = isReady;
        if (isReady && !wasReady) Light.RollBy(-180, LightTime).Eased(Ease.Linear).Looping(Loop.Onward);
        else if (!isReady) Light.StopTweens();
        ShowTip();
    }

    protected override void OnFrame()
    {
        if (_view != ChestView.Unlocking || !GameData.BattleChests.TryGetValue(Idx, out var chest)) return;
        if (chest.OpenTime > GameData.Now) Count(chest);
        else
        {
            Show(ChestView.Finished);
            GameData.HasChanged();      // the next one may begin
        }
    }

    void Count(MyChest chest)
    {
        if (RemainingTime.End != chest.OpenTime) RemainingTime.End = chest.OpenTime;
        int price = Hurry.Gems(RemainingTime.Seconds);
        if (_price == price) return;
        _price = price;
        NeedDiamond.Content = LanguagesTool.Number(price);
    }

    void ShowCaption()
    {
        var (text, colour) = _view switch
        {
            ChestView.Locked => ("[[unlock]]", Palette.Parchment),
            ChestView.Finished => ("[[open]]", Palette.Parchment),
            ChestView.Queued => ("[[line_up_ing]]", Palette.Gold),
            _ => ("", Palette.Parchment),
        };
        OpenText.Node.Active = text != "";
        OpenText.Value = text;
        OpenText.Get<Text>().Color = colour;
        OpenBtn.Enabled = _view == ChestView.Finished;
    }

    /// <summary>Only where there is something to choose.</summary>
    void ShowTip()
    {
        var tip = UnlockTips.Node.Parent!;
        bool mayUnlock = _view == ChestView.Locked && GameData.BattleChests.Values.All(chest => chest.State == ChestStates.Locked);
        UnlockTips.Value = mayUnlock ? "[[tap_to_unlock]]" : "[[line_up_enabel]]";
        bool isShown = mayUnlock || _view == ChestView.MayQueue;
        if (tip.Active == isShown) return;
        tip.StopTweens();
        (tip.Active, tip.AnchoredY) = (isShown, TipHeight);
        if (isShown) tip.SlideYTo(TipHeight + TipBob, BobTime).Looping(Loop.PingPong);
    }
}
