namespace Engine;

/// <summary>Display is heavy and round, for names, figures and buttons; Text is for sentences and small words.</summary>
public enum Typeface { Display, Text }
