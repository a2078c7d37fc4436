using static Engine.Place;

namespace Korvane;

/// <summary>A member of the league in his lane, with his boat as far out as his score.</summary>
static class PersonalRankItemUI
{
    const float Left0 = 414, Boat = 114;

    public static Node Build(float high)
    {
        long id = 0;
        Image plate = new("Skin/RowChosen"), lane = new("Skin/Lane"), flag = new(), banner = new(), emblem = new();
        Text rank = new(Lettering.Number.At(44)), name = new(Lettering.Body.At(30).In(Palette.Parchment)) { Align = Align.Left, HasMarkup = false };
        Text score = new(Lettering.Number.At(36)) { Align = Align.Left }, wins = new(Lettering.Body.In(Palette.ParchmentShade)) { Align = Align.Left };
        var clan = new LanguageLabel();
        var boat = new Node("Boat", Box(Boat, 84).On(Left).At(0, 3))
        {
            Widgets.Picture("Hull", Fill, "Skin/ToyBoat"), new Node("Flag", Spot(36, 0, 66, 44)) { flag },
            new Node("Banner", Spot(42, -2, 52, 54)) { banner, new Node("Emblem", Inset(9, 12, 9, 6)) { emblem } },
        };
        var wake = Widgets.Picture("Wake", Box(0, 14).On(Left).At(0, -22), "Skin/ToyWake");
        var water = new Node("Water", Inset(Left0, 0, 180, 0)) { lane, wake, boat };
        return new Node("Member", Row(high))
        {
            new Node("Plate", Inset(0, 3, 0, 3)) { plate }, Widgets.On(() => PlayerInfoSceneMgr.Show(id)),
            new Node("Rank", Spot(6, 18, 66, 66)) { rank }, new Node("Emblem", Spot(78, 14, 72, 72)) { new Image() },
            new Node("Name", Spot(165, 12, 234, 42)) { name }, Widgets.Label("Clan", Spot(165, 54, 234, 32), clan, Lettering.Small, Align.Left), water,
            Widgets.Icon("Cup", Box(45, 45).On(Right).At(-123, 20), "score-cup"), new Node("Score", Box(112, 45).On(Right).At(-4, 20)) { score },
            Widgets.Icon("Battle", Box(33, 33).On(Right).At(-129, -24), "battle"), new Node("Wins", Box(112, 36).On(Right).At(-4, -24)) { wins },
            new Cell(index =>
            {
                var page = LeagueState3Mgr.Ins!;
                var player = RankedPlayer.Of(page.Players[index], ofWeek: false);
                bool isOwn = player.Id == GameData.MyPlayerInfo!.Id;
                id = player.Id;
                plate.Node.Active = isOwn;
                lane.Sprite = isOwn ? "Skin/LaneOwn" : "Skin/Lane";
                (rank.Content, rank.Color) = ($"{player.Rank}", player.Rank switch { 1 => Palette.Gold, 2 => Palette.Quality[0].Lighter(0.5f), 3 => Palette.WoodLight.Lighter(0.2f), _ => Palette.Parchment });
                name.Content = player.Name;
                clan.Value = player.Clan;
                var badge = plate.Node.Parent!.Get("Emblem").Get<Image>();
                badge.Node.Active = player.ClanIcon != 0;
                ShipResources.SetGuildIcon(badge, player.ClanIcon, player.ClanLv);
                (score.Content, wins.Content) = (LanguagesTool.Number(player.Score), $"{player.Wins}");
                bool hasBanner = page.ShowsClans && player.ClanIcon != 0;
                (flag.Node.Active, banner.Node.Active) = (!page.ShowsClans, hasBanner);
                flag.Sprite = $"FlyingFlag/{GameData.GetFalgName(player.Region)}";
                (banner.Sprite, emblem.Sprite) = ($"GuildIcon/banner{player.ClanIcon}", ShipResources.GuildIconIns(player.ClanIcon));
                float way = LeagueState3Mgr.Way(GameData.MyArenaLv(), player.Score) * (water.Width - Boat - 54);
                boat.AnchoredX = way;
                wake.Width = way + 30;
            }),
        };
    }
}
