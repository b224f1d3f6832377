/*
 * Asks for the loading spinner, which is opened like any dialog.
 */
namespace Zavo;

public sealed class LoadSpinnerModalOpts : BaseModalEvent
{
    public LoadSpinnerModalOpts() => ModalID = UIConstants.Modal.LoadSpinner;
}
