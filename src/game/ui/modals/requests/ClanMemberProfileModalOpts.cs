/*
 * Asks for the profile dialog of a clan member and brings the member to show.
 */
namespace Zavo;

public sealed class ClanMemberProfileModalOpts : BaseModalEvent
{
    public readonly GroupMember ClanMember;

    public ClanMemberProfileModalOpts(GroupMember clanMember)
    {
        ModalID = UIConstants.Modal.ClanMemberProfile;
        ClanMember = clanMember;
    }
}
