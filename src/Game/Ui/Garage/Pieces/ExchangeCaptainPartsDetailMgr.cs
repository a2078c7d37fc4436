using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>Pieces of one captain for tokens. His portrait stands on an easel, and what the tokens would buy shines already.</summary>
public sealed class ExchangeCaptainPartsDetailMgr : PieceTrade
{
    public required Image[] Pieces { get; init; }
    public required Image Frame { get; init; }
    public required Image SkillIcon { get; init; }

    public MyCaptain Captain { get; private set; } = null!;

    public void Init(MyCaptain captain)
    {
        Captain = captain;
        Frame.Sprite = $"Skin/Quality{captain.Row().Quality}";
        SkillIcon.Sprite = ShipResources.GetCaptainSkillSprById(captain.CfgId);
        Begin($"[[captain{captain.CfgId}]]", captain.Need(), GameData.MyPlayerInfo!.CaptainPartsToken, captain.Cost().NeedToken);
    }

    protected override async Routine<string?> Buy(int num) => await MainClient.Ins!.ExchangeCaptainParts(Captain.CfgId, num) switch
    {
        ExchangeCaptainPartsA.Types.Rlt.Success => null,
        ExchangeCaptainPartsA.Types.Rlt.ErrNotEnoughToken => "[[exchange_parts_token_not_enough]]",
        _ => "[[refused]]",
    };

    protected override void Weigh(int num, int cost)
    {
        base.Weigh(num, cost);
        if (Captain is not { } captain) return;
        var need = captain.Need();
        Show(Pieces, captain.CfgId, need.Held + num, need.Need);
    }

    /// <summary>The four pieces of a portrait.</summary>
    public static Image[] Portrait() => [.. Enumerable.Range(0, 4).Select(_ => new Image())];

    /// <summary>As many are in colour as he is put together.</summary>
    public static void Show(Image[] pieces, int captain, int held, int need)
    {
        int whole = Math.Min(pieces.Length, held * pieces.Length / Math.Max(1, need));
        for (int i = 0; i < pieces.Length; i++)
            (pieces[i].Sprite, pieces[i].Material) = ($"Piece{i + 1}/{ShipResources.GetCaptainCardSprById(captain)}", i < whole ? null : "grey");
    }

    [Template("Scenes/ExchangeCaptainPartsDetailDialog")]
    static Node Build()
    {
        var dialog = new ExchangeCaptainPartsDetailMgr
        {
            Pieces = Portrait(), Frame = new Image("Skin/Quality1"), SkillIcon = new Image(),
        };
        return Build(dialog, "captain-token",
            Widgets.Picture("Light", Box(960, 960).On(Top).At(0, 174), "Skin/Halo"),
            new Node("Easel", Box(510, 504).On(Top).At(0, -78))
            {
                dialog.Frame, new Node("Portrait", Inset(30, 30, 30, 30)) { dialog.Pieces.Select((piece, i) => new Node($"Piece{i + 1}", Fill) { piece }).ToArray() },
            },
            new Node("SkillIcon", Box(168, 168).On(TopLeft).At(90, -174)) { dialog.SkillIcon },
            new Node("Progress", Box(216, 84).On(TopRight).At(-60, -216)) { new Image("Skin/Well"), new Node("Text", Inset(12, 0, 12, 0)) { dialog.ProgressText } });
    }
}
