namespace ME;

/// <summary>Tuning of the two passes into space: the long ball into an area and the shorter through ball.</summary>
public static partial class cSpaceballConfig
{
    public enum eConfigType { SPACE_BALL = 0, THROUGH_BALL = 1 }

    public static readonly EditableFloat SPACE_BALL_MAX_DISTANCE = new(70);
    public static readonly EditableFloat SPACE_BALL_DIST_WEIGHT = new(0.9f);
    public static readonly EditableFloat SPACE_BALL_KICK_DIST_WEIGHT = new(0.4f);
    public static readonly EditableFloat SPACE_BALL_VEL_WEIGHT = new(0.5f);
    public static readonly EditableFloat SPACE_BALL_GOAL_DIST_WEIGHT = new(0.2f);
    public static readonly EditableFloat SPACE_BALL_THREAT_WEIGHT = new(0.3f);
    public static readonly EditableFloat SPACE_BALL_BOX_WEIGHT = new(0.3f);
    public static readonly EditableFloat SPACE_BALL_PLAYMAKER_MODIFIER = new(1.2f);
    public static readonly EditableFloat SPACE_BALL_TARGETMAN_MODIFIER = new(1.2f);
    public static readonly EditableFloat SPACE_BALL_SIDE_WEIGHT = new(0.15f);
    public static readonly EditableFloat SPACE_BALL_FLANK_WEIGHT = new(0.15f);
    public static readonly EditableFloat SPACE_BALL_SPACE_SEARCH_RADIUS = new(15);
    public static readonly EditableFloat SPACE_BALL_SPACE_SEARCH_EXCLUSION = new(2);
    public static readonly EditableFloat SPACE_BALL_TARGET_PLAYER_SPACE_RADIUS = new(5);
    public static readonly EditableFloat SPACE_BALL_MULTIPLE_PLAYER_INFLUENCE = new(0.2f);
    public static readonly EditableFloat SPACE_BALL_SEARCH_AHEAD_DISTANCE = new(7);
    public static readonly EditableFloat SPACE_BALL_MIDFIELD_SPACE_REQUIRED = new(5);
    public static readonly EditableFloat SPACE_BALL_CONFIDENCE_IMPACT = new(0.1f);
    public static readonly EditableFloat SPACE_BALL_FLAIR_IMPACT = new(0.05f);
    public static readonly EditableFloat SPACE_BALL_PATIENCE_IMPACT = new(0.05f);

    public static readonly EditableFloat THROUGH_BALL_MAX_DISTANCE = new(30);
    public static readonly EditableFloat THROUGH_BALL_DIST_WEIGHT = new(0.9f);
    public static readonly EditableFloat THROUGH_BALL_KICK_DIST_WEIGHT = new(0.4f);
    public static readonly EditableFloat THROUGH_BALL_VEL_WEIGHT = new(0.5f);
    public static readonly EditableFloat THROUGH_BALL_GOAL_DIST_WEIGHT = new(0.2f);
    public static readonly EditableFloat THROUGH_BALL_THREAT_WEIGHT = new(0.3f);
    public static readonly EditableFloat THROUGH_BALL_BOX_WEIGHT = new(0.3f);
    public static readonly EditableFloat THROUGH_BALL_PLAYMAKER_MODIFIER = new(1.2f);
    public static readonly EditableFloat THROUGH_BALL_TARGETMAN_MODIFIER = new(1.2f);
    public static readonly EditableFloat THROUGH_BALL_SIDE_WEIGHT = new(0.15f);
    public static readonly EditableFloat THROUGH_BALL_FLANK_WEIGHT = new(0.15f);
    public static readonly EditableFloat THROUGH_BALL_SPACE_SEARCH_RADIUS = new(8);
    public static readonly EditableFloat THROUGH_BALL_SPACE_SEARCH_EXCLUSION = new(2);
    public static readonly EditableFloat THROUGH_BALL_TARGET_PLAYER_SPACE_RADIUS = new(4);
    public static readonly EditableFloat THROUGH_BALL_MULTIPLE_PLAYER_INFLUENCE = new(0.1f);
    public static readonly EditableFloat THROUGH_BALL_SEARCH_AHEAD_DISTANCE = new(4);
    public static readonly EditableFloat THROUGH_BALL_MIDFIELD_SPACE_REQUIRED = new(5);
    public static readonly EditableFloat THROUGH_BALL_CONFIDENCE_IMPACT = new(0.1f);
    public static readonly EditableFloat THROUGH_BALL_FLAIR_IMPACT = new(0.05f);
    public static readonly EditableFloat THROUGH_BALL_PATIENCE_IMPACT = new(0.05f);

