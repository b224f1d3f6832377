namespace Server;

/// <summary>A group of friends; its id is the code that others type to join.</summary>
public sealed record Group(string ID, List<string> Admins, List<string> Members);
