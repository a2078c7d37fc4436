using static Engine.Place;

namespace Korvane;

/// <summary>Shows what a captain's skill does, as it happens: a small sea of its own, with a ship and an enemy on it.</summary>
public sealed class SkillFilm : Component
{
    const float Opening = 0.3f;

    RenderTexture? _film;
    SkillScene? _scene;

    public required Image Picture { get; init; }

    public bool IsOpen { get; private set; }

    public void Open(int captain)
    {
        IsOpen = true;
        Node.Active = true;
        Node.StopTweens();
        Node.ScaleTo(1, Opening);
        Begin(captain);
    }

    public void Close(bool atOnce = false)
    {
        if (!IsOpen) return;
        IsOpen = false;
        Node.StopTweens();
        if (atOnce) Hide();
        else Play(Shrink());
    }

    public static SkillFilm Build(string name, Place place)
    {
        var film = new SkillFilm { Picture = new Image() };
        var node = new Node(name, place) { film, new Image("Skin/Plate") { TakesTouches = true }, new Node("Picture", Inset(18, 18, 18, 18)) { film.Picture } };
        (node.Scale, node.Active) = (0, false);
        return film;
    }

    protected override void OnDestroyed() => Clear();

    void Begin(int captain)
    {
        Clear();
        var size = Picture.Node.Size * Node.FindAbove<Canvas>()!.Factor;
        Picture.Texture = _film = new RenderTexture(Math.Max(1, (int)size.X), Math.Max(1, (int)size.Y));
        _scene = new SkillScene { Captain = captain, Ended = () => Close() };
        World.Scenes.Current!.Add(_scene.Build(_film));
    }

    async Routine Shrink()
    {
        await Node.ScaleTo(0, Opening);
        Hide();
    }

    void Hide()
    {
        Clear();
        (Node.Scale, Node.Active) = (0, false);
    }

    void Clear()
    {
        if (_scene != null) _scene.Node.Destroy();
        _scene = null;
        Picture.Texture = null;
        _film?.Drawn?.Dispose();
        _film = null;
    }
}
