using static Engine.Place;

namespace Korvane;

/// <summary>Each gem that is bought falls into a row of jars. On the lid of each full one stands a reward.</summary>
public sealed class TopUpMgr : EventPanel, ISingle<TopUpMgr>
{
    const int Slots = 6;

    public static TopUpMgr? Ins => ISingle<TopUpMgr>.Ins;

    public required TopUpJarUI[] Items { get; init; }
    public required Amount HasChargeNum { get; init; }
    public required LanguageLabel Des { get; init; }

    static IReadOnlyList<Config.top_up.Types.Record> Rows => Config.top_up.All;

    public override void Draw()
    {
        HasChargeNum.Value = GameData.TopUpHasChargeToken;
        Des.UpdateParams(Dates.Period(GameData.TopUpTimeStr));
        for (int i = 0; i < Items.Length; i++)
        {
            Items[i].Node.Active = i < Rows.Count;
            if (i < Rows.Count) Items[i].Show(Rows[i], i == 0 ? 0 : Rows[i - 1].Token, GameData.TopUpHasReceivedState.ElementAtOrDefault(i));
        }
    }

    public void OnClick(int index)
    {
        if (GameData.TopUpHasChargeToken < Rows[index].Token)
        {
            ToGemShop();
            return;
        }
        SoundMgr.Play("ButtonOn");
        Run(IReceive(index));
    }

    async Routine IReceive(int index)
    {
        CardResourceMgr.Ins!.ClearCards();
        var prize = Items[index].Gift.Prize;
        if (!await Menu.Busy(MainClient.Ins!.ReceiveTopUpReward(Rows[index].Id))) return;
        Items[index].Gift.Present(prize);
        if (Rows[index].RewardGem > 0) Menu.AnimationGetDiamond(Items[index].Extra, 0, toC: false);
    }

    [Template("Scenes/TopUpPanel")]
    static Node Build()
    {
        TopUpMgr panel = null!;
        var jars = new TopUpJarUI[Slots];
        Node[] nodes = [.. jars.Select((_, i) => TopUpJarUI.Build(Spot(i * 306, 546 - i * 60, 282, 348 + i * 60), Widgets.On(() => panel.OnClick(i)), out jars[i]))];
        panel = new TopUpMgr { Items = jars, HasChargeNum = new Amount(), Des = new LanguageLabel { Value = "[[top_up_des]]" } };
        return Frame("TopUpPanel", 1812, 900, panel,
        [
            .. nodes,
            new Node("HasCharge", Spot(0, 12, 620, 60))
            {
                new Stack { Sideways = true, Spacing = 18, Grows = false },
                new Node("Text", Box(0, 60)) { new Text(Lettering.Title.At(36)), new LanguageLabel { Value = "[[has_charge_token]]" }, new SnugText { Widest = 320 } },
                Widgets.Icon("TokenIcon", Box(60, 60), "gems"),
                new Node("Num", Box(240, 60)) { new Text(Lettering.Number.At(54)) { Align = Align.Left }, panel.HasChargeNum },
            },
            Widgets.Label("Des", Spot(0, 78, 590, 84), panel.Des, Lettering.Title.At(27), Align.TopLeft),
        ]);
    }
}
