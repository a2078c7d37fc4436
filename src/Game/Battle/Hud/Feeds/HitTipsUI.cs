using static Engine.Place;

namespace Korvane;

/// <summary>The damage of a hit, popping up over the ship. A critical one bursts.</summary>
public sealed class HitTipsUI : Component
{
    Job? _pop;

    public required Text Damage { get; init; }
    public required Image Bg { get; init; }
    public required Group Look { get; init; }

    /// <summary>Hits since it was last hidden.</summary>
    public int GetNum { get; private set; }

    public static HitTipsUI Build()
    {
        var tips = new HitTipsUI { Damage = new Text(Lettering.Damage), Bg = new Image("Skin/Burst"), Look = new Group { TakesTouches = false } };
        var node = new Node("HitTips", Box(196, 116))
        {
            tips.Look,
            tips,
            new Node("Bg", Fill) { tips.Bg },
            new Node("Damage", Fill) { tips.Damage },
        };
        node.Active = false;
        return tips;
    }

    public void Show(int damage, Vector3 position, bool isCrit)
    {
        GetNum++;
        Damage.Content = LanguagesTool.Number(damage);
        Damage.FontSize = isCrit ? 56 : 40;
        Damage.Color = isCrit ? Palette.Gold : Palette.Parchment;
        Bg.Node.Active = isCrit;
        Node.Position = position;
        Node.Active = true;
        _pop?.Stop();
        _pop = Run(Pop(isCrit ? 1.6f : 1.4f));
    }

    public void Hide()
    {
        _pop?.Stop();
        GetNum = 0;
        Node.Active = false;
    }

    async Routine Pop(float peak)
    {
        Look.Alpha = 0;
        Node.Scale = 0.7f;
        await Wait.All(Node.ScaleTo(peak, 0.1f).Eased(Ease.Linear), Look.FadeTo(1, 0.1f).Eased(Ease.Linear));
        await Node.ScaleTo(1, 0.1f).Eased(Ease.Linear);
        await Wait.Seconds(0.2f);
        await Wait.All(Node.ScaleTo(0.58f, 0.1f).Eased(Ease.Linear), Look.FadeTo(0, 0.1f).Eased(Ease.Linear));
        Hide();
    }
}
