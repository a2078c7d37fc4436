using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>The banner of a clan that would like the player to join. A press looks at it.</summary>
static class GuildInvitedItemUI
{
    public static Node Make(InviteInfo clan)
    {
        var icon = new Image();
        var invitation = new Node("Invitation", Box(444, 405))
        {
            new Node("Banner", Inset(9, 12, 9, 9))
            {
                new Image($"GuildIcon/banner{clan.ClanIcon}"), Widgets.On(() => GuildInfoMgr.Show(clan.ClanTag)),
                Widgets.Picture("Pin1", Box(26, 26).On(TopLeft).At(15, -9), "Skin/PinRed"), Widgets.Picture("Pin2", Box(26, 26).On(TopRight).At(-15, -9), "Skin/PinRed"),
                new Node("Icon", Spot(36, 18, 156, 156)) { icon },
                Widgets.Picture("Flag", Spot(243, 36, 72, 48), ShipResources.FlagSpr(GameData.GetFalgName(clan.ClanRegion))),
                new Node("Members", Spot(243, 96, 160, 48)) { new Text(Lettering.Number) { Content = $"{clan.MemberNum} / {ClanEntry.MostMembers}", Align = Align.Left } },
                new Node("Name", Spot(24, 177, 378, 60)) { new Text(Lettering.Title.At(44)) { Content = clan.ClanName, HasMarkup = false } },
                Widgets.RoundButton("Refuse", Spot(36, 243, 84, 84), "close", Widgets.On(() => ClanEntry.Refuse(clan))),
                Widgets.TextButton("Join", Spot(138, 243, 252, 84), "[[join]]", Widgets.On(() => ClanEntry.Accept(clan)), "Confirm", size: 40),
            },
        };
        ShipResources.SetGuildIcon(icon, clan.ClanIcon, clan.ClanLv);
        return invitation;
    }
}
