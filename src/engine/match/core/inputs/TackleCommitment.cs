namespace ME;

/// <summary>What one side has committed to a tackle. Times are match times, -1 for none.</summary>
public class TackleCommitment
{
    /// <summary>The attempt that a rollback has undone.</summary>
    public const float Undone = -10;

    /// <summary>The opponent to be tackled, and when that was asked for.</summary>
    public cPlayer? Target;
    public float InputTime = -1;

    /// <summary>When the tackle was attempted.</summary>
    public float Performed = -1;

    /// <summary>Who tackles, since when, and whether he slides at whom from near enough.</summary>
    public cPlayer? Tackler;
    public float CommittedAt = -1;
    public bool IsSlide;
    public bool SlideIsValid;
    public cPlayer? SlideTarget;

    public void Clear()
    {
        Tackler = null;
        CommittedAt = -1;
        Performed = -1;
        IsSlide = false;
        SlideIsValid = false;
    }
}
