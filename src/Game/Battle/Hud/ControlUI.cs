namespace Korvane;

/// <summary>The layer with everything that a thumb rests on, and the news around it.</summary>
public sealed class ControlUI : Component
{
    public required Node Target { get; init; }
    public required Node LeftBottom { get; init; }
    public required Node RightBottom { get; init; }
    public required Node BottomCenter { get; init; }
    public required Node TopRight { get; init; }

    public required CancelBtn CancelBtn { get; init; }
    public required DamageRollView Damages { get; init; }
    public required KillRollViewUI Kills { get; init; }
    public required BattleChatTextContentUI ChatContentUI { get; init; }

    /// <summary>Ships sunk by the player's team, and by the others.</summary>
    public required Text Kill1 { get; init; }

    /// <inheritdoc cref="Kill1"/>
    public required Text Kill2 { get; init; }

    public required Node VsPanel { get; init; }

    /// <summary>The ice over each control.</summary>
    public required IReadOnlyList<Image> FrozenUIs { get; init; }

    public void SetVisible(bool visible)
    {
        Target.Active = LeftBottom.Active = RightBottom.Active = BottomCenter.Active = visible;
        CancelBtn.Node.Active = false;
    }

    /// <summary>Who sank whom is told where nothing else is explained.</summary>
    public void SetNews(bool isFeedShown)
    {
        Kills.Node.Active = isFeedShown;
        VsPanel.Active = GameData.IsOnServer && GameData.Mode != Modes.FreeForAll;
        if (!VsPanel.Active) Kills.Node.AnchoredY = VsPanel.AnchoredY;
        TopRight.Active = GameData.BattleMode != BattleMode.Pve;
    }
}
