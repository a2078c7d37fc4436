using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>The leader hands the clan's wheel to another member.</summary>
public sealed class GiveUpGuildMgr : BaseDialog, IDraws
{
    const float HubX = -541, HubY = -21;

    /// <summary>Whoever could take it: the highest role first.</summary>
    public List<Player4Clan> Members { get; } = [];

    public required ListView ListView { get; init; }
    public required Image Icon { get; init; }

    static MyPlayer Me => GameData.MyPlayerInfo!;
    static MenuMgr Menu => MenuMgr.Ins!;

    public void Draw()
    {
        if (GameData.OwnClan is not { } clan || Me.ClanJob != ClanJob.Leader)
        {
            CloseAnim();
            return;
        }
        Icon.Sprite = ShipResources.GuildIconIns(clan.Icon);
        Members.Clear();
        Members.AddRange(clan.Members.Where(member => member.Id != Me.Id).OrderByDescending(member => member.ClanJob).ThenByDescending(member => member.Score).ThenBy(member => member.State));
        ListView.Show(Members.Count);
    }

    void Choose(Player4Clan heir)
    {
        SoundMgr.Play("ButtonOn");
        var prompt = Menu.ShowPromptDialog("[[hand_over_tips]]", 2);
        prompt.SetParams(heir.Name.Plain());
        prompt.SetBtn1ClickedEvent(() => Menu.Play(HandOver(heir.Id)));
    }

    /// <summary>The new roles come as notices, and close this.</summary>
    static async Routine HandOver(long id)
    {
        switch (await Menu.Busy(MainClient.Ins!.HandOver(id)))
        {
            case HandOverClanA.Types.Rlt.Success: Menu.Opened<GiveUpGuildMgr>()?.CloseAnim(); break;
            case HandOverClanA.Types.Rlt.ErrPlayNotExist: Menu.ShowPromptDialog("[[hand_over_guild_err]]", 1); break;
            default: Menu.ShowTips("[[refused]]"); break;
        }
    }

    [Template("Scenes/GiveUpGuildDialog")]
    static Node Build()
    {
        GiveUpGuildMgr heirs = null!;
        heirs = new GiveUpGuildMgr { ListView = new ListView { Cell = () => Heir(heirs), Spacing = 15 }, Icon = new Image() };
        return Widgets.Screen(heirs, "[[hand_over_title]]", () => heirs.CloseAnim("ButtonOff"), new ScreenFrame { HasPurses = false, Scenery = _ => ClanHall.Helm() },
            new Node("Icon", Box(177, 177).At(HubX, HubY)) { heirs.Icon },
            new Node("Heirs", Area(756, 144, 1080, 882, Middle)) { new Image("Skin/DialogPlate"), new Node("List", Inset(30, 30, 30, 30)) { heirs.ListView } });
    }

    static Node Heir(GiveUpGuildMgr heirs)
    {
        var score = new Text(Lettering.Number);
        PlayerLine line = null!;
        var row = Widgets.PlayerLine(Row(108), out line, hasPlace: false, hasBelow: true, name: 250, Widgets.Score(Box(210, 54).On(Right).At(-306, 0), score),
            Widgets.TextButton("HandOver", Box(246, 78).On(Right).At(-18, 0), "[[hand_over_guild]]",
                Widgets.On(() => heirs.Choose(heirs.Members.First(member => member.Id == line.Id))), "Confirm", size: 34));
        row.Add(new Cell(index =>
        {
            var member = heirs.Members[index];
            line.Show(member.Id, member.Name, member.Region, member.Score);
            line.SayJob(member.ClanJob);
            score.Content = LanguagesTool.Number(member.Score);
        }));
        return row;
    }
}
