using static Engine.Place;

namespace Korvane;

/// <summary>What a place is worth when the week ends; the own one is lit.</summary>
public sealed class PveFmRankRewardItemUI : Component, ICell
{
    Func<int> _ownBand = null!;

    public required Image Row { get; init; }
    public required Text RankText { get; init; }
    public required Text GemText { get; init; }

    public static Node Build(Func<int> ownBand)
    {
        var band = new PveFmRankRewardItemUI
        {
            Row = new Image("Skin/Row"), RankText = new Text(Lettering.Body.In(Palette.Parchment)) { Align = Align.Left },
            GemText = new Text(Lettering.Number.At(38)) { Align = Align.Left }, _ownBand = ownBand,
        };
        return new Node("Band", Place.Row(92).On(Top))
        {
            band, band.Row, new Node("Rank", Spot(16, 0, 122, 92)) { band.RankText },
            Widgets.Icon("Gems", Spot(142, 19, 54, 54), "gems"), new Node("Num", Spot(204, 0, 80, 92)) { band.GemText },
        };
    }

    public void ScrollCellIndex(int index)
    {
        Row.Mark(index == _ownBand());
        RankText.Content = PveRanks.Band(index);
        GemText.Content = LanguagesTool.Number(Config.pve_f_mode_rank.All[index].RewardGem);
    }
}
