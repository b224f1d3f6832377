/*
 * Answers questions about places on the pitch and the phase of play. ballOutOfPlay has a working
 * body; the other methods throw NotImplementedException.
 */
namespace ME;

public partial class cMatch
{
    public v3d matchEventPosition;

    /// <summary>
    /// The answer comes from engineStateVal alone and the ball's position is not looked at. A new
    /// state in which play is dead counts as in play until it is added to this list.
    /// </summary>
    public bool ballOutOfPlay() => engineStateVal is engineStates.GOAL or engineStates.OUT_OF_PLAY
        or engineStates.GOAL_CELEBRATION or engineStates.END_GOAL_CELEBRATION or engineStates.KICKOFF_RETURN;

    public bool IsBallGoingOutOfPlay(float time) => throw new NotImplementedException();
    public TeamID whoseGoal(int boundary) => throw new NotImplementedException();
    public string getCorner(v3d position) => throw new NotImplementedException();
    public string getFreeKickType(v3d position, cPlayer kicker, int kickDirection) => throw new NotImplementedException();
    public v3d clampToPitch(v3d position, float margin) => throw new NotImplementedException();
    public v3d clampInsideWalls(v3d position, float margin) => throw new NotImplementedException();
    public (cPlayer? nearest, cPlayer? other) findNearestPlayer(v3d point, float time) => throw new NotImplementedException();
    public float GetNextKickOffTime(float time) => throw new NotImplementedException();
    public bool IsCutsceneState() => throw new NotImplementedException();
    public bool IsFreeBall() => throw new NotImplementedException();
    public bool IsNewPlayerOnBall() => throw new NotImplementedException();
}
