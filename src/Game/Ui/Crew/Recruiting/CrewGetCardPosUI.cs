using static Engine.Place;

namespace Korvane;

/// <summary>A new sailor's card on a signal line.</summary>
public sealed class CrewGetCardPosUI : Component
{
    public required bool IsBest { get; init; }
    public required Node Light1 { get; init; }
    public required Node Light2 { get; init; }

    public void Hide() => Get<Group>().Alpha = 0;

    public void Show(bool atOnce = false)
    {
        if (Get<Group>().Alpha > 0) return;
        SoundMgr.Play(IsBest ? "GetBestCrew" : "GetCrew");
        Node.StopTweens();
        if (atOnce) (Get<Group>().Alpha, Node.Scale) = (1, 1);
        else Play(Come());
    }

    protected override void OnStarted()
    {
        Light2.RollBy(-180, 8).Eased(Ease.Linear).Looping(Loop.Onward);
        Light1.Get<Image>().FadeTo(0.5f, 1.5f).Eased(Ease.Linear).Looping(Loop.PingPong);
    }

    async Routine Come()
    {
        Node.Scale = 0.3f;
        _ = Get<Group>().FadeTo(1, 0.2f);
        await Node.ScaleTo(IsBest ? 1.2f : 1.08f, 0.3f);
        await Node.ScaleTo(1, 0.2f);
    }

    /// <param name="x">From the picture's middle.</param>
    public static CrewGetCardPosUI Build(int id, SaggingLine line, float x)
    {
        var row = Sailors.Of(id);
        bool isBest = row.Level >= Sailors.Best;
        float width = isBest ? 264 : 222, height = isBest ? 294 : 246;
        var face = CrewCardUI.Make();
        var card = new CrewGetCardPosUI
        {
            IsBest = isBest, Light1 = Widgets.Picture("Light1", Box(width * 2.4f, width * 2.4f), isBest ? "Skin/Glow" : "Skin/Halo"),
            Light2 = Widgets.Picture("Light2", Box(width * 2.6f, width * 2.6f), "Skin/Rays"),
        };
        card.Light1.Active = card.Light2.Active = isBest;
        var node = new Node($"Card{id}", Box(width, height).Around(Top).At(x, 540 - line.HeightAt(x) - 15))
        {
            card, new Group(), card.Light1, card.Light2, face.Node,
            Widgets.Picture("Peg1", Box(16, 48).On(TopLeft).At(34, 30), "Skin/Peg"), Widgets.Picture("Peg2", Box(16, 48).On(TopRight).At(-34, 30), "Skin/Peg"),
            Widgets.Words("Name", Box(360, 51).On(Bottom).Around(Top).At(0, -9), Sailors.Name(id),
                Lettering.Title.At(isBest ? 44 : 36).In(isBest ? Palette.Gold.Lighter(0.3f) : Palette.Parchment)),
        };
        node.Roll = line.TurnAt(x);
        face.Show(row);
        return card;
    }
}
