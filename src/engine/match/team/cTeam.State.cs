namespace ME;

public partial class cTeam
{
    public cTeam() { }
    public cTeam(TeamID homeAway, FixtureInformation.TeamData teamInfo, cSquad squad, cSoccerEngine soccerEngine, PlayerMovementModel playerMovementModel) => throw new NotImplementedException();
    public void SetOtherTeam(cTeam opposition) => throw new NotImplementedException();
    public void initState(int goalDirection) => throw new NotImplementedException();
    public void setGoalDirection(int goalDirection) => throw new NotImplementedException();
    public void changeEnds() => throw new NotImplementedException();
    public void setFormation(int formationID) => throw new NotImplementedException();
    public void prepareNextState(float nextStateInterval) => throw new NotImplementedException();
    public void runState() => throw new NotImplementedException();
    public cTeamState saveState(cTeamState? oldState) => throw new NotImplementedException();
    public void loadState(cTeamState state) => throw new NotImplementedException();
    public void StashRunTimelines() => throw new NotImplementedException();
    public void ApplyRunTimelineStash() => throw new NotImplementedException();
    public void setMatchState(cPlayResult result) => throw new NotImplementedException();
    public void processPlayerInControl() => throw new NotImplementedException();
    public void processKickOff() => throw new NotImplementedException();
    public void processThrowIn() => throw new NotImplementedException();
    public void processGoalKick() => throw new NotImplementedException();
    public void processCornerKick() => throw new NotImplementedException();
    public void processFreeKick() => throw new NotImplementedException();
    public void processPenalty() => throw new NotImplementedException();
    public void processKeeperKick() => throw new NotImplementedException();
    public void processLineup() => throw new NotImplementedException();
    public int getGoalDifference() => throw new NotImplementedException();
    public int getKeeperNum() => throw new NotImplementedException();
    public bool IsAttacking() => throw new NotImplementedException();
    public cPlayer? ConvertPlayerNumToPlayer(int playerNum) => throw new NotImplementedException();
    public List<int> getIndependent(bool useTeamPos) => throw new NotImplementedException();
    public void setDribbleCount() => throw new NotImplementedException();
    public void updateRotation(float time) => throw new NotImplementedException();
    public void applyRotation(float startTime, float endTime) => throw new NotImplementedException();
    public v3d flipCoords(v3d coord, v3d returnVector) => throw new NotImplementedException();
}
