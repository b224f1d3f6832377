/*
 * Gathers the requests around friend groups: the home dialog, member profiles, and the questions
 * before leaving or removing someone. The profiles and the home dialog just carry data to dialogs
 * of their own. The two questions use the general dialog: the caller's action is stored as
 * OnConfirm, and InitModalData writes the words and badge when the dialog is filled.
 */
namespace Zavo;

public sealed class FriendsHomeModalOpts : BaseModalEvent
{
    /// <summary>The user's group, or nothing.</summary>
    public readonly object? Data;

    public FriendsHomeModalOpts(object? data = null)
    {
        ModalID = UIConstants.Modal.FriendsHome;
        Data = data;
    }

    /// <summary>
    /// Without an argument Data stays null and this gives false.
    /// </summary>
    public bool UserHasGroup() => Data != null;
}

public sealed class GroupMemberProfileOpts : BaseModalEvent
{
    public readonly GroupMember GroupMember;
    /// <summary>
    /// Decided by the caller; the request does not check it against the member.
    /// </summary>
    public readonly bool IsAdmin;

    public GroupMemberProfileOpts(GroupMember groupMember, bool isAdmin)
    {
        ModalID = UIConstants.Modal.GroupMemberProfile;
        GroupMember = groupMember;
        IsAdmin = isAdmin;
    }
}

public sealed class ClanMemberProfileModalOpts : BaseModalEvent
{
    public readonly GroupMember ClanMember;

    public ClanMemberProfileModalOpts(GroupMember clanMember)
    {
        ModalID = UIConstants.Modal.ClanMemberProfile;
        ClanMember = clanMember;
    }
}

public sealed class ConfirmLeaveGroupOpts : GenericModalOpts
{
    /// <summary>
    /// Changes the message, not what confirming does.
    /// </summary>
    private readonly bool isLastMember;

    /// <summary>
    /// A caller that leaves the second argument out gets the ordinary question.
    /// </summary>
    public ConfirmLeaveGroupOpts(Action confirmed, bool isLastMember = false) =>
        (OnConfirm, this.isLastMember) = (confirmed, isLastMember);

    protected override void InitModalData()
    {
        TextComponents[0].Value = Translation.GetText("qev-leave-friend-group");
        TextComponents[1].Value = Translation.GetText(isLastMember ? "qev-leave-group-last" : "qev-leave-group-confirm");
        // The badge of the user's own club, read when the dialog is filled, not when the request
        // is made.
        _ = BadgeImage.Show(ZavoController.Zavoaccount.Club.BadgeID, modalImage);
    }
}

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
        TextComponents[1].Value = Translation.GetText("qev-kick-confirm").Replace("{x}", memberName);
        // Here the badge is the one handed in, not that of the user's club.
        _ = BadgeImage.Show(badgeID, modalImage);
    }
}
