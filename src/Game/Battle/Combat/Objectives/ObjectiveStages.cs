namespace Korvane;

/// <summary>What the battles for stars and for flags are about, from close by.</summary>
static class ObjectiveStages
{
    [Template("Stages/Octopus")]
    static Node Octopus()
    {
        var middle = BattleMap.Get(1)!.Stars.Source;
        var sea = new Node("Octopus")
        {
            new Surroundings(), new Node("Camera") { new Camera { FieldOfView = 45 } }, ObjectiveModels.Octopus(middle), new Node("Stars") { new Stars(middle) },
        };
        Look(sea, middle);
        return sea;
    }

    [Template("Stages/Flag")]
    static Node Flag()
    {
        var sea = new Node("Flag")
        {
            new Surroundings(), new Node("Camera") { new Camera { FieldOfView = 45 } },
            App.Ins!.World.Templates.Make("Items/Flag")!, new Node("Ship") { new Body("Ships/uShip_5") },
        };
        sea.Get("Ship").Position = new(-34, 0, 20);
        Look(sea, default);
        return sea;
    }

    static void Look(Node sea, Vector2 at)
    {
        var camera = sea.Get("Camera");
        camera.Position = new(at.X - 20, 38, at.Y - 110);
        camera.LookAt(new(at.X, 8, at.Y));
    }

    /// <summary>Throws one after the other.</summary>
    sealed class Stars(Vector2 middle) : Component
    {
        protected override void OnStarted()
        {
            GameData.MapID = 1;
            Run(Throw());
        }

        async Routine Throw()
        {
            for (int i = 0; i < 8; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                var star = Resources.Load("Items/Star")!;
                Node.Add(star);
                star.Get<Star>().Init(middle.X + 62 * sin, middle.Y + 62 * cos);
                await Wait.Seconds(0.8f);
            }
        }
    }
}
