namespace ME;

public static class CutsceneConstants
{
    public const float QEV_PREMATCH_LINEUP_DURATION = 45, GOALSCORED_DURATION = 10;

    private const float StrippedLineupSeconds = 0.1f;

    /// <summary>
    /// In match time, and the same in every host, or one seed would give two matches. The shown time stands still while
    /// the line-up's cutscene plays, so the short length serves with it too.
    /// </summary>
    public static float GetPrematchLineupDuration() => StrippedLineupSeconds;
}
