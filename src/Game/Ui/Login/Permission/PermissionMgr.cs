using static Engine.Place;

namespace Korvane;

/// <summary>
/// Asks the player for leave to write his data folder until it can be written, or until he gives up; then ends the program that
/// asks. It runs before the game, which could keep nothing.
/// </summary>
public sealed class PermissionMgr : Component
{
    readonly PermissionTexts _texts = PermissionTexts.In(Device.Language);

    public required DataFolder Folder { get; init; }

    public static Node Make(DataFolder folder) => new("Permission")
    {
        new Node("Canvas")
        {
            new Canvas(),
            new PermissionMgr { Folder = folder },
            new Node("Sea", Fill) { new Image { Color = Palette.OwnSail.Darker(0.35f) } },
        },
    };

    protected override void OnStarted() => Run(Ask());

    async Routine Ask()
    {
        if (Folder.Check() != DataFolder.Access.Full) await Show(_texts.FirstTitle, _texts.FirstMessage, _texts.Continue);
        while (Folder.Request() is not DataFolder.Access.Granted and var access)
        {
            bool goesOn = access switch
            {
                DataFolder.Access.Forbidden => await Show(_texts.LaterTitle, _texts.SettingMessage, _texts.Setting, _texts.Quit),
                DataFolder.Access.Full => await Show("Korvane", Say("unsaved_tip"), Say("try_again"), Say("leave_game")),
                _ => await Show(_texts.LaterTitle, _texts.AskMessage, _texts.AskAgain, _texts.Quit),
            };
            if (!goesOn) break;
            if (access == DataFolder.Access.Forbidden) App.Open(Folder.Nearest);
        }
        App.Ins!.Quit();
    }

    static string Say(string key) => LanguagesTool.GetString(key);

    async Routine<bool> Show(string title, string message, string confirm, string? cancel = null)
    {
        var alert = AlertDialog.Make(_texts.Language, title, message, confirm, cancel);
        Node.Add(alert.Node);
        await Wait.Until(() => alert.Answer != null);
        alert.CloseAnim();
        await Wait.Until(() => !alert.Exists());
        return alert.Answer!.Value;
    }

    /// <summary>A folder that can never be: a file is in its place.</summary>
    [Template("Stages/Permission")]
    static Node Stage() => Make(new DataFolder(Path.Combine(typeof(PermissionMgr).Assembly.Location, "data")));
}
