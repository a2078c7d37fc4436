namespace Korvane;

/// <summary>A coating, and how long it lasts or will still last.</summary>
public sealed class ShipCoatingItemUI(int coating) : Component
{
    static readonly Color _running = Palette.Confirm.Lighter(0.4f);

    MyShip? _ship;
    bool _isChosen, _wasRunning;

    public int Coating { get; } = coating;
    public required Image Bg { get; init; }
    public required Node Light { get; init; }
    public required Text Name { get; init; }
    public required LanguageLabel TimeText { get; init; }

    public void Draw(MyShip ship, bool isChosen)
    {
        (_ship, _isChosen) = (ship, isChosen);
        Bg.Mark(isChosen);
        Light.Active = isChosen;
        ShowTime();
    }

    protected override void OnFrame()
    {
        if (_ship != null && _wasRunning) ShowTime();
    }

    void ShowTime()
    {
        _wasRunning = _ship!.CoatingId == Coating && _ship.CoatingOverTime > GameData.Now;
        TimeText.Get<Text>().Color = _isChosen ? Palette.Wood : _wasRunning ? _running : Palette.ParchmentShade;
        if (_wasRunning) TimeText.Value = GameData.GetRemainingTime(GameData.GetNowTimeSpanSec(_ship.CoatingOverTime));
        else
        {
            TimeText.Value = "[[coating_time]]";
            TimeText.UpdateParams($"{Config.coating.Of(Coating).Dur / 3600}");
        }
    }
}
