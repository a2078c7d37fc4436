namespace Art;

partial class Library
{
    /// <summary>Captains who speak to newcomers, and are seen large then.</summary>
    static readonly int[] _teachers = [1, 2, 4];

    static readonly string[] _chests = ["TreasureBox", "CaptainBox", "FreeBox"];

    static IReadOnlyDictionary<string, PhotoPose[]>? _photos;

    /// <summary>The pictures for lists and cards that are taken of a model, by the model's path.</summary>
    public static IReadOnlyDictionary<string, PhotoPose[]> Photos => _photos ??= new Dictionary<string, PhotoPose[]>(
    [
        .. Enumerable.Range(1, _ships.Length).Select(id => KeyValuePair.Create($"Ships/uShip_{id}", ShipPhotos(id))),
        .. Enumerable.Range(1, _captains.Length).Select(id => KeyValuePair.Create($"Captains/captain_{id}", CaptainPhotos(id))),
        .. Enumerable.Range(1, 4).SelectMany(quality => _chests.Select(chest => KeyValuePair.Create($"RewardItem/{chest}{quality}", ChestPhotos($"{chest}{quality}")))),
        KeyValuePair.Create("Scenery/PostGull", new PhotoPose[] { new("post-gull", 196, -6) }),
        KeyValuePair.Create("Scenery/PouredCup", new PhotoPose[] { new("poured-cup", 0, 14, 1024) }),
        KeyValuePair.Create("Scenery/GemLight", new PhotoPose[] { new("gem-light", 0, 2, 1024) }),
        KeyValuePair.Create("Scenery/Raft", new PhotoPose[] { new("raft", 22, 12) }),
    ]);

    /// <summary>Models that are nowhere to be seen but on their pictures.</summary>
    public static IEnumerable<(Func<Model> Make, PhotoPose Photo)> Portraits =>
    [
        .. Enumerable.Range(73, 4).Select(ram => ((Func<Model>)new BowRam { Skin = ram }.Make, new PhotoPose($"ram_{ram}", 215, 14, Side: 288))),
        .. Enumerable.Range(1, 3).Select(coating => ((Func<Model>)new CoatingPot { Coating = coating }.Make, new PhotoPose($"coating_{coating}", 205, 16, Side: 288))),
        (() => new BossShip { Team = Team.Enemy }.Make(), new PhotoPose("boss", 206, 4)),
        (() => Windmill.Build(), new PhotoPose("other-game-1", 200, 4, Side: 256)), (Isles.SnoringTurtle, new PhotoPose("other-game-2", 28, 14, Side: 256)),
        (new AnniversaryCake().Make, new PhotoPose("anniversary-cake", 20, 12, Side: 640)),
        .. _ships.Select((ship, i) => ((Func<Model>)(() => Enemy(ship.Make)), new PhotoPose($"foe-side-{i + 1}", 245, 5, 320))),
    ];

    static Model Enemy(Func<Toy> make)
    {
        var toy = make();
        toy.Team = Team.Enemy;
        return toy.Make();
    }

    static PhotoPose[] ShipPhotos(int id)
    {
        PhotoPose Skin(string name, Zone part, string material) => new($"{name}_{id}_1", 222, Side: 288) { Dress = (part, $"Ships/Skins/{material}_{id}_1") };
        return
        [
            new($"ship-{id}", 222), new($"ship-side-{id}", 245, 5, 320),
            Skin("hull", Zone.Hull, "Body"), Skin("cannon", Zone.Cannons, "Cannon"), Skin("sail", Zone.Sails, "Fan"),
        ];
    }

    static PhotoPose[] ChestPhotos(string name) => [new(name, 22, 14) { Without = "Rays" }];

    static PhotoPose[] CaptainPhotos(int id) =>
    [
        new($"captain-whole-{id}", 192, 4),
        new($"captain-{id}", 188, 4, 400) { Close = ("lids", 1.62f, 1.08f, 0.6f) },
        new($"captain-face-{id}", 186, 2, 288) { Close = ("lids", 1.14f, 1.08f, 0.4f) },
        .. _teachers.Contains(id) ? [new PhotoPose($"teacher-{id}", 178, 4, 640) { Close = ("lids", 2.1f, 1.14f, 0.62f) }] : Array.Empty<PhotoPose>(),
    ];
}
