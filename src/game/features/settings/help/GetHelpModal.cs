namespace Zavo;

/// <summary>The help centre, which is the game's own unless an address is set, and the support's chat.</summary>
public sealed class GetHelpModal : BaseModalUI
{
    private const string HelpCentreSetting = "helpCentre";

    private readonly HelpDesk helpDesk = new();

    public static Widget Create()
    {
        var modal = new GetHelpModal { ModalID = UIConstants.Modal.GetHelp };
        return modal.On(new Widget
        {
            Content =
            [
                new ModalFrame(880)
                {
                    Content =
                    [
                        Way("FAQButton", "help-centre", Icons.Information, OpenHelpCentre),
                        Way("SupportBotButton", "help-support", Icons.Chat, modal.ShowSupport),
                    ],
                },
            ],
        });
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalTitle(Translation.GetText("zavo-gethelp"));
    }

    private static Tile Way(string name, string key, Shape icon, Action clicked) =>
        new(Translation.GetText(key), Translation.GetText(key + "-words"), icon, Look.Information, clicked) { Name = name };

    public override void InitModal(BaseModalEvent opts) => _ = helpDesk.Initialise();

    private static void OpenHelpCentre()
    {
        if (WebPage.Open(Settings.GetText(HelpCentreSetting)))
            return;
        Dialog page = null!;
        page = new Dialog(Translation.GetText("help-centre"), width: 1_200)
        {
            Name = "HelpCentre",
            Body =
            [
                new ScrollView
                {
                    // The scroll bar lies over the right edge.
                    Height = 680,
                    Scrolled = new Column { Gap = 32, Padding = (0, 0, 24, 0), Content = [.. HelpDesk.Topics.Select(Topic)] },
                },
            ],
            Buttons =
                [new Button(Translation.GetText("close"), ButtonKind.Main, clicked: () => page.Close()) { Name = "ClosePage" }],
        };
        UIController.Instance.OverlayCanvas.AddChild(page);
    }

    private static Column Topic(string topic) => new()
    {
        Gap = 4,
        Content =
        [
            new Text(Translation.GetText($"help-{topic}"), Look.BodyStrong),
            new Text(HelpDesk.AnswerOn(topic), Look.Body with { Colour = Look.Quiet }) { MaxLines = 6 },
        ],
    };

    private void ShowSupport() =>
        UIController.Instance.OverlayCanvas.AddChild(new SupportChat(helpDesk) { Closed = CloseModalSafely });
}
