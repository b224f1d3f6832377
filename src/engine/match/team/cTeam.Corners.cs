namespace ME;

public partial class cTeam
{
    public v3d getCornerPos(v3d deadBallSide) => throw new NotImplementedException();
    public int getCornerTaker(v3d cornerPos) => throw new NotImplementedException();
    public bool ballOnSpot(v3d spotPos) => throw new NotImplementedException();
    public SerializableDictionary<int, v3d> getCornerPreferredAttackingPositions(int takerNum, int cornerDetailsType, v3d ballPos, int goalDirection) => throw new NotImplementedException();
    public SerializableDictionary<int, v3d> getCornerPreferredDefendingPositions(int cornerDetailsType, SerializableDictionary<int, v3d> preferredAttackingPositions, v3d ballPos, int goalDirection) => throw new NotImplementedException();
    public List<int> getBestAerialPlayers(bool attacking) => throw new NotImplementedException();
    public bool tooCloseToDeadBall(float minDist, v3d ballPos, v3d playerPos) => throw new NotImplementedException();
    public float formationToCornerBallPos(v3d vBallLocation, TeamID teamInPlay, cFormationOptions? options) => throw new NotImplementedException();
}
