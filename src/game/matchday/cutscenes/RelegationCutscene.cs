/*
 * Recasts the scene after the season so that the user's side fills the losing places and the
 * opponents the winning ones.
 */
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
        // The losing goalkeeper stands under a node of his own, so he takes man 0 and his team
        // starts at 1.
        Dress([loosingGoalKeeper], UserSide, first: 0);
        Dress(losingPlayers, UserSide, first: 1);
        Dress(losingBench, UserSide, first: Eleven);
        Dress(winningPlayers, OpponentsSide, first: 0);
        Dress(winningBench, OpponentsSide, first: Eleven);
        MatchStadiumDelegates.SetCrowdDisappointed!(UserSide);
    }
}
