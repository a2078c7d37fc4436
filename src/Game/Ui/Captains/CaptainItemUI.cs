namespace Korvane;

/// <summary>A captain as a card. What a template leaves out, it does not show.</summary>
public sealed class CaptainItemUI : Component
{
    /// <summary>Seconds from dark to bright.</summary>
    const float Pulse = 1;

    public required Image Bg { get; init; }
    public required Image CaptainIcon { get; init; }
    public LanguageLabel? CaptainName { get; init; }

    /// <summary>On its shield, which is hidden while he is locked.</summary>
    public Text? LV { get; init; }

    public Image? SkillIcon { get; init; }
    public Image? SkillBg { get; init; }

    /// <summary>Locked, to be had, or ready for the next level.</summary>
    public Image? StateIcon { get; init; }

    /// <summary>He can be hired since a short while; a glow draws the eye to him.</summary>
    public Node? NewTag { get; init; }

    public Image? Light { get; init; }

    /// <summary>A task of today wants him.</summary>
    public Node? TaskIcon { get; init; }

    public MyCaptain Captain { get; private set; } = null!;
    public Config.captains.Types.Record Rd { get; private set; } = null!;

    public bool IsLocked => GameData.GetArenaLvByScore(GameData.MyPlayerInfo!.BestScore) < Rd.UnlockArena;

    public void Init(MyCaptain captain)
    {
        Captain = captain;
        ChangeState();
    }

    public void ChangeState()
    {
        Rd = Config.captains.Of(Captain.CfgId);
        bool isLocked = IsLocked;
        Bg.Sprite = $"Skin/Quality{Rd.Quality}";
        CaptainIcon.Sprite = ShipResources.GetCaptainCardSprById(Rd.Id);
        CaptainIcon.Material = isLocked && StateIcon != null ? "locked" : null;
        CaptainName?.Value = $"[[captain{Rd.Id}]]";
        SkillIcon?.Sprite = ShipResources.GetCaptainSkillSprById(Rd.Id);
        SkillBg?.Sprite = ShipResources.GetCaptainSkillBgSprByQ(Rd.Quality);
        if (LV != null)
        {
            LV.Content = $"{Captain.Lv}";
            LV.Node.Parent!.Active = !isLocked || StateIcon == null;
        }
        bool isNew = !isLocked && Captain is { Owned: false, IsLoked: false };
        NewTag?.Active = isNew;
        Light?.Node.Active = isNew;
        ShowState(isLocked);
        TaskIcon?.Active = GameData.MyTaskList.Values.Any(task => task.Process < task.Condition && BattleTasks.Suits(task, Rd));
    }

    protected override void OnFrame()
    {
        if (Light is { Node.Active: true }) Light.Alpha = (1 - MathF.Cos((float)Time.Now * MathF.PI / Pulse)) / 2;
    }

    void ShowState(bool isLocked)
    {
        if (StateIcon == null) return;
        bool isReady = !isLocked && Captain.HasPieces();
        if (isReady) Captain.IsLoked2 = true;
        StateIcon.Node.Active = isReady || !Captain.Owned;
        StateIcon.Sprite = isLocked ? "Icon/lock" : Captain.Owned ? "Icon/upgrade" : isReady ? "Icon/check" : "Icon/lock-open";
    }
}
