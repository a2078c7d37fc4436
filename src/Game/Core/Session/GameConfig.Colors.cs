namespace Korvane;

public static partial class GameConfig
{
    public static readonly Color
        NormalColor = Color.White,
        BlueColor = Palette.Own,
        RedColor = Palette.Enemy;

    /// <summary>Names of ships, captains and rewards, by quality less one.</summary>
    public static IReadOnlyList<Color> ShipNameColors => Palette.Quality;

    /// <summary>The glow behind a chest, by its quality less one.</summary>
    public static IReadOnlyList<Color> ChestLightColors { get; } =
        [Color.Parse("#FF7658"), Color.Parse("#4978FF"), Color.Parse("#FFCC49"), Color.Parse("#B544FF")];

    /// <summary>By <see cref="Msg.ClanJob"/> less one. Leader and deputy share the green.</summary>
    public static IReadOnlyList<Color> GuildJobColors { get; } =
        [Color.Parse("#7B746B"), Color.Parse("#487EC8"), Color.Parse("#6BAC05"), Color.Parse("#6BAC05")];
}
