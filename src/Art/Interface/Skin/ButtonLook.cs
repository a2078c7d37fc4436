namespace Art;

/// <summary>How much a button asks to be pressed. Action stands once on a screen.</summary>
public enum ButtonLook { Action, Confirm, Plain, Warn, Disabled }
