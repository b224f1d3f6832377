namespace ME;

public partial class cTeam
{
    public float formationToBallPos(v3d ballPos, TeamID teamInPlay, cFormation.cFormationOptions? options = null) => throw new NotImplementedException();
    public v3d GetBallFormationPosition(cPlayer player, v3d formationPos, cFormation.cFormationOptions options, v3d ballPos, v3d pushPos) => throw new NotImplementedException();
    public v3d getFormationPos(int teamPos, v2d[] formation) => throw new NotImplementedException();
    public List<int> getIndependentPlayers() => throw new NotImplementedException();
    public float moveMulti(SerializableDictionary<int, v3d> positions, bool decelerate = false) => throw new NotImplementedException();
    public float headForMulti(SerializableDictionary<int, v3d> positions, float time, bool syncToState = true) => throw new NotImplementedException();
}
