namespace Zavo;

/// <summary>The way from the menus into a match.</summary>
public static class MatchDayFlow
{
    /// <summary>The program sets what puts a match before the user.</summary>
    public static Action<ZavoConstants.MatchType>? Play { get; set; }

    public static void StartMatchFlowForType(ZavoConstants.MatchType type) => Play?.Invoke(type);

    public static void SetupPrematchScreenBasedOnType(ZavoConstants.MatchType type) =>
        UIController.Instance.ChangeScreen(UIConstants.Screen.PreMatch);
}
