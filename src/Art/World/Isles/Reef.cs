namespace Art;

/// <summary>Where the tide leaves what a league has earned.</summary>
static class Reef
{
    public static Model Make() => new Island(Soil.Jungle, seed: 12) { Grain = 1.4f }
        .Beach(70, 36).Stack(15, x: -46, z: 26).Stack(17, x: 54, z: 44)
        .Put(Palm.Tree(3).Scale(1.5f), x: -22, z: 4).Put(Palm.Tree(5).Scale(1.1f), x: -27, z: 0).Put(Palm.Tree(8).Scale(1.35f), x: 20, z: -1).Put(Palm.Tree(9), x: 25, z: -4)
        .Put(Cargo.Barrel(Palette.OwnSail).Turn(x: 70).Scale(1.4f), x: 14, z: -11, heading: 30).Put(Cargo.Crate(2.6f), x: -16, z: -8, heading: 24).Make("reef");
}
