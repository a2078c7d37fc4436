using static Engine.Place;

namespace Korvane;

/// <summary>A day of the calendar and its gift.</summary>
public sealed class SignDayUI : Component
{
    public required PrizeCard Gift { get; init; }
    public required Text Day { get; init; }

    /// <summary>It can be taken now.</summary>
    public required Image Light { get; init; }

    public void Show(int day, Msg.SignItem item, bool isTaken, bool isOpen)
    {
        (Gift.Prize, Gift.IsTaken, Day.Content) = (Prize.Of(item), isTaken, $"{day}");
        Light.Node.Active = isOpen && !isTaken;
        if (Light.Node.Active) Gift.Frame.Sprite = "Skin/ButtonAction";       // like the button that takes it
    }

    protected override void OnStarted() => _ = Light.FadeTo(0.5f, 0.8f).Looping(Loop.PingPong);

    public static Node Build()
    {
        var card = Widgets.Prize("Gift", Spot(0, 0, 186, 117), out var gift);
        var day = new SignDayUI { Gift = gift, Day = new Text(Lettering.Number.At(24)) { Align = Align.Right }, Light = new Image("Skin/Chosen") };
        return new Node("Day", Box(186, 117)) { day, card, new Node("Light", Fill) { day.Light }, new Node("Number", Spot(120, 9, 54, 30)) { day.Day } };
    }
}
