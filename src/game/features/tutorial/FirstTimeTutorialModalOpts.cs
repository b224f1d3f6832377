namespace Zavo;

public sealed class FirstTimeTutorialModalOpts : BaseModalEvent
{
    public readonly Tutorial Tutorial;

    public FirstTimeTutorialModalOpts(Tutorial tutorial) =>
        (ModalID, Tutorial) = (UIConstants.Modal.FirstTimeTutorialHolder, tutorial);
}
