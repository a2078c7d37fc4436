namespace Korvane;

/// <summary>
/// The film of the other game, without an end: the eye goes round its island, where mills turn and gulls sail. It is played live while it is
/// shown.
/// </summary>
sealed class OtherGameFilm : Component
{
    /// <summary>How far the eye goes to either side, in degrees, and the seconds until it is back.</summary>
    const float Sway = 22, Round = 26;

    /// <summary>The game where one farms, and the one where one lives on a turtle's back.</summary>
    static readonly (string Island, Vector3 Middle, float Distance)[] _games = [("Scenery/FarmIsland", new(0, 18, 0), 124), ("Isles/SnoringTurtle", new(0, 18, 0), 190)];

    Node? _eye;
    double _begin;

    public required OfferStage Stage { get; init; }

    /// <summary>By this the game is known.</summary>
    public static string Sign => $"CommonUI/other_game{GameData.AdPromotionType + 1}";

    static (string Island, Vector3 Middle, float Distance) Game => _games[GameData.AdPromotionType];

    protected override void OnShown()
    {
        _begin = Time.Now;
        Stage.Show(SetUp, isFilm: true);
    }

    protected override void OnHidden()
    {
        _eye = null;
        Stage.Clear();
    }

    protected override void OnFrame() => Look();

    void SetUp(Node stage)
    {
        _eye = stage.Get("Camera");
        _eye.Get<Camera>().FieldOfView = 34;
        stage.Add(new Node("Island") { new Body(Game.Island) { Floats = false }, new Vanes() });
        for (int i = 0; i < 3; i++)
            stage.Add(new Node("Gull") { new Gliding { Around = new(18 - 20 * i, 44 + 5 * i, 10), Radius = 20 + 6 * i, From = 130 * i }, new Body("Scenery/Gull") });
        Look();
    }

    void Look()
    {
        if (!_eye.Exists()) return;
        float heading = 8 + Sway * MathF.Sin((float)((Time.Now - _begin) / Round % 1) * MathF.Tau);
        var view = View.Around(Game.Middle, heading, 12, Game.Distance);
        _eye.LocalPosition = view.Eye;
        _eye.LookAt(_eye.Parent!.ToWorld(view.Target));
    }
}
