using Msg;

namespace Korvane;

/// <summary>The room in which a team gathers: ship comes to lie beside ship, and who is missing can be invited.</summary>
public sealed partial class TeamBattleMgr : Component, ISingle<TeamBattleMgr>, ITeamRoom
{
    readonly List<MyTeamBattleChat> _talk = [];

    /// <summary>Who would like to join, and has not been answered.</summary>
    readonly Queue<NotifyApplyJoinTeamBattleRoom> _asking = [];

    bool _isStarting;

    public static TeamBattleMgr? Ins => ISingle<TeamBattleMgr>.Ins;

    public long RoomId
    {
        get;
        private set
        {
            field = value;
            MessageInput.To = $"team {value}";
        }
    }

    public bool IsHost { get; private set; }

    /// <summary>The host first.</summary>
    public List<Player4ClanMatch> Players { get; } = [];

    /// <summary>Who is ready, by player.</summary>
    public Dictionary<long, bool> States { get; } = [];

    public required IReadOnlyList<TeamSeat> Items { get; init; }

    /// <summary>Which scores are wanted here.</summary>
    public required LanguageLabel RuleText { get; init; }

    /// <summary>Starts, or says that one is ready, or no longer.</summary>
    public required Button Btn { get; init; }
    public required LanguageLabel BtnText { get; init; }

    /// <summary>Leads to another ship.</summary>
    public required Button ShipBtn { get; init; }

    public required ChatList Talk { get; init; }
    public required ChatInput MessageInput { get; init; }
    public required TeamBattleFriendListMgr Friends { get; init; }
    public required TeamQuay Quay { get; init; }

    static long Me => GameData.MyPlayerInfo!.Id;
    static MenuMgr Menu => MenuMgr.Ins!;
    static MainClient Client => MainClient.Ins!;

    bool IsReady => States.GetValueOrDefault(Me);

    public void Init(CreateTeamBattleRoomA created)
    {
        (RoomId, IsHost) = (created.RoomId, true);
        SetPlayers([created.Player], "1");
    }

    /// <summary>He may come over from a room of his own.</summary>
    public void Init((JoinTeamBattleRoomA Room, long Id) joined)
    {
        (RoomId, IsHost, _isStarting) = (joined.Id, false, false);
        _asking.Clear();
        _talk.Clear();
        ShowTalk();
        SetPlayers(joined.Room.Players, joined.Room.States);
    }

    public void CancelBattle()
    {
        _isStarting = false;
        Draw();
    }

    void SetPlayers(IEnumerable<Player4ClanMatch> players, string states)
    {
        Players.Clear();
        Players.AddRange(players);
        States.Clear();
        foreach (var (player, state) in Players.Zip(CommaList.Ints(states))) States[player.Id] = state == 1;
        Draw();
    }

    void Draw()
    {
        if (Players.Count == 0) return;
        var (least, most) = TeamRules.Range(Players[0].Score);
        RuleText.Value = most == null ? "[[team_battle_rule2]]" : "[[team_battle_rule1]]";
        RuleText.UpdateParams(LanguagesTool.Number(least), LanguagesTool.Number(most ?? 0));
        for (int i = 0; i < Items.Count; i++) Items[i].Show(Players.ElementAtOrDefault(i), i == 0 || i < Players.Count && States.GetValueOrDefault(Players[i].Id));
        Quay.Show(Players);
        BtnText.Value = IsHost ? "[[go]]" : IsReady ? "[[cancel]]" : "[[ready]]";
        Btn.Get<Image>().Sprite = IsHost || !IsReady ? "Skin/ButtonAction" : "Skin/ButtonPlain";
        Btn.Enable(!_isStarting);
        ShipBtn.Enable(!_isStarting && (IsHost || !IsReady));
        Friends.Draw();
    }

    protected override void OnCreated()
    {
        if (MainClient.Ins is not { } client) return;
        client.ReconnectEndCallback += CheckAgain;
        client.OnTeamBattleChat += Hear;
        var pushes = client.OpFuncs;
        pushes.On<NotifyPlayerTeamBattleState>(this, change =>
        {
            States[change.PlayerId] = change.IsReady;
            Draw();
        });
        pushes.On<NotifyJoinTeamBattleRoom>(this, join =>
        {
            Players.RemoveAll(player => player.Id == join.Player.Id);
            Players.Add(join.Player);
            States[join.Player.Id] = false;
            Draw();
        });
        pushes.On<NotifyLeaveTeamBattleRoom>(this, leave => TakeLeave(leave.PlayerId));
        pushes.On<NotifyTeamBattleRoomPlayerChange>(this, change =>
        {
            int at = Players.FindIndex(player => player.Id == change.Player.Id);
            if (at >= 0) Players[at] = change.Player;
            Draw();
        });
        pushes.On<NotifyApplyJoinTeamBattleRoom>(this, ask =>
        {
            if (!IsHost) return;
            _asking.Enqueue(ask);
            ShowApplyJoinTeamBattleDialog();
        });
        pushes.On<NotifyStartWaitingTeamBattle>(this, start =>
        {
            if (start.RoomId != RoomId || Menu.Opened<WaitBattleBeginMgr>() != null) return;
            _isStarting = true;
            Draw();
            GameData.SetBattleKind();
            Menu.Show<WaitBattleBeginMgr>().Init(RoomId);
        });
    }

