using static Engine.Place;

namespace Korvane;

/// <summary>The two talk buttons and what opens below them.</summary>
static class ChatPanel
{
    static readonly string[] _phrases = ["attack", "defend", "follow", "help", "retreat", "thanks", "well-done", "danger"];

    public static Node Build()
    {
        var faces = Enumerable.Range(1, EmojiUI.Count).Select(i => (new Button(), new Image(EmojiUI.Sprite(i)))).ToArray();
        var chat = new ChatUI
        {
            ChatBg = new Node("ChatBg", Fill),
            Message = new Node("Message", Area(36, 186, 528, 450, TopLeft)) { new Image("Skin/Plate") { TakesTouches = true } },
            Emoji = new Node("Emoji", Area(36, 186, 366, 450, TopLeft)) { new Image("Skin/Plate") { TakesTouches = true } },
            MessageBtn = new Button(),
            EmojiBtn = new Button(),
            MessageBtnCdMask = Shade(),
            EmojiBtnCdMask = Shade(),
            EmojiBtnIcon = new Image(EmojiUI.Sprite(1)),
            EmojiCloseIcon = new Image("Icon/eye"),
            Faces = faces,
        };
        chat.MessageBtn.Clicked += chat.ShowMessage;
        chat.EmojiBtn.Clicked += chat.ShowEmoji;
        chat.ChatBg.Add([chat.Message, chat.Emoji]);

        for (int i = 0; i < _phrases.Length; i++)
        {
            int index = i + 1;
            var button = new Button();
            button.Clicked += () => chat.ChooseMessage(index);
            chat.Message.Add(Cell($"Item{index}", i, 2, new(234, 91), button,
                new Node("Icon", Box(64, 64).On(Left).At(6, 0)) { new Image($"Icon/message-{_phrases[i]}") },
                new Node("Text", Inset(78, 6, 10, 6))
                {
                    new Text(Lettering.Body) { Color = Palette.Parchment, Align = Align.Left }, new LanguageLabel { Value = $"[[battle_message{index}]]" },
                }));
        }
        for (int i = 0; i <= EmojiUI.Count; i++)
        {
            int index = i + 1;
            var (button, icon) = i < EmojiUI.Count ? faces[i] : (new Button(), chat.EmojiCloseIcon);
            if (i < EmojiUI.Count) button.Clicked += () => chat.ChooseEmoji(index);
            else button.Clicked += chat.ToggleReceiving;
            chat.Emoji.Add(Cell($"Item{index}", i, 3, new(98, 91), button, new Node("Icon", Box(74, 74)) { icon }));
        }

        return new Node("Chat", Fill)
        {
            chat,
            chat.ChatBg,
            Quiet.Button("MessageBtn", 240, "Icon/chat", chat.MessageBtn, chat.MessageBtnCdMask),
            Quiet.Button("EmojiBtn", 324, chat.EmojiBtnIcon, chat.EmojiBtn, chat.EmojiBtnCdMask),
        };
    }

    static Image Shade() => new("Skin/Shade") { FillKind = FillKind.Radial, Fill = 0 };

    static Node Cell(string name, int i, int columns, Vector2 size, Button button, params Node[] contents) =>
        new(name, Box(size.X, size.Y).On(TopLeft).At(24 + i % columns * (size.X + 12), -24 - i / columns * (size.Y + 12)))
        {
            new Image("Skin/Row"),
            button,
            contents,
        };
}
