using System.Numerics;

namespace Art;

/// <summary>Everything that can be won, picked up or fought for.</summary>
public sealed class ItemsShelf : IPicture
{
    public Scene Compose()
    {
        var shelf = new Showcase(columns: 7, rows: 4);
        shelf.Put(new CaptureFlag().Make(), 0, 0, turn: 0);
        shelf.Put(new StrongholdRing().Make(), 1, 0, tip: 26);
        shelf.Put(new StrongholdTower { Team = Team.Enemy }.Make(), 2, 0);
        shelf.Put(new RaftGun().Make(), 3, 0, turn: 150);
        shelf.Put(new Mine { Team = Team.Enemy }.Make(), 4, 0, size: 0.85f);
        shelf.Put(new Star().Make(), 5, 0, size: 0.85f, turn: 18);
        shelf.Put(new Coin().Make(), 6, 0, size: 0.7f, turn: 28);

        Toy[] crates = [new RepairCrate(), new SpeedCrate(), new ReloadCrate(), new GemCrate(), new MysteryCrate()];
        for (int i = 0; i < crates.Length; i++) shelf.Put(crates[i].Make(), i, 1, turn: 20);
        shelf.Put(new FreeBarrel { Quality = 1 }.Make(), 5, 1, size: 0.85f);
        shelf.Put(new FreeBarrel { Quality = 2 }.Make(), 6, 1, size: 0.85f);

        shelf.Put(new FreeBarrel { Quality = 3 }.Make(), 0, 2, size: 0.85f);
        shelf.Put(new FreeBarrel { Quality = 4, Open = 1 }.Make(), 1, 2, size: 0.95f);
        for (int i = 1; i < 4; i++) shelf.Put(new CaptainChest { Quality = i }.Make(), i + 1, 2);
        shelf.Put(new CaptainChest { Quality = 4, Open = 1 }.Make(), 5.5f, 2, size: 0.9f);

        for (int i = 1; i < 5; i++) shelf.Put(new TreasureChest { Quality = i }.Make(), i - 1, 3);
        shelf.Put(new TreasureChest { Quality = 4, Open = 1 }.Make(), 4.8f, 3, size: 1.16f);
        shelf.Put(new Gem().Make(), 6, 3, size: 0.62f);
        return new()
        {
            View = shelf.View,
            Weather = new() { Sun = Vector3.Normalize(new(-0.42f, 0.15f, -1)) },
            Studio = Palette.Ink,
            Actors = [.. shelf.Actors],
        };
    }
}
