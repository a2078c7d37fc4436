using static Engine.Place;

namespace Korvane;

/// <summary>Invitations go out as letters in a bottle. Each player gets one while the dialog is open.</summary>
public sealed class InviteMgr : BaseDialog, IDraws
{
    readonly HashSet<long> _invited = [];

    public required ListView ListView { get; init; }
    public required Node EmptyText { get; init; }
    public required Image Bottle { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    public void Draw()
    {
        Bottle.Sprite = $"GuildIcon/bottle{GameData.MyPlayerInfo!.ClanIcon}";
        ListView.Show(GameData.InvitePlayers.Count);
    }

    protected override void OnShown() => Run(Load());

    /// <summary>Other players.</summary>
    void Refresh()
    {
        SoundMgr.Play("ButtonOn");
        Run(Load());
    }

    async Routine Load()
    {
        await Menu.Busy(MainClient.Ins!.GetClanInviteList());
        EmptyText.Active = GameData.InvitePlayers.Count == 0;
        Draw();
        ListView.Refill();
    }

    void Invite(long id)
    {
        SoundMgr.Play("ButtonOn");
        _invited.Add(id);
        Draw();
        Run(Menu.Busy(MainClient.Ins!.ClanInvite(id)));
    }

    [Template("Scenes/InviteDialog")]
    static Node Build()
    {
        InviteMgr list = null!;
        list = new InviteMgr
        {
            ListView = new ListView { Cell = () => Player(list), Spacing = 15 }, Bottle = new Image(),
            EmptyText = Widgets.Words("EmptyText", Inset(36, 120, 36, 84), "[[clan_invite_none]]", Lettering.Body.At(32).In(Palette.ParchmentShade)),
        };
        list.EmptyText.Active = false;
        var board = Widgets.Board(list, Area(84, 126, 1080, 900, Middle), new LanguageLabel { Value = "[[clan_invite_title]]" }, () => list.CloseAnim("ButtonOff"), contents:
        [
            new Node("List", Inset(36, 132, 36, 78)) { list.ListView }, list.EmptyText,
            Widgets.TextButton("Others", Box(336, 84).On(Bottom).At(0, 27), "[[clan_invite_others]]", Widgets.On(() => list.Refresh()), icon: "refresh", size: 36),
        ]);
        var bottle = new Node("Bottle", Spot(1240, 36, 364, 828)) { list.Bottle };
        bottle.Roll = -14;
        board.Get("Bg").Add(bottle);
        return board;
    }

    static Node Player(InviteMgr list)
    {
        var score = new Text(Lettering.Number);
        PlayerLine line = null!;
        Node invite = Widgets.TextButton("Invite", Box(231, 78).On(Right).At(-18, 0), "[[invite]]", Widgets.On(() => list.Invite(line.Id)), "Confirm", size: 36),
            invited = Widgets.Icon("Invited", Box(54, 54).On(Right).At(-106, 0), "check");
        var row = Widgets.PlayerLine(Row(108), out line, hasPlace: false, hasBelow: false, name: 250, Widgets.Score(Box(210, 54).On(Right).At(-306, 0), score), invite, invited);
        row.Add(new Cell(index =>
        {
            var player = GameData.InvitePlayers[index];
            line.Show(player.Id, player.Name, player.Region, player.Score);
            score.Content = LanguagesTool.Number(player.Score);
            invited.Active = list._invited.Contains(player.Id);
            invite.Active = !invited.Active;
        }));
        return row;
    }
}
