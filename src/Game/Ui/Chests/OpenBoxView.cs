using static Engine.Place;

namespace Korvane;

/// <summary>The stage on which chests are opened: open sea, light, the chest, and the cards before it.</summary>
static class OpenBoxView
{
    /// <summary>The chest has a camera to itself, which draws it over the light.</summary>
    public const uint Layer = 8;

    /// <summary>The chest stands there as large as a ship, for which light and shadow are made; and so far below the middle of the picture.</summary>
    const float Size = 6, Lower = 2.35f * Size;

    /// <summary>Cameras, sea and light. <see cref="MenuMgr"/> switches them on with the canvas.</summary>
    public static Node Stage(Node pos)
    {
        var sea = new Camera { FieldOfView = 42, KeepsWidth = true, Layers = Layer << 1 };
        var distant = new Node("Sea") { sea };
        distant.Position = new(0, 16, -100);
        distant.LookAt(new(0, 20, 60));

        var view = View.Around(new(0, 1.5f * Size + Lower, 0), 14, 16, 21 * Size);
        var near = new Node("Chest") { new Camera { FieldOfView = 24, KeepsWidth = true, Order = 1, Backdrop = Backdrop.None, Layers = Layer } };
        near.Position = view.Eye;
        near.LookAt(view.Target);
        pos.Scale = Size;

        return new Node("OpenBoxCamPanel")
        {
            distant, near, pos,
            new Node("Light")
            {
                new Canvas { Kind = CanvasKind.Camera, Camera = sea },
                new Node("Dim", Fill) { new Image { Color = Palette.SeaDeep.Mix(Palette.OwnSail, 0.35f) with { A = 0.75f } } },
                Widgets.Picture("Halo", Box(1900, 1900).At(0, -200), "Skin/Halo"),
                new Node("Rays", Box(2300, 2300).At(0, -200)) { new Image("Skin/Rays"), new Turning() },
            },
        };
    }

    public static Node Canvas(Node pos)
    {
        var shade = new Node("Shade", Fill) { new Image { Color = Palette.DeepInk with { A = 0.55f } } };
        var scene = new OpenBoxSceneMgr
        {
            Pos = pos,
            CardP = new Node("CardP", Box(0, 0).At(0, 128)),
            Mouth = new Fountain(),
            Flash = new Image("Skin/Halo") { Alpha = 0 },
            AllCardPanel = new Node("AllCardPanel", Box(0, 0)),
            Shade = shade,
            Ribbon = new Node("Ribbon", Box(456, 96).On(Top).At(0, -24)),
            Remaining = new LanguageLabel(),
            TakeAll = new Node("TakeAll", Area(1440, 888, 444, 156, BottomRight))
            {
                new Image("Skin/ButtonAction"), Widgets.Words("Text", Inset(24, 16, 24, 10), "[[take_all]]", Lettering.Button.At(60)),
            },
        };
        scene.Ribbon.Add(Widgets.Ribbon("Cloth", Box(456, 96), new LanguageLabel { Value = "[[chest_new_captain]]" }));
        return new Node("OpenBoxCanvas")
        {
            new Canvas { Order = 1 },
            new Node("View", Fill)
            {
                scene,
                new Node("Flash", Box(1300, 1300).At(0, -110)) { scene.Flash },
                new Node("Mouth", Box(0, 0).At(0, -150)) { scene.Mouth },
                scene.CardP, shade, scene.AllCardPanel, scene.Ribbon,
                Widgets.Label("Remaining", Area(36, 990, 700, 54, BottomLeft), scene.Remaining, Lettering.Title, Align.Left),
                scene.TakeAll,
            },
        };
    }
}
