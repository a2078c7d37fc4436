using System.Diagnostics;

namespace Korvane.Tests;

/// <summary>The real program in a window of its own, played from the logo through a battle, home again and into the won chest; then started once more.</summary>
public class PilotTests
{
    [Fact]
    public async Task A_new_player_gets_through_the_whole_loop()
    {
        string data = Directory.CreateTempSubdirectory("korvane-pilot").FullName;
        try
        {
            string program = Path.Combine(AppContext.BaseDirectory.Replace("/tests/Play.Tests/", "/src/Korvane/"), "Korvane.dll");
            using var game = Process.Start(new ProcessStartInfo("dotnet",
                [program, "--pilot", "first", "--data", data, "--set", "port=0", "--set", "battle.seconds=15", "--quality", "3", "--size", "640x360"])
            {
                RedirectStandardOutput = true, RedirectStandardError = true,
            })!;
            var (stations, trouble) = (game.StandardOutput.ReadToEndAsync(), game.StandardError.ReadToEndAsync());
            await game.WaitForExitAsync();
            Assert.True(game.ExitCode == 0, $"{await stations}\n{await trouble}");
            string way = await stations;
            Assert.Contains("home-after", way);
            Assert.Contains("kept", way);
        }
        finally
        {
            Directory.Delete(data, recursive: true);
        }
    }
}
