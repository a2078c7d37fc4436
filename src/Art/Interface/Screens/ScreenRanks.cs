using SkiaSharp;

namespace Art;

/// <summary>The flags of the best are hoisted, highest that of the first; everybody else stands in line.</summary>
public sealed partial class ScreenRanks : IPicture
{
    sealed record Place(int Rank, string Name, string ClanName, int Score, int Change)
    {
        public Mate Mate { get; } = Mate.Named(Name);
        public KnownClan Clan { get; } = KnownClan.Named(ClanName);
    }

    static readonly Place[] _places =
    [
        new(1, "Marisol", "Pinch and Co.", 412, 0), new(2, "Nightjar", "Nine Lives", 398, 3), new(3, "Grey Gull", "Polite Sharks", 391, -1),
        new(4, "Taro", "Late Tide", 377, 5), new(5, "Dolores", "Nine Lives", 360, -2), new(6, "Finn", "Stormy Petrels", 345, 0), new(7, "Lulu", "Slow and Steady", 338, 14),
        new(8, "Aykut", "Bare Bones", 326, -4), new(9, "Petra", "Lucky Anchor", 310, 1), new(128, "Juniper", "Lantern Watch", 96, 12),
    ];

    public Scene Compose() => Backdrops.Sea(2, Draw, 0.05f, 0.55f);

    static void Draw(SKCanvas canvas)
    {
        ScreenHead.Title(canvas, "Ranking");
        canvas.Choice(Areas.At(540, 42, 732, 66), ["This week", "Season", "Power"], 0);
        ScreenHead.Purses(canvas);
        (int Place, float Top)[] order = [(1, 633), (0, 588), (2, 678)];
        var columns = Areas.At(36, 0, 852, 0).Columns(3, 18);
        for (int i = 0; i < 3; i++) DrawWinner(canvas, new(columns[i].Left, order[i].Top, columns[i].Right, 852), _places[order[i].Place]);
        DrawPrizes(canvas, Areas.At(36, 876, 852, 168));

        canvas.Glow(new(1572, 978), 360, Palette.Action, 0.45f);
        canvas.Choice(Areas.At(936, 144, 948, 66), ["Players", "Clans"], 0);
        var rows = Areas.At(936, 234, 948, 654).Rows(7, 9);
        for (int i = 0; i < rows.Length; i++) DrawRow(canvas, rows[i], _places[i + 3]);
        canvas.Timer(Areas.At(936, 948, 264, 60), "3 d 04:12");
        canvas.RoundButton(new(1248, 978), 36, ButtonLook.Plain, "information");
        canvas.Button(Areas.At(1308, 912, 576, 132), ButtonLook.Action, "League chest", "chest-3", size: 54);
    }
}
