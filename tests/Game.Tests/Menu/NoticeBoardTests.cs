namespace Korvane.Tests;

public class NoticeBoardTests : MenuFixture
{
    [Fact]
    public void Three_notices_are_shown_and_count_as_seen()
    {
        GameData.NoticeList.Clear();
        GameData.SavedNotices.Clear();
        for (int id = 1; id <= 5; id++) GameData.NoticeList.Add(new MyNotice { Id = id, Sender = "Harbour", Msg = $"News {id}" });
        NotifyDialogMgr.Create(Menu.DialogPanel, null);
        Wait(0.5f);
        var board = NotifyDialogMgr.Ins!;
        Assert.Equal(["1", "2", "3"], GameData.SavedNotices);
        Assert.Equal((3, 0), (board.PageIcons.Children.Length, Lit()));

        board.Pv.PageTo(2);
        Assert.Equal(2, Lit());

        int Lit() => board.PageIcons.Children.ToList().FindIndex(icon => icon.Get<Image>().Material == null);
    }

    [Fact]
    public void A_new_word_takes_the_place_of_the_last_one_and_its_time()
    {
        TextTipsMgr.Create(Menu.DialogPanel, "one");
        Wait(1);
        TextTipsMgr.Create(Menu.DialogPanel, "two");
        Wait(1.1f);
        Assert.Equal(("two", 0), (TextTipsMgr.Ins!.Label.Value, TextTipsMgr.Ins.Node.AnchoredY));
        Wait(1);
        Assert.Null(TextTipsMgr.Ins);
    }
}
