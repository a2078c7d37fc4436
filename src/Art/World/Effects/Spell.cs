namespace Art;

/// <summary>What a captain's shell does.</summary>
public enum Spell { Ice, Healing, Slowness, Seal }
