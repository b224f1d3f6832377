namespace Zavo;

public sealed class TokenStorage
{
    private static readonly TimeSpan lifetime = TimeSpan.FromMinutes(45);

    public string Token { get; private set; } = "";
    public DateTime lastTokenTime { get; private set; } = DateTime.MinValue;

    public bool IsFresh(DateTime now) => lastTokenTime + lifetime >= now;

    public void Keep(string token, DateTime now) => (Token, lastTokenTime) = (token, now);

    /// <summary>After a change of user, or when the server no longer takes the token.</summary>
    public void Clear() => (Token, lastTokenTime) = ("", DateTime.MinValue);
}
