namespace Korvane;

/// <summary>A ship of the fleet with her captain.</summary>
public sealed class BattleShipItemUI : Component
{
    public required Image Bg { get; init; }
    public required Image ShipIcon { get; init; }
    public required Text PRText { get; init; }
    public required Text LVValue { get; init; }
    public required Image GradeIcon { get; init; }
    public required StarRow GradeStars { get; init; }
    public required Image YokeSkillIcon { get; init; }

    /// <summary>A task of today wants her.</summary>
    public required Node TaskIcon { get; init; }

    public required CaptainItemUI CaptainItem { get; init; }

    /// <summary>Nobody is on board. Pressed, it lets somebody be chosen.</summary>
    public required Node AddCaptainBtnBg { get; init; }

    /// <summary>A copy, which the preparation may change.</summary>
    public MyShip Ship { get; private set; } = null!;

    public Config.ships.Types.Record Rd { get; private set; } = null!;
    public BattleReadySceneMgr Mgr { get; private set; } = null!;

    public void Init(MyShip ship, BattleReadySceneMgr mgr)
    {
        (Ship, Mgr, Rd) = (ship, mgr, Config.ships.Of(ship.CfgId));
        Bg.Sprite = $"Skin/Quality{Rd.Quality}";
        ShipIcon.Sprite = MenuMgr.GetShipSpr(ship.CfgId - 1);
        PRText.Content = LanguagesTool.Number(GameData.GetShipPR(ship, ignoreLv: false));
        LVValue.Content = $"{ship.Lv}";
        GradeIcon.Sprite = $"Skin/Grade{GameData.GetShipGradeLv(ship.Grade)}";
        GradeStars.Show(GameData.GetShipGradeStar(ship.Grade));
        YokeSkillIcon.Node.Active = GameData.GetYokeSkillLevel(ship.CfgId) > 0;
        YokeSkillIcon.Sprite = ShipResources.GetYokeSkillById(Rd.YokeSkillId);
        TaskIcon.Active = GameData.MyTaskList.Values.Any(task => task.Process < task.Condition && BattleTasks.Suits(task, Rd));
    }

    public void SetCaptain(MyCaptain? captain)
    {
        CaptainItem.Node.Active = captain != null;
        AddCaptainBtnBg.Active = captain == null;
        if (captain != null) CaptainItem.Init(captain);
    }

    public void OnClick() => Mgr.OnClickItem(this);
    public void AddCaptain() => Mgr.AddCaptain(this);
}
