/*
 * Tells that a clan member logged in, identified by UID only.
 */
namespace Zavo;

public sealed class OnClanMemberLogIn(string memberUID) : EventBase
{
    public readonly string ClamMemberUID = memberUID;
}
