/*
 * Gathers the input for finding out who reaches a flying ball first. The constructor takes what
 * each request has to state, while the switches and ballTarget start off and are set afterwards.
 * The player list and header flags are held by reference, so changing them later changes the
 * request.
 */
namespace ME;

public partial class cPlayer
{
    /// <summary>Asks who reaches a flying ball first.</summary>
    public class cInterceptPointGenConfig(p3d projectile, List<cPlayer> players, float timeStep, float tolerance,
        bool[] canHeader, TeamID pruneUp, bool controlling, float interval, float extraTime)
    {
        public p3d projectile = projectile;
        public List<cPlayer> players = players;
        public float timeStep = timeStep;
        public float tolerance = tolerance;
        public bool[] canHeader = canHeader;
        /// <summary>The side that may not intercept while the ball rises.</summary>
        public TeamID pruneUp = pruneUp;
        public bool controlling = controlling;
        public float interval = interval;
        public float extraTime = extraTime;
        public bool fullDepth;
        public bool overrideIntercept;
        public bool FromUserInput;
        public InterceptTarget? ballTarget;

        public bool HasInterceptTarget => ballTarget != null;
    }
}
