namespace ME;

public static class CutsceneConstants
{
    private const float PrematchLineupSeconds = 0.1f;

    public static float GetPrematchLineupDuration() => PrematchLineupSeconds;
}
