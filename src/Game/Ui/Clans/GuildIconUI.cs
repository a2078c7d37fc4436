using static Engine.Place;

namespace Korvane;

/// <summary>One of the emblems that a clan can choose from.</summary>
public sealed class GuildIconUI : Component
{
    public const int APage = 24;

    const int Lanes = 6;
    const float Wide = 160, High = 120, Gap = 15;

    /// <summary>The emblem's number, from 1.</summary>
    public required int Index { get; init; }

    public required Image Row { get; init; }

    public void SetSelected(bool isSelected) => Row.Mark(isSelected);

    public static GuildIconUI Make(int index, Action<int> chosen)
    {
        var icon = new GuildIconUI { Index = index, Row = new Image("Skin/Row") };
        int place = (index - 1) % APage;
        _ = new Node($"Icon{index}", Spot(place % Lanes * (Wide + Gap) + 3, place / Lanes * (High + Gap) + 3, Wide, High))
        {
            icon, icon.Row, Widgets.On(() =>
            {
                SoundMgr.Play("ButtonOn");
                chosen(index);
            }), new Node("Emblem", Box(104, 104)) { new Image(ShipResources.GuildIconIns(index)) },
        };
        return icon;
    }
}
