/*
 * Asks for the feedback dialog; ModalID is all it needs.
 */
namespace Zavo;

public sealed class LeaveFeedbackModalOpts : BaseModalEvent
{
    public LeaveFeedbackModalOpts() => ModalID = UIConstants.Modal.LeaveFeedback;
}
