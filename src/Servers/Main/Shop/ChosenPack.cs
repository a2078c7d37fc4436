using Google.Protobuf.Collections;
using Msg;

namespace Korvane;

/// <summary>A pack whose three things the player chooses himself, one of each level. Nothing comes twice.</summary>
static class ChosenPack
{
    /// <summary>Notes what he is about to pay for.</summary>
    public static bool Choose(Account me, int[] choice)
    {
        bool isFine = me.PackBought[0].Count < OwnChoice.MostPacks && choice.Index().All(one => one.Item is >= 0 and < OwnChoice.Choices && !me.PackBought[one.Index].Contains(one.Item));
        if (isFine) me.PackChoice = choice;
        return isFine;
    }

    /// <summary>False: he has chosen nothing.</summary>
    /// <param name="pices">Those of ships among it are added here.</param>
    public static bool Give(Account me, RepeatedField<Pice> pices)
    {
        if (me.PackChoice.Length == 0) return false;
        foreach (var (level, choice) in me.PackChoice.Index())
        {
            var prize = Prize.Of(Config.customize_pack.All[level], choice);
            Gifts.Give(me, prize);
            if (prize.Kind == PrizeKind.ShipPieces) pices.AddRange(Pieces.Of(prize));
            me.PackBought[level].Add(choice);
        }
        me.PackChoice = [];
        return true;
    }

    public static CustomizePackActive Show(Account me) => new() { Lv1State = State(me, 0), Lv2State = State(me, 1), Lv3State = State(me, 2) };

    static string State(Account me, int level) => string.Join(',', Enumerable.Range(0, OwnChoice.Choices).Select(choice => me.PackBought[level].Contains(choice) ? 1 : 0));
}
