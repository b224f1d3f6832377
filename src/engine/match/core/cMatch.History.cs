/*
 * Carries the members that deal with saved states and the random seed. setSeed is the one with a
 * working body; the others throw NotImplementedException.
 */
namespace ME;

public partial class cMatch
{
    public cState saveState() => throw new NotImplementedException();
    public void loadState(cState state, bool isGenerating) => throw new NotImplementedException();
    public void prepareNextState() => throw new NotImplementedException();
    /// <summary>
    /// Writes to the generator held by the engine, so later draws by everyone who uses that object
    /// change with it. triggerInstructionState relies on this to put the seed back after its draw.
    /// </summary>
    public void setSeed(int seed) => soccerEngine.rand.seed = seed;
    public void freeOneState() => throw new NotImplementedException();
    public void chopHistory(float time) => throw new NotImplementedException();
    public cState? FindStateInHistory(float time) => throw new NotImplementedException();
    public cState? GetStateFromHistory(float time) => throw new NotImplementedException();
    public int findStateIndexInHistory(float time) => throw new NotImplementedException();
    public bool stateLoaded(cState state) => throw new NotImplementedException();
    public bool stateLoadedForTime(float time) => throw new NotImplementedException();
}
