namespace Zavo;

/// <summary>
/// Settings of which each club of this machine has its own. Earlier versions had one for all, which still holds for a club
/// without.
/// </summary>
public static class ClubSettings
{
    public static int GetInt(string key, int fallback = 0) => Settings.GetInt(Own(key), Settings.GetInt(key, fallback));

    public static string GetText(string key) => Settings.GetText(Own(key), Settings.GetText(key));

    public static void Set(string key, int value) => Settings.Set(Own(key), value);

    public static void Set(string key, string value) => Settings.Set(Own(key), value);

    private static string Own(string key) => $"{key} {SignInService.Instance.CurrentUser?.UserId}";
}
