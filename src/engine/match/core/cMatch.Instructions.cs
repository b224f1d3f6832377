namespace ME;

public partial class cMatch
{
    public int tacticsChangeSuggested;

    public void triggerInstructionState() => throw new NotImplementedException();
    public cTactics getTeamTactics(TeamID side, bool ignorePending = false) => throw new NotImplementedException();
    public cSquad.cChanges setTeamTactics(cTactics tactics, TeamID side = TeamID.NONE) => throw new NotImplementedException();
    public void clearPendingTactics(TeamID side) => throw new NotImplementedException();
    public bool subAllowed(int state) => MatchFeaturePlaceholder.UseTactics;
    public bool isSubState(int state) => state is >= engineStates.TACTICS_PREPARE and <= engineStates.INST_END;
    public bool isTacticsAllowed(int state) => state is 11 or 57 or 106 or 217 or >= 301 and <= 307 and not 304;
    public string isTacticsChangeSuggested() => "";
    public void clearSuggestedTacticsChange() => tacticsChangeSuggested = 0;
    public bool IsInReplay() => throw new NotImplementedException();
    public void enableCommentary(bool enabled) => commentaryEnabled = enabled;
}
