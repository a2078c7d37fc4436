using static Engine.Place;

namespace Korvane;

/// <summary>The tower from the fair. The best three stand beside its top, and the puck lies where the player's own blow sent it.</summary>
public sealed class Striker : Component
{
    const float Top = 204, Lowest = 678, Rise = 0.8f;

    static readonly float[] _heights = [204, 291, 378];

    public required IReadOnlyList<Sign> Best { get; init; }
    public required Sign Own { get; init; }
    public required Node Puck { get; init; }

    /// <param name="players">The best first.</param>
    /// <param name="own">Null for who has no such ship.</param>
    public void Show(IReadOnlyList<RankedPlayer> players, RankedPlayer? own)
    {
        for (int i = 0; i < Best.Count; i++)
        {
            Best[i].Node.Active = i < players.Count;
            if (i < players.Count) Best[i].Show(players[i]);
        }
        bool isBest = own is { Rank: >= 1 and <= 3 };
        Own.Node.Active = own != null && !isBest;
        Puck.Active = own != null;
        if (own == null) return;
        float part = players.Count == 0 ? 1 : own.Points / (float)Math.Max(1, players[0].Points);
        // The second's sign hangs on the same side.
        float y = isBest ? _heights[own.Rank - 1] : Math.Max(_heights[1] + 165, Lowest - (Lowest - Top) * part);
        Own.Show(own);
        Own.Node.AnchoredY = -y;
        Puck.StopTweens();
        Puck.AnchoredY = -Lowest;
        _ = Puck.SlideYTo(-y, Rise);
    }

    public static Node Build(Place place)
    {
        var striker = new Striker
        {
            Best = [.. _heights.Select((height, i) => Sign.Make(height, isLeft: i == 1, i + 1))], Own = Sign.Make(Lowest, isLeft: true, 0),
            Puck = Widgets.Picture("Puck", Box(90, 30).On(Engine.Place.Top).Around(Middle).At(0, -Lowest), "Skin/StrikerPuck"),
        };
        return new("Striker", place) { striker, new Image("Skin/Striker"), striker.Best.Select(sign => sign.Node).ToArray(), striker.Own.Node, striker.Puck };
    }

    /// <summary>Who struck so high.</summary>
    public sealed class Sign : Component
    {
        long _id;

        public required Image Flag { get; init; }
        public required Text Name { get; init; }
        public required Text Power { get; init; }

        public void Show(RankedPlayer player)
        {
            _id = player.Id;
            Flag.Sprite = $"FlyingFlag/{GameData.GetFalgName(player.Region)}";
            (Name.Content, Power.Content) = (player.Name, LanguagesTool.Number(player.Points));
        }

        /// <param name="rank">0 for oneself.</param>
        public static Sign Make(float height, bool isLeft, int rank)
        {
            Sign sign = null!;
            sign = new Sign
            {
                Flag = new Image(), Name = new Text(Lettering.Title.At(32)) { Align = Align.Left, HasMarkup = false },
                Power = new Text(Lettering.Number.At(40).In(rank == 0 ? Palette.Parchment : Palette.Gold.Lighter(0.2f))) { Align = Align.Left },
            };
            var board = new Node($"Sign{rank}", Box(318, 144).On(isLeft ? TopLeft : TopRight).Around(isLeft ? Left : Right).At(0, -height))
            {
                sign, new Image(rank == 0 ? "Skin/StrikerSignOwn" : isLeft ? "Skin/StrikerSignLeft" : "Skin/StrikerSignRight"), Widgets.On(() => PlayerInfoSceneMgr.Show(sign._id)),
                Widgets.Picture("Pole", Spot(15, -24, 12, 156), "Skin/FlagPole"), new Node("Flag", Spot(27, -9, 129, 86)) { sign.Flag },
                new Node("Name", Spot(165, 27, 135, 51)) { sign.Name }, new Node("Power", Spot(165, 75, 140, 57)) { sign.Power },
            };
            if (rank > 0) board.Add(new Node("Medal", Box(60, 60).On(TopRight).Around(Middle).At(-9, -3))
            {
                new Image($"Skin/PlaceMedal{rank}"), new Node("Text", Fill) { new Text(Lettering.Number.At(36)) { Content = $"{rank}" } },
            });
            return sign;
        }
    }
}
