using SkiaSharp;

namespace Art;

/// <summary>Each room is a pier with five berths, and one sees at once where there is a place for oneself.</summary>
public sealed partial class ScreenClanRooms : IPicture
{
    sealed record Room(string Left, params (Mate Mate, string Power, bool Ready)[] Players);

    static readonly Room[] _rooms =
    [
        new("8:12", (Mate.Team[1], "1,610", true), (Mate.Team[2], "1,180", true), (Mate.Team[3], "1,305", true), (new("Hattie", "DK", 5, 812, () => new Marlin()), "1,270", false)),
        new("5:40", (Mate.Team[4], "940", true), (new("Ned", "GB", 2, 188, () => new Pike()), "610", true)),
        new("1:55", (new("Zora", "CZ", 6, 1203, () => new Ember()), "1,720", true), (new("Gus", "US", 6, 1377, () => new Bastion()), "1,990", true), (new("Inga", "SE", 5, 850, () => new Bittern()), "1,400", true),
            (new("Theo", "GR", 4, 602, () => new Falcon()), "1,150", true), (new("Noor", "NL", 5, 777, () => new Rampart()), "1,530", true)),
    ];

    public Scene Compose() => ScreenClan.Hall(Draw, inside: []);

    static void Draw(SKCanvas canvas)
    {
        ScreenHead.Dim(canvas, 0.1f, 0.5f);
        ScreenHead.Title(canvas, "Clan");
        canvas.Choice(Areas.At(540, 42, 732, 66), ["Chat", "Our clan", "Search", "Battles"], 3, 0);
        ScreenHead.Purses(canvas);
        canvas.Glow(new(960, 984), 400, Palette.Action, 0.5f);
        var rows = Areas.At(36, 144, 1848, 756).Rows(3, 18);
        for (int i = 0; i < rows.Length; i++) DrawRoom(canvas, rows[i], _rooms[i]);
        canvas.Button(Areas.At(624, 924, 672, 120), ButtonLook.Action, "Open a room", "battle", size: 56);
    }
}
