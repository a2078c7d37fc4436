using static Engine.Place;

namespace Korvane;

/// <summary>Chooses a whole number: one by one at the ends, quickly in the middle.</summary>
public sealed class HowMany : Component
{
    public required Slider Slider { get; init; }
    public required Text Num { get; init; }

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
}

static partial class Widgets
{
    /// <summary>Some 1050 × 96.</summary>
    public static Node HowMany(string name, Place place, out HowMany howMany)
    {
        var chosen = howMany = new HowMany { Slider = new Slider { Whole = true }, Num = new Text(Lettering.Number.At(52)) };
        return new Node(name, place)
        {
            chosen,
            RoundButton("Less", Box(84, 84).On(Left), "minus", On(() => chosen.Step(-1))),
            Slider("Slider", new Place(Left, Right, Middle, new(-72, 0), new(-384, 54)), chosen.Slider),
            new Node("Num", Box(126, 78).On(Right).At(-108, 0)) { new Image("Skin/Well"), new Node("Text", Inset(6, 0, 6, 0)) { chosen.Num } },
            RoundButton("More", Box(84, 84).On(Right), "plus", On(() => chosen.Step(1))),
        };
    }
}
