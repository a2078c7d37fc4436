namespace Korvane;

/// <summary>How far a gun or launcher has been loaded; it flashes when it is.</summary>
public class LoadingCell : Component
{
    const float FlashTime = 0.5f;

    Number _shown;

    public required Image CDImg { get; init; }
    public required Text CDText { get; init; }
    public required Image ReadyImg { get; init; }
    public required Image Fx { get; init; }

    protected float CurCD { get; private set; }

    public void SetCurCD(float cd, float maxCD)
    {
        if (cd == 0 && CurCD > 0) Run(ICool());
        CurCD = cd;
        bool isLoading = cd > 0;
        CDImg.Node.Active = CDText.Node.Active = isLoading;
        ReadyImg.Node.Active = !isLoading;
        if (!isLoading) return;
        CDImg.Fill = cd / maxCD;
        _shown.Write(CDText, (int)MathF.Ceiling(cd));
    }

    async Routine ICool()
    {
        Fx.Node.Active = true;
        (Fx.Node.Scale, Fx.Alpha) = (1, 1);
        await Wait.All(Fx.Node.ScaleTo(2, FlashTime).Eased(Ease.Linear), Fx.FadeTo(0, FlashTime).Eased(Ease.Linear));
        Fx.Node.Active = false;
    }
}
