namespace ME;

public partial class cTeam
{
    public cPlayer? getKickoffTaker() => throw new NotImplementedException();
    public v3d getGoalKickPos(v3d deadBallSide) => throw new NotImplementedException();
    public void getGoalKickTargetPos(v3d kickPos, out int kickType, out v3d targetPos) => throw new NotImplementedException();
    public bool checkAndAddFullback(cPlayer player, List<cPlayer> fullBacks) => throw new NotImplementedException();
    public void moveKeeperToRunUpPos(cPlayer keeper, v3d targetPos, float timeTaken) => throw new NotImplementedException();
    public v3d[] getPenaltyBallAndKickerPos(cPlayer kickTaker, int direction) => throw new NotImplementedException();
    public int getBestPenaltyTaker(int idx) => throw new NotImplementedException();
    public int getAvailablePenaltyTaker() => throw new NotImplementedException();
    public float formationsToPenalty(cPlayer kickTaker, int playerOnBall, float timeTaken) => throw new NotImplementedException();
    public bool matchReadyForPenalty(int takerNum) => throw new NotImplementedException();
    public float giveBallToPlayer(cPlayer pob, cPlayer kickTaker, v3d kickPos, float time) => throw new NotImplementedException();
    public cDeadballPlayerNum retrieveDeadball(cPlayer kickTaker, v3d kickPos, bool addMeEvent) => throw new NotImplementedException();
}
