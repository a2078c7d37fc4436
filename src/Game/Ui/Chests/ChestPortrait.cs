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

    public void Fill(MyChest chest)
    {
        Frame.Sprite = $"Skin/Quality{chest.Quality}";
        Icon.Sprite = ShipResources.GetChestSpr(chest.Quality, chest.IsForCaptains);
        Light.Color = GameConfig.ChestLightColors[chest.Quality - 1].Mix(Palette.Foam, 0.35f);
        MVPTag.Active = MVPBack.Active = chest.Mvp;
    }

    protected override void OnStarted() => Icon.Node.ScaleTo(Breath, BreathTime).Eased(Ease.SineInOut).Looping(Loop.PingPong);
}
