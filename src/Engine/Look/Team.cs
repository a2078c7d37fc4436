namespace Engine;

/// <summary>Whose ship it is: it decides the colour of sails and flags.</summary>
public enum Team { Own, Enemy }
