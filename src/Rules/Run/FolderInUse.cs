namespace Korvane;

/// <summary>Another program writes there already.</summary>
public sealed class FolderInUse(string folder) : Exception($"Another game keeps its progress in {folder}. --data takes another folder.");
