using static Engine.Place;

namespace Korvane;

public sealed partial class BossBattleSceneMgr
{
    const int Shown = 7;

    [Template("Scenes/BossBattlePanel")]
    static Node Build()
    {
        BossBattleSceneMgr boss = null!;
        var rows = Enumerable.Range(0, Shown).Select(i => BossBattleDamageItemUI.Build(Spot(24, 108 + i * 108, 432, 96), isWide: false)).ToArray();
        var own = BossBattleDamageItemUI.Build(Spot(24, 108 + (Shown - 1) * 108, 432, 96), isWide: false);
        var hp = new Image("Skin/BarEnemy");
        boss = new BossBattleSceneMgr
        {
            RemainingTime = new Countdown(), RemainingLabel = new LanguageLabel(), LvText = new Text(Lettering.Number), BossHpText = new Text(Lettering.Number.At(44)), BossHp = hp,
            DamageRankPanel = new Node("DamageRankPanel", Area(36, 168, 480, 876, TopLeft)) { new Image("Skin/Plate") },
            BattleBtn = Widgets.Pressed("BattleBtn", Area(636, 876, 648, 168, Bottom), "Skin/ButtonAction", Widgets.On(() => boss.ToBattle())), BattleText = new LanguageLabel(),
            Rest = new Node("Rest", Fill), BattleText2 = new Countdown(),
            RewardPanel = new Node("RewardPanel", Area(1452, 900, 432, 144, BottomRight)) { new Image("Skin/Plate") }, RewardText = new Amount(),
            Items = [.. rows.Select(row => row.Get<BossBattleDamageItemUI>())], SelfItem = own.Get<BossBattleDamageItemUI>(),
            EmptyText = Widgets.Words("EmptyText", Spot(36, 240, 408, 120), "[[boss_no_damage]]", Lettering.Body.In(Palette.ParchmentShade)),
            EndPanel = new Node("EndPanel", Area(540, 720, 840, 324, Bottom)), EndText = new LanguageLabel(), KillSelfRank = new LanguageLabel { Value = "[[boss_place]]" },
            KillReward = new Node("KillReward", Spot(430, 116, 330, 84)) { Widgets.Icon("Icon", Spot(0, 0, 84, 84), "gems") },
            KillRewardNum = new Text(Lettering.Number.At(60)) { Align = Align.Left },
            HasReceived = Widgets.Icon("HasReceived", Spot(700, 116, 84, 84), "check"),
            ReceiveBtn = Widgets.TextButton("ReceiveBtn", Spot(240, 214, 360, 96), "[[receive]]", Widgets.On(() => boss.ReceiveReward()), "Action", size: 48),
            OkBtn = Widgets.TextButton("OkBtn", Spot(240, 214, 360, 96), "[[ok]]", Widgets.On(() => boss.ReceiveReward()), "Action", size: 48),
            KillRewardGemNum = Worth(), KillRewardPrestigeNum = Worth(), KillRewardToken = Worth(),
            ResetPanel = new Node("ResetPanel", Area(1452, 804, 432, 240, BottomRight)) { new Image("Skin/Plate") }, BeKillTimesLabel = new LanguageLabel { Value = "[[boss_sunk_times]]" },
            ResetBtn2 = Reset("Fund", Spot(222, 138, 186, 78), "clan-fund", Rules.ResetCostFund, () => boss.ResetBoss(BossRecall.ForFund)),
            HasResetTips = Widgets.Words("HasResetTips", Area(1452, 936, 432, 108, BottomRight), "[[boss_has_reset]]", Lettering.Title.At(30)),
        };
        boss.DamageRankPanel.Add(
        [
            Widgets.Icon("Icon", Spot(30, 27, 60, 60), "critical"), Widgets.Words("Title", Spot(105, 24, 260, 66), "[[damage]]", Lettering.Title.At(42), Align.Left),
            Widgets.RoundButton("More", Spot(381, 25, 66, 66), "ranking", Widgets.On(() => boss.ShowMoreRank())), boss.EmptyText, .. rows, own,
        ]);
        boss.BattleBtn.Add([Widgets.Caption("Text", Inset(24, 12, 24, 6), boss.BattleText, Lettering.Button.At(64), "battle"), boss.Rest]);
        boss.Rest.Add([
            Widgets.Words("Label", Inset(24, 84, 24, 24), "[[boss_rest]]", Lettering.Button.At(38)),
            new Node("Time", Inset(24, 20, 24, 72)) { new Text(Lettering.Number.At(56)), boss.BattleText2 },
        ]);
        boss.RewardPanel.Add([
            Widgets.Words("Label", Spot(24, 16, 384, 44), "[[challenge_reward]]", Lettering.Small.At(26)), Widgets.Icon("Icon", Spot(120, 62, 66, 66), "gold"),
            new Node("Num", Spot(198, 62, 180, 66)) { new Text(Lettering.Number.At(52)) { Align = Align.Left }, boss.RewardText },
        ]);
        boss.KillReward.Add(new Node("Num", Spot(96, 0, 180, 84)) { boss.KillRewardNum });
        boss.EndPanel.Add(
        [
            new Node("Plate", Inset(0, 0, 0, 48)) { new Image("Skin/Plate") }, Widgets.Ribbon("Title", Spot(90, 0, 660, 108), boss.EndText),
            Widgets.Label("Rank", Spot(48, 116, 370, 84), boss.KillSelfRank, Lettering.Title.At(38), Align.Left), boss.KillReward, boss.HasReceived, boss.ReceiveBtn, boss.OkBtn,
        ]);
        boss.ResetPanel.Add(
        [
            Widgets.Words("Title", Spot(24, 18, 384, 56), "[[boss_call_back]]", Lettering.Title.At(36)),
            Widgets.Label("Times", Spot(24, 76, 384, 44), boss.BeKillTimesLabel, Lettering.Small.At(26)),
            Reset("Gems", Spot(24, 138, 186, 78), "gems", Rules.ResetCostToken, () => boss.ResetBoss(BossRecall.ForGems)), boss.ResetBtn2,
        ]);
        return Widgets.Screen(boss, "[[battle_mode_boss_name]]", () => MenuMgr.Ins!.Close(boss), new ScreenFrame { Scenery = _ => Sea(boss._giant), HasVeil = false, HasPurses = false, TitleRoom = 348 },
            Widgets.Picture("Depth", Row(260), "Skin/DepthTop"),
            Widgets.RoundButton("Rules", Area(500, 40, 68, 68, TopLeft), "help", Widgets.On(() => boss.ShowRules())),
            Widgets.Bar("HP", Area(648, 48, 786, 60, Top), hp, "Enemy", 10, boss.BossHpText), Widgets.LevelShield("Lv", Area(594, 26, 90, 105, Top), boss.LvText),
            new Node("Remaining", Area(1464, 48, 420, 60, TopRight))
            {
                new Image("Skin/Timer"), Widgets.Icon("Icon", Spot(10, 8, 44, 44), "clock"),
                Widgets.Label("Label", Spot(64, 4, 160, 52), boss.RemainingLabel, Lettering.Small.At(24), Align.Left),
                new Node("Time", Spot(222, 2, 186, 56)) { new Text(Lettering.Number.At(36)), boss.RemainingTime },
            },
            Widgets.Picture("Glow", Area(560, 620, 800, 800, Bottom), "Skin/Glow"), boss.DamageRankPanel,
            Poster(boss), boss.RewardPanel, boss.EndPanel, boss.ResetPanel, boss.HasResetTips,
            boss.BattleBtn);
    }

