/*
 * Groups the speeds, distance, timing and height with which a ball reaches a player; it computes
 * nothing, and height reads as FOOT until set.
 */
namespace ME;

public partial class cPlayer
{
    /// <summary>A ball on its way to a player.</summary>
    public class cControlInfo
    {
        public float relSpeed;
        public float ballSpeed;
        public float myGoalDist;
        public float ballTime;
        public float skillControlAdj;
        public float restFactor;
        public bool receivedPass;
        public v3d myVel;
        public v3d relVel;
        public ControlHeight height;
    }
}
