namespace Korvane;

/// <summary>What its buttons tell more about, and where pieces come from and go to.</summary>
public sealed partial class ShipsDetailSceneMgr
{
    public void ShowCannonHelpInfo()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Show<RulesMgr>().Init("[[cannon_damage_tips]]", $"{GameConfig.MainGunNum[CurShipId - 1]}", $"{Plan.Row.MainCnt}");
    }

    public void ShowAttrDetail()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Show<ShipAttrsDetailUI>().Init(Plan.Row);
    }

    public void ShowYokeDetail()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Open<YokeSkillDetailMgr>(dialog => dialog.Init(CurShipId));
    }

    public void SellParts()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Show<SellShipPartsMgr>().Init(CurMyShip);
    }

    public void ExChangeParts()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Open<ExchangeShipPartsMgr>(pieces => pieces.Init(CurMyShip));
    }

    public void BuyParts()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Show<DailyPartsDialogMgr>().Init(CurShipId);
    }

    /// <summary>The one button for the whole ship.</summary>
    void BuildOrRaise()
    {
        if (State == ShipState.NotBuilt) Build();
        else UpgradeShip();
    }
}
