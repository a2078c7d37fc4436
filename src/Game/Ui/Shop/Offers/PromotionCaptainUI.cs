using Msg;

namespace Korvane;

/// <summary>Pieces of one captain, and the level for which they are enough.</summary>
sealed class PromotionCaptainUI(ShopPromotion offer) : ShopPromotionItem(offer)
{
    int Id => Deal.CaptainId;

    public override string Title => "[[promotion_chest_tag7]]";
    public override string Picture => ShipResources.GetCaptainCardSprById(Id);

    public override IReadOnlyList<OfferLine> Lines
    {
        get
        {
            int quality = Config.captains.Of(Id).Quality, level = Level(Deal.CaptainNum, Config.captain_cost.Of(quality).LvPices);
            List<OfferLine> lines =
            [
                new(quality, Picture, $"× {Deal.CaptainNum}", "[[offer_captain_pieces]]", LanguagesTool.GetString($"captain{Id}")),
                new(1, ShipResources.GetCaptainSkillSprById(Id), LanguagesTool.GetString($"captain_skill_name{Id}"), "[[offer_skill]]"),
            ];
            if (level > 1) lines.Add(new(1, "Icon/upgrade", $"{LanguagesTool.GetString("lv")}{level}", "[[offer_level]]", $"{level}"));
            return lines;
        }
    }

    /// <summary>How far so many pieces lead from the beginning.</summary>
    internal static int Level(int pieces, IReadOnlyList<int> needed)
    {
        int level = 1;
        for (int i = 1, sum = 0; i < needed.Count && (sum += needed[i]) <= pieces; i++) level = i;
        return level;
    }

    public override void Place(Node stage) => OfferStage.Captain(stage, Id);
}
