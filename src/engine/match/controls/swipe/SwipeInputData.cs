/*
 * Carries what StartTouch learns of a press through to the kick actions.
 */
namespace ME;

/// <summary>A gesture from its press on.</summary>
public sealed class SwipeInputData
{
    [Flags]
    public enum eSwipeInputType
    {
        Shot = 1, Pass = 2, PassSpace = 4, Dribble = 8, Penalty = 16,
        /// <summary>
        /// Default is 1 + 2 + 4 + 8, which leaves out Penalty, Corner and GoalKick.
        /// </summary>
        Corner = 32, GoalKick = 64, Default = 15
    }

    public int ID, State;
    public float Time;
    public Vector3 StartPosition, EndPosition;
    public readonly SwipeInputTarget Target = new();
    public eSwipeInputType SwipeInputType, AllowedInputTypes;
}
