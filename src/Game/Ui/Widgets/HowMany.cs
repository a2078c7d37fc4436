using static Engine.Place;

namespace Korvane;

/// <summary>Chooses a whole number: one by one at the ends, quickly in the middle.</summary>
public sealed class HowMany : Component
{
    public Slider Slider { get; } = new() { Whole = true };
    public Text Num { get; } = new(Lettering.Number.At(52));

    public int Value => (int)Slider.Value;

    public event Action<int>? Changed;

    /// <summary>Begins at the smallest.</summary>
    public void SetRange(int min, int max)
    {
        Slider.SetRange(min, max);
        Slider.Value = min;
        Show();
    }

    public void Step(int by)
    {
        SoundMgr.Play("ButtonOn");
        Slider.Value += by;
    }

    protected override void OnCreated() => Slider.Changed += _ => Show();

    void Show()
    {
        Num.Content = $"{Value}";
        Changed?.Invoke(Value);
    }

    /// <summary>Some 1050 × 96.</summary>
    public Node Build(Place place) => new("HowMany", place)
    {
        this,
        Widgets.RoundButton("Less", Box(84, 84).On(Left), "minus", Widgets.On(() => Step(-1))),
        Widgets.Slider("Slider", new Place(Left, Right, Middle, new(-72, 0), new(-384, 54)), Slider),
        new Node("Num", Box(126, 78).On(Right).At(-108, 0)) { new Image("Skin/Well"), new Node("Text", Inset(6, 0, 6, 0)) { Num } },
        Widgets.RoundButton("More", Box(84, 84).On(Right), "plus", Widgets.On(() => Step(1))),
    };
}
