using static Engine.Place;

namespace Korvane;

/// <summary>Reports a player of the battle, once the player has confirmed it.</summary>
public sealed class ProsecutionDialog : BaseDialog
{
    RecordRow? _row;

    public required LanguageLabel Des { get; init; }

    /// <summary>The report is on its way.</summary>
    public required Node LoadingUI { get; init; }

    public void Init(RecordRow ui)
    {
        _row = ui;
        Des.UpdateParams(ui.Name.Content.Plain());
    }

    public void BtnOnclick()
    {
        if (LoadingUI.Active || Animationing || MainClient.Ins is not { } client) return;
        SoundMgr.Play("ButtonOn");
        Run(Report(client, _row!));
    }

    public void Close() => CloseAnim("ButtonOff");

    async Routine Report(MainClient client, RecordRow row)
    {
        LoadingUI.Active = true;
        await client.ReportPlayer(row.PlayerId, row.RoomId);
        GameData.Silence(row.PlayerId);
        LoadingUI.Active = false;
        if (row.Exists()) row.ProsecutionIcon.Active = false;
        CloseAnim();
    }

    [Template("Scenes/ProsecutionPanel")]
    static Node Build()
    {
        var dialog = new ProsecutionDialog
        {
            Des = new LanguageLabel { Value = "[[report_player]]" },
            LoadingUI = Widgets.Icon("Loading", Box(72, 72).On(TopRight).At(-36, -36), "clock"),
        };
        dialog.LoadingUI.Active = false;
        return Widgets.Dialog(dialog, Box(828, 360),
            new Node("Paper", Inset(24, 144, 24, 24)) { new Image("Skin/Card") },
            Widgets.Icon("Icon", Box(120, 120).On(TopLeft).At(54, -60), "report"),
            Widgets.Label("Des", Inset(204, 156, 60, 36), dialog.Des, Lettering.Body.At(30), Align.Left),
            Widgets.TextButton("Ok", Box(378, 96).On(Bottom).At(201, 24), "[[ok]]", Widgets.On(dialog.BtnOnclick), "Warn", size: 38),
            Widgets.TextButton("Cancel", Box(378, 96).On(Bottom).At(-201, 24), "[[cancel]]", Widgets.On(dialog.Close), size: 38),
            dialog.LoadingUI);
    }
}
