/*
 * Covers the frame loop of the match and the generation of states. Two members have working bodies
 * and only read stored fields; the others throw NotImplementedException.
 */
namespace ME;

public partial class cMatch
{
    /// Once per frame: plays new inputs, generates ahead of the picture and returns the time to show.
    public float update(float time, float dt) => throw new NotImplementedException();

    public float newGenerateStatesToTime(float time) => throw new NotImplementedException();
    public float generateState() => throw new NotImplementedException();
    public bool HasEnoughFutureStates(float time, int futureStateMinimum) => throw new NotImplementedException();
    public int GetFutureStatesNeeded(int futureStateMinimum) => throw new NotImplementedException();
    public bool IsFastForwarding() => throw new NotImplementedException();
    public void applyRotation(float time, float nextStateTime) => throw new NotImplementedException();
    public void removeOldSections(float time) => throw new NotImplementedException();
    /// <summary>
    /// The range takes in 210, 211 and 212, and MATCH_END is a separate alternative, not a bound of
    /// it.
    /// </summary>
    public bool IsLongDurationState() => engineStateVal is >= 210 and <= 212 or engineStates.MATCH_END;
    /// <summary>
    /// Returns the stored time as it stands; nothing is worked out here.
    /// </summary>
    public float getNextStateTime() => nextStateTime;
}
