namespace Korvane;

/// <summary>Says that a weapon is ready again: its icon swells and fades.</summary>
public sealed class ButtonIconAnimMgr : Component
{
    const float Length = 0.25f, Growth = 4.5f, Opacity = 0.6f;

    Job? _pulse;
    Image? _icon;
    float _scale;

    public void PlayAnim(Image icon)
    {
        PutBack();
        (_icon, _scale) = (icon, icon.Node.Scale);
        _pulse = Run(Pulse(icon));
    }

    protected override void OnShown() => PutBack();

    void PutBack()
    {
        _pulse?.Stop();
        if (_icon == null) return;
        _icon.Node.Scale = _scale;
        _icon.Node.Active = false;
        _icon = null;
    }

    async Routine Pulse(Image icon)
    {
        icon.Node.Active = true;
        icon.Alpha = Opacity;
        await Wait.All(icon.Node.ScaleTo(_scale * Growth, Length).Eased(Ease.Linear), icon.FadeTo(0, Length).Eased(Ease.Linear));
        PutBack();
    }
}
