namespace Zavo;

public sealed class TutorialModalOpts : BaseModalEvent
{
    public readonly Tutorial Tutorial;

    public TutorialModalOpts(Tutorial tutorial) => (ModalID, Tutorial) = (UIConstants.Modal.TutorialHolder, tutorial);
}
