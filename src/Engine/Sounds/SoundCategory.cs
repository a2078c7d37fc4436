namespace Engine;

/// <summary>What the player turns up and down together.</summary>
public enum SoundCategory { Music, MusicSfx, Sound2D, Sound3D }
