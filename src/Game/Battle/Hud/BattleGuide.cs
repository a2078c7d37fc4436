namespace Korvane;

/// <summary>What a lesson can let the player do.</summary>
public enum BattleControl { Helm, Anchor, SpeedUp, Cannon, SubWeapon, Skill, View }

/// <summary>
/// A lesson at sea. Controls, ships and shots know none of its steps: they ask what it wants just now, and tell what happened.
/// What it leaves open is as in every lesson.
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

    /// <summary>Share of her speed that the player's ship makes.</summary>
    public virtual float Pace => 1;

    /// <summary>Seconds that the player's main guns load.</summary>
    public virtual float? MainGunCD => null;

    /// <summary>Seconds that the player's second weapon loads.</summary>
    public virtual float? SubGunCD => null;

    /// <summary>Seconds between two bursts of speed, of every ship.</summary>
    public virtual float? SpeedUpCd => null;

    /// <summary>Torpedoes lie still while something is explained.</summary>
    public virtual bool HoldsTorpedoes => false;

    /// <summary>Torpedoes that are still under way vanish.</summary>
    public virtual bool ClearsTorpedoes => false;

    /// <summary>Hit points that a ship loses by a hit.</summary>
    public virtual int? Damage(Weapon kind, ShipControl by, ShipControl target) => null;

    /// <summary>A ship has lost what the hit takes, and may have sunk.</summary>
    public virtual void OnHit(Weapon kind, ShipControl by, ShipControl target) { }

    /// <summary>Torpedoes left on another course than <see cref="TorpedoBtn.PromptPath"/> shows.</summary>
    public virtual void OnMissedPath() { }
}
