namespace ME.Data;

/// <summary>Two values between the match loaders and the match scene.</summary>
public static class MatchData
{
    public static bool ReadyForSeControllerStart;
    public static float AheadTime;
}
