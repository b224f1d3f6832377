/*
 * Carries two mutable times for an off-ball run, both 0 until set.
 */
namespace ME;

public class cOffBallRunData
{
    public float duration;
    public float endTime;
}