    /// <summary>Nailed to every mast of the clan.</summary>
    static Node Poster(BossBattleSceneMgr boss)
    {
        var poster = new Node("Poster", Area(1452, 168, 432, 612, Right))
        {
            new Image("Skin/Card"), Widgets.Words("Title", Spot(30, 36, 372, 84), "[[boss_wanted]]", Lettering.Chapter.At(72)),
            new Node("Picture", Spot(42, 135, 348, 252))
            {
                new Image { Color = Palette.Wood.Mix(Palette.WoodLight, 0.5f) }, new Clip(),
                Widgets.Picture("Rays", Box(520, 520), "Skin/Rays"), Widgets.Picture("Boss", Inset(12, 6, 12, 6), "CommonUI/boss"),
            },
            Reward(30, "gems", boss.KillRewardGemNum), Reward(158, "prestige", boss.KillRewardPrestigeNum), Reward(286, "clan-token", boss.KillRewardToken),
        };
        poster.Roll = -1.6f;
        return poster;
    }

    static Node Reward(float x, string icon, Text num) => new(icon, Spot(x, 406, 116, 180))
    {
        Widgets.Icon("Icon", Spot(10, 0, 96, 96), icon), new Node("Num", Spot(0, 108, 116, 62)) { num },
    };

    static Text Worth() => new(Lettering.Chapter.At(42));

    static Node Reset(string name, Place place, string icon, int price, Action reset) => Widgets.PriceButton(name,
        place, new Text(Lettering.Number) { Content = LanguagesTool.Number(price) }, Widgets.On(reset), icon: icon);

    static Node Sea(Node giant)
    {
        (giant.Position, giant.Heading) = (new(-2, 0, 46), 203);
        return new Node("Sea")
        {
            new Surroundings { Weather = BossScene.Weather }, Vista.Eye(new(new(0, 17, -112), new(0, 27, 30), Angle: 46)), giant,
            Mate(2, 43, 24, 322), Mate(3, -41, 14, 40),
        };
    }

    static Node Mate(int ship, float x, float z, float heading)
    {
        var mate = new Node("Mate") { new Body(ShipResources.ShipPath(ship)) };
        (mate.Position, mate.Heading) = (new(x, 0, z), heading);
        return mate;
    }
}
