namespace Engine;

/// <summary>What a part of a ship counts as when she is dressed anew. Skins are made for one of them.</summary>
public enum Zone : byte { Hull, Cannons, Sails }
