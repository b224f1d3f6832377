namespace Zavo;

public sealed class OnGroupMemberRemoved(GroupData groupData) : EventBase
{
    /// <summary>As it is afterwards.</summary>
    public readonly GroupData GroupData = groupData;
}
