/*
 * Runs a race between a found connection and a timer. InitModal starts the timer, and OnCreated
 * listens for the connection; whichever comes first closes the dialog, and the timer also asks for
 * the connection error dialog.
 */
namespace Zavo;

/// <summary>Says that the connection is being found again. When that takes too long, a dialog offers another try.</summary>
public sealed class ReconnectionModal : BaseModalUI
{
    private const float waitTimeBeforeGamestoppage = 4;
    /// <summary>
    /// InitModal writes this after ModalController.Open has set the overlay order of 1000, so 100
    /// replaces it until the controller orders the stack again.
    /// </summary>
    private const int SortingOrder = 100;

    private readonly Text message;
    private Routine? wait;

    private ReconnectionModal(Text message) => this.message = message;

    public static Widget Create()
    {
        var page = new Widget
        {
            Content =
            [
                new Panel(Look.Raised)
                {
                    Name = "LoadingPanel", Floats = true, Anchor = Anchor.Centre, Padding = (48, 36),
                    Content =
                    [
                        new Row
                        {
                            Gap = 24, ContentAnchor = Anchor.MiddleLeft,
                            Content = [new Spinner(), new Text("", Look.BodyStrong) { Name = "Text" }.As(out Text message)],
                        },
                    ],
                },
            ],
        };
        // The tree is built before the component, so the text is caught in a local and passed to
        // the constructor.
        page.Add(new ReconnectionModal(message) { ModalID = UIConstants.Modal.Reconnection, CanClick = false });
        return page;
    }

    public override void InitModal(BaseModalEvent opts)
    {
        ((Widget)Object).Order = SortingOrder;
        message.Value = Translation.GetText("zavo-reconnect");
        wait = StartRoutine(GiveUpLater());
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Hear<InternetConnectionFound>(ConnectionFound);
    }

    private void ConnectionFound(InternetConnectionFound _)
    {
        // A connection found after 3 seconds must stop the timer, or the error dialog could still
        // be asked for at 4. wait is null if InitModal hasn't run yet.
        wait?.Stop();
        CloseAndDeleteModal();
    }

    private IEnumerable<Wait> GiveUpLater()
    {
        yield return Wait.RealSeconds(waitTimeBeforeGamestoppage);
        // Emitted while this dialog is still open, so one opened by a listener during the call
        // joins a stack that isn't empty.
        Events.Emit(new ConnectionErrorModalOpts());
        CloseAndDeleteModal();
    }

    /// <summary>
    /// Passing the object rather than its ID means that ReleaseModal takes off just this dialog,
    /// and leaves the stack alone if it's no longer on the panel.
    /// </summary>
    private void CloseAndDeleteModal() => ModalController.Instance.ReleaseModal(Object);
}
