namespace ME;

public partial class cTeam
{
    public cTactics fillSETacticsFromTacticObject(cTactics tactics, TacticAction tacticinfo) => throw new NotImplementedException();
    public TacticInfo? fillTacticObjectFromSETactics(TacticInfo? tacticinfo, cTactics tactics) => throw new NotImplementedException();
    public float GetFitnessByID(int id) => throw new NotImplementedException();
    public bool IsPlayerSentOff(int id) => throw new NotImplementedException();
    public void UpdateTacticsAfterSendOff(TeamID team) => throw new NotImplementedException();
    public void manageAITactics(TeamID team, int type) => throw new NotImplementedException();
    public void DoLateMatchSubs(TeamID team) => throw new NotImplementedException();
    public bool CanWeMakeASub(TimeSpan gametime) => throw new NotImplementedException();
    public void debugSetTactics() => throw new NotImplementedException();
    public void processTacticsCheck() => throw new NotImplementedException();
    public void processInstructions() => throw new NotImplementedException();
    public void UpdatePreviousTeammate() => throw new NotImplementedException();
}
