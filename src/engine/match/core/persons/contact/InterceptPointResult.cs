/*
 * Starts as a failure with a large time, so a real one compares sooner.
 */
namespace ME;

public class InterceptPointResult
{
    public bool success;
    public float timeUntilIntercept = 1000f;
}
