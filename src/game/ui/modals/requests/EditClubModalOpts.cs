/*
 * Asks for the club editing dialog and says which tab it concerns.
 */
namespace Zavo;

public sealed class EditClubModalOpts : BaseModalEvent
{
    public readonly EditClubModal.Tabs TabIndex;

    public EditClubModalOpts(EditClubModal.Tabs tabIndex)
    {
        ModalID = UIConstants.Modal.EditClub;
        TabIndex = tabIndex;
    }
}
