namespace Art;

/// <summary>The same page after a press on the warning sign: now each player but oneself can be reported.</summary>
public sealed class ScreenResultReport : ScreenResultScores
{
    protected override bool Reporting => true;
}
