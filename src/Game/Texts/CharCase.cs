namespace Korvane;

/// <summary>How a label writes the text of its key.</summary>
public enum CharCase { UPPER, lower, Title, FirstUp, None }
