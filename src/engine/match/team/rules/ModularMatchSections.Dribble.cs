namespace ME;

public static partial class ModularMatchSections
{
    public static cPlayResult Dribble_Qev_Unified(cActionDribble action, cPlayer dribbler) => throw new NotImplementedException();
}
