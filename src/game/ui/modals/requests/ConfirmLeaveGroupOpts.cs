/*
 * Asks before the user leaves a friend group; the caller's action runs on confirming.
 */
namespace Zavo;

public sealed class ConfirmLeaveGroupOpts : GenericModalOpts
{
    public ConfirmLeaveGroupOpts(Action confirmed) => OnConfirm = confirmed;

    protected override void InitModalData()
    {
        TextComponents[0].Value = Translation.GetText("qev-leave-friend-group");
        TextComponents[1].Value = Translation.GetText("qev-leave-group-confirm");
        // The result is dropped, so nothing here waits for the badge.
        _ = BadgeImage.Show(ZavoController.Zavoaccount.Club.BadgeID, modalImage);
    }
}
