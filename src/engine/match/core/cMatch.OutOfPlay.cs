/*
 * Groups the steps for a ball that is loose or out of play, with a timeTaken field beside them.
 */
namespace ME;

public partial class cMatch
{
    public cPlayResult processOutOfPlay() => throw new NotImplementedException();
    public cPlayResult processFreeBall() => throw new NotImplementedException();
    public cPlayResult processSlidingTackle() => throw new NotImplementedException();
    public cPlayResult processHittingPost() => throw new NotImplementedException();
    public float formationsToStandstill(List<cPlayer>? playersToIgnore, float randomDistance) => throw new NotImplementedException();
    public float timeTaken;

    /// <summary>
    /// The parameter hides the field of the same name, so inside the method the field is reached
    /// only as this.timeTaken.
    /// </summary>
    public void adjustRunSpeeds(float timeTaken) => throw new NotImplementedException();
}
