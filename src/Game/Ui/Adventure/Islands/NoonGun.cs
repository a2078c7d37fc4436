namespace Korvane;

/// <summary>The old gun of the fort: smoke, a ball in a high arc, a splash, and the same again.</summary>
sealed class NoonGun : Component
{
    const float Flight = 1.1f, Height = 26, Rest = 2;

    readonly Node _ball = new("Ball") { new Body("Cannons/Shell") };
    readonly Effect _smoke = new("Particles/MuzzleSmoke") { Size = 2 }, _splash = new("Particles/Splash") { Size = 2 };

    public required Vector3 Muzzle { get; init; }
    public required Vector3 Goal { get; init; }

    protected override void OnCreated()
    {
        Node smoke = new("Smoke") { _smoke }, splash = new("Splash") { _splash };
        (smoke.LocalPosition, splash.LocalPosition, _ball.Scale) = (Muzzle, Goal, 3);
        Node.Add(smoke);
        Node.Add(splash);
        Node.Add(_ball);
        smoke.Heading = Angles.Heading(Goal - Muzzle);
    }

    protected override void OnShown() => Run(Fire());

    async Routine Fire()
    {
        _splash.Stop();
        while (true)
        {
            _smoke.Play();
            _ball.Active = true;
            await _ball.Animate(Flight, () => t => _ball.LocalPosition = Vector3.Lerp(Muzzle, Goal, t) + new Vector3(0, Height * 4 * t * (1 - t), 0)).Eased(Ease.Linear);
            _ball.Active = false;
            _splash.Play();
            await Wait.Seconds(Rest);
        }
    }
}
