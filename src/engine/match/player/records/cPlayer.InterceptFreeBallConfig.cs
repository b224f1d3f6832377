/*
 * Bundles the settings of a search for who meets a loose ball. The projectile has to be assigned
 * before use; the other defaults allow challenges and blocks, step time by 1/30 and name no
 * ignored players or target.
 */
namespace ME;

public partial class cPlayer
{
    /// <summary>Describes a ball that nobody holds, and who may go for it.</summary>
    public class InterceptFreeBallConfig
    {
        public p3d projectile = null!;
        public TeamID pruneUp = TeamID.UNDEFINED;
        public List<cPlayer>? ignore;
        public float timeStep = 1f / 30;
        public cPlayer? intendedTarget;
        public bool challenge = true;
        public bool block = true;
        public bool throwin;
        public bool dive;
        public bool backPass;
        public bool controlling;
        public bool fullDepth;
        public bool overrideIntercept;
        public InterceptTarget? ballTarget;

        public bool HasInterceptTarget => ballTarget != null;
    }
}
