using Msg;

namespace Korvane;

/// <summary>Where pieces are bought, exchanged and sold.</summary>
static class PieceStages
{
    [Template("Stages/PieceExchange")]
    static Node Exchange() => Stage.Menu(GarageStages.SetOut, menu => menu.Open<ExchangeShipPartsMgr>());

    [Template("Stages/PieceTrade")]
    static Node Trade() => Stage.Menu(GarageStages.SetOut, menu =>
    {
        var dialog = menu.Show<ExchangeShipPartsDetailMgr>();
        dialog.Init(GameData.AllShips[5], ModuleType.MtTorpedo);
        dialog.HowMany.Slider.Value = 6;
    });

    [Template("Stages/PieceSale")]
    static Node Sale() => Stage.Menu(GarageStages.SetOut, menu => menu.Show<SellShipPartsMgr>().Init(GameData.AllShips[5]));

    [Template("Stages/PieceDay")]
    static Node Day() => Stage.Menu(GarageStages.SetOut, menu => menu.Show<DailyPartsDialogMgr>().Init(5));

    [Template("Stages/PieceTokens")]
    static Node Tokens() => Stage.Menu(GarageStages.SetOut, menu => menu.Show<GetPartsTokenMgr>().Init(24, isCaptain: false));

    [Template("Stages/CaptainTokens")]
    static Node CaptainTokens() => Stage.Menu(GarageStages.SetOut, menu => menu.Show<GetPartsTokenMgr>().Init(50, isCaptain: true));

    [Template("Stages/CaptainPieces")]
    static Node Captains() => Stage.Menu(GarageStages.SetOut, menu => menu.Open<ExchangeCaptainPartsMgr>());

    [Template("Stages/CaptainPieceTrade")]
    static Node CaptainTrade() => Stage.Menu(GarageStages.SetOut, menu => menu.Show<ExchangeCaptainPartsDetailMgr>().Init(GameData.AllCaptains[3]));

    [Template("Stages/CaptainPieceSale")]
    static Node CaptainSale() => Stage.Menu(GarageStages.SetOut, menu => menu.Show<SellCaptainPartsMgr>().Init(GameData.AllCaptains[1]));
}
