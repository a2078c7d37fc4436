namespace Korvane;

/// <summary>The whole game, on local servers or on those of a host.</summary>
static class GameRun
{
    public static int Run(CommandLine line)
    {
        using var home = Home.Open();
        using var client = new Client(line, home: home);
        client.World.Scenes.Load("boot");
        client.Play();
        return 0;
    }
}
