using static Engine.Place;

namespace Korvane;

/// <summary>The score from which on the ram works, behind a padlock: for who has not reached it yet.</summary>
static class RamLock
{
    static int Opens => Config.game_config.Row.RamUnlockScore;

    public static bool IsClosed => GameData.MyPlayerInfo!.BestScore < Opens;

    public static Node Build(Place place, LanguageLabel score)
    {
        score.Value = $"{Opens}";
        return new Node("Locked", place)
        {
            new Image("Skin/Well"), Widgets.Icon("Lock", Box(40, 40).On(Left).At(8, 0), "lock"),
            Widgets.Label("Text", Inset(54, 4, 50, 4), score, Lettering.Small.At(24)), Widgets.Icon("Score", Box(40, 40).On(Right).At(-6, 0), "score-cup"),
        };
    }
}
