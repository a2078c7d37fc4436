namespace Korvane;

/// <summary>What a ship wears: a skin each for hull, cannons and sails, over them a coating, and a ram to look at.</summary>
public sealed class ShipSkin(int shipCfgId, Body body) : Component
{
    const float HornShown = 3;

    Node? _light, _horn;
    Job? _showing;

    public int ShipCfgId { get; } = shipCfgId;

    /// <summary>0 is the ship's own look, as for the other parts.</summary>
    public int ShipArmorSkin { get; set; }

    public int ShipCannonSkin { get; set; }
    public int ShipSailSkin { get; set; }
    public int CoatingId { get; private set; }

    /// <summary>A ship of the player's own, as he has dressed her.</summary>
    public static Node OwnShip(int id)
    {
        var body = new Body(ShipResources.ShipPath(id));
        var skin = new ShipSkin(id, body);
        var ship = new Node("Ship") { body, skin };
        skin.ResetToMain();
        return ship;
    }

    /// <summary>Shows what has been set. Three parts of one set shine.</summary>
    public void UpdateSkin()
    {
        body.Dress(Zone.Hull, ShipResources.GetSkinByID(ShipArmorSkin) ?? ShipResources.GetShipBodySkin(ShipCfgId, 0));
        body.Dress(Zone.Cannons, ShipResources.GetSkinByID(ShipCannonSkin) ?? ShipResources.GetShipCannonSkin(ShipCfgId, 0));
        body.Dress(Zone.Sails, ShipResources.GetSkinByID(ShipSailSkin) ?? ShipResources.GetShipFanSkin(ShipCfgId, 0));
        body.Coat(CoatingId == 0 ? null : ShipResources.GetCoating(CoatingId));

        _light?.Destroy();
        bool isSet = ShipArmorSkin != 0 && ShipCannonSkin == ShipArmorSkin + 1 && ShipSailSkin == ShipCannonSkin + 1;
        _light = isSet ? ShipResources.GetSkinLightByID(ShipArmorSkin) : null;
        if (_light != null) body.Part("Bodys")!.Add(_light);
    }

    public void SetCoatingId(int id)
    {
        CoatingId = id;
        UpdateSkin();
    }

    /// <summary>Back to what the player has given this ship.</summary>
    public void ResetToMain()
    {
        if (!GameData.AllShips.TryGetValue(ShipCfgId, out var ship)) return;
        (ShipArmorSkin, ShipCannonSkin, ShipSailSkin) = (ship.Skins[0], ship.Skins[1], ship.Skins[2]);
        CoatingId = ship.CoatingOverTime > GameData.Now ? ship.CoatingId : 0;
        UpdateSkin();
    }

    /// <summary>Mounts a ram for a moment. 0 is the plain one.</summary>
    public void ShowHorn(int skinId)
    {
        HideHorn();
        _horn = ShipResources.GetHornsIns(skinId)!;
        body.Part("HornsPoint")!.Add(_horn);
        _showing = Run(HideSoon(_horn));
    }

    protected override void OnHidden() => HideHorn();

    void HideHorn()
    {
        _showing?.Stop();
        _horn?.Destroy();
        _horn = null;
    }

    static async Routine HideSoon(Node horn)
    {
        await Wait.Seconds(HornShown);
        horn.Destroy();
    }
}
