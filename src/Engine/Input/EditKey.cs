namespace Engine;

/// <summary>The keys that change a text besides its letters.</summary>
public enum EditKey { Backspace, Delete, Left, Right, Home, End, Enter, All }
