/*
 * Keeps a count for live states, which starts at -1 rather than 0, beside update methods that
 * throw NotImplementedException when called.
 */
namespace ME;

public partial class cMatch
{
    public int liveMatchStateCount = -1;

    public void doLiveUpdates(int index) => throw new NotImplementedException();
    public void ProcessStatChanges(cState state) => throw new NotImplementedException();
    public void GenerateUIEvents(cState state) => throw new NotImplementedException();
    public void CalculateAttackers(TeamID teamInPlay) => throw new NotImplementedException();
}
