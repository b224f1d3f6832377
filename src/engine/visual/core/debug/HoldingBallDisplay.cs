/*
 * Refreshes a set of fields at each update with the state of ball holding, so that it can be
 * watched during a match. One match time is read first and used for both the current and the next
 * player, so the two in-hand flags speak of the same moment.
 */
namespace VisualEngine;

/// <summary>Who has the ball, who gets it next, and whether in his hands.</summary>
public sealed class HoldingBallDisplay : Component
{
    public float CurrentStart;
    public SceneObject? playerHolding, playerOnBall, nextPlayerOnBall;
    public bool isKeeperHolding, shouldPutBallInHand, nextBallInHand, isStateToPredict;
    public List<string> existingHoldStates = [];

    protected override void OnUpdate()
    {
        // Without a manager the fields keep the values of the last update that had one.
        if (VisualEngineManager.instance?.m_HoldBallManager is not { } holds)
            return;
        float now = MatchdayData.instance.GetMatchTimeHandler.Execute();
        PlayerVisuals? current = VisualEngineManager.GetPlayerOnBallVisuals();
        PlayerVisuals? next = VisualEngineManager.GetNextPlayerOnBallVisuals();
        // A failed lookup keeps the earlier player here, while playerHolding below does become
        // null when nobody holds.
        playerOnBall = current?.playerObject ?? playerOnBall;
        shouldPutBallInHand = holds.ShouldPutBallInHand(now, current);
        nextPlayerOnBall = next?.playerObject ?? nextPlayerOnBall;
        nextBallInHand = holds.ShouldPutBallInHand(now, next);
        playerHolding = holds.m_playerHolding?.playerObject;
        CurrentStart = holds.m_StartTime;
        isKeeperHolding = holds.m_isKeeperHolding;
        isStateToPredict = MatchdayData.instance.CanHoldBallInEngineStateHandler.Execute();
        existingHoldStates = holds.HoldBallTimeline.ConvertAll(hold => hold.ToString());
    }
}
