namespace Zavo;

/// <summary>The caller takes the group off the account.</summary>
public sealed class LeaveGroup(Action<object>? updateFunc) : GroupServerCall(ZavoConstants.GroupAPICalls.LEAVE, updateFunc);
