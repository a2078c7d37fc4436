namespace Korvane;

/// <summary>The chest on the stage: it comes down with its whole weight, springs open, and jumps whenever it gives something out.</summary>
sealed class WonChest : Component
{
    const float Height = 9, OpenLid = 105, FlungLid = 128;

    float _lid;

    Body Body => Get<Body>();

    /// <summary>It only stands there.</summary>
    public bool IsForSale { get; init; }

    protected override void OnStarted()
    {
        Body.IsPosed = true;        // at rest it is open, and shines
        if (IsForSale) Shut();
    }

    void Shut()
    {
        Set(lid: 0);
        Show("treasure", false);
        Show("Rays", false);        // the light is painted behind it
    }

    public async Routine Land()
    {
        Shut();
        Node.Y = Height;
        await Node.Animate(0.34f, () => t => Node.Y = Height * (1 - t)).Eased(t => t * t);
        SoundMgr.Play("LandBox");
        await Squash(0.3f, 0.07f);
        await Squash(-0.12f, 0.1f);
        await Squash(0, 0.1f);
    }

    /// <summary>Crouches, leaps, and lets the lid fly.</summary>
    public async Routine Give()
    {
        await Squash(0.2f, 0.07f);
        Show("treasure", true);
        await Wait.All(Swing(FlungLid, 0.12f), Leap());
        await Wait.All(Swing(OpenLid, 0.16f), Squash(0, 0.16f));
    }

    async Routine Leap()
    {
        await Squash(-0.2f, 0.08f);
        await Squash(0.08f, 0.1f);
    }

    async Routine Swing(float to, float seconds) => await Node.Animate(seconds, () =>
    {
        float from = _lid;
        return t => Set(float.Lerp(from, to, t));
    });

    /// <param name="share">How much lower it is, and so much wider.</param>
    async Routine Squash(float share, float seconds) => await Node.ScaleTo(new Vector3(1 + share * 0.6f, 1 - share, 1 + share * 0.6f), seconds);

    void Set(float lid)
    {
        _lid = lid;
        if (Body.Part("lid") is { } hinge) hinge.LocalRotation = Pitched(lid);
        if (Body.Part("treasure") is { } heap) heap.LocalRotation = Pitched(180 * (1 - Math.Min(1, lid / OpenLid)));
    }

    void Show(string part, bool isShown)
    {
        if (Body.Part(part) is { } node) node.Active = isShown;
    }

    static Quaternion Pitched(float degrees) => Quaternion.CreateFromAxisAngle(Vector3.UnitX, float.DegreesToRadians(degrees));
}
