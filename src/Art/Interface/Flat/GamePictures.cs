using System.Globalization;
using SkiaSharp;

namespace Art;

/// <summary>The pictures that the game names by paths of its own: icons, emblems, flags and photographs under those names.</summary>
static class GamePictures
{
    static readonly Dictionary<string, Func<int, FlatThing>> _numbered = new()
    {
        ["CommonUI/ship_icon"] = id => Photo($"ship-side-{id}", 200, 130),
        ["CommonUI/chapter"] = VoyagePieces.Chapter,
        ["CommonUI/foe_icon"] = id => Photo($"foe-side-{id}", 200, 130),
        ["CommonUI/ship_big"] = id => Photo($"ship-{id}", 720, 620),
        ["CommonUI/shop_pice_ship"] = id => Photo($"ship-{id}", 150, 130),
        ["CommonUI/captain_icon"] = id => Photo($"captain-whole-{id}", 160, 200),
        ["CommonUI/captain_avatar"] = Avatar,
        ["CommonUI/captain_card"] = id => Photo($"captain-{id}", 164, 170),
        ["CommonUI/teacher"] = id => Photo($"teacher-{id}", 640, 500),
        ["CommonUI/other_game"] = OtherGame,
        ["CommonUI/captain_skill"] = id => Icon($"captain-skill-{id}", 96),
        ["CommonUI/skill_damage_icon"] = id => Icon($"captain-skill-{id}", 44),
        ["CommonUI/ship_skill"] = id => Icon($"ship-skill-{id}", 96),
        ["CommonUI/yoke_skill_icon"] = id => Icon($"bond-skill-{id}", 96),
        ["CommonUI/skill_bg"] = Frame,
        ["CommonUI/attr_bg"] = Frame,
        ["RewardItem/TreasureBox"] = id => Photo($"TreasureBox{id}", 160, 140),
        ["RewardItem/CaptainBox"] = id => Photo($"CaptainBox{id}", 160, 140),
        ["RewardItem/FreeBox"] = id => Photo($"FreeBox{id}", 160, 140),
        ["GuildIcon/guild_icon"] = id => new("a clan's emblem", (canvas, area) => ClanEmblems.Draw(canvas, id, area)) { Margin = 2 },
        ["GuildIcon/banner"] = ClothPieces.Banner,
        ["GuildIcon/bottle"] = id => new("a letter in a bottle, with a clan's seal", (canvas, area) => MessageBottle.Draw(canvas, area, id)) { Size = new(88, 200) },
        ["GuildIcon/clan_lv"] = level => new("a clan's level", (canvas, area) => canvas.LevelShield(area, level, Palette.EnemySail)) { Size = new(44, 52) },
    };

    static readonly Dictionary<string, FlatThing> _single = new()
    {
        ["CommonUI/attr1_icon"] = Icon("armour", 80),
        ["CommonUI/attr2_icon"] = Icon("main-gun", 80),
        ["CommonUI/attr3_icon1"] = Icon("torpedo", 80),
        ["CommonUI/attr3_icon2"] = Icon("twin-torpedo", 80),
        ["CommonUI/attr4_icon"] = Icon("crossbow", 80),
        ["CommonUI/attr5_icon"] = Icon("flame", 80),
        ["CommonUI/attr6_icon"] = Icon("ram", 80),
        ["raft"] = Photo("raft", 360, 150),
        ["poured_cup"] = Photo("poured-cup", 1140, 912),
        ["gem_light"] = Photo("gem-light", 500, 900),
        ["post_gull"] = Photo("post-gull", 360, 120),
        ["anniversary_cake"] = Photo("anniversary-cake", 640, 560),
        ["app_icon"] = Icon("helm", 192),
        ["CommonUI/boss"] = Photo("boss", 340, 230),
        ["sign_top_icon"] = Icon("calendar", 120),
        ["holiday_promotion_main_bg"] = new("the home screen's button in holidays", (canvas, area) => Festive.Board(canvas, area)) { Size = new(288, 126) },
        ["holiday_promotion_bg"] = new("behind a holiday offer", (canvas, area) => Festive.Rays(canvas, area)) { Size = new(540, 900) },
        ["holiday_promotion_icon"] = Icon("gift", 110),
        ["holiday_chest_icon"] = Icon("chest-4", 220),
        ["holiday_small_bg"] = new("a light behind an offered chest", (canvas, area) => canvas.Glow(area.Middle(), Math.Min(area.Width, area.Height) / 2, Palette.Gold)) { Size = new(300, 300) },
        ["holiday_value_bg"] = new("marks a bargain", Festive.Seal) { Size = new(150, 150) },
    };

