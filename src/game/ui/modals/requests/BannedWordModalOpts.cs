/*
 * Asks for the banned word dialog and names the input concerned by its translation ID.
 */
namespace Zavo;

public sealed class BannedWordModalOpts : BaseModalEvent
{
    public readonly string InputTranslationID;

    public BannedWordModalOpts(string inputTranslationID)
    {
        ModalID = UIConstants.Modal.BannedWord;
        InputTranslationID = inputTranslationID;
    }
}
