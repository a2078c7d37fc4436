using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>The chest that a league pays when it is over. Its contents follow from the league that the player has reached.</summary>
public sealed class LeagueChestMgr : ChestContentsDialog, IDraws, ISingle<LeagueChestMgr>
{
    public static LeagueChestMgr? Ins => ISingle<LeagueChestMgr>.Ins;

    /// <summary>Where the league begins.</summary>
    public required Text ScoreText { get; init; }

    /// <summary>Grey while there is nothing to take; pressed then, it says so.</summary>
    public required Image BtnIamge { get; init; }

    public void Draw() => BtnIamge.Sprite = GameData.MyPlayerInfo!.LeagueState == LeagueStates.Chest ? "Skin/ButtonAction" : "Skin/ButtonDisabled";

    public void ShowRules()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Open<LeagueRulesMgr>();
    }

    public void ReceiveReward()
    {
        if (Animationing) return;
        bool canTake = GameData.MyPlayerInfo!.LeagueState == LeagueStates.Chest;
        SoundMgr.Play(canTake ? "ButtonOn" : "ErrorSound");
        if (canTake) Run(IOpenBox());
        else Menu.ShowTips("[[league_chest_receive_tips]]");
    }

    protected override void OnCreated()
    {
        int league = GameData.MyArenaLv();
        Present(Config.game_config.Row.LeagueBoxId, league, $"[[league_lv{league}]]");
        ScoreText.Content = $"{LanguagesTool.Number(Config.arena.Of(league).Score)}+";
    }

    async Routine IOpenBox()
    {
        CardResourceMgr.Ins!.ClearCards();
        if (await Menu.Busy(MainClient.Ins!.PickLeagueChest()) == PickLeagueChestA.Types.Rlt.Success) ChestOpening.Show(ChestId);
        else Menu.ShowTips("[[taken_already]]");
    }

    [Template("Scenes/LeagueChestDialog")]
    static Node Build()
    {
        LeagueChestMgr dialog = null!;
        var score = new Text(Lettering.Number.At(46)) { Align = Align.Left };
        var take = Widgets.TextButton("Btn", ChestDialogs.WholeRow, "[[receive]]", Widgets.On(() => dialog.ReceiveReward()), "Action", size: 60);
        dialog = new LeagueChestMgr { Contents = ChestDialogs.Contents(height: 366), Portrait = ChestDialogs.Portrait(), ScoreText = score, BtnIamge = take.Get<Image>() };
        return ChestDialogs.Inside("LeagueChestDialog", dialog,
            new Node("Score", Spot(588, 492, 636, 84))
            {
                Widgets.Picture("Well", Fill, "Skin/Timer"), Widgets.Icon("Icon", Box(62, 62).On(Left).At(12, 0), "score-cup"), new Node("Text", Inset(96, 6, 120, 6)) { score },
                Widgets.RoundButton("Rules", Box(72, 72).On(Right).At(-8, 0), "help", Widgets.On(() => dialog.ShowRules())),
            },
            take);
    }
}
