namespace Zavo;

/// <summary>Friends who see each other's clubs.</summary>
public sealed class GroupData
{
    /// <summary>By user id.</summary>
    public List<string> Admins = [];

    /// <summary>Also the code by which others join.</summary>
    public string GroupID = "";

    public List<GroupMember> Users = [];

    public List<string> GetAllUserUIDs() => [.. Users.Select(static member => member.UID)];

    public GroupMember? GetMemberByUID(string uid) => Users.Find(member => member.UID == uid);
}
