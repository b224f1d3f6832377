namespace Content;

/// <summary>Metres. The length lies along x with the goals at its ends, the width along z.</summary>
public static class PitchMeasures
{
    public const float HalfLength = 45;
    public const float HalfWidth = 32;
    public const float GoalHalfWidth = 3.66f;
    public const float GoalHeight = 2.44f;
    public const float GoalDepth = 2.0f;

    /// <summary>From the lines to the hoardings.</summary>
    public const float EndMargin = ME.BallColliders.EndMargin;

    public const float SideMargin = ME.BallColliders.SideMargin;
}
