using static Engine.Place;

namespace Korvane;

/// <summary>Stands in a shared picture for the buttons of its screen.</summary>
public sealed class ShareText : MakesWay
{
    readonly List<Button> _away = [];

    /// <summary>The whole screen whose buttons make way.</summary>
    public required Node Screen { get; init; }

    public required Node Words { get; init; }

    /// <param name="place">Where the caption appears.</param>
    public static Node Build(Node screen, Place place)
    {
        var words = new Node("Words", Fill) { new Image("Skin/Logo") };
        words.Active = false;
        return new Node("ShareText", place) { new ShareText { Screen = screen, Words = words }, words };
    }

    protected override void MakeWay()
    {
        _away.AddRange(Screen.All<Button>().Where(button => button.Node.Active));
        Show(isShared: true);
    }

    protected override void Return()
    {
        Show(isShared: false);
        _away.Clear();
    }

    void Show(bool isShared)
    {
        foreach (var button in _away) button.Node.Active = !isShared;
        Words.Active = isShared;
    }
}
