using static Engine.Place;

namespace Korvane;

/// <summary>A captain's spare pieces for tokens.</summary>
public sealed class SellCaptainPartsMgr : PieceSale
{
    public int CaptainId { get; private set; }

    protected override bool IsCaptain => true;

    public void Init(MyCaptain captain)
    {
        CaptainId = captain.CfgId;
        var row = Config.captains.Of(captain.CfgId);
        Goods.Add(Widgets.QualityCard("Card", Box(216, 240).On(Bottom), new Image($"Skin/Quality{row.Quality}"),
            Widgets.Picture("Image", Inset(12, 60, 12, 12), ShipResources.GetCaptainCardSprById(row.Id)),
            new Node("Num", new(BottomLeft, BottomRight, Bottom, new(0, 12), new(-24, 48))) { new Text(Lettering.Number.At(42)) { Content = $"×{captain.Pices}" } },
            Widgets.Picture("SkillIcon", Box(84, 84).On(TopLeft).At(-24, 18), ShipResources.GetCaptainSkillSprById(row.Id))));
        Begin(captain.Pices * Config.captain_cost.Of(row.Quality).SellGet);
    }

    protected override async Routine<int> Ask() => await MainClient.Ins!.SellCaptainParts(CaptainId);

    [Template("Scenes/SellCaptainPartsDialog")]
    static Node Build()
    {
        var (goods, tokens) = Pans();
        return Build(new SellCaptainPartsMgr { Value = new Text(Lettering.Number), Goods = goods, Tokens = tokens }, "[[captain_pieces]]");
    }
}
