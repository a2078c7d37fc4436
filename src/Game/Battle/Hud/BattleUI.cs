namespace Korvane;

/// <summary>The display and the controls of a battle. There is none in a process without a picture.</summary>
public sealed class BattleUI : Component, ISingle<BattleUI>
{
    public static BattleUI? Ins => ISingle<BattleUI>.Ins;

    public void SetControlUiVisible(bool visible) { }

    /// <summary>Everything is back when the player's ship is.</summary>
    public void ShowControl() { }

    /// <summary>Counts down to the rebirth.</summary>
    public void ShowRebirth(int seconds) { }

    /// <summary>The player's ship is frozen for so many seconds.</summary>
    public void ShowUnfreez(int seconds) { }

    public void HideUnFreez() { }

    /// <summary>Damage that the player has done, over the ship that he struck.</summary>
    public void SHowShipHitedTips(long playerId, int damage, bool isCrit) { }

    /// <summary>Damage that the player has done, in his own account.</summary>
    public void AddDamage(HitKind kind, int damage) { }

    /// <summary>Tells everybody who sank whom.</summary>
    public void AddKillUI(HitKind kind, long killerId, long victimId) { }

    /// <summary>Phrase number index over a ship, and in the chat.</summary>
    public void ShowCapBubble(long playerId, int index, float seconds) { }

    public void ShowEmoji(long playerId, int index, float seconds) { }

    /// <summary>A line that floats up and fades.</summary>
    public void ShowTip(string text) { }

    /// <summary>Plays the end and leads on to the result.</summary>
    public void ShowGameOver(Msg.GameOver result) { }
}
