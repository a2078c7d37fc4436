namespace Korvane;

/// <summary>Lets a ship of the player's own fly his flag outside battle too. The waves move her by themselves.</summary>
public sealed class ShipIdleAnimation(Body body) : Component
{
    Ensign? _flag;
    string _region = "";

    protected override void OnCreated() => Fly();

    protected override void OnFrame()
    {
        if (GameData.MyPlayerInfo is { } me && me.Region != _region) Fly();
    }

    void Fly()
    {
        _region = GameData.MyPlayerInfo?.Region ?? "";
        _flag ??= ShipSkin.Hoist(body, _region);
        _flag.Picture = ShipResources.FlagSpr(GameData.GetFalgName(_region));
    }
}
