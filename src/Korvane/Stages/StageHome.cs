using Google.Protobuf;

namespace Korvane;

/// <summary>Servers in memory behind a live stage. Whoever the stage is about has an account there with all that he owns.</summary>
sealed class StageHome : IDisposable
{
    readonly SharedClock _clock = new(DateTimeOffset.UtcNow);
    readonly LocalServers _servers;

    public StageHome()
    {
        _servers = LocalServers.Start(Settings.Run, inMemory: true, _clock);
        GameConfig.UseServers("127.0.0.1", _servers.Ports);
    }

    public void Join(World world)
    {
        world.Time.Wall = _clock;
        world.Root.Add(new Node("Servers") { new Mover(this) });
        Stage.Join = SignIn;
    }

    public void Dispose()
    {
        Stage.Join = null;
        _servers.Dispose();
    }

    /// <summary>A stage that is loaded again meets the account as it is by then.</summary>
    async Routine SignIn()
    {
        var client = MainClient.Ins!;
        bool hasClan = GameData.MyPlayerInfo!.ClanTag != "";
        GameData.MyPlayerInfo!.Id = _servers.Admit(Device.Id, Player(GameData.MyPlayerInfo), GameData.AllShips.Values.Select(Ship), GameData.AllCaptains.Values.Select(Captain), GameData.CrewList.Values);
        if (!client.Connected) await client.Connect();
        if (client.Connected) await client.SignIn();
        if (!hasClan || !client.Connected) return;
        GameData.MyPlayerInfo!.ClanTag = "";
        await client.QuickJoinClan();
    }

    static Msg.Player Player(MyPlayer me)
    {
        var player = Like<Msg.Player>(me);
        (player.NewFightCnt, player.ClanTag, player.CurAdventure) = (me.TranningProgress, "", GameData.CurAdventure?.Clone());       // his clan isn't there; another one takes him in
        (player.CrewOpenState, player.ExpPackageNums) = (string.Join(',', me.CrewOpenState), string.Join(',', GameData.ExpPackageNums));
        player.CrewForms.AddRange(GameData.CrewFormList.Select(form => form.Clone()));
        return player;
    }

    static Msg.Ship Ship(MyShip mine)
    {
        var ship = Like<Msg.Ship>(mine);
        (ship.NowCaptain, ship.HornsPices) = (mine.CaptainId, mine.RamPices);
        (ship.ArmorActive, ship.CannonActive, ship.TorpedoActive, ship.HornsActive) = (mine.ArmorActived, mine.CannonActived, mine.TorpedoActived, mine.RamActived);
        return ship;
    }

    static Msg.Captain Captain(MyCaptain mine)
    {
        var captain = Like<Msg.Captain>(mine);
        captain.Onwed = mine.Owned;
        return captain;
    }

    /// <summary>Takes over what has the same name and kind in both.</summary>
    static T Like<T>(object record) where T : IMessage, new()
    {
        var message = new T();
        foreach (var field in message.Descriptor.Fields.InDeclarationOrder().Where(field => !field.IsRepeated))
        {
            var mine = record.GetType().GetProperty(field.PropertyName);
            var theirs = typeof(T).GetProperty(field.PropertyName)!;
            if (mine?.PropertyType == theirs.PropertyType) theirs.SetValue(message, mine.GetValue(record));
        }
        return message;
    }

    sealed class Mover(StageHome home) : Component
    {
        protected override void OnFrame()
        {
            home._clock.Advance(Time.RealDelta);
            home._servers.Advance(Time.RealDelta);
        }
    }
}
