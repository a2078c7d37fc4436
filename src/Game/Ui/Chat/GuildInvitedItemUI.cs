using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>A clan that would like the player to join. A press looks at it.</summary>
static class GuildInvitedItemUI
{
    public static Node Make(InviteInfo clan)
    {
        var icon = new Image();
        var row = new Node("Invitation", Row(168))
        {
            new Image("Skin/Row"), Widgets.On(() => GuildInfoMgr.Show(clan.ClanTag)), new Node("Icon", Box(144, 144).On(Left).At(15, 0)) { icon },
            Widgets.Picture("Flag", Box(60, 40).On(Left).At(180, 0), ShipResources.FlagSpr(GameData.GetFalgName(clan.ClanRegion))),
            new Node("Name", Inset(258, 9, 540, 9)) { new Text(Lettering.Body.At(40).In(Palette.Parchment)) { Content = clan.ClanName, Align = Align.Left, HasMarkup = false } },
            new Node("Members", Box(130, 60).On(Right).At(-390, 0)) { new Text(Lettering.Number) { Content = $"{clan.MemberNum} / {ClanEntry.MostMembers}" } },
            Widgets.RoundButton("Refuse", Box(84, 84).On(Right).At(-279, 0), "close", Widgets.On(() => ClanEntry.Refuse(clan))),
            Widgets.TextButton("Join", Box(240, 84).On(Right).At(-21, 0), "[[join]]", Widgets.On(() => ClanEntry.Accept(clan)), "Confirm", size: 40),
        };
        ShipResources.SetGuildIcon(icon, clan.ClanIcon, clan.ClanLv);
        return row;
    }
}
