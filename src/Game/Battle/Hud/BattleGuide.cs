namespace Korvane;

/// <summary>What a lesson can let the player do.</summary>
public enum BattleControl { Helm, Anchor, SpeedUp, Cannon, SubWeapon, Skill, View }

/// <summary>
/// A lesson at sea. The controls know none of its steps: they ask what the player may do just now, and tell what he did.
/// </summary>
public abstract class BattleGuide : Component, ISingle<BattleGuide>
{
    public static BattleGuide? Ins => ISingle<BattleGuide>.Ins;

    /// <summary>The view turns back to the ship's heading by itself.</summary>
    public virtual bool TurnsViewBack => false;

    /// <summary>Otherwise the view stops turning, whatever the player does.</summary>
    public virtual bool CanRotateView => true;

    /// <summary>The anchor is there to be dropped, even if the ship lies still already.</summary>
    public virtual bool ShowsUnderWay => false;

    /// <summary>The display stands. The lesson says which controls are there.</summary>
    public abstract void InitControlUI(ControlUI controls);

    public virtual bool Allows(BattleControl control) => true;

    /// <summary>Whether a drag on it counts: one may press a weapon and yet not aim it.</summary>
    public virtual bool AllowsDrag(BattleControl control) => Allows(control);

    public virtual void OnPressed(BattleControl control) { }

    /// <summary>A shot, a turn of the anchor, a burst of speed.</summary>
    public virtual void OnUsed(BattleControl control) { }

    public virtual void OnReleased(BattleControl control) { }

    /// <summary>Torpedoes left on another course than <see cref="TorpedoBtn.PromptPath"/> shows.</summary>
    public virtual void OnMissedPath() { }
}
