using static Engine.Place;

namespace Korvane;

/// <summary>The seas of the expedition: the maps with reefs that move from stage to stage, and open water by night beyond them.</summary>
static class PveScenes
{
    const int FogBank = 4, LongestNight = 10;

    [Template("battle_pve", 1, 4)]
    static Node Chapter(int map)
    {
        var sea = BattleMap.Get(map)!;
        return Build(sea, MapLand.Build(sea.Art, GameData.PveInfo?.PveIndex switch { FogBank => Fog, LongestNight => Night, _ => null }));
    }

    [Template("battle_pve5")]
    static Node Endless() => Build(BattleMap.Get(3)! with { Land = [] }, new Node("Sea") { new Surroundings { Weather = Night } });

    static Weather Fog => new()
    {
        Sight = 480, Top = Palette.SeaMiddle.Mix(Palette.Quality[0], 0.5f), Horizon = Palette.Horizon.Mix(Palette.Quality[0], 0.35f), Mood = new(0.86f, 0.8f, 0.84f),
        SunLight = new(1.5f, 1.1f, 0.74f), Clouds = 8, Swell = 0.8f,
    };

    /// <summary>A moon by which one still tells friend from enemy.</summary>
    static Weather Night => Weather.Of("HarbourNight") with { Swell = 0.8f, SunLight = new(0.62f, 0.72f, 1.1f), SkyLight = new(0.24f, 0.32f, 0.62f) };

    /// <summary>Stages are short: ships begin nearer to each other than in other battles, as far as the land allows.</summary>
    static Vector3[] Nearer(BattleMap map, Vector3[] starts)
    {
        const int steps = 8;
        const float most = 0.38f, room = 45;
        var waters = new Waters(map.Middle, map.Size, [.. map.Land.Select(land => land.Outline)]);
        return [.. starts.Select(start => Enumerable.Range(0, steps + 1).Select(step => start with { Y = float.Lerp(start.Y, map.Middle.Y, most * step / steps) })
            .Last(place => place == start || waters.Room(new(place.X, place.Y)) >= room))];
    }

    static Node Build(BattleMap map, Node land)
    {
        var sea = new PveSea { Map = map, Things = [.. Enumerable.Range(1, PveSea.Reefs).Select(number => PveSea.Reef(map.Art, number))] };
        var (title, waiting, mask) = (PveTitleUI.Build(), LoadingUI.Build(), new Image { Color = Color.White });
        var panel = new Node("Dialogs", Fill);
        var cover = new Node("Mask", Fill) { mask };
        cover.Active = false;
        return new Node("Battle")
        {
            land, BattleScenes.Shores(map),
            new Node("Reefs") { sea, sea.Things },
            new Node("BirthPoints") { new BirthPoints { Teams = [Nearer(map, map.Start.Team1), Nearer(map, map.Start.Team2)] } },
            new Node("Resources") { new BattleResources() },
            new Node("Manager") { new PVPMgrPve { PTU = title.Get<PveTitleUI>(), UIPanel = panel, Mask = mask, LoadingUI = waiting, Sea = sea } },
            CameraCenter.Build(), ShipDirectLine.Build(), BattleHud.Build(title, cover, panel, waiting.Node),
        };
    }
}
