/*
 * Asks before a member is removed from a friend group, showing the name and badge handed in; the
 * caller's action does the removing.
 */
namespace Zavo;

public sealed class ConfirmRemoveGroupMemberOpts : GenericModalOpts
{
    public string memberName;
    public int badgeID;

    public ConfirmRemoveGroupMemberOpts(string memberName, int badgeID, Action confirmed)
    {
        (this.memberName, this.badgeID) = (memberName, badgeID);
        OnConfirm = confirmed;
    }

    protected override void InitModalData()
    {
        TextComponents[0].Value = Translation.GetText("qev-remove-group-member");
        // The name replaces {x} in the translated sentence, so each translation must keep that
        // mark.
        TextComponents[1].Value = Translation.GetText("qev-kick-confirm").Replace("{x}", memberName);
        _ = BadgeImage.Show(badgeID, modalImage);
    }
}
