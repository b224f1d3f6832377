/*
 * Asks for a group member's profile and says whether the admin's view applies, as the caller
 * decided.
 */
namespace Zavo;

public sealed class GroupMemberProfileOpts : BaseModalEvent
{
    public readonly GroupMember GroupMember;
    public readonly bool IsAdmin;

    public GroupMemberProfileOpts(GroupMember groupMember, bool isAdmin)
    {
        ModalID = UIConstants.Modal.GroupMemberProfile;
        GroupMember = groupMember;
        IsAdmin = isAdmin;
    }
}
