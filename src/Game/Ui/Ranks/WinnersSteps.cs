using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>The flags of the best three are hoisted, highest that of the first; below them hang the banners of their clans.</summary>
public sealed class WinnersSteps : Component
{
    const float Wide = 272;

    /// <summary>From the first place to the third: the column, and the height of the step.</summary>
    static readonly (int Column, float Step)[] _places = [(1, 264), (0, 219), (2, 174)];

    readonly IReadOnlyList<Winner> _winners = [.. Enumerable.Range(0, _places.Length).Select(Winner.Make)];

    public void Show(IEnumerable<RankedPlayer> players) => Show(players.OrderBy(player => player.Rank).Select(player =>
        (player.Name, player.Region, player.ClanIcon, player.Points, (Action)(() => PlayerInfoSceneMgr.Show(player.Id)))));

    public void Show(IEnumerable<ClanData4Rank> clans) => Show(clans.OrderBy(clan => clan.Rank).Select(clan =>
        (clan.Name, clan.Region, clan.Icon, (long)clan.WeekScore, (Action)(() => GuildInfoMgr.Show(clan.Tag)))));

    void Show(IEnumerable<(string Name, string Region, int Emblem, long Points, Action Look)> ranked)
    {
        var best = ranked.Take(_winners.Count).ToArray();
        for (int i = 0; i < _winners.Count; i++)
        {
            _winners[i].Node.Active = i < best.Length;
            if (i < best.Length) _winners[i].Show(best[i].Name, best[i].Region, best[i].Emblem, best[i].Points, best[i].Look);
        }
    }

    public static Node Build(Place place)
    {
        var podium = new WinnersSteps();
        return new("Podium", place) { podium, podium._winners.Select(winner => winner.Node).ToArray() };
    }

    sealed class Winner : Component
    {
        Action? _look;

        readonly Image _flag = new(), _banner = new(), _emblem = new();
        readonly Text _name = new(Lettering.Title.At(40)) { HasMarkup = false }, _score = new(Lettering.Number.At(40)) { Align = Align.Left };

        public void Show(string name, string region, int emblem, long points, Action look)
        {
            _flag.Sprite = $"FlyingFlag/{GameData.GetFalgName(region)}";
            _banner.Node.Active = emblem != 0;
            (_banner.Sprite, _emblem.Sprite) = ($"GuildIcon/banner{emblem}", ShipResources.GuildIconIns(emblem));
            (_name.Content, _score.Content, _look) = (name, LanguagesTool.Number(points), look);
        }

        public static Winner Make(int place)
        {
            var winner = new Winner();
            var (column, step) = _places[place];
            float flag = place == 0 ? 252 : 222, above = 432 - (place + 1) * 12;
            var caption = new Caption { Text = winner._score, Icon = Widgets.Icon("Cup", Box(0, 0).On(Left), "trophy") };
            _ = new Node($"Winner{place + 1}", Box(Wide, step + above + 24).On(BottomLeft).At(column * 290, 0))
            {
                winner, Widgets.On(() => winner._look?.Invoke()),
                Widgets.Picture("Pole", Box(16, above + 36).On(Bottom).At(-flag / 2, step - 12), "Skin/FlagPole"),
                new Node("Flag", Box(flag, flag * 2 / 3).On(Bottom).At(8, step + above - flag * 2 / 3)) { winner._flag },
                new Node("Banner", Box(102, 126).On(Bottom).At(69 - flag / 2, step + above - flag * 2 / 3 - 162))
                {
                    winner._banner, new Node("Emblem", Box(80, 80).At(0, 8)) { winner._emblem },
                },
                new Node("Step", Box(Wide, step).On(Bottom))
                {
                    new Image("Skin/WinnerStep"),
                    new Node("Medal", Box(84, 84).On(Top).Around(Middle).At(0, -6))
                    {
                        new Image($"Skin/PlaceMedal{place + 1}"), new Node("Text", Fill) { new Text(Lettering.Number.At(50)) { Content = $"{place + 1}" } },
                    },
                    new Node("Name", Box(Wide - 24, 51).At(0, -2)) { winner._name },
                    new Node("Score", Box(Wide - 24, 48).At(0, -54)) { caption, caption.Icon, new Node("Words", Column(0)) { winner._score } },
                },
            };
            return winner;
        }
    }
}
