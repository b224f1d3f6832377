using ME;

namespace VisualEngine;

/// <summary>
/// One thing that a person or the ball does at a moment of the match. It remembers what its interpretation added to the
/// plan, so that a rollback can take out exactly that.
/// </summary>
public partial class ActionEvent(float startTime, ActionEventType eventType, ActionEventSubject? subject, ActionEventBall? ball)
{
    /// <summary>Where it was inserted; not kept up to date.</summary>
    public int IndexInTimeline;
    public float StartTime = startTime;
    public float Duration;
    public ActionEventType EventType = eventType;
    public ActionEventSubject? Subject = subject;
    public ActionEventBall? Ball = ball;
    public List<ActionEvent>? SubEvents;
    public readonly AssociatedAnimationData AnimationData = new();
    public bool ShouldInterpretImmediately;
    public bool ToBeSkipped;
    public float NextActionStart = -1;
    public float PrevActionStart = -1;
    public bool Interpreted;
    public string ExtraInfo = "";

    /// <summary>Waits until the flights that arrive at it and leave it are settled.</summary>
    public bool NeedsPhysicsData = true;
    public int SpecialAbilityIndex;
    public bool HasBeenProcessedForStats;
    public VESpecialAbilityAnimationOverride AbilityAnimOverride;

    public bool ShouldBeAddedToTimeline => !ShouldInterpretImmediately;

    private protected PlayerVisuals? SubjectsVisuals =>
        Subject == null ? null : PlayerVisualStore.GetPlayerVisuals(Subject.EntityID);

    public string GetInterpretedStatus() => Interpreted ? "INTERPRETED" : "NOT INTERPRETED";

    public void RemoveAssociatedElements()
    {
        foreach (AssociatedAnimationData.PlayerData entry in AnimationData.PlayerAnimations)
            entry.RemoveFromNode(this);
        if (AnimationData.Ball == null)
            return;
        ContactBallTimeline contacts = VisualEngineManager.instance!.GetBallTimeline().ContactBallPathTimeline;
        foreach (ContactBlendSegment blend in AnimationData.Ball.ContactBlends)
            contacts.m_segments.Remove(blend);
    }

    /// <summary>The ball's blends go only with the last person of the event.</summary>
    public void RemoveAssociatedElementsForNode(EntityId entity)
    {
        if (!AnimationData.HasDataForEntity(entity))
            return;
        if (AnimationData.PlayerAnimations.Count == 1)
            RemoveAssociatedElements();
        else
            AnimationData.GetAnimationData(entity).RemoveFromNode(this);
    }

    public void Cleanup()
    {
        SubEvents?.ForEach(child => child.Cleanup());
        SubEvents?.Clear();
        AnimationData.Cleanup();
    }

    public override string ToString() => $"T: [{StartTime}] E: [{EventType:G}]";

    private protected void EndSubjectsHold()
    {
        if (SubjectsVisuals is not { } visuals)
            return;
        PlayerHoldBallManager holds = VisualEngineManager.instance!.m_HoldBallManager;
        using PlayerHoldBallManager.Cause cause = holds.OnBehalfOf(this);
        holds.SetPlayerEndingHold(StartTime, Bone.RightHand, visuals, StartTime, isGuess: false);
    }
}
