namespace Korvane;

/// <summary>Comes down to the best ship whenever the podium appears.</summary>
public sealed class PodiumCamera : Component
{
    const float Seconds = 2.2f;

    static readonly Vector3 _from = new(-90, 84, 230), _to = new(10, 36, 162), _best = new(0, 41, -30);

    protected override void OnShown() => Run(MVPAnim());

    async Routine MVPAnim()
    {
        for (float time = 0; ; time += Time.Delta)
        {
            float share = Math.Min(1, time / Seconds), eased = 1 - MathF.Pow(1 - share, 3);
            Node.LocalPosition = Vector3.Lerp(_from, _to, eased);
            Node.LookAt(Node.Parent!.ToWorld(_best));
            if (share == 1) return;
            await Wait.Frame;
        }
    }
}
