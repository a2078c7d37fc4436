using static Engine.Place;

namespace Korvane;

public sealed partial class ChatMgr
{
    static readonly string[] _pages = ["[[chat_world]]", "[[home_clan]]", "[[clan_requests]]", "[[clan_battles]]"];

    [Template("Scenes/ChatDialog")]
    static Node Build()
    {
        ChatMgr chat = null!;
        var pop = ChatPopMgr.Build();
        Place talk = Area(744, 126, 1140, 786, TopRight).High(), page = Area(744, 138, 1140, 906, TopRight).High(), board = Area(912, 138, 972, 906, TopRight).High();
        var lines = ChatList.Make("Lines", talk, "[[chat_none]]", out var list);
        var say = new ChatInput { To = "[[chat_say]]", Say = words => chat.Say(words) };
        chat = new ChatMgr
        {
            Tabs = new Choice(), ClanlessTabs = new Choice(), Dots = [.. _pages.Select(_ => Widgets.Dot())], ClanlessDots = [Widgets.Dot(), Widgets.Dot()],
            Lines = list, MessageInput = say, PopMgr = pop.Get<ChatPopMgr>(),
            Panels =
            [
                new Node("World", Fill)
                {
                    lines, Widgets.RoundButton("Filter", Area(744, 942, 84, 84, BottomRight), "filter", Widgets.On(() => Filter())),
                    say.Build(Area(852, 930, 1032, 114, BottomRight), button: 264),
                },
                new Node("Clan", Fill)
                {
                    ClanChatPages.Talk("Lines", talk),
                    ClanChatPages.Say(Area(744, 930, 1140, 114, BottomRight), button: 264),
                },
                ClanChatPages.Requests("Requests", board, lanes: 2), ClanChatPages.Rooms("Rooms", page),
            ],
            Invitations = ClanChatPages.Invitations("Invitations", board),
        };
        return Widgets.Screen(chat, "[[home_chat]]", () => chat.CloseAnim("ButtonOff"), new ScreenFrame { Scenery = _ => Tavern.Build(), HasPurses = false },
            Widgets.Picture("Dusk", Fill, "Skin/ChatDusk"),
            new Node("Panels", Fill) { chat.Panels, chat.Invitations },
            WithDots(Widgets.Choice("Tabs", Area(744, 42, 1140, 66, TopRight), chat.Tabs, _pages), chat.Dots),
            WithDots(Widgets.Choice("ClanlessTabs", Area(744, 42, 1140, 66, TopRight), chat.ClanlessTabs, _pages[..2]), chat.ClanlessDots),
            pop);
    }

    static Node WithDots(Node choice, IReadOnlyList<Node> dots)
    {
        for (int i = 0; i < dots.Count; i++) choice.Get($"Page{i + 1}").Add(dots[i]);
        return choice;
    }

    static void Filter()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Open<ChatInfoSettingMgr>();
    }
}
