using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>Every effect at its finest moment, each with a ship and from as far as it is met in battle.</summary>
public sealed class EffectsSheet : IPicture
{
    const int Columns = 4, Width = 1920 / Columns, Height = 1080 / Columns;

    readonly Model _own = new Falcon().Make(), _enemy = new Falcon { Team = Team.Enemy }.Make();

    public Scene Compose()
    {
        Scene[] scenes =
        [
            Sea(Ship(_own, 0, 0, 120), At(new Smoke { Phase = 0.2f }, 17, 9, -11, 120), At(new Smoke { Phase = 0.6f }, -12, 10, -12, 200)),
            Sea(Ship(_enemy, 26, 22, 250), At(new ShellFlight { Phase = 0.8f }, 4, 15, -12, 60, scale: 1.5f),
                At(new ShellFlight { Team = Team.Enemy, Phase = 0.8f }, -26, 12, -4, 215)),
            Sea(Ship(_enemy, 16, 20, 240), At(new Splash { Phase = 0.5f }, -14, 0, -14, scale: 1.5f), At(new Splash { Phase = 0.75f }, -34, 0, 6, scale: 1.2f)),
            Sea(Ship(_enemy, 8, 12, 240), At(new Explosion { Phase = 0.4f }, -7, 14, -8)),

            Sea(Ship(_enemy, 0, 6, 120), At(new BurningShip(), 0, 0, 4, 120)),
            Sea(At(new SinkingWreck { Phase = 0.32f, Team = Team.Enemy }, 0, 0, 0, 130)),
            Sea(Ship(_enemy, 0, 0, 125), At(new IceBlock(), 0, 0, 0, 125)),
            Sea(Ship(_own, 0, 0, 125), At(new RoundShield(), 0, 4, 0, 125)),

            Sea(Ship(_own, 6, 20, 110), At(new WallShield(), 0, 0, -4, 200)),
            Sea(Ship(_own, 0, 0, 125), At(new ShockWave { Phase = 0.3f }, 0, 0, 0)),
            Sea(Ship(_own, 0, 0, 125), At(new NovaRing { Phase = 0.4f }, 0, 0, 0)),
            Sea(Ship(_enemy, 24, 16, 60), At(new Shark { Phase = 0.4f }, -16, 0, -16, 118, scale: 1.6f)),

            Sea(Ship(_own, 0, 0, 125), At(new HealingGlow(), 0, 0, 0, 125)),
            Sea(Ship(_enemy, 26, 26, 230), At(new FlamePatch(), -10, 0, -6)),
            Sea(Ship(_enemy, 30, 20, 100), At(new TorpedoTrail { Phase = 0.8f }, 4, 0, -18, 65, scale: 1.6f),
                new Actor(new Model("torpedo", Torpedo.Fish().Scale(1.6f))) { At = new(4, 1, -18), Heading = 65 }),
            Sea(Ship(_own, 0, 0, 125), At(new DeckFire(), 0, 8, -4, scale: 2)),
        ];
        return Scene.Flat(canvas =>
        {
            for (int i = 0; i < scenes.Length; i++)
                if (Cutout.Photographer is { } photograph)
                {
                    using var photo = photograph(scenes[i], Width, Height);
                    canvas.DrawBitmap(photo, i % Columns * Width, i / Columns * Height, default(SKSamplingOptions));
                }
        });
    }

    static Scene Sea(params Actor[] actors)
    {
        var view = View.Around(new(0, 19, 0), heading: 0, pitch: 12, distance: 128, angle: 32);
        return new() { View = view, Weather = Weather.Behind(view) with { Swell = 0.6f }, Actors = [.. actors] };
    }

    static Actor Ship(Model ship, float x, float z, float heading) => new(ship) { At = new(x, 0, z), Heading = heading, Speed = 6 };

    static Actor At(Effect effect, float x, float y, float z, float heading = 0, float scale = 1)
    {
        var model = effect.Make();
        return new(scale == 1 ? model : new Model(model.Name, model.Whole().Scale(scale))) { At = new(x, y, z), Heading = heading, };
    }
}
