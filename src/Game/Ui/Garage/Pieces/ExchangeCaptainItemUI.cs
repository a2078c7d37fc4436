namespace Korvane;

/// <summary>A captain as far as he is put together.</summary>
public sealed class ExchangeCaptainItemUI : Component
{
    public required Image Bg { get; init; }
    public required Image[] Portrait { get; init; }
    public required Image SkillIcon { get; init; }
    public required Text ProgressText { get; init; }
    public required Text Cost { get; init; }

    public MyCaptain Captain { get; private set; } = null!;

    public void Init(MyCaptain captain)
    {
        Captain = captain;
        Bg.Sprite = $"Skin/Quality{captain.Row().Quality}";
        SkillIcon.Sprite = ShipResources.GetCaptainSkillSprById(captain.CfgId);
        Cost.Content = LanguagesTool.Number(captain.Cost().NeedToken);
        RefreshNum();
    }

    public void RefreshNum()
    {
        var need = Captain.Need();
        ProgressText.Content = $"{need}";
        ExchangeCaptainPartsDetailMgr.Show(Portrait, Captain.CfgId, need.Held, need.Need);
    }

    public void OnClick() => PieceTrade.Offer<ExchangeCaptainPartsDetailMgr>(
        Captain.Need(), "[[exchange_captain_parts_max_tips]]", GameData.MyPlayerInfo!.CaptainPartsToken, Captain.Cost().NeedToken, trade => trade.Init(Captain));
}
