namespace Zavo;

public sealed record SignedInUser(string UserId, string ProviderId = SignedInUser.Guest)
{
    public const string Guest = "guest";

    public string Email => "";
    public bool IsValid => UserId != "";
}
