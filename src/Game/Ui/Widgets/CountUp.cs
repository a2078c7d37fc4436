namespace Korvane;

/// <summary>A figure in the Text beside it that counts to what it has become.</summary>
public sealed class CountUp : Component
{
    const float Seconds = 0.3f, Swell = 1.2f;

    int? _goal;
    float _shown;

    /// <param name="atOnce">Of another thing than before.</param>
    public void Show(int value, bool atOnce = false)
    {
        if (value == _goal && !atOnce) return;
        bool isFirst = _goal == null || atOnce;
        _goal = value;
        Node.StopTweens();
        Node.Scale = 1;
        if (isFirst) Write(value);
        else Node.Animate(Seconds, () =>
        {
            float from = _shown;
            return part =>
            {
                Write(float.Lerp(from, value, part));
                Node.Scale = 1 + (Swell - 1) * Math.Min(1, 3 * Math.Min(part, 1 - part));
            };
        }).Eased(Ease.Linear);
    }

    void Write(float value)
    {
        _shown = value;
        Get<Text>().Content = LanguagesTool.Number((int)MathF.Ceiling(value));
    }
}
