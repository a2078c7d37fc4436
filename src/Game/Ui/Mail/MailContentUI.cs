using static Engine.Place;

namespace Korvane;

/// <summary>The open letter: a sheet with the harbour's seal, and what was in the envelope.</summary>
public sealed class MailContentUI : Component
{
    const int MostGifts = 5;

    long _shown = -1;

    public required LanguageLabel Title { get; init; }
    public required LanguageLabel Content { get; init; }
    public required ScrollView View { get; init; }

    /// <summary>Only the harbour seals its letters.</summary>
    public required Node Seal { get; init; }
    public required Text Date { get; init; }
    public required IReadOnlyList<PrizeCard> Cards { get; init; }
    public required Node ReceiveBtn { get; init; }
    public required LanguageLabel ReceiveText { get; init; }
    public required Node DeleteBtn { get; init; }

    public void Show(Letter? letter)
    {
        Node.Active = letter != null;
        if (letter == null) return;
        Title.Value = letter.Title;
        Content.Value = letter.Content;
        Content.UpdateParams((letter as MyFriendMail)?.SenderName.Plain() ?? "");
        Date.Content = Dates.Date(letter.SendAt);
        Seal.Active = letter is MyMail;
        var gifts = letter.Rewards.Where(gift => gift.RewardType != Msg.MailRewardType.Err).Take(MostGifts).ToArray();
        for (int i = 0; i < Cards.Count; i++)
        {
            Cards[i].Node.Active = i < gifts.Length;
            if (i >= gifts.Length) continue;
            Cards[i].Prize = Prize.Of(gifts[i]);
            Cards[i].IsTaken = !letter.HasGifts;
        }
        (ReceiveBtn.Active, DeleteBtn.Active) = (letter.HasGifts, !letter.HasGifts);
        ReceiveText.Value = letter.IsSwap ? "[[friend_mail_receive]]" : "[[receive]]";
        if (_shown != letter.Id) View.Offset = 0;
        _shown = letter.Id;
    }

    public static Node Build(Place place, Action receive, Action delete)
    {
        var cards = new PrizeCard[MostGifts];
        var row = new Node("Gifts", Box(660, 192).On(BottomLeft).At(84, 132));
        for (int i = 0; i < MostGifts; i++) row.Add(Widgets.Prize($"Gift{i + 1}", Box(126, 156).On(BottomLeft).At(i * 138, 0), out cards[i]));
        var sheet = new MailContentUI
        {
            Title = new LanguageLabel(), Content = new LanguageLabel(), View = new ScrollView(), Date = new Text(Lettering.Small.In(Palette.Wood)) { Align = Align.Left },
            Seal = Widgets.Picture("Seal", Box(144, 144).On(BottomRight).At(-96, 324), "Skin/LetterSeal"), Cards = cards, ReceiveText = new LanguageLabel(),
            ReceiveBtn = new Node("Receive", Box(396, 132).On(BottomRight).At(-72, 48)),
            DeleteBtn = Widgets.RoundButton("Delete", Box(84, 84).On(BottomLeft).At(84, 30), "bin", Widgets.On(delete)),
        };
        sheet.ReceiveBtn.Add(Widgets.TextButton("Btn", Fill, sheet.ReceiveText, Widgets.On(receive), "Action", size: 60));
        return new Node("Letter", place)
        {
            sheet, new Image("Skin/Letter"),
            new Node("Title", new(TopLeft, TopRight, Top, new(0, -60), new(-168, 72))) { new Text(Lettering.Chapter.At(56)) { Align = Align.Left }, new LanguageRtl(), sheet.Title },
            Widgets.Picture("Line", new(TopLeft, TopRight, Top, new(0, -150), new(-168, 3)), "Skin/Line"),
            new Node("Scroll", Inset(84, 330, 84, 180))
            {
                sheet.View, new Node("Text", Row(0)) { new Text(Lettering.Body.At(36)) { Align = Align.TopLeft }, new LanguageRtl(), sheet.Content, new TallText() },
            },
            new Node("Time", Box(300, 36).On(BottomLeft).At(186, 54)) { sheet.Date },
            sheet.Seal, row, sheet.DeleteBtn, sheet.ReceiveBtn,
        };
    }
}
