using static Engine.Place;

namespace Korvane;

/// <summary>Tokens fall out of something, wider and larger the farther they fall.</summary>
public sealed class TokenRain : Component
{
    const int Falling = 16;
    const float Fall = 0.9f;

    readonly Image[] _tokens = [.. Enumerable.Range(0, Falling).Select(_ => new Image())];
    float _time;

    public string Token
    {
        set
        {
            foreach (var token in _tokens) token.Sprite = value;
        }
    }

    protected override void OnCreated()
    {
        for (int i = 0; i < Falling; i++) Node.Add(new Node($"Token{i + 1}", Box(123, 123)) { _tokens[i] });
        Place();
    }

    protected override void OnFrame()
    {
        _time += Time.RealDelta;
        if (_time < 2 * Fall) Place();
    }

    /// <summary>They come to rest in the air, as in a picture of the moment.</summary>
    void Place()
    {
        for (int i = 0; i < Falling; i++)
        {
            float rest = (i + 0.5f) / Falling, fallen = rest * Math.Clamp((_time - (1 - rest) * Fall * 0.6f) / Fall, 0, 1);
            var token = _tokens[i].Node;
            token.Active = fallen > 0;
            token.Scale = (66 + fallen * 57) / 123;
            token.Anchored = new((i * 0.618f % 1 - 0.5f) * (180 + fallen * 510), 225 - fallen * 306);
            token.Roll = i * 67 + fallen * 200;
        }
    }

    /// <param name="vessel">What they fall out of, upside down.</param>
    public static Node Build(BaseDialog dialog, TokenRain rain, Text num, Action close, Node vessel) => new(dialog.GetType().Name, Fill)
    {
        dialog, new Group(), new Image { Color = Palette.SeaDeep.Mix(Palette.DeepInk, 0.3f) with { A = 0 }, TakesTouches = true },
        new Node("Bg", Fill)
        {
            Widgets.Picture("Light", Box(1800, 1800).At(0, 150), "Skin/Halo"), Widgets.Picture("Rays", Box(1800, 1800).At(0, 150), "Skin/Rays"),
            new Node("Rain", Fill) { rain },
            new Node("Vessel", Box(336, 336).At(0, 357)) { vessel },
            new Node("Num", Box(1200, 240).At(0, -204)) { num },
            Widgets.TextButton("Ok", Box(408, 132).At(0, -432), "[[ok]]", Widgets.On(close), "Action", size: 56),
        },
    };
}
