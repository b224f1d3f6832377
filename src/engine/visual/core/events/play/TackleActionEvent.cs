namespace VisualEngine;

/// <summary>The subject is the tackler.</summary>
public class TackleActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(startTime, ActionEventType.Tackle, subject, ball)
{
    public ActionEventSubject? Dribbler;
    public float Aggressiveness = 0.5f;
    public bool TackleLoss;
    public bool ForceSlide;
    public bool ForceAvoid;
    public bool Header;
    public bool PurelyVisual;

    /// <summary>From then on he is seen to go down, which no other future undoes.</summary>
    public float UnderWayFrom = float.PositiveInfinity;

    public bool IsFromManualInput;
    public bool AllowTackledPlayerReaction;
    public bool KeeperCharge;
    public bool ForceFall;

    /// <summary>The foul that it turns out to be, once it is interpreted.</summary>
    public ActionEvent? Foul;

    public void RemoveDribbler() => Dribbler = null;
}
