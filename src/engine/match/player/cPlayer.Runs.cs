using static ME.FormationData;
using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>The runs that a player without the ball considers, and how far they go.</summary>
public partial class cPlayer
{
    // Metres ahead and to the outside. The first of most is the default point, which is no run.
    internal static readonly v3d[] peelRunOffsets = Offsets(0, 0, -1, 5, 3, 4, 2, 6, 2, 8, 1.5f, 10);
    internal static readonly v3d[] forwardRunOffsets = Offsets(0, 0, 7, 2.5f, 9, 1, 10, 3, 12, 2, 12, 4);
    internal static readonly v3d[] midfieldForwardRunOffsets = Offsets(6, 0, 4, 6, 4, -6, 8, 4, 8, -4);
    internal static readonly v3d[] midfieldBackwardRunOffsets = Offsets(-5, 0, -3, 3, -3, -3, -6, 4, -6, -4);
    internal static readonly v3d[] showForBallOffsets =
        Offsets(0, 0, 3, -3, 3, 0, 3, 3, 0, -4, 0, 4, -3, -3, -3, 0, -3, 3, -6, 0);
    internal static readonly v3d[] supportPlayerOffsets =
        Offsets(0, 0, 2.5f, -2.5f, 3, 0, 2.5f, 2.5f, 0, -3, 0, 3, -2.5f, -2.5f, -3, 0, -2.5f, 2.5f);

    /// <summary>Handed out again by every call of <see cref="RandomPointInCircle"/>.</summary>
    [NotCarried] private readonly v2d randomCirclePoint = new(0, 0);

    public void GetPeelAwayScore(float interval) =>
        new OffBallRun(this, eAttackingDecisions.FORWARD_RUN_PEEL_AWAY, interval).PeelAway();

    public void GetBetweenLinesScore(float interval) =>
        new OffBallRun(this, eAttackingDecisions.FORWARD_RUN_BETWEEN_LINES, interval).BetweenLines();

    /// <summary>Wide players overlap through their formation, not through a run of its own.</summary>
    public void GetOverlappingRunScore(float interval) =>
        currentDecisionResult = attackingPlayerDecisions.results[(int)eAttackingDecisions.OVERLAPPING_RUN];

    public void GetMidfieldRunScore(float interval) =>
        new OffBallRun(this, eAttackingDecisions.FORWARD_RUN_MIDFIELD, interval).OutOfRow();

    public void GetRunIntoBoxScore(float interval) =>
        new OffBallRun(this, eAttackingDecisions.RUN_INTO_BOX, interval).IntoBox();

    public void GetShowForPassScore(float interval) =>
        new OffBallRun(this, eAttackingDecisions.SHOW_FOR_PASS, interval).ShowForPass();

    public void GetLookForSpaceScore(float interval) =>
        new OffBallRun(this, eAttackingDecisions.LOOK_FOR_SPACE, interval).LookForSpace();

    public void GetSupportScore(float interval) =>
        new OffBallRun(this, eAttackingDecisions.SUPPORT_PLAYER_ON_BALL, interval).Support();

    public void GetReceiveBallScore() => new OffBallRun(this, eAttackingDecisions.RECEIVE_PASS, 0).ReceivePass();

    public bool IsPlayerStartingInsideOppositionBox() =>
        startPosition.vx * team.goalDirection + HalfLength > 73.5f && MathF.Abs(startPosition.vy) < 20.15f;

    public bool HasRoleValidForIntoBoxRun() =>
        currentTacticalRole is PlayerRoles.WING_BACK or PlayerRoles.DEEP_LYING_PLAYMAKER
            or PlayerRoles.BOX_TO_BOX or PlayerRoles.GENERAL_MID
            or PlayerRoles.PLAYMAKER or PlayerRoles.WIDE_MID or PlayerRoles.WINGER or PlayerRoles.ADV_PLAYMAKER
            or PlayerRoles.SUPPORT_STRIKER or >= PlayerRoles.TARGET_MAN;

    /// <summary>
    /// From the player's fixed noise, or from the match's generator for an index of -1. The answer holds until the next call.
    /// </summary>
    public v2d RandomPointInCircle(float radius, float xSize, int noiseIndex1, int noiseIndex2)
    {
        bool drawn = noiseIndex1 == -1 || noiseIndex2 == -1;
        float angle = 2 * MathF.PI * (drawn ? soccerEngine.rand.Float() : formationNoiseValues[noiseIndex1]);
        float distance = radius * cGameutil.safeSqrt(drawn ? soccerEngine.rand.Float() : formationNoiseValues[noiseIndex2]);
        randomCirclePoint.x = distance * xSize * Maths.Cos(angle);
        randomCirclePoint.y = distance * Maths.Sin(angle);
        return randomCirclePoint;
    }

    private static v3d[] Offsets(params float[] pairs)
    {
        var offsets = new v3d[pairs.Length / 2];
        for (int i = 0; i < offsets.Length; i++)
            offsets[i] = new v3d(pairs[2 * i], pairs[2 * i + 1], 0);
        return offsets;
    }
}
