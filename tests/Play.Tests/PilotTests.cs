using System.Diagnostics;

namespace Korvane.Tests;

/// <summary>The real program, as somebody starts it.</summary>
public class PilotTests
{
    static readonly string _program = Path.Combine(AppContext.BaseDirectory.Replace("/tests/Play.Tests/", "/src/Korvane/"), "Korvane.dll");

    /// <summary>In a window of its own, played from the logo through a battle, home again and into the won chest; then started once more.</summary>
    [Fact]
    public async Task A_new_player_gets_through_the_whole_loop()
    {
        string data = Directory.CreateTempSubdirectory("korvane-pilot").FullName;
        try
        {
            var (code, way, trouble) = await Run("--pilot", "first", "--data", data, "--set", "port=0", "--set", "battle.seconds=15", "--quality", "3", "--size", "640x360");
            Assert.True(code == 0, $"{way}\n{trouble}");
            Assert.Contains("home-after", way);
            Assert.Contains("kept", way);
        }
        finally
        {
            Directory.Delete(data, recursive: true);
        }
    }

    /// <summary>It would lie below a file.</summary>
    [Theory]
    [InlineData("--servers --set port=0 --data")]
    [InlineData("--soak 1 --data")]
    [InlineData("--stage Widgets --quality 0 --after 0 --picture")]
    public async Task What_cannot_be_written_is_told_in_one_line(string words)
    {
        var (code, _, trouble) = await Run([.. words.Split(' '), Path.Combine(_program, "x.png")]);
        Assert.Equal(1, code);
        Assert.Contains(_program, Assert.Single(trouble.Trim().Split('\n')));
    }

    static async Task<(int Code, string Said, string Trouble)> Run(params string[] words)
    {
        using var game = Process.Start(new ProcessStartInfo("dotnet", [_program, .. words]) { RedirectStandardOutput = true, RedirectStandardError = true })!;
        var (said, trouble) = (game.StandardOutput.ReadToEndAsync(), game.StandardError.ReadToEndAsync());
        await game.WaitForExitAsync();
        return (game.ExitCode, await said, await trouble);
    }
}
