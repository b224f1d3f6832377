namespace VisualEngine;

public class PickUpActionEvent : ActionEvent
{
    public Vector3 PickUpLocation;

    /// <summary>The hold's end is a guess, which the event that takes the ball out of his hand corrects.</summary>
    public PickUpActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
        : base(startTime, ActionEventType.PickUp, subject, ball)
    {
        if (SubjectsVisuals is not { } visuals)
            return;
        PlayerHoldBallManager holds = VisualEngineManager.instance!.m_HoldBallManager;
        using PlayerHoldBallManager.Cause cause = holds.OnBehalfOf(this);
        holds.SetPlayerStartingHold(startTime, Bone.RightHand, visuals, isKeeper: true);
        holds.SetPlayerEndingHold(startTime + 5, Bone.RightHand, visuals, startTime + 50, isGuess: true);
    }
}