    public static readonly DecisionConfig spaceBall = NewSpaceBall(SPACE_BALL_MAX_DISTANCE.value);
    public static readonly DecisionConfig throughBall = NewThroughBall(THROUGH_BALL_MAX_DISTANCE.value);

    private static DecisionConfig NewSpaceBall(float max) => new()
    {
        type = eConfigType.SPACE_BALL,
        maxDistance = max,
        distWeight = SPACE_BALL_DIST_WEIGHT.value,
        kickDistWeight = SPACE_BALL_KICK_DIST_WEIGHT.value,
        velWeight = SPACE_BALL_VEL_WEIGHT.value,
        goalDistWeight = SPACE_BALL_GOAL_DIST_WEIGHT.value,
        threatWeight = SPACE_BALL_THREAT_WEIGHT.value,
        boxWeight = SPACE_BALL_BOX_WEIGHT.value,
        playmakerModifier = SPACE_BALL_PLAYMAKER_MODIFIER.value,
        targetmanModifier = SPACE_BALL_TARGETMAN_MODIFIER.value,
        sideWeight = SPACE_BALL_SIDE_WEIGHT.value,
        flankWeight = SPACE_BALL_FLANK_WEIGHT.value,
        spaceSearchRadius = SPACE_BALL_SPACE_SEARCH_RADIUS.value,
        spaceSearchExclusion = SPACE_BALL_SPACE_SEARCH_EXCLUSION.value,
        targetPlayerSpaceRadius = SPACE_BALL_TARGET_PLAYER_SPACE_RADIUS.value,
        multiplePlayerInfluence = SPACE_BALL_MULTIPLE_PLAYER_INFLUENCE.value,
        spaceSearchAheadDistance = SPACE_BALL_SEARCH_AHEAD_DISTANCE.value,
        midfieldSpaceRequired = SPACE_BALL_MIDFIELD_SPACE_REQUIRED.value,
        confidenceInfluence = SPACE_BALL_CONFIDENCE_IMPACT.value,
        flairInfluence = SPACE_BALL_FLAIR_IMPACT.value,
        patienceInfluence = SPACE_BALL_PATIENCE_IMPACT.value,
        weight = cMatchSetup.MODDED_SPACEBALL_WEIGHT,

        goalDist = [0, 0, 11.5f, 0, 15.15f, 1, 30, 0.5f, 45, 0],
        ballDist = [0, 0, 0.1f * max, 0, 0.2f * max, 0.6f, 0.5f * max, 1, 0.9f * max, 0.8f, max, 0],
        closeTargetBestDistances =
            [0, 0, 0.1f * max, 0.4f, 0.2f * max, 1, 0.3f * max, 0.7f, 0.6f * max, 0.2f, 0.9f * max, 0.1f, max, 0],
        midTargetBestDistances = [0, 0, 0.15f * max, 0.1f, 0.3f * max, 0.8f, 0.4f * max, 1, 0.7f * max, 0.2f, max, 0],
        farTargetBestDistances = [0, 0, 0.15f * max, 0.1f, 0.3f * max, 0.3f, 0.7f * max, 1, max, 0],
        extraFarTargetBestDistances = [0, 0, 0.25f * max, 0.1f, 0.5f * max, 0.3f, 0.8f * max, 1, max, 0],
        spaceImportance = [0, 1.3f, 0.3f * max, 1.5f, 0.7f * max, 2, max, 2],
        destinationVel = [0, 1, 0.1571f, 1, 1.2566f, 0.5f, 2.5133f, 0, 3.1416f, 0],
        offsetBands = [-5, 0, 4.275f, 1, 8.55f, 2, 14.25f, 2, 21.375f, 1, 28.5f, 0],
        radiusScaleBands = [0, 1, 10, 0.8f, 15, 0.5f, 28.5f, 0.2f, 45, 0.2f],
        radiusDistanceBands = [0, 0.2f, 10, 0.2f, 22.5f, 0.5f, 40, 1, 45, 1],

        targetOffsetsClose = Offsets([4.2f, 5.1f, 6], 3),
        targetOffsetsMid = Offsets([5.6f, 6.8f, 8], 6),
        targetOffsetsFar = Offsets([7, 8.5f, 10], 4),
        targetOffsetsExtraFar = Offsets([8.4f, 10.2f, 12], 2.5f),
    };

