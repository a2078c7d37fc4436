namespace Korvane.Tests;

/// <summary>The wait for a battle into which a room of friends goes together.</summary>
public sealed class TeamWaitTests : IDisposable
{
    readonly Sailor _sailor = new(settings => settings.BattleSeconds = 20);
    readonly Room _room = new();

    public void Dispose() => _sailor.Dispose();

    [Fact]
    public void Friends_go_into_battle_together()
    {
        var wait = Start();
        Assert.True(wait.CancelBtn.IsShown);
        _sailor.Until(() => PVPMgr.Ins.Exists() && GameData.RoomID != 0);
        Assert.False(_room.IsCancelled);
    }

    [Fact]
    public void The_host_calls_it_off()
    {
        var wait = Start();
        wait.Cancel();
        _sailor.Until(() => !wait.Exists());
        _sailor.Run(10);
        Assert.True(_room.IsCancelled);
        Assert.Equal("menu1", _sailor.World.Scenes.Name);
    }

    WaitBattleBeginMgr Start()
    {
        _sailor.Login();
        _sailor.Run(3);
        MenuMgr.Ins!.OtherLayer.Add(new Node("TeamBattlePanel", Place.Fill) { _room });
        _sailor.Do(_room.Begin());
        _sailor.Until(() => _room.Id != 0);
        GameData.SetBattleKind();
        var wait = MenuMgr.Ins.Show<WaitBattleBeginMgr>();
        wait.Init(_room.Id);
        _sailor.Run(1);
        return wait;
    }

    sealed class Room : Component, ITeamRoom
    {
        public long Id { get; private set; }
        public bool IsCancelled { get; private set; }

        bool ITeamRoom.IsHost => true;

        void ITeamRoom.CancelBattle() => IsCancelled = true;

        public async Routine Begin()
        {
            long id = (await MainClient.Ins!.CreateTeamBattle()).RoomId;
            await MainClient.Ins!.StartTeamBattle(id);
            Id = id;
        }
    }
}
