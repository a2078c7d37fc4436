namespace Korvane;

/// <summary>What a ship wears: a skin each for hull, cannons and sails, over them a coating, and a ram to look at.</summary>
public sealed class ShipSkin(int shipCfgId, Body body) : Component
{
    const float HornShown = 3, SameMast = 5;

    /// <summary>The ship whose torches burn in the colour of her skin.</summary>
    const int Castle = 8;

    const string Torches = "Fire_Pos";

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
        var ship = new Node("Ship") { body, skin, new ShipIdleAnimation(body) };
        skin.ResetToMain();
        return ship;
    }

    /// <summary>Somebody else's, under his flag. How he has dressed her, nobody tells.</summary>
    public static Node OthersShip(int id, string region)
    {
        var body = new Body(ShipResources.ShipPath(id));
        Hoist(body, region);
        return new("Ship") { body };
    }

    /// <summary>Flies a country's flag on a ship. The pennant on the same mast makes room for it.</summary>
    public static Ensign Hoist(Body ship, string region)
    {
        var place = ship.Part("Flag")!;
        foreach (var part in ship.Parts)
            if (part.Name.EndsWith(".flag") && Vector3.Distance(part.LocalPosition, place.LocalPosition) < SameMast) part.Active = false;
        var flag = new Ensign(ShipResources.FlagSpr(GameData.GetFalgName(region)));
        place.Add(flag);
        return flag;
    }

    /// <summary>Shows what has been set. Three parts of one set shine. What names a skin that does not exist changes nothing.</summary>
    public void UpdateSkin()
    {
        _light?.Destroy();
        bool isSet = ShipArmorSkin != 0 && ShipCannonSkin == ShipArmorSkin + 1 && ShipSailSkin == ShipCannonSkin + 1;
        _light = isSet ? ShipResources.GetSkinLightByID(ShipArmorSkin) : null;
        if (_light != null) body.Part("Bodys")!.Add(_light);

        string? hull = ShipArmorSkin == 0 ? ShipResources.GetShipBodySkin(ShipCfgId, 0) : ShipResources.GetSkinByID(ShipArmorSkin);
        string? cannons = ShipCannonSkin == 0 ? ShipResources.GetShipCannonSkin(ShipCfgId, 0) : ShipResources.GetSkinByID(ShipCannonSkin);
        string? sails = ShipSailSkin == 0 ? ShipResources.GetShipFanSkin(ShipCfgId, 0) : ShipResources.GetSkinByID(ShipSailSkin);
        if (hull == null || cannons == null || sails == null) return;
        body.Dress(Zone.Hull, hull);
        body.Dress(Zone.Cannons, cannons);
        body.Dress(Zone.Sails, sails);
        body.Coat(CoatingId == 0 ? null : ShipResources.GetCoating(CoatingId));
        if (ShipCfgId == Castle) Light(hull[^1]);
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

    /// <summary>Where a ram sits: some go around the whole ship.</summary>
    public Node HornPlace(int skinId) => skinId switch { 93 or 100 => Node, 110 => body.Part("HornsPoint2")!, _ => body.Part("HornsPoint")! };

    /// <summary>Mounts a ram for a moment. 0 is the plain one.</summary>
    public void ShowHorn(int skinId)
    {
        HideHorn();
        _horn = ShipResources.GetHornsIns(skinId)!;
        HornPlace(skinId).Add(_horn);
        _showing = Run(HideSoon(_horn));
    }

    protected override void OnHidden() => HideHorn();

    /// <param name="skin">The last character of the hull's material.</param>
    void Light(char skin)
    {
        string lit = Torches + (skin == '3' ? '0' : skin);
        foreach (var part in body.Parts)
            if (part.Name.StartsWith(Torches)) part.Active = part.Name == lit;
    }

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
