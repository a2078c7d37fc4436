using SkiaSharp;

namespace Art;

/// <summary>Whoever needs something pins a note to the board in the clan's hall.</summary>
public sealed partial class ScreenClanRequests : IPicture
{
    /// <param name="Part">Its icon.</param>
    /// <param name="Mine">How many of these pieces one could give.</param>
    sealed record Note(string Name, Toy Ship, int Quality, string Part, int Got, int Need, int Mine);

    static readonly Note[] _notes =
    [
        new("Old Tom", new Otter(), 1, "armour", 17, 26, 31), new("Wren", new Lynx(), 2, "torpedo", 9, 13, 8), new("Mira", new Kestrel(), 3, "ram", 1, 2, 0),
        new("Barnaby", new Heron(), 1, "crossbow", 4, 21, 12), new("Hattie", new Marlin(), 2, "main-gun", 11, 13, 5), new("Juniper", new Falcon(), 2, "main-gun", 6, 13, 0),
    ];

    public Scene Compose() => ScreenClan.Hall(Draw);

    static void Draw(SKCanvas canvas)
    {
        ScreenHead.Title(canvas, "Clan");
        canvas.Choice(Areas.At(540, 42, 732, 66), ["Chat", "Our clan", "Search", "Battles"], 0);
        ScreenHead.Purses(canvas);
        var board = Areas.At(36, 144, 1368, 900);
        DrawBoard(canvas, board);
        var notes = Areas.At(board.Left + 54, board.Top + 60, board.Width - 108, board.Height - 108).Cells(3, 2, 36);
        for (int i = 0; i < notes.Length; i++) DrawNote(canvas, notes[i], _notes[i], i);
        ClanPages.Draw(canvas, Areas.At(1440, 144, 444, 900), open: 1);
    }
}
