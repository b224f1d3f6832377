namespace Zavo;

/// <summary>The user's club has gone down.</summary>
public sealed class RelegationCutscene : PostMatchCutscene
{
    private SceneObject loosingGoalKeeper = null!;

    protected override void InitReferences()
    {
        base.InitReferences();
        loosingGoalKeeper = Object.Find("Characters/LosingGK/GoalKeeper")!;
    }

    protected override void AssignPlayerModels()
    {
        Dress([loosingGoalKeeper], homePlayerData, first: 0, TeamID.HOME);
        Dress(losingPlayers, homePlayerData, first: 1, TeamID.HOME);
        Dress(losingBench, homePlayerData, first: Eleven, TeamID.HOME);
        Dress(winningPlayers, awayPlayerData, first: 0, TeamID.AWAY);
        Dress(winningBench, awayPlayerData, first: Eleven, TeamID.AWAY);
        MatchStadiumDelegates.SetCrowdDisappointed!(TeamID.HOME);
    }
}
