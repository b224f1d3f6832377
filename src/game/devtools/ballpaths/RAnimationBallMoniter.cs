/*
 * Keeps a list of ball movements and answers where the ball is at a given time. Callers append
 * with AddBallMovement; RAnimBall asks each frame for the position, which goes through
 * CurrentIndex so that the list is searched only when no movement is followed or the followed one
 * has run out. Time comes from GameTimer, or is 0 without one.
 */
namespace VisualEngine;

/// <summary>Straight and recorded movements of a ball, one after another.</summary>
public sealed class RAnimationBallMoniter : Component
{
    private static readonly Vector3 atRest = new(0, MatchConst.k_BallRadius, 0);

    private static RAnimationBallMoniter? instance;

    /// <summary>In the order added.</summary>
    public List<BallMovement> PositionTimeline = [];

    /// <summary>The movement being followed; -1 for none.</summary>
    public int CurrentIndex;

    public static RAnimationBallMoniter? Instance =>
        instance.Exists() ? instance : instance = Scenes.FindFirst<RAnimationBallMoniter>();

    private static float Now => GameTimer.Instance?.GetGameTime() ?? 0;

    public void AddBallMovement(float startTime, float endTime, Vector3 startPos, Vector3 endPos) =>
        AddBallMovement(new BallMovement(startTime, endTime, startPos, endPos));

    public void AddBallMovement(BallMovement toAdd) => PositionTimeline.Add(toAdd);

    /// <summary>
    /// The end is exclusive: with movements 0 to 4 and 4 to 6, time 4 finds the second. A gap gives
    /// -1.
    /// </summary>
    public int GetBallIndexAtTime(float time) =>
        PositionTimeline.FindIndex(movement => movement.StartTime <= time && time < movement.EndTime);

    public Vector3 GetBallPosition(int index, float time) =>
        index < 0 ? GetLastBallPosition() : PositionTimeline[index].GetPosInMovement(time);

    public Vector3 GetBallPosition(float time) => GetBallPosition(GetBallIndexAtTime(time), time);

    public BallMovement? GetBallMovementAtTime(float time) => PositionTimeline.ElementAtOrDefault(GetBallIndexAtTime(time));

    public Vector3 GetLastBallPosition() => GetLastBallMovement()?.BallDestination ?? atRest;

    public float GetLastBallTime() => GetLastBallMovement()?.EndTime ?? 0;

    public BallMovement? GetLastBallMovement() => PositionTimeline.LastOrDefault();

    public void UpdateLastEndPosition(Vector3 pos) => GetLastBallMovement()?.BallDestination = pos;

    /// <summary>
    /// Once the last movement is followed, no new lookup is due until another is added and this one
    /// has ended.
    /// </summary>
    public bool DoWeNeedToUpdateIndex() => CurrentIndex < 0
        || CurrentIndex < PositionTimeline.Count - 1 && PositionTimeline[CurrentIndex].EndTime < Now;

    /// <summary>Before the first and after the last movement the ball lies where the last one ends.</summary>
    public Vector3 GetPositionForThisFrame(bool forceUpdate)
    {
        if (forceUpdate || DoWeNeedToUpdateIndex())
            CurrentIndex = GetBallIndexAtTime(Now);
        // The Min covers a list that has become shorter; an empty one gives -1 and so the resting
        // place.
        return GetBallPosition(Math.Min(CurrentIndex, PositionTimeline.Count - 1), Now);
    }

    protected override void OnCreated()
    {
        if (instance.Exists())
            Remove();
        else
            instance = this;
        // Covers no time, so no lookup finds it, but it makes the last position the origin until
        // another movement is added.
        AddBallMovement(0, 0, default, default);
    }
}
