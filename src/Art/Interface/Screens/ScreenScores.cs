using SkiaSharp;

namespace Art;

/// <summary>A quick look in the middle of the fight: it goes on behind the board.</summary>
public sealed class ScreenScores : IPicture
{
    public Scene Compose() => Backdrops.Over(new ScreenBattleHud(), canvas =>
    {
        ScreenHead.Dim(canvas, 0.35f, 0.55f);
        ScorePlates.Kills(canvas);
        var board = Areas.At(156, 180, 1608, 726);
        canvas.Plate(board, 18);
        canvas.RoundButton(new(board.Right - 15, board.Top + 15), 36, ButtonLook.Warn, "close");
        var sides = board.Inset(36, 42).Columns(2, 30);
        ScoreTable.Draw(canvas, sides[0], Palette.OwnSail, 3, ScoreTable.Sums(Mate.Team, (2, 3914), (1, 2870), (0, 2406), (0, 1388), (0, 1120)), ships: true);
        ScoreTable.Draw(canvas, sides[1], Palette.EnemySail, 2, ScoreTable.Sums(Mate.Foes, (1, 3206), (1, 2551), (0, 2034), (0, 1290), (0, 664)), ships: true);
        canvas.Write("Sink more ships than the other team before the time is up.", Areas.At(156, 930, 1608, 48), Lettering.Title.At(32), 0.5f);
    });
}
