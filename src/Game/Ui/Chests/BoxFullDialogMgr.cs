namespace Korvane;

/// <summary>Comes before a battle when all slots are taken: one chest can be opened first.</summary>
public sealed partial class BoxFullDialogMgr : WonChestDialog
{
    MyChest _box = null!;

    /// <summary>Open it, when it is ready; else open it for gems.</summary>
    public required Node Btn1 { get; init; }
    public required Node Btn2 { get; init; }

    /// <summary>The player sails nevertheless.</summary>
    public bool IsContinue { get; private set; }

    public void Btn1Onclick() => Open(openType: 2);

    public void Btn2Onclick()
    {
        SoundMgr.Play("ButtonOn");
        if (Menu.CheckDiamondEnough(Price)) Open(openType: 1);
    }

    public void Continue()
    {
        SoundMgr.Play("ButtonOn");
        IsContinue = true;
        CloseWithoutSound();
    }

    /// <summary>The one that is nearest to being opened.</summary>
    internal static MyChest Choose(IEnumerable<MyChest> chests) =>
        chests.OrderByDescending(chest => chest.State).ThenBy(chest => chest.OpenTime).ThenByDescending(chest => chest.Mvp).First();

    protected override void OnCreated()
    {
        Menu.PCam.Active = true;
        _box = Choose(GameData.BattleChests.Values);
        Portrait.Fill(_box);
        Draw();
    }

    protected override void OnFrame()
    {
        Draw();
        base.OnFrame();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (!IsContinue) return;
        if (GameData.IsTraning)
        {
            GameData.IsReconnectBattle = false;
            World.Scenes.Load("loading");
        }
        else if (MenuMgr.Ins is { } menu) menu.Open<ChooseBattleModeMgr>();
    }

    void Draw()
    {
        Btn1.Active = _box.IsReady;
        Btn2.Active = !Btn1.Active;
        SetPrice(_box.Left);
    }

    void Open(int openType)
    {
        if (openType == 2) SoundMgr.Play("ButtonOn");
        CloseWithoutSound();
        Menu.OpenBox(_box.Idx, openType);
    }
}
