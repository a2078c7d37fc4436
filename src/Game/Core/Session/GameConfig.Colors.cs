namespace Korvane;

public static partial class GameConfig
{
    public static readonly Color
        NormalColor = Color.White,
        BlueColor = Color.Parse("#46D1FF"),
        RedColor = Color.Parse("#FF2C2C");

    /// <summary>Names of ships, captains and rewards, by quality less one.</summary>
    public static IReadOnlyList<Color> ShipNameColors { get; } =
        [Color.Parse("#81A9BA"), Color.Parse("#007EFF"), Color.Parse("#E363FF"), Color.Parse("#F59F2C")];

    /// <summary>The glow behind a chest, by its quality less one.</summary>
    public static IReadOnlyList<Color> ChestLightColors { get; } =
        [Color.Parse("#FF7658"), Color.Parse("#4978FF"), Color.Parse("#FFCC49"), Color.Parse("#B544FF")];

    /// <summary>By <see cref="Msg.ClanJob"/> less one. Leader and deputy share the green.</summary>
    public static IReadOnlyList<Color> GuildJobColors { get; } =
        [Color.Parse("#7B746B"), Color.Parse("#487EC8"), Color.Parse("#6BAC05"), Color.Parse("#6BAC05")];
}
