namespace Korvane;

/// <summary>The player has gained a level.</summary>
public sealed class PlayerLvUpMgr : Celebration
{
    const float TurnTime = 30;

    public required Text LvText { get; init; }

    /// <summary>Whose level it is: ships and captains have some, too.</summary>
    public required Text Name { get; init; }

    public required Node Light { get; init; }

    /// <summary>Said when this level lets him take a crew aboard.</summary>
    public required Node DesText { get; init; }

    public void Init(bool isOpenCrew)
    {
        LvText.Content = $"{GameData.MyPlayerInfo!.Lv}";
        Name.Content = GameData.MyPlayerInfo.Name;
        DesText.Active = isOpenCrew;
        if (GameData.MyPlayerInfo.Lv >= Config.game_config.Row.BindTipsLv) MenuMgr.Ins!.NeedCheckShowBindTips = true;
    }

    protected override void OnStarted()
    {
        SoundMgr.Play("PlayerLvUp");
        Turn(Light, TurnTime);
        Run(Present());
    }

    async Routine Present()
    {
        var badge = LvText.Node.Parent!;
        await Land(badge, 2.4f);
        await Reveal(DesText);
        await Reveal(Onward);
    }
}
