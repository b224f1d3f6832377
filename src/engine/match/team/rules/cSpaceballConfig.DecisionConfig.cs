namespace ME;

public static partial class cSpaceballConfig
{
    /// <summary>One kind of pass into space. Curves are flat lists of x, y points with x ascending.</summary>
    public class DecisionConfig
    {
        public eConfigType type;
        public float maxDistance;
        public float distWeight;
        public float kickDistWeight;
        public float velWeight;
        public float goalDistWeight;
        public float threatWeight;
        public float boxWeight;
        public float playmakerModifier;
        public float targetmanModifier;
        public float sideWeight;
        public float flankWeight;
        public float spaceSearchRadius;
        public float spaceSearchExclusion;
        public float targetPlayerSpaceRadius;
        public float multiplePlayerInfluence;
        public float spaceSearchAheadDistance;
        public float midfieldSpaceRequired;
        public float confidenceInfluence;
        public float flairInfluence;
        public float patienceInfluence;

        /// <summary>Shared, so that it follows the weights of the player who decides.</summary>
        public DecisionWeight weight = null!;

        public float[] goalDist = [];
        public float[] ballDist = [];
        public float[] closeTargetBestDistances = [];
        public float[] midTargetBestDistances = [];
        public float[] farTargetBestDistances = [];
        public float[] extraFarTargetBestDistances = [];
        public float[] spaceImportance = [];
        public float[] destinationVel = [];
        public float[] sideBothFlanks = [-32, 1, -22.15f, 1, -18.15f, 0, 0, 0, 18.15f, 0, 22.15f, 1, 32, 1];
        public float[] sideMiddle = [-32, 0, -22.15f, 0, -18.15f, 1, 0, 1, 18.15f, 1, 22.15f, 0, 32, 0];
        public float[] sideRightFlank = [0, 0, 18.15f, 0, 22.15f, 1, 32, 1];
        public float[] sideLeftFlank = [-32, 1, -22.15f, 1, -18.15f, 0, 0, 0];
        public float[] offsetBands = [];
        public float[] radiusScaleBands = [];
        public float[] radiusDistanceBands = [];

        public v3d[] targetOffsetsClose = [];
        public v3d[] targetOffsetsMid = [];
        public v3d[] targetOffsetsFar = [];
        public v3d[] targetOffsetsExtraFar = [];
    }
}
