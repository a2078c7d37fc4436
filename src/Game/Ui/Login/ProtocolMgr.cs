using static Engine.Place;

namespace Korvane;

/// <summary>The terms, which each player accepts once on a device.</summary>
public sealed class ProtocolMgr : BaseDialog
{
    LoginMgr _login = null!;

    public void Init(LoginMgr mgr) => _login = mgr;

    public void Continue()
    {
        SoundMgr.Play("ButtonOn");
        GameData.SaveUserProtocolState();
        Node.Destroy();
        _login.ToNextScene();
    }

    protected override void OnCreated() => CanClose = false;

    [Template("Scenes/Protocol")]
    static Node Build()
    {
        var dialog = new ProtocolMgr();
        return Widgets.Dialog(dialog, Box(900, 480),
            new Node("Paper", Inset(24, 144, 24, 24)) { new Image("Skin/Card") },
            Widgets.Icon("Icon", Box(120, 120).On(TopLeft).At(54, -60), "pencil"),
            Widgets.Words("Text", Area(204, 60, 636, 84, TopLeft), "[[terms_tips]]", Lettering.Body.At(30), Align.Left),
            Link("Btn1", Box(720, 60).On(Top).At(0, -168), "[[terms_of_service]]", () => dialog.Show(Settings.Run.TermsUrl, "[[terms_text]]")),
            Link("Btn2", Box(720, 60).On(Top).At(0, -240), "[[privacy_of_policy]]", () => dialog.Show(Settings.Run.PrivacyUrl, "[[privacy_text]]")),
            Widgets.TextButton("Accept", Box(378, 96).On(Bottom).At(0, 24), "[[accept]]", Widgets.On(dialog.Continue), "Action", size: 38));
    }

    /// <summary>Opens the publisher's page; one who has none says it here.</summary>
    void Show(string page, string text)
    {
        if (page != "") App.OpenUrl(page);
        else _login.ShowText(text);
    }

    /// <summary>Underlined words that open a page.</summary>
    static Node Link(string name, Place place, string text, Action open)
    {
        var link = new Link { Text = new Text(Lettering.Body.At(32)) { Color = Palette.OwnSail }, Line = new Node("Image", Box(0, 3).On(Bottom)) };
        link.Line.Add(new Image { Color = Palette.OwnSail });
        return new Node(name, place)
        {
            link,
            Widgets.On(() =>
            {
                SoundMgr.Play("ButtonOn");
                open();
            }),
            new Node("Text", Fill) { link.Text, new LanguageLabel { Value = text } },
            link.Line,
        };
    }
}
