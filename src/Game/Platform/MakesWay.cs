namespace Korvane;

/// <summary>Makes way while a picture is taken that the player shares.</summary>
public abstract class MakesWay : Component
{
    protected abstract void MakeWay();
    protected abstract void Return();

    protected override void OnCreated()
    {
        ShareMediator.OnShareBegin += MakeWay;
        ShareMediator.OnShareEnd += Return;
    }

    protected override void OnDestroyed()
    {
        ShareMediator.OnShareBegin -= MakeWay;
        ShareMediator.OnShareEnd -= Return;
    }
}