    private static DecisionConfig NewThroughBall(float max) => new()
    {
        type = eConfigType.THROUGH_BALL,
        maxDistance = max,
        distWeight = THROUGH_BALL_DIST_WEIGHT.value,
        kickDistWeight = THROUGH_BALL_KICK_DIST_WEIGHT.value,
        velWeight = THROUGH_BALL_VEL_WEIGHT.value,
        goalDistWeight = THROUGH_BALL_GOAL_DIST_WEIGHT.value,
        threatWeight = THROUGH_BALL_THREAT_WEIGHT.value,
        boxWeight = THROUGH_BALL_BOX_WEIGHT.value,
        playmakerModifier = THROUGH_BALL_PLAYMAKER_MODIFIER.value,
        targetmanModifier = THROUGH_BALL_TARGETMAN_MODIFIER.value,
        sideWeight = THROUGH_BALL_SIDE_WEIGHT.value,
        flankWeight = THROUGH_BALL_FLANK_WEIGHT.value,
        spaceSearchRadius = THROUGH_BALL_SPACE_SEARCH_RADIUS.value,
        spaceSearchExclusion = THROUGH_BALL_SPACE_SEARCH_EXCLUSION.value,
        targetPlayerSpaceRadius = THROUGH_BALL_TARGET_PLAYER_SPACE_RADIUS.value,
        multiplePlayerInfluence = THROUGH_BALL_MULTIPLE_PLAYER_INFLUENCE.value,
        spaceSearchAheadDistance = THROUGH_BALL_SEARCH_AHEAD_DISTANCE.value,
        midfieldSpaceRequired = THROUGH_BALL_MIDFIELD_SPACE_REQUIRED.value,
        confidenceInfluence = THROUGH_BALL_CONFIDENCE_IMPACT.value,
        flairInfluence = THROUGH_BALL_FLAIR_IMPACT.value,
        patienceInfluence = THROUGH_BALL_PATIENCE_IMPACT.value,
        weight = cMatchSetup.MODDED_THROUGH_BALL_WEIGHT,

        goalDist = [0, 0, 3.5f, 0, 5.5f, 0, 16.5f, 1, 25, 1, 30, 0, 45, 0],
        ballDist = [0, -1, 0.15f * max, 0, 0.3f * max, 0.6f, 0.6f * max, 1, 0.9f * max, 0.8f, max, 0],
        closeTargetBestDistances =
            [0, -1, 0.1f * max, 0.4f, 0.2f * max, 1, 0.3f * max, 0.7f, 0.6f * max, 0.2f, 0.9f * max, 0.1f, max, 0],
        midTargetBestDistances = [0, -1, 0.15f * max, 0.1f, 0.3f * max, 0.8f, 0.4f * max, 1, 0.7f * max, 0.2f, max, 0],
        farTargetBestDistances = [0, -1, 0.15f * max, 0.1f, 0.3f * max, 0.3f, 0.7f * max, 1, max, 0],
        extraFarTargetBestDistances = [0, -1, 0.25f * max, 0.1f, 0.5f * max, 0.3f, 0.8f * max, 1, max, 0],
        spaceImportance = [0, 1.3f, 0.3f * max, 1.5f, 0.7f * max, 2, max, 2],
        destinationVel = [0, 1, 0.1571f, 1, 0.6283f, 0.5f, 1.5708f, 0, 3.1416f, 0],
        offsetBands = [-5, 0, 5.7f, 1, 11.4f, 2, 17.1f, 2, 22.8f, 1, 28.5f, 0],
        radiusScaleBands = [0, 1, 15, 1, 28.5f, 0.7f, 45, 0.4f],
        radiusDistanceBands = [0, 0.4f, 10, 0.4f, 20, 0.7f, 45, 1],

        targetOffsetsClose = Offsets([3, 5, 7], 2.5f),
        targetOffsetsMid = OffsetsSidesFirst([6, 8, 9], 2),
        targetOffsetsFar = OffsetsSidesFirst([8, 11, 13], 2),
        targetOffsetsExtraFar = OffsetsSidesFirst([9, 12, 14], 3),
    };

    /// <summary>Three depths, each straight ahead, then to either side.</summary>
    private static v3d[] Offsets(float[] depths, float side) =>
        depths.SelectMany(x => new[] { new v3d(x, 0, 0), new v3d(x, side, 0), new v3d(x, -side, 0) }).ToArray();

    private static v3d[] OffsetsSidesFirst(float[] depths, float side) =>
        depths.SelectMany(x => new[] { new v3d(x, side, 0), new v3d(x, -side, 0), new v3d(x, 0, 0) }).ToArray();
}
