/*
 * Builds the page of the waiting sign: a panel over which a card with a spinner and two texts
 * stands. The constructor hands out the page and keeps panel and texts in fields, which the other
 * half of the class writes to later.
 */
namespace Zavo;

public sealed partial class LoadSpinnerModal
{
    private readonly Panel panel;
    /// <summary>
    /// next stays hidden until SetDefaultGameBackground turns it on, so other waits show no second
    /// text.
    /// </summary>
    private readonly Text message, next;

    private LoadSpinnerModal(out Widget page) => page = new Widget
    {
        IsModal = true,
        Content =
        [
            new Panel(Look.Veil)
            {
                Name = "LoadingPanel", Corner = 0,
                Content =
                [
                    new Card
                    {
                        Name = "Waiting", Anchor = Anchor.Centre, MinWidth = 320, Padding = (48, 36),
                        ContentAnchor = Anchor.TopCentre,
                        Content =
                        [
                            new Spinner(96) { Name = "Spinner" },
                            new Text("", Look.BodyStrong) { Name = "Text" }.As(out message),
                            new Text("", Look.Body with { Colour = Look.Quiet }) { Name = "LoadingText" }.As(out next).Hidden(),
                        ],
                    },
                ],
            }.As(out panel),
        ],
    };

    public static Widget Create() => new LoadSpinnerModal(out Widget page) { ModalID = UIConstants.Modal.LoadSpinner }.On(page);
}
