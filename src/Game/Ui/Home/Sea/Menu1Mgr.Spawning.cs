namespace Korvane;

/// <summary>What appears ahead: one enemy at a time, and things that drift.</summary>
public sealed partial class Menu1Mgr
{
    const int Hour = 3600;

    /// <summary>Degrees ahead where things drift, on the near side of the way: the fleet brings them into the picture.</summary>
    const float Unseen = 30;

    static readonly string[] _props = ["Scenery/DriftingCrate", "Scenery/DriftingBarrel", "Scenery/DriftingChest"];

    bool _nextZhangYu;

    static Config.on_hook_config.Types.Record Rules => Config.on_hook_config.Row;

    /// <summary>The server announces it until it is sunk: while it is there, that means no second one.</summary>
    void AwaitMonster() => _nextZhangYu = !Enemys.Exists(foe => foe is Menu1Octopus);

    async Routine SpawnEnemies()
    {
        float pause = Rules.MonstersInterval * 0.5f;
        while (true)
        {
            await Wait.Until(() => Enemys.Count == 0);
            await Wait.Seconds(pause);
            await Wait.Until(() => !_nextZhangYu || Guide4MainMgr.Ins == null);      // what a sight, and a guide would hide it
            Spawn(_nextZhangYu);
            await Wait.Seconds(pause);
        }
    }

    /// <summary>The monster comes when the server has announced it; else any ship there is.</summary>
    public void Spawn(bool isMonster)
    {
        if (isMonster) _nextZhangYu = false;
        var foe = isMonster ? Menu1Octopus.Build() : Menu1EAI.Build(GameRandom.Range(1, Config.ships.All.Count + 1));
        var place = GameRandom.Of(FrontPos.Children);
        (foe.Position, foe.Rotation) = (place.Position, place.Rotation * foe.LocalRotation);
        Adrift.Add(foe);
    }

    async Routine SpawnProps()
    {
        while (true)
        {
            await Wait.Seconds(Hour / Frequency());
            var prop = Menu1Prop.Build(_props[Draw(Rules.DriftersRate)]);
            prop.Position = Center.ToWorld(HomeSea.On(Unseen, HomeSea.Way + GameRandom.Range(14f, 28)));
            prop.Heading = GameRandom.Range(0f, 360);
            Adrift.Add(prop);
        }
    }

    /// <summary>So many an hour; fewer the longer the player is here.</summary>
    static float Frequency()
    {
        int hour = GameData.MyPlayerInfo is { } me ? (int)(GameData.Now - me.OnlineHookTime).TotalSeconds / Hour + 1 : 1;
        return (Config.on_hook.Find(hour) ?? Config.on_hook.All[0]).EventFrequency;
    }

    /// <summary>The first rate takes no part.</summary>
    static int Draw(IReadOnlyList<float> rates)
    {
        int dice = GameRandom.Range(0, 100);
        for (int i = 1; i < rates.Count; i++)
            if ((dice -= (int)(rates[i] * 100)) < 0) return i - 1;
        return 0;
    }
}
