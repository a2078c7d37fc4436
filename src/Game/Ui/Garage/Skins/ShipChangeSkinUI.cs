namespace Korvane;

/// <summary>What a ship can wear: four places on her, and for each all there is, hung on a line before her.</summary>
public sealed partial class ShipChangeSkinUI : Component
{
    const int Types = 4, Ram = 4;
    const float LineWidth = 1344, CardWidth = 268;

    /// <summary>What is chosen in each place; 0 is her own look.</summary>
    int[] _skinIds = [];

    public required ListView Line { get; init; }

    /// <summary>For hull, guns, sails and ram, each with a Dot.</summary>
    public required Image[] Btns { get; init; }

    public required ShipSkinDetailUI Detail { get; init; }

    /// <summary>Told what is tried on.</summary>
    public required Action<int, int> Chosen { get; init; }

    public int ShipId { get; private set; }

    /// <summary>The open place, from 1.</summary>
    public int Type { get; private set; } = 1;

    /// <summary>In the order of the line; the ship's own look comes last.</summary>
    public IReadOnlyList<int> Skins { get; private set; } = [];

    public int CurSkin => _skinIds[Type - 1];

    public void Init(int shipId)
    {
        ShipId = shipId;
        _skinIds = [.. GameData.AllShips[shipId].Skins];
        Type = 1;
        Refresh();
        if (Node.IsShown) TryOn();
    }

    /// <summary>The ship on the stage wears what is chosen here. A place without a skin shows the first that could be there.</summary>
    public void TryOn()
    {
        for (int type = 1; type < Ram; type++)
            if (type != Type) Chosen(_skinIds[type - 1], type);
        Try(CurSkin != 0 && Skins.Contains(CurSkin) ? CurSkin : Skins[0]);
    }

    /// <summary>Goes to another place on her.</summary>
    public void BtnOnclick(int type)
    {
        SoundMgr.Play("ButtonOn");
        Type = type;
        Refresh();
        TryOn();
    }

    public void OnClickItem(int skin)
    {
        SoundMgr.Play("ButtonOn");
        if (GameData.AllShipSkins.TryGetValue(skin, out var own) && own.IsNew)
        {
            MainClient.Ins!.LookShipSkin(skin);
            GameData.HasChanged();
        }
        Try(skin);
    }

    /// <summary>Of a skin, or of the ship's own look in that place.</summary>
    public static string Picture(Config.ship_skin.Types.Record? skin, int shipId, int type) =>
        skin != null ? ShipResources.GetShipSkin(skin.Icon) : type == Ram ? "Icon/ram" : ShipResources.GetShopShipSprById(shipId);

    /// <summary>Shows what has changed and keeps what is tried on.</summary>
    public void Draw()
    {
        if (ShipId == 0) return;
        for (int i = 0; i < Types; i++)
        {
            Btns[i].Sprite = i == Type - 1 ? "Skin/RowChosen" : "Skin/ButtonPlain";
            Btns[i].Node.Get("Dot").Active = GameData.HasNewShipSkin(ShipId, i + 1);
        }
        Line.Node.Width = Math.Min(LineWidth, Skins.Count * CardWidth);     // few hang in the middle
        Line.Show(Skins.Count);
        Detail.Draw(ShipId, Type, CurSkin);
    }

    void Refresh()
    {
        Skins = [.. GameData.AllShipSkins.Keys.Where(id => Config.ship_skin.Find(id) is { } row && row.Type == Type && (Type == Ram || row.ShipId == ShipId)), 0];
        Draw();
    }

    void Try(int skin)
    {
        _skinIds[Type - 1] = skin;
        Chosen(skin, Type);
        Draw();
    }
}
