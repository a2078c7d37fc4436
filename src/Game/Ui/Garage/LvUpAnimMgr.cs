using static Engine.Place;

namespace Korvane;

/// <summary>A new level lands with a flash, and is gone again.</summary>
public sealed class LvUpAnimMgr : Component
{
    const float Hold = 0.7f;

    public required LanguageLabel Text { get; init; }
    public required Node Flash { get; init; }
    public Action? EndCallback { get; private set; }

    /// <param name="newLv">0 shows no level: a grade was gained.</param>
    public void NewLv(int newLv, Action? cb)
    {
        EndCallback = cb;
        Text.Node.Active = newLv > 0;
        Text.Value = $"[[lv]]{newLv}";
    }

    public void End()
    {
        EndCallback?.Invoke();
        Node.Destroy();
    }

    protected override void OnStarted()
    {
        SoundMgr.Play("ShipLvUp");
        Play(Present());
    }

    async Routine Present()
    {
        var group = Get<Group>();
        float size = Node.Scale;
        (group.Alpha, Node.Scale) = (0, size * 2);
        _ = Flash.ScaleTo(1.6f, 0.6f);
        _ = Flash.Get<Image>().FadeTo(0, 0.6f).After(0.3f);
        await Wait.All(group.FadeTo(1, 0.15f), Node.ScaleTo(size * 0.92f, 0.2f));
        await Node.ScaleTo(size, 0.12f);
        await Wait.Seconds(Hold);
        await group.FadeTo(0, 0.2f);
        End();
    }

    [Template("Scenes/LvUpAnimPanel")]
    static Node Build()
    {
        var banner = new LvUpAnimMgr { Text = new LanguageLabel(), Flash = Widgets.Picture("Flash", Box(560, 560), "Skin/Halo") };
        return new Node("LvUpAnimPanel", Box(420, 300))
        {
            banner, new Group { TakesTouches = false }, banner.Flash,
            Widgets.Icon("Arrow", Box(220, 220).At(0, 50), "upgrade"),
            Widgets.Label("Text", Box(400, 110).At(0, -95), banner.Text, Lettering.Heading.At(84)),
        };
    }
}
