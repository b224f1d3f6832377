namespace Zavo;

/// <summary>The way from the menus into a match of the user's club. Until it is built, it says so.</summary>
public static class MatchDayFlow
{
    public static void StartMatchFlowForType(ZavoConstants.MatchType matchType) => SayNotThereYet();

    public static void SetupPrematchScreenBasedOnType(ZavoConstants.MatchType matchType) => SayNotThereYet();

    private static void SayNotThereYet() => UIController.Instance.ShowToast(Translation.GetText("match-not-there-yet"));
}
