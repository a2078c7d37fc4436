using static Engine.Place;

namespace Korvane;

/// <summary>How the clan's boss is fought, and what her sinking pays to whom.</summary>
public sealed class BossBattleRulesMgr : BaseDialog
{
    const int Bands = 5;

    public required Text[] Items { get; init; }
    public required Text[] Rewards { get; init; }
    public required Text KillReward { get; init; }

    /// <param name="lv">Of the boss.</param>
    public void Init(int lv)
    {
        var worth = Config.boss_lv.Of(lv);
        KillReward.Content = LanguagesTool.Number(worth.KillAwardAll);
        for (int i = 0; i < Items.Length; i++)
        {
            Items[i].Node.Parent!.Active = i < worth.KillRank.Count;
            if (i >= worth.KillRank.Count) continue;
            int first = i == 0 ? 1 : worth.KillRank[i - 1] + 1, last = worth.KillRank[i];
            (Items[i].Content, Rewards[i].Content) = (first == last ? $"{last}:" : $"{first}~{last}:", LanguagesTool.Number(worth.KillRankAward[i]));
        }
    }

    [Template("Scenes/BossBattleRulesDialog")]
    static Node Build()
    {
        var rules = new BossBattleRulesMgr
        {
            Items = [.. Enumerable.Range(0, Bands).Select(_ => new Text(Lettering.Chapter.At(30)) { Align = Align.Left })],
            Rewards = [.. Enumerable.Range(0, Bands).Select(_ => new Text(Lettering.Number) { Align = Align.Left })],
            KillReward = new Text(Lettering.Number.At(44)) { Align = Align.Left },
        };
        return Widgets.Window(rules, Box(1320, 800), new LanguageLabel { Value = "[[battle_mode_boss_name]]" }, () => rules.CloseAnim("ButtonOff"),
            new Node("Scroll", Inset(48, 36, 456, 48))
            {
                new ScrollView(),
                new Node("Text", Row(0))
                {
                    new Text(Lettering.Body.At(28)) { Align = Align.TopLeft }, new LanguageRtl(), new LanguageLabel { Value = "[[guild_boss_rules_des]]" }, new TallText(),
                },
            },
            new Node("Rewards", Box(384, 620).On(Right).At(-36, -12))
            {
                new Image("Skin/Plate"), Widgets.Icon("Sunk", Spot(30, 27, 78, 78), "sunk"),
                Widgets.Icon("Gems", Spot(132, 30, 72, 72), "gems"), new Node("All", Spot(216, 30, 150, 72)) { rules.KillReward },
                Widgets.Words("Label", Spot(24, 116, 336, 60), "[[boss_rank_rewards]]", Lettering.Small.At(26)), Enumerable.Range(0, Bands).Select(i => Band(rules, i)),
            });
    }

    static Node Band(BossBattleRulesMgr rules, int i) => new($"Band{i + 1}", Spot(24, 182 + i * 84, 336, 74))
    {
        new Image("Skin/RowChosen"), new Node("Rank", Spot(18, 0, 130, 74)) { rules.Items[i] },
        Widgets.Icon("Icon", Spot(158, 12, 50, 50), "gems"), new Node("RewardNum", Spot(218, 0, 110, 74)) { rules.Rewards[i] },
    };
}
