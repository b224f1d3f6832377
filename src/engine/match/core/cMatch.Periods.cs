/*
 * Covers period timing and the conversion from simulated to match time; its methods throw
 * NotImplementedException when called.
 */
namespace ME;

public partial class cMatch
{
    public void initTiming() => throw new NotImplementedException();
    public void endCurrentPeriod(float time, bool shootout) => throw new NotImplementedException();
    public float simTimeToMatchTime(float time) => throw new NotImplementedException();
    public bool IsBallActive() => throw new NotImplementedException();
}
