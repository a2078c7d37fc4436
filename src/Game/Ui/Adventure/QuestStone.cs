using static Engine.Place;

namespace Korvane;

/// <summary>A quest among those of its island: done, the current one, or still to come, and then with a sign of its special reward.</summary>
sealed class QuestStone : Component
{
    const float Size = 62, CurrentSize = 84;

    /// <summary>By the colour in the table, from 2.</summary>
    static readonly string[] _corners = ["captain-pieces", "chest-3"];

    public required Image Face { get; init; }
    public required Text Number { get; init; }
    public required Node Check { get; init; }
    public required Node Glow { get; init; }
    public required Node Chosen { get; init; }
    public required Image Corner { get; init; }

    public static QuestStone Build(Place place)
    {
        var stone = new QuestStone
        {
            Face = new Image("Skin/StoneLater"), Number = new Text(Lettering.Number), Check = Widgets.Icon("Check", Inset(10, 10, 10, 10), "check"),
            Glow = Widgets.Picture("Glow", Inset(-40, -40, -40, -40), "Skin/Glow"), Corner = new Image(),
            Chosen = new Node("Chosen", Inset(-5, -5, -5, -5)) { new Image("Skin/Ripple") },
        };
        _ = new Node("Stone", place)
        {
            stone, stone.Glow, new Node("Face", Fill) { stone.Face }, stone.Chosen, stone.Check, new Node("Number", Fill) { stone.Number },
            new Node("Corner", Box(44, 44).On(TopRight).At(12, 14)) { stone.Corner },
        };
        return stone;
    }

    /// <param name="standing">Below 0 done, 0 current, above 0 to come.</param>
    public void Show(int number, int standing, int colour, bool isChosen)
    {
        bool isCurrent = standing == 0;
        Face.Sprite = standing < 0 ? "Skin/StoneDone" : isCurrent ? "Skin/StoneNow" : "Skin/StoneLater";
        Node.Size = new(isCurrent ? CurrentSize : Size);
        (Number.Content, Number.FontSize) = (standing < 0 ? "" : $"{number}", isCurrent ? 48 : 34);
        (Check.Active, Glow.Active, Chosen.Active) = (standing < 0, isCurrent, isChosen && !isCurrent);
        Corner.Node.Active = standing > 0 && colour > 1;
        Corner.Sprite = colour > 1 ? "Icon/" + _corners[Math.Min(colour - 2, _corners.Length - 1)] : null;
    }
}
