namespace ME;

public static class CutsceneConstants
{
    // The scene plays its intro before the first state is shown, so that every match has the same times.
    private const float PrematchLineupSeconds = 0.1f;

    public static float GetPrematchLineupDuration() => PrematchLineupSeconds;
}