    /// <summary>Nothing for a path that the game does not have.</summary>
    public static FlatThing? Find(string path)
    {
        if (_single.TryGetValue(path, out var single)) return single;
        if (path.StartsWith("NationalFlag/")) return Flag(path[13..]);
        if (path.StartsWith("FlyingFlag/")) return ClothPieces.Flying(path[11..]);
        if (path.StartsWith("FurledFlag/")) return PostPieces.Furled(path[11..]);
        if (path.StartsWith("Compared/")) return Comparison.Of(path[9..]);
        if (path.StartsWith("Traced/")) return TracedPicture.Of(path[7..]);
        if (path is ['P', 'i', 'e', 'c', 'e', >= '1' and <= '4', '/', ..]) return SawnPicture.Piece(path[5] - '0', path[7..]);
        if (path.StartsWith("Skins/")) return Photo(path[6..], 150, 130);
        if (path.StartsWith("CrewCards/")) return CrewCards.Find(path[10..]);
        int from = path.AsSpan().IndexOfAnyInRange('0', '9'), to = path.AsSpan().LastIndexOfAnyInRange('0', '9') + 1;
        if (from < 0 || !int.TryParse(path.AsSpan(from, to - from), NumberStyles.None, CultureInfo.InvariantCulture, out int id)) return null;
        return _numbered.TryGetValue(path.Remove(from, to - from), out var make) ? make(id) : null;
    }

    static FlatThing Photo(string name, float width, float height) => new("a photograph of a model", (canvas, area) => Photos.Draw(canvas, name, area)) { Size = new(width, height) };

    /// <summary>All faces are equally large, so tall hats look out at the top. What a captain carries ends at the round frame.</summary>
    static FlatThing Avatar(int captain) => new("a captain's face", (canvas, area) =>
    {
        var middle = new SKPoint(area.MidX, area.Bottom - 50);
        var seen = Contour.Built(figure =>
        {
            figure.AddCircle(middle.X, middle.Y, 52);
            figure.AddRect(new(middle.X - 41, area.Top - 50, middle.X + 41, middle.Y));
        });
        canvas.Within(seen, () => Photos.Draw(canvas, $"captain-face-{captain}", area with { Top = area.Top - area.Height * 0.3f }));
    }) { Size = new(110, 110), Margin = 50 };

    static FlatThing OtherGame(int game) => new("another game's sign", (canvas, area) =>
    {
        var tile = Contour.Round(area, area.Width * 0.24f);
        canvas.Fill(tile, Palette.DeepInk, grown: 8);
        canvas.Fade(tile, Palette.Sky.Lighter(0.3f), Palette.Confirm);
        Photos.Draw(canvas, $"other-game-{game}", area.Inset(area.Width * 0.05f));
    }) { Size = new(96, 96), Margin = 6 };

    static FlatThing Icon(string name, float size) => new($"the icon {name}", (canvas, area) => Icons.Draw(canvas, name, area)) { Size = new(size, size), Margin = 2 };

    static FlatThing Frame(int quality) => SkinPieces.All[$"Quality{quality}"];

    static FlatThing Flag(string country) => new("a national flag", (canvas, area) => canvas.Flag(area, country)) { Size = new(60, 40) };
}
