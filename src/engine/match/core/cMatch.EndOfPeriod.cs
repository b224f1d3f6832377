/*
 * Groups the match's checks and steps around the end of a period and of a half; each method here
 * throws NotImplementedException when called.
 */
namespace ME;

public partial class cMatch
{
    public bool AreWinConditionMet() => throw new NotImplementedException();
    public bool goodTimeToBlowWhistle() => throw new NotImplementedException();
    public void triggerPeriodEndState() => throw new NotImplementedException();
    public cPlayResult processEndOfHalf() => throw new NotImplementedException();
    public cPlayResult debugStandstill() => throw new NotImplementedException();
}
