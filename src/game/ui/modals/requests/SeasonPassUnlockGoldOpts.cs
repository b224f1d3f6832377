/*
 * Requests the dialog that unlocks the gold season pass, noting whether this is an upgrade.
 */
namespace Zavo;

public sealed class SeasonPassUnlockGoldOpts : BaseModalEvent
{
    public readonly bool isUpgrading;

    public SeasonPassUnlockGoldOpts(bool isUpgrading)
    {
        ModalID = UIConstants.Modal.SeasonPassGoldUnlock;
        this.isUpgrading = isUpgrading;
    }
}
