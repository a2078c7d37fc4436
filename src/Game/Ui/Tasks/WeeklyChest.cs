using static Engine.Place;

namespace Korvane;

/// <summary>A chest for the points of the whole week.</summary>
public sealed class WeeklyChest : Component
{
    public required Image Frame { get; init; }
    public required Image Chest { get; init; }
    public required Node Light { get; init; }
    public required Node CompletedIcon { get; init; }
    public required Image Progress { get; init; }
    public required Text ProgressText { get; init; }

    public void Show(Config.quest_award.Types.Record row, bool isTaken)
    {
        var prize = new Prize(PrizeKind.Chest, 1, row.AwardChestId);
        int score = GameData.CurWeeklyTaskScore;
        (Frame.Sprite, Chest.Sprite) = ($"Skin/Quality{prize.Quality}", prize.Sprite);
        Frame.Color = Chest.Color = isTaken ? Color.White.Darker(0.5f) : Color.White;
        (Light.Active, CompletedIcon.Active) = (!isTaken && score >= row.NeedScore, isTaken);
        Progress.Fill = Math.Min(1, score / (float)row.NeedScore);
        ProgressText.Content = $"{score} / {row.NeedScore}";
    }

    public static Node Build(Place place, Button button, out WeeklyChest chest)
    {
        chest = new WeeklyChest
        {
            Frame = new Image("Skin/Quality1"), Chest = new Image(), Light = Widgets.Picture("Light", Inset(0, 57, 0, 0), "Skin/Chosen"),
            CompletedIcon = Widgets.Icon("CompletedIcon", Box(144, 144), "check"), Progress = new Image(), ProgressText = new Text(Lettering.Number),
        };
        return new Node("WeeklyChest", place)
        {
            chest, chest.Light,
            new Node("Card", Inset(0, 57, 0, 0))
            {
                chest.Frame, button, new ButtonTouch { Img = chest.Frame, NormalColor = Color.White, DisabledColor = Color.White },
                new Node("Chest", Inset(30, 24, 30, 24)) { chest.Chest }, chest.CompletedIcon,
            },
            Widgets.Bar("Bar", new(BottomLeft, BottomRight, Bottom, default, new(0, 42)), chest.Progress, "Gold", figure: chest.ProgressText),
        };
    }
}
