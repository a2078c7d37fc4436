namespace Korvane;

/// <summary>Stands in where the machine has no advertising network: the harbour shows a short film of its own.</summary>
public sealed class HomeVideos(World world) : IVideos
{
    Node? _film;

    public bool IsReady => !_film.Exists();

    public event Action? Shown, ShowFailed, Rewarded, Closed, Lost;

    public void Start(string appId) { }

    public void Show(string unitId)
    {
        if (world.Templates.Make("Scenes/HomeFilm") is not { } film)
        {
            Lost?.Invoke();
            ShowFailed?.Invoke();
            return;
        }
        film.Get<HomeFilm>().Ended = isWatched =>
        {
            if (isWatched) Rewarded?.Invoke();
            Closed?.Invoke();
        };
        world.Root.Add(_film = film);
        Shown?.Invoke();
    }
}
