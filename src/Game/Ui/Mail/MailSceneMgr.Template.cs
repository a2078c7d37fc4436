using static Engine.Place;

namespace Korvane;

public sealed partial class MailSceneMgr
{
    [Template("Scenes/MailPanel")]
    static Node Build()
    {
        MailSceneMgr mail = null!;
        var letter = MailContentUI.Build(Inset(756, 36, 60, 156), () => mail.Receive(), () => mail.Delete());
        mail = new MailSceneMgr
        {
            Tabs = new Choice(), Dots = [Widgets.Dot(), Widgets.Dot()], ListView = new ListView { Cell = () => Line(mail), Spacing = 12 }, ContentUI = letter.Get<MailContentUI>(),
            NoMailText = Paper("NoMailText", "Skin/Letter", "[[mail_none]]", Widgets.Picture("Quill", Spot(570, 66, 320, 240), "Skin/Quill")),
            ChooseMailText = Paper("ChooseMailText", "Skin/Envelope", "[[mail_choose]]"),
            ReceiveAllBtn = Widgets.On(() => mail.ReceiveAll()),
        };
        var tabs = Widgets.Choice("Tabs", Area(36, 144, 660, 66, TopLeft), mail.Tabs, "[[mail_harbour]]", "[[friends_title]]");
        for (int i = 0; i < mail.Dots.Count; i++) tabs.Get($"Page{i + 1}").Add(mail.Dots[i]);
        return Widgets.Screen(mail, "[[mail_title]]", () => mail.CloseAnim("ButtonOff"), null,
            tabs,
            new Node("Letters", new(BottomLeft, TopLeft, Left, new(36, -39), new(660, -390)))
            {
                new Image("Skin/Plate"), new Node("List", Inset(24, 27, 24, 27)) { mail.ListView },
            },
            Widgets.TextButton("ReceiveAllBtn", Area(36, 948, 660, 96, BottomLeft), "[[take_all]]", mail.ReceiveAllBtn, "Confirm", size: 38),
            mail.NoMailText, mail.ChooseMailText, letter);
    }

    /// <summary>Lies where letters are read, until one is.</summary>
    static Node Paper(string name, string look, string words, params Node[] more) => new(name, Inset(756, 36, 60, 156))
    {
        new Node("Paper", Box(900, 540)) { new Image(look), Widgets.Words("Words", Inset(90, 60, 90, 240), words, Lettering.Chapter.At(60)), more },
    };

    static Node Line(MailSceneMgr mail)
    {
        Letter letter = null!;
        var plate = new Image("Skin/Row");
        var icon = new Image();
        var title = new LanguageLabel();
        var time = new Text(Lettering.Small) { Align = Align.Left };
        var dot = Widgets.Dot();
        dot.Anchored = new(-21, -21);
        return new Node("Letter", Row(114))
        {
            plate, Widgets.On(() => mail.OnClickItem(letter.Id)), new Node("Icon", Box(72, 72).On(Left).At(18, 0)) { icon },
            Widgets.Label("Title", Inset(114, 40, 36, 5), title, Lettering.Body.At(30), Align.Left), new Node("Time", Inset(114, 11, 36, 67)) { time }, dot,
            new Cell(index =>
            {
                letter = mail.Letters[index];
                bool isOpen = letter.Id == mail.CurId;
                plate.Mark(isOpen);
                (icon.Sprite, icon.Alpha) = (letter.HasGifts ? "Icon/gift" : "Icon/mail", letter.IsRead && !letter.HasGifts ? 0.55f : 1);
                title.Value = letter.Title;
                title.Get<Text>().Color = letter.IsRead && !isOpen ? Palette.ParchmentShade : Palette.Parchment;
                time.Content = Dates.Date(letter.SendAt);
                dot.Active = mail.IsNew(letter);
            }),
        };
    }
}
