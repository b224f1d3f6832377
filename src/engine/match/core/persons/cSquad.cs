namespace ME;

/// <summary>
/// A side's team sheet: who holds which line-up slot, the instructions in force, and every card, injury and
/// substitution with its match time. The simulation runs ahead and comes back, so everything from a time on can be
/// forgotten. A squad index counts from 0 and a player number is one more; slot 0 is the goalkeeper's and the slots
/// from <see cref="numStart"/> on are the bench.
/// </summary>
public partial class cSquad
{
    public readonly TeamID homeAway;
    public readonly FixtureInformation.TeamData teamInfo;
    public readonly cSoccerEngine soccerEngine;

    public int numStart = 11;
    public int numSubs = 5;
    public int totalPlayers = 16;
    public int subsPermitted;
    public bool isAI;

    public cSquadPlayer?[] starting;
    public List<cTactics> timeline = [];
    public float time;
    public int[] currentLineUp;
    public cTactics.Instructions currentInst;
    public cTactics? pendingChanges;

    public cSquad(TeamID homeAway, FixtureInformation.TeamData teamInfo, cSoccerEngine soccerEngine)
    {
        this.homeAway = homeAway;
        this.teamInfo = teamInfo;
        this.soccerEngine = soccerEngine;
        subsPermitted = NumberOfSubs.maxSubsForFixture;
        isAI = teamInfo.isAI;
        starting = new cSquadPlayer?[totalPlayers];
        currentLineUp = new int[totalPlayers];
        currentInst = new cTactics.Instructions();
    }

    public int numSubsMade => throw new NotImplementedException();

    public void init(object? setup = null) => throw new NotImplementedException();
    public void update(float t) => throw new NotImplementedException();
    public cTactics? getPrevTimelineEntry(float time) => throw new NotImplementedException();
    public cTactics createTimelineData(float time) => throw new NotImplementedException();
    public cTactics.Instructions getCurrentInst() => currentInst;

    public bool playerExists(int i) => throw new NotImplementedException();
    public bool isSentOff(int i) => throw new NotImplementedException();
    public bool isOffInjured(int i) => throw new NotImplementedException();
    public bool isAvailable(int i) => throw new NotImplementedException();
    public bool isGoingToBeSentOff(int i) => throw new NotImplementedException();
    public bool isSubbedOff(int i) => throw new NotImplementedException();
    public List<float> getYCs(int i) => throw new NotImplementedException();
    public List<int> getPlayersOnPitch() => throw new NotImplementedException();
    public bool usedAllSubs() => throw new NotImplementedException();
    public bool hasPendingInstructions() => pendingChanges != null;
    public float getFitness(int playerNum) => throw new NotImplementedException();
    public bool isValidKeeperPos(int pos) => pos == 1 || pos > numStart;
    public bool isValidOutfieldPos(int pos) => pos != 1;

    public void sendOff(int i, float time) => throw new NotImplementedException();
    public bool giveYC(int i, float time) => throw new NotImplementedException();
    public void giveWarning(int i, float time) => throw new NotImplementedException();
    public void injure(int i, float time, int id, float injLen) => throw new NotImplementedException();
    public void addFitnessEvent(int i, float time, float fitness) { }

    public void invalidateFuture(float t) => throw new NotImplementedException();
    public void clearFutureTimeline(float t) => throw new NotImplementedException();
}
