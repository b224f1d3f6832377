namespace ME;

public static partial class ModularMatchSections
{
    public static cPlayResult? Tackle_Qev_Unified(cPlayer dribbler, float interval, TackleData data) => throw new NotImplementedException();
    public static cPlayer? GetTacklingPlayer(cPlayer dribbler, v3d tacklePos, float interval, List<int>? ignore) => throw new NotImplementedException();
}
