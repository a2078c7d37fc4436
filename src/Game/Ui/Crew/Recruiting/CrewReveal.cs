using static Engine.Place;

namespace Korvane;

/// <summary>Who has signed on: one card after the other is run up the signal lines, the best one last. A tap shows all at once.</summary>
public sealed class CrewReveal : Component
{
    const float Between = 0.32f, Suspense = 0.5f;

    /// <summary>Where each hangs, by how many come: on which line, how far from its middle.</summary>
    static readonly (bool IsUpper, float X)[] _five = [(true, -384), (true, 384), (false, -192), (false, 192), (true, 0)];

    readonly List<CrewGetCardPosUI> _cards = [];
    Job? _coming;

    public required Node Lines { get; init; }
    public required Node GetTitle { get; init; }
    public required Node Light { get; init; }

    public required Node Button { get; init; }
    public required Action GoOn { get; init; }

    public void Show(IReadOnlyList<int> ids)
    {
        foreach (var card in _cards) card.Node.Destroy();
        _cards.Clear();
        // The better, the later; the last one hangs in the middle.
        var order = ids.OrderBy(id => Sailors.Of(id).Level).ToList();
        for (int i = 0; i < order.Count; i++)
        {
            var (isUpper, x) = _five[(_five.Length - order.Count + i) % _five.Length];
            var card = CrewGetCardPosUI.Build(order[i], isUpper ? _upper : _lower, x);
            Lines.Add(card.Node);
            _cards.Add(card);
        }
        _coming?.Stop();
        _coming = Run(Come());
    }

    /// <summary>The player wants to see them all now. While the lines still appear, a tap was meant for the price that lay there.</summary>
    public void Skip()
    {
        if (_coming is not { IsRunning: true } || Get<Group>().Alpha < 1) return;
        _coming.Stop();
        foreach (var card in _cards) card.Show(atOnce: true);
    }

    protected override void OnFrame()
    {
        if (!Input.Keys.WentDown(Key.Enter) || MenuMgr.Ins!.HasDialog) return;
        if (_coming is { IsRunning: true }) Skip();
        else GoOn();
    }

    protected override void OnShown() => Light.RollBy(-360, 60).Eased(Ease.Linear).Looping(Loop.Onward);

    async Routine Come()
    {
        foreach (var card in _cards) card.Hide();
        var group = Get<Group>();
        (group.Alpha, GetTitle.Scale) = (0, 0.8f);
        await Wait.All(group.FadeTo(1, 0.3f), GetTitle.ScaleTo(1, 0.3f));
        foreach (var card in _cards)
        {
            if (card.IsBest) await Wait.Seconds(Suspense);
            card.Show();
            await Wait.Seconds(Between);
        }
    }

    static readonly SaggingLine _upper = new(168, 84), _lower = new(606, 72);

    public static CrewReveal Build(Action ok)
    {
        CrewReveal reveal = null!;
        reveal = new CrewReveal
        {
            Lines = new Node("Lines", Fill), GetTitle = Widgets.Ribbon("GetTitle", Area(594, 24, 660, 108, Top), new LanguageLabel { Value = "[[crew_welcome]]" }, "Ribbon"),
            Light = Widgets.Picture("Light", Area(-290, -848, 2500, 2500, Middle), "Skin/Rays"),
            Button = Widgets.TextButton("Button", Area(1440, 888, 444, 156, BottomRight), "[[ok]]", Widgets.On(ok), "Action", size: 60),
            GoOn = ok,
        };
        var node = new Node("GetPanel", Fill)
        {
            reveal, new Group(), Widgets.Picture("Halo", Area(-190, -748, 2300, 2300, Middle), "Skin/Halo"), reveal.Light, _upper.Build("Upper"), _lower.Build("Lower"),
            reveal.Lines, reveal.GetTitle, new Node("Skip", Fill) { Widgets.On(() => reveal.Skip()) }, reveal.Button,
        };
        node.Active = false;
        return reveal;
    }
}
