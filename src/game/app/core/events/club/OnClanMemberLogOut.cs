/*
 * Tells that a clan member logged out, identified by UID only.
 */
namespace Zavo;

public sealed class OnClanMemberLogOut(string memberUID) : EventBase
{
    public readonly string ClanMemberUID = memberUID;
}