    protected override void OnDestroyed()
    {
        if (MainClient.Ins is not { } client) return;
        client.ReconnectEndCallback -= CheckAgain;
        client.OnTeamBattleChat -= Hear;
    }

    /// <summary>Much may have happened before it was opened, or while he chose another ship.</summary>
    protected override void OnShown() => Run(ICheckState());

    void CheckAgain(bool isBack, string refusal)
    {
        if (isBack) Play(ICheckState());
        else World.Scenes.Load("login");
    }

    async Routine ICheckState()
    {
        await Wait.Frame;
        var a = await Menu.Busy(Client.CheckTeamBattleState(RoomId));
        switch (a.Rlt)
        {
            case CheckTeamBattleStateA.Types.Rlt.Success when a.Players.Count > 0: SetPlayers(a.Players, a.States); break;
            case CheckTeamBattleStateA.Types.Rlt.ErrHasInBattle when await Menu.GoToBattle():
            case CheckTeamBattleStateA.Types.Rlt.Other: break;
            default: RoomHasDestroy(withTips: true); break;
        }
    }

    void TakeLeave(long id)
    {
        if (Players.FirstOrDefault()?.Id == id)
        {
            RoomHasDestroy(withTips: true);
            return;
        }
        Players.RemoveAll(player => player.Id == id);
        States.Remove(id);
        Draw();
    }

    /// <summary>Without its host there is no room.</summary>
    void RoomHasDestroy(bool withTips)
    {
        Menu.Opened<WaitBattleBeginMgr>()?.Node.Destroy();
        BattleReadySceneMgr.Ins?.Close();
        Node.Destroy();
        Menu.ChangeToMain(forceBack: true);
        if (withTips) Menu.ShowTips("[[team_destroy_tips]]");
    }

    void Press()
    {
        SoundMgr.Play("ButtonOn");
        if (!IsHost) Run(Menu.Busy(Client.ChangeTeamBattleState(!IsReady, RoomId)));
        else if (Players.Skip(1).All(player => States.GetValueOrDefault(player.Id))) Run(IStart());
        else Menu.ShowTips("[[has_unready]]");
    }

    async Routine IStart()
    {
        switch (await Menu.Busy(Client.StartTeamBattle(RoomId)))
        {
            case StartTeamBattleA.Types.Rlt.ErrHasUnReady: Menu.ShowTips("[[has_unready]]"); break;
            case StartTeamBattleA.Types.Rlt.ErrHasDestroy: RoomHasDestroy(withTips: true); break;
        }
    }

    void ChangeShip()
    {
        SoundMgr.Play("ButtonOn");
        Menu.ChangeToBattleReady(fromGuild: false, isSelfCreate: false, fromTeam: true);
    }

    void BackMain()
    {
        SoundMgr.Play("ButtonOff");
        Run(IBack());
    }

    async Routine IBack()
    {
        if (await Menu.Busy(Client.LeaveTeamBattleRoom(RoomId))) RoomHasDestroy(withTips: false);
    }

    internal void Hear(MyTeamBattleChat chat)
    {
        if (chat.RoomId != RoomId || GameData.SilencedPlayers.Contains(chat.SenderId) || _talk.Exists(line => line.Id == chat.Id)) return;
        _talk.Add(chat);
        ShowTalk();
    }

    void ShowTalk() => Talk.Show(_talk.Select(line => (Line: line, Said: ChatText.Read(line.Msg))).Where(line => line.Said != null)
        .Select(line => new ChatEntry(line.Line.Id, () => TeamBattleChatTextItemUI.Make(line.Said!.Value, line.Line), line.Line.SenderId)));

    /// <summary>One after another.</summary>
    public void ShowApplyJoinTeamBattleDialog()
    {
        if (Menu.Opened<ApplyJoinTeamDialogMgr>() == null && _asking.TryDequeue(out var ask)) Menu.Show<ApplyJoinTeamDialogMgr>().Init(ask.PlayerId, ask.PlayerName);
    }

    /// <summary>Asks somebody in.</summary>
    public static async Routine Invite(long id) => Tell(await Menu.Busy(Client.InviteJoinTeamBattleRoom(id)) switch
    {
        InviteJoinTeamBattleRoomA.Types.Rlt.Success => "[[invite_join_team_tips]]",
        InviteJoinTeamBattleRoomA.Types.Rlt.ErrHasJoinTeam => "[[has_join_team_tips]]",
        InviteJoinTeamBattleRoomA.Types.Rlt.ErrHasOff => "[[has_offline_tips]]",
        InviteJoinTeamBattleRoomA.Types.Rlt.ErrScore => "[[score_err_tips]]",
        _ => "[[refused]]",
    });

    /// <summary>Asks to be let into somebody's room.</summary>
    public static async Routine AskToJoin(long id) => Tell(await Menu.Busy(Client.ApplyJoinTeamBattleRoom(id)) switch
    {
        ApplyJoinTeamBattleRoomA.Types.Rlt.Success => "[[apply_join_team_tips]]",
        ApplyJoinTeamBattleRoomA.Types.Rlt.ErrHasDestroy => "[[no_team_tips]]",
        ApplyJoinTeamBattleRoomA.Types.Rlt.ErrFull => "[[team_full_tips]]",
        ApplyJoinTeamBattleRoomA.Types.Rlt.ErrClanMatch => "[[clan_team_tips]]",
        _ => "[[refused]]",
    });

    static void Tell(string what) => Menu.ShowTips(what);
}
