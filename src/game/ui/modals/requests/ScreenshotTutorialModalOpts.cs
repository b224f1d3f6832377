/*
 * Requests the screenshot tutorial dialog and tells it whether the user is new.
 */
namespace Zavo;

public sealed class ScreenshotTutorialModalOpts : BaseModalEvent
{
    public readonly bool IsNewUser;

    public ScreenshotTutorialModalOpts(bool isNewUser)
    {
        ModalID = UIConstants.Modal.ScreenshotTutorial;
        IsNewUser = isNewUser;
    }
}
