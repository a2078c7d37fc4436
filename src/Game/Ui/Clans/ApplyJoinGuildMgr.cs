using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>Who would like to join, for officers to decide.</summary>
public sealed class ApplyJoinGuildMgr : BaseDialog, IDraws
{
    public required ListView ListView { get; init; }
    public required Node EmptyText { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    public void Draw()
    {
        ListView.Show(GameData.ApplyJoinPlayers.Count);
        EmptyText.Active = GameData.ApplyJoinPlayers.Count == 0;
    }

    static void Deal(long id, bool isAgree)
    {
        SoundMgr.Play("ButtonOn");
        Menu.Play(IDeal(id, isAgree));
    }

    static async Routine IDeal(long id, bool isAgree)
    {
        switch (await Menu.Busy(MainClient.Ins!.DealClanApply(id, isAgree)))
        {
            case DealClanApplyA.Types.Rlt.Success: break;
            case DealClanApplyA.Types.Rlt.ErrInClan: Menu.ShowPromptDialog("[[join_other_clan]]", 1); break;
            case DealClanApplyA.Types.Rlt.ErrMemberFull: Menu.ShowPromptDialog("[[members_full_prompt]]", 1); break;
            default: Menu.ShowTips("[[refused]]"); break;
        }
    }

    [Template("Scenes/ApplyJoinGuildDialog")]
    static Node Build()
    {
        var list = new ApplyJoinGuildMgr
        {
            ListView = new ListView { Cell = Applicant, Spacing = 24 },
            EmptyText = Widgets.Words("EmptyText", Fill, "[[clan_applications_none]]", Lettering.Body.At(32).In(Palette.Wood)),
        };
        return Widgets.Window(list, Area(384, 216, 1152, 672, Middle), new LanguageLabel { Value = "[[clan_applications]]", Case = CharCase.None }, () => list.CloseAnim("ButtonOff"),
            new Node("List", Inset(24, 24, 24, 54)) { list.ListView }, list.EmptyText);
    }

    static Node Applicant()
    {
        var score = new Text(Lettering.Number);
        PlayerLine line = null!;
        var row = Widgets.PlayerLine(Row(126), out line, hasPlace: false, hasBelow: false, name: 300,
            Widgets.Score(Box(210, 60).On(Right).At(-390, 0), score),
            Widgets.RoundButton("No", Box(84, 84).On(Right).At(-264, 0), "close", Widgets.On(() => Deal(line.Id, isAgree: false))),
            Widgets.TextButton("Yes", Box(216, 96).On(Right).At(-24, 0), "[[yes]]", Widgets.On(() => Deal(line.Id, isAgree: true)), "Confirm", size: 42));
        row.Add(new Cell(index =>
        {
            var player = GameData.ApplyJoinPlayers[index];
            line.Show(player.Id, player.Name, player.Region, player.Score);
            score.Content = LanguagesTool.Number(player.Score);
        }));
        return row;
    }
}
