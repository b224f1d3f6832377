namespace ME;

/// <summary>One scored pass into space with everything needed to play it.</summary>
public class cSpaceBallResult(float score, v3d target, float launchAngle, v3d curl, float error, bool alongGround,
    cFootTurnRes? footTurn, cActionControl? actionControl, cActionPositionBall? actionPositionBall,
    cRange? speedRange, cPlayer? targetPlayer)
{
    public float score = score;
    public v3d target = target;
    public float launchAngle = launchAngle;
    public v3d curl = curl;
    public float error = error;
    public bool alongGround = alongGround;
    public cFootTurnRes? footTurn = footTurn;
    public cActionControl? actionControl = actionControl;
    public cActionPositionBall? actionPositionBall = actionPositionBall;
    public string? debugSelectedAction;
    public cRange? speedRange = speedRange;
    public cPlayer? targetPlayer = targetPlayer;
}
