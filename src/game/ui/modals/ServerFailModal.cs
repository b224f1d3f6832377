/*
 * Shows the message of a failed server call and lets the player repeat it. Create builds the page,
 * OnCreated sets the fixed words, and InitModal adds what belongs to the request: its message and
 * the retry to run. The button has no action of its own until InitModal has run.
 */
namespace Zavo;

/// <summary>Something that was asked of the server has failed and can be asked again.</summary>
public sealed class ServerFailModal : BaseModalUI
{
    private readonly Text messageText;
    private readonly Button retryBtn;

    private ServerFailModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(760)
            {
                Content =
                [
                    new Widget
                    {
                        Name = "Content",
                        Content =
                        [
                            new Text("", Look.Body with { Colour = Look.Quiet })
                            {
                                Name = "ContentText", MaxLines = 6,
                            }.As(out messageText),
                        ],
                    },
                    new Row
                    {
                        Name = "Buttons", Margin = (0, 16, 0, 0),
                        Content =
                        [
                            new QuonButton(" ", ButtonKind.Main)
                            {
                                // The label starts as a blank and gets its words in OnCreated.
                                Name = "RetryBtn", Grow = 1, IsFirstFocus = true,
                            }.As(out retryBtn),
                        ],
                    },
                ],
            },
        ],
    };

    public static Widget Create() => new ServerFailModal(out Widget page) { ModalID = UIConstants.Modal.ServerFail }.On(page);

    public override void InitModal(BaseModalEvent opts)
    {
        // A request of another type throws here. ModalController.Fill then releases the dialog and
        // passes the exception on.
        var request = (ServerFailModalOpts)opts;
        messageText.Value = request.FailMessage;
        // Assigning replaces the earlier action, so filling the dialog again doesn't leave the
        // older request's retry attached.
        retryBtn.Clicked = () =>
        {
            // Closing comes first, so if the retry fails at once and opens a new dialog, this call
            // can't close that one.
            CloseModal();
            request.CallRetry();
        };
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalTitle(Translation.GetText("qev-something-went-wrong"));
        retryBtn.Text = Translation.GetText("qev-retry");
    }
}
