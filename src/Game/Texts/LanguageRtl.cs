namespace Korvane;

/// <summary>Moves a text from the left to the right edge when its screen is built in a language that is read from there.</summary>
public sealed class LanguageRtl : Component
{
    protected override void OnCreated()
    {
        if (!GameData.IsRTLLanguage) return;
        var text = Get<Text>();
        text.Align = text.Align switch
        {
            Align.TopLeft => Align.TopRight,
            Align.Left => Align.Right,
            Align.BottomLeft => Align.BottomRight,
            var other => other,
        };
    }
}
