namespace Zavo;

/// <summary>The way from the menus into a match. League matches are still to come; until then every match is a friendly.</summary>
public static class MatchDayFlow
{
    /// <summary>Puts a match before the user and does the last when he leaves it. The program sets it.</summary>
    public static Action<FixtureInformation, Action>? Open { get; set; }

    public static void StartMatchFlowForType(ZavoConstants.MatchType matchType)
    {
        if (Open == null)
            return;
        ResourceController.LeaveMenus();
        AudioController.Instance.LoadBackgroundMusic(AudioController.SoundToPlay.MATCH_BACKGROUND);
        ZavoController.Instance.MatchPlayed();
        Open(FriendlyFixture.Make(), ZavoController.Instance.LoadMenuScene);
    }

    public static void SetupPrematchScreenBasedOnType(ZavoConstants.MatchType matchType) =>
        UIController.Instance.ChangeScreen(UIConstants.Screen.PreMatch);
}
