using Desktop;

namespace Korvane;

/// <summary>The whole game, played by a <see cref="Pilot"/>.</summary>
static class PilotRun
{
    const double Patience = 300;

    public static int Run(CommandLine line)
    {
        if (!Pilot.Ways.TryGetValue(line.Pilot!, out var way))
        {
            Console.Error.WriteLine($"There is no pilot {line.Pilot}, only {string.Join(", ", Pilot.Ways.Keys)}.");
            return 2;
        }
        using var servers = Home.Open();
        using var client = new Client(line);
        var pilot = new Pilot(way);
        client.World.Root.Add(new Node("Pilot") { pilot });
        client.World.Scenes.Load("boot");
        while (!pilot.HasArrived)
        {
            client.Window.Frame();
            if (pilot.Station is { } station)
            {
                if (line.Pictures != null) Save(client.Window, Path.Combine(line.Pictures, station + ".png"));
                pilot.Station = null;
            }
            if (client.World.Time.Real < Patience) continue;
            Console.Error.WriteLine($"The pilot is lost in {client.World.Scenes.Name}.");
            return 1;
        }
        return 0;
    }

    static void Save(Window window, string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        Png.Save(window.Picture(seconds: 0), file);
    }
}
