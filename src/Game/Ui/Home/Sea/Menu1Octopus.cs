namespace Korvane;

/// <summary>The sea monster that the server announces. Who drives it away gets a reward.</summary>
public sealed class Menu1Octopus : Component, ISeaFoe
{
    const float Surfacing = 2.5f, Sinking = 5, Depth = 62, Reach = 0.14f, Pace = 1.1f;

    /// <summary>Over its head, where its reward is seen first.</summary>
    static readonly Vector3 _over = new(0, 12, 0);

    readonly Body _body = new("Scenery/SeaMonster") { Floats = false };
    readonly Node _foam = new("Foam") { new Effect("Particles/Splash") { Size = 4 } };

    int _hp;

    public bool Die { get; private set; }

    public static Node Build() => new("ZhangYu") { new Menu1Octopus() };

    public Vector3 RandomSpot() => new(GameRandom.Range(-14f, 14), GameRandom.Range(10f, 38), GameRandom.Range(-6f, 12));

    public void BeShoot(int damage)
    {
        if (Die) return;
        _hp -= damage;
        if (_hp > 0) return;
        Die = true;
        var sea = Menu1Mgr.Ins!;
        sea.Enemys.Remove(this);
        sea.FlyPickFx(Node.Position);
        Play(Sink());
        if (MainSceneMgr.Ins is not { } home) return;
        var seen = sea.Camera.ToScreen(Node.Position + _over);
        home.OctopusPos.Position = new(seen.X, seen.Y, 0);
        MenuMgr.Ins!.Play(GetKillOctopusRewards());
    }

    /// <summary>It flies from where the monster was, if the home panel is still there.</summary>
    static async Routine GetKillOctopusRewards()
    {
        var a = await MainClient.Ins!.GetKillSeaMonsterRewards();
        var menu = MenuMgr.Ins!;
        if (a.Reward == null) return;
        if (MainSceneMgr.Ins is { Node.IsShown: true } home && menu.Frames.Count == 0) menu.Fly(Prize.Of(a.Reward), home.OctopusPos, toC: true);
        else menu.ShowPurses(isChange: true);
    }

    protected override void OnCreated()
    {
        _hp = Math.Max(1, (int)(Config.on_hook_config.Row.MonstersLife[1] * Menu1Mgr.Ins!.Firepower));
        Node.Add(new Node("Body") { _body });
        Node.Add(_foam);
    }

    protected override void OnShown()
    {
        if (Die) return;
        Menu1Mgr.Ins!.Enemys.Add(this);
        _ = Dive(-Depth, 0, Surfacing);
    }

    protected override void OnHidden() => Menu1Mgr.Ins?.Enemys.Remove(this);

    /// <summary>Every arm has a mind of its own.</summary>
    protected override void OnFrame()
    {
        foreach (var (i, bone) in _body.Skeleton.Bones.Index())
        {
            if (!bone.Name.StartsWith("arm")) continue;
            float phase = (float)Time.Now * Pace + i * 1.7f;
            _body.Parts[i].LocalRotation = bone.Turn * Quaternion.CreateFromYawPitchRoll(0, Reach * MathF.Sin(phase), Reach * MathF.Cos(phase * 0.7f));
        }
    }

    Tween Dive(float from, float to, float seconds) => _body.Node.Animate(seconds, () => t => _body.Node.Y = float.Lerp(from, to, t));

    async Routine Sink()
    {
        _foam.Get<Effect>().Play();
        await Dive(0, -Depth, Sinking).Eased(t => t * t);
        Node.Destroy();
    }
}
