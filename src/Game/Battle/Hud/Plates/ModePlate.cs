using System.Globalization;

namespace Korvane;

/// <summary>What a mode is about and who is ahead, at the top of the screen. It has the last word when the battle ends.</summary>
public abstract class ModePlate : Component
{
    /// <summary>Takes away what only counts while the battle runs.</summary>
    public virtual void PrepareEnd() { }

    /// <summary>Shows what decided.</summary>
    public abstract Routine PresentEnd(bool isWon, Msg.GameOver result);

    /// <summary>Minutes and seconds.</summary>
    protected static string Clock(int seconds) => string.Create(CultureInfo.InvariantCulture, $"{seconds / 60:00}:{seconds % 60:00}");

    /// <summary>Both sides' score as the result tells it, and the winners' swells. The battle's own last news may come later, or never.</summary>
    protected Routine PresentScore(Text own, Text enemy, bool isWon, Msg.GameOver result, string unit = "")
    {
        var (winners, losers) = result.WinTeam == 1 ? (result.Team1, result.Team2) : (result.Team2, result.Team1);
        (isWon ? enemy : own).Content = $"{losers}{unit}";
        return Swell(isWon ? own : enemy, $"{winners}{unit}");
    }

    /// <summary>A number swells, and its ghost flies off.</summary>
    /// <param name="last">How it ends; null as it stands.</param>
    protected async Routine Swell(Text number, string? last)
    {
        var node = number.Node;
        await node.ScaleTo(1.5f, 0.5f);
        if (last != null) number.Content = last;
        await node.ScaleTo(1.6f, 0.6f);
        await node.ScaleTo(1, 0.3f);

        var ghost = new Text(number.Style with { Outline = 0 }) { Content = number.Content, FontSize = number.FontSize, Color = number.Color };
        var flying = new Node("Ghost", node.Place) { ghost };
        node.Parent!.Add(flying);
        _ = ghost.FadeTo(0, 0.8f);
        await flying.ScaleTo(2, 0.8f);
        flying.Destroy();
    }
}
