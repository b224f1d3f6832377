namespace ME;

public partial class cTeam
{
    public List<int> getPlayersOnPitch(List<int>? ignore = null) => throw new NotImplementedException();
    public cPlayer? GetPlayerWithNumber(int playerNum) => throw new NotImplementedException();
    public List<int> getPlayersInCircle(v3d vPos, float radius, List<int>? ignore, float interval) => throw new NotImplementedException();
    public List<cPlayer> GetPlayersInCircle(v3d point, float radius, float interval) => throw new NotImplementedException();
    public int CountPlayersInCircle(v3d point, float radius, float interval) => throw new NotImplementedException();
    public List<cPlayer> GetPlayersInCircleQuick(v3d point, float radius, int posToIgnore, bool startOfState) => throw new NotImplementedException();
    public float GetScaledClosePlayerDistanceQuick(v3d point, float maxRadius, float playerInfluence, int posToIgnore, bool startOfState) => throw new NotImplementedException();
    public cNearest GetNearestPlayerQuick(v3d point, int posToIgnore, bool startOfState) => throw new NotImplementedException();
}
