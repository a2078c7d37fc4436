namespace Engine;

/// <summary>Whether a line may end at a place: never, only where there is no better one, gladly, or best of all, since a sentence does.</summary>
enum LineEnd { Never, Possible, Good, Best }
