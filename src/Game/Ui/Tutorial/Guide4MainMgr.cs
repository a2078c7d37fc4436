namespace Korvane;

/// <summary>Leads the player through something new in the menu, from one button to the next.</summary>
public sealed class Guide4MainMgr : Component, ISingle<Guide4MainMgr>
{
    int _step = 1;

    public static Guide4MainMgr? Ins => ISingle<Guide4MainMgr>.Ins;

    /// <summary>The ship or captain that it is about.</summary>
    public int ShipId { get; set; }
    public int CaptainId { get; set; }

    /// <summary>What it points at after its first target.</summary>
    public Node? TempTarget { get; set; }

    /// <summary>Its number in the table of guides.</summary>
    public int Type { get; private set; }

    public Node? Target { get; private set; }

    /// <summary>The guide and its step in one number: 1502 is the second step of guide 15.</summary>
    public int GetStep() => Type * 100 + _step;

    public void Begin(int type, Node? target) => (Type, Target, _step) = (type, target, 1);

    public void NextStep(Node? target, int steps) => (Target, _step) = (target, _step + steps);

    /// <summary>The player has done what it teaches: the server is told, and it ends.</summary>
    public void SendOverToServer() => Play(MenuMgr.Ins!.Busy(GuideOver()));

    /// <summary>The guide that stands at this step, if there is one.</summary>
    public static Guide4MainMgr? At(int step) => GameData.IsGuide && Ins is { } guide && guide.GetStep() == step ? guide : null;

    /// <summary>Goes one step on if a guide stands at this one.</summary>
    public static void StepOn(int step, Node? target) => At(step)?.NextStep(target, 1);

    async Routine GuideOver()
    {
        await MainClient.Ins!.CompleteGuide(Type);
        Node.Destroy();
    }
}
