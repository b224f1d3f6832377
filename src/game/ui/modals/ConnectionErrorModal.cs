/*
 * Shows the lost-connection dialog and lets the player try again. Create builds the page, and
 * OnCreated sets the texts and ties the button to CheckConnection, which starts the LookForServer
 * routine. That routine asks InternetHandler to look, waits briefly, then either closes the dialog
 * or shows a toast and brings the message back for another try.
 */
namespace Zavo;

/// <summary>The connection did not come back by itself; each press of its button looks again.</summary>
public sealed class ConnectionErrorModal : BaseModalUI
{
    /// <summary>
    /// The longest wait for an answer after one press.
    /// </summary>
    private const float PatienceSeconds = 1;

    private readonly Text messageText;
    private readonly Widget loadingspinner;
    private readonly Button retryBtn;

    /// <summary>
    /// The As calls store the inner widgets in the readonly fields while the tree is being built,
    /// so the fields are set once the constructor ends.
    /// </summary>
    private ConnectionErrorModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(760, hasCloseButton: false)
            {
                Content =
                [
                    new Widget
                    {
                        Name = "Content", MinHeight = 96,
                        Content =
                        [
                            new Text("", Look.Body with { Colour = Look.Quiet })
                            {
                                Name = "ContentText", MaxLines = 4,
                            }.As(out messageText),
                            new Spinner(72) { Name = "LoadSpinnerModal" }.As(out loadingspinner).Hidden(),
                        ],
                    },
                    new Row
                    {
                        Name = "Buttons",
                        Content =
                        [
                            new QuonButton(" ", ButtonKind.Main)
                            {
                                Name = "RetryBtn", Grow = 1, IsFirstFocus = true,
                            }.As(out retryBtn),
                        ],
                    },
                ],
            },
        ],
    };

    public static Widget Create() => new ConnectionErrorModal(out Widget page)
    {
        ModalID = UIConstants.Modal.ConnectionError, CanClick = false, HasCloseBtn = false,
    }.On(page);

    public void CheckConnection()
    {
        // Ends a look that is still running, so quick presses don't leave two routines that both
        // close the dialog or show the toast.
        StopAllRoutines();
        StartRoutine(LookForServer());
    }

    public void ToggleLoadingUI(bool enabled)
    {
        // Spinner and message share one place, so exactly one of them is switched on.
        loadingspinner.SetActive(enabled);
        messageText.SetActive(!enabled);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalTitle(Translation.GetText("qev-no-internet"));
        retryBtn.Text = Translation.GetText("qev-retry");
        messageText.Value = Translation.GetText("qev-connection-error");
        retryBtn.Clicked = CheckConnection;
    }

    private IEnumerable<Wait> LookForServer()
    {
        InternetHandler connection = ZavoController.Instance.InternetHandler;
        ToggleLoadingUI(true);
        // Starts the look before the wait; the result is read from isInternetAvailable.
        connection.LookNow();
        double patience = Clock.RealTime + PatienceSeconds;
        // Ends as soon as the connection is there, or after the patience has run out, so the state
        // is checked again below.
        yield return Wait.Until(() => connection.isInternetAvailable || Clock.RealTime >= patience);
        if (connection.isInternetAvailable)
        {
            CloseModalSafely();
            yield break;
        }
        UIController.Instance.ShowToast(Translation.GetText("qev-no-internet"));
        ToggleLoadingUI(false);
    }
}
