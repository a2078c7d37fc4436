using static Engine.Place;

namespace Korvane;

/// <summary>The chapter's name over how far one has come in it.</summary>
static class RunTitle
{
    public static Node Build(int chapter, int won) => new("RunTitle", Area(72, 60, 660, 360, TopLeft))
    {
        Widgets.Words("Name", Spot(0, 0, 660, 96), PveTitleUI.NameOf(chapter), Lettering.Heading.At(84)),
        new Node("Level", Spot(0, 96, 660, 260))
        {
            new Text(Lettering.Heading.At(230).In(Palette.Gold)) { Content = chapter < Campaign.EndlessChapter ? $"{won}/{PveStage.Count(chapter)}" : $"{won}" },
        },
    };
}
