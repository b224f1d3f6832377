namespace Zavo;

public sealed record SignedInUser(string UserId)
{
    public string ProviderId => "guest";
    public string Email => "";
    public bool IsValid => UserId != "";
}
