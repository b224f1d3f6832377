namespace ME;

public static partial class ModularMatchSections
{
    public static cPlayResult Orchestrate_Qev(cPlayer player) => throw new NotImplementedException();
    public static void ProcessPlayerInControl_Qev(cTeam team) => throw new NotImplementedException();
    public static bool CanPerformRundown(cAction.Type type) => throw new NotImplementedException();
    public static float GetStateIWasPassedTo(int index, TeamID team, float time) => throw new NotImplementedException();
}
