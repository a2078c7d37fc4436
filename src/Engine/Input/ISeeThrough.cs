namespace Engine;

/// <summary>Feels only what it listens to; every other touch goes on to the models behind it, such as a tap through a surface that turns them.</summary>
public interface ISeeThrough : IPointerTarget;
