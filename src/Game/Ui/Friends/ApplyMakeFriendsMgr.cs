using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>Those who would like to be friends: a yes and a no for each.</summary>
public sealed class ApplyMakeFriendsMgr : BaseDialog, IDraws
{
    public required ListView ListView { get; init; }
    public required Node EmptyText { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    public void Draw()
    {
        ListView.Show(GameData.ApplyMakeFriendsList.Count);
        EmptyText.Active = GameData.ApplyMakeFriendsList.Count == 0;
    }

    static void DealApply(long id, bool isAgree)
    {
        SoundMgr.Play("ButtonOn");
        Menu.Play(Deal(id, isAgree));
    }

    static async Routine Deal(long id, bool isAgree)
    {
        var a = await Menu.Busy(MainClient.Ins!.DealMakeFriendsApply(id, isAgree));
        switch (a.Rlt)
        {
            case DealMakeFriendApplyA.Types.Rlt.Success:
                GameData.ApplyMakeFriendsList.RemoveAll(applicant => applicant.Id == id);
                if (isAgree && a.FriendInfo != null) GameData.MyFriends[a.FriendInfo.Id] = MyFriend.ParseFrom(a.FriendInfo);
                GameData.HasChanged();
                break;
            case DealMakeFriendApplyA.Types.Rlt.ErrFriendsFull: Menu.ShowPromptDialog("[[friends_full_tips]]", 1); break;
            default: Menu.ShowTips("[[refused]]"); break;
        }
    }

    [Template("Scenes/ApplyMakeFriendsDialog")]
    static Node Build()
    {
        var list = new ApplyMakeFriendsMgr
        {
            ListView = new ListView { Cell = Applicant, Spacing = 24 },
            EmptyText = Widgets.Words("EmptyText", Fill, "[[friends_requests_none]]", Lettering.Body.At(32).In(Palette.Wood)),
        };
        return Widgets.Window(list, Area(384, 216, 1152, 672, Middle), new LanguageLabel { Value = "[[friends_requests]]", Case = CharCase.None }, () => list.CloseAnim("ButtonOff"),
            new Node("List", Inset(24, 24, 24, 54)) { list.ListView }, list.EmptyText);
    }

    static Node Applicant()
    {
        var score = new Text(Lettering.Number);
        PlayerLine line = null!;
        var row = Widgets.PlayerLine(Row(126), out line, hasPlace: false, hasBelow: false, name: 300,
            Widgets.Score(Box(210, 60).On(Right).At(-390, 0), score),
            Widgets.RoundButton("No", Box(84, 84).On(Right).At(-264, 0), "close", Widgets.On(() => DealApply(line.Id, isAgree: false))),
            Widgets.TextButton("Yes", Box(216, 96).On(Right).At(-24, 0), "[[yes]]", Widgets.On(() => DealApply(line.Id, isAgree: true)), "Confirm", size: 42));
        row.Add(new Cell(index =>
        {
            var player = GameData.ApplyMakeFriendsList[index];
            line.Show(player.Id, player.Name, player.Region, player.Score);
            score.Content = LanguagesTool.Number(player.Score);
        }));
        return row;
    }
}
