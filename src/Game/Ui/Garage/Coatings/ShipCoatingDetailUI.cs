namespace Korvane;

/// <summary>The chosen coating on a sheet of paper: what it does, for how long, and its price.</summary>
public sealed class ShipCoatingDetailUI : Component
{
    int _shipId, _coating;

    public required LanguageLabel Name { get; init; }
    public required Text Strength { get; init; }
    public required Text Speed { get; init; }
    public required LanguageLabel TimeText { get; init; }

    public required Text Cost { get; init; }
    public required Button UseBtn { get; init; }

    /// <summary>While a coating is fresh: a new one takes its place.</summary>
    public required Node ContinueText { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    Config.coating.Types.Record Row => Config.coating.Of(_coating);

    /// <summary>The coating that she wears, or 0.</summary>
    int Running => GameData.AllShips[_shipId] is var ship && ship.CoatingOverTime > GameData.Now ? ship.CoatingId : 0;

    public void Draw(int shipId, int coating)
    {
        (_shipId, _coating) = (shipId, coating);
        Name.Value = $"[[coating_name{coating}]]";
        Show(Strength, Row.AddAttrRate, "coating_effect1");
        Show(Speed, Row.AddSpeed, "coating_effect2");
        TimeText.UpdateParams($"{Row.Dur / 3600}");
        Cost.Content = LanguagesTool.Number(Row.Price);
        ContinueText.Active = Running > 0;
        UseBtn.Enable(GameData.AllShips[shipId].Builded, "[[garage_build_first]]");
    }

    public void Use()
    {
        if (!Menu.CheckDiamondEnough(Row.Price))
        {
            SoundMgr.Play("ErrorSound");
            return;
        }
        SoundMgr.Play("ButtonOn");
        if (Running == _coating) AskForMore();
        else Run(IUse());
    }

    public void ShowRules()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Show<RulesMgr>().Init("[[coating_attr_add_des]]");
    }

    static void Show(Text text, float value, string key)
    {
        text.Node.Parent!.Active = value > 0;
        text.Content = LanguagesTool.ConvertKey(key, LanguagesTool.Number(value));
    }

    void AskForMore()
    {
        var prompt = Menu.ShowPromptDialog("[[coating_continue_tips]]", 2);
        prompt.SetBtn1ClickedEvent(() =>
        {
            SoundMgr.Play("ButtonOn");
            Run(IUse());
        });
    }

    async Routine IUse()
    {
        bool isDone = await Menu.Busy(MainClient.Ins!.UseCoating(_coating, _shipId));
        Menu.ShowTips(isDone ? "[[coating_success]]" : "[[refused]]");
    }
}
