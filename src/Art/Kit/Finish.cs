namespace Art;

/// <summary>How a surface takes the light, each from 0 to 1. The default is matte paint.</summary>
/// <param name="Gloss">0 wood, 0.35 lacquer, 1 polished metal.</param>
/// <param name="Glow">Gives light of its own: lamps and windows.</param>
/// <param name="Flutter">Moves in the wind, up to a metre and a half.</param>
/// <param name="Sheer">Lets the sun shine through: cloth, leaves, ears.</param>
public readonly record struct Finish(float Gloss = 0, float Glow = 0, float Flutter = 0, float Sheer = 0)
{
    public static readonly Finish Matte = new(), Lacquer = new(0.35f), Metal = new(0.9f), Iron = new(0.55f),
        Lamp = new(0, 1), Cloth = new(Sheer: 0.7f);
}
