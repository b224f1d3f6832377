/*
 * Builds the page shared by the modals that pick one entry from a list: a scrolling grid of two
 * columns above a confirm button. Both start blank; PopulateButtons adds the rows, and OnCreated
 * gives the button its text and action.
 */
namespace Zavo;

public abstract partial class FilterSelectModal
{
    /// <summary>
    /// Given a fixed height by PopulateButtons only when there are more than 12 entries.
    /// </summary>
    private readonly ScrollView list;
    private readonly Grid options;
    private readonly Button confirmButton;

    protected FilterSelectModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1_080)
            {
                Content =
                [
                    new ScrollView
                    {
                        Name = "Content", Scrolled = new Grid { Name = "Options", Columns = 2, Gap = 16 }.As(out options),
                    }.As(out list),
                    new Row
                    {
                        Name = "Buttons", Margin = (0, 16, 0, 0),
                        Content =
                        [
                            new QuonButton(" ", ButtonKind.Main) { Name = "ConfirmButton", Grow = 1 }.As(out confirmButton),
                        ],
                    },
                ],
            },
        ],
    };
}
