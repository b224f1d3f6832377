/*
 * Covers going back to earlier states of the match; each method throws NotImplementedException
 * when called.
 */
namespace ME;

public partial class cMatch
{
    public void CheckForRollback() => throw new NotImplementedException();
    /// <summary>
    /// The argument type picks the overload: a MatchRollback comes here, a plain time goes to the
    /// one below.
    /// </summary>
    public void RollBackStates(MatchRollback toUse) => throw new NotImplementedException();
    public void RollBackStates(float time) => throw new NotImplementedException();
    public bool loadStateFromHistory(float time) => throw new NotImplementedException();
    public void StashRunTimelines() => throw new NotImplementedException();
    public void ApplyRunTimelineStash() => throw new NotImplementedException();
}
