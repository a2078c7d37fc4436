namespace Korvane;

/// <summary>A chest in its light, as dialogs show the one that they are about.</summary>
public sealed class ChestPortrait : Component
{
    const float Breath = 1.035f, BreathTime = 1.6f;

    public required Image Frame { get; init; }
    public required Image Icon { get; init; }
    public required Image Light { get; init; }

    /// <summary>The ribbon of the best player, and what it means.</summary>
    public required Node MVPTag { get; init; }
    public required Node MVPBack { get; init; }

    public void Fill(MyChest chest) => Fill(chest.Quality, chest.IsForCaptains, chest.Mvp);

    public void Fill(int quality, bool isForCaptains, bool isMvp)
    {
        Frame.Sprite = $"Skin/Quality{quality}";
        Icon.Sprite = ShipResources.GetChestSpr(quality, isForCaptains);
        Light.Color = GameConfig.ChestLightColors[quality - 1].Mix(Palette.Foam, 0.35f);
        MVPTag.Active = MVPBack.Active = isMvp;
    }

    protected override void OnStarted() => Icon.Node.ScaleTo(Breath, BreathTime).Eased(Ease.SineInOut).Looping(Loop.PingPong);
}
