using static ME.FormationData;
using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>How players off the ball move to their places in their side's shape.</summary>
public static partial class cFormation
{
    public const float AVERAGE_FORMATION_TIME = 4.0f;

    /// <summary>
    /// Where a player belongs now, on the pitch. The ball, in his side's own frame, matters to the keeper only.
    /// </summary>
    public static v3d CalculateFormationPosition(cPlayer player, v3d ballPos)
    {
        bool inOwnFrame = true;
        if (player.teamPos == 1 && player.currentFormationData.formationAction != formationActions.KEEPER_CHARGE)
            CalculateKeeperFormationPosition(player, ballPos);
        else if (AttackingRun(player) is { } run)
        {
            player.formationPosition.vx = run.runTarget.x;
            player.formationPosition.vy = run.runTarget.y;
            inOwnFrame = !run.pitchSpace;
        }
        else
        {
            Vector2 place = player.team.formationReport.formationPositions[player.teamPos - 1];
            player.formationPosition.vx = place.X;
            player.formationPosition.vy = place.Y;
        }

        v3d target = player.formationPosition;
        if (inOwnFrame)
            v3d.pitchPos(ref target, player.team.goalDirection);
        player.formationPitchPos = target;
        player.lastFormationFromBallPos = target;
        return target;
    }

    /// <summary>The place a player has decided to run to, if his decision has one of its own.</summary>
    private static cDecisionPositions? AttackingRun(cPlayer player)
    {
        DecisionLock? decision = player.decisionPersistentData.GetDecisionAtTime(cMatch.instance.time);
        if (decision is not { DecisionSet: eDecisionSet.ATTACKING })
            return null;
        return (eAttackingDecisions)decision.DecisionType switch
        {
            eAttackingDecisions.FOLLOW_FORMATION or eAttackingDecisions.OVERLAPPING_RUN => null,
            >= eAttackingDecisions.FORWARD_RUN_PEEL_AWAY and <= eAttackingDecisions.SUPPORT_PLAYER_ON_BALL => decision.Positions,
            _ => null,
        };
    }

    /// <summary>On an arc before his goal while the ball is near, further out the further it is away.</summary>
    public static void CalculateKeeperFormationPosition(cPlayer player, v3d ballPos)
    {
        cDimensions dimensions = cSoccerEngine.instance.matchSetup.dimensions;
        bool modern = player.currentTacticalRole == PlayerRoles.MODERN_KEEPER;
        v3d target = KeeperPlace(ballPos, dimensions, modern, out bool guarding);
        player.formationPosition.vx = target.vx;
        player.formationPosition.vy = target.vy;
        player.formationPosChanged = true;

        if (guarding && v3d.distSquared(player.startPosition, player.OwnGoal) < 49)
            player.formationRunSpeed = 5;
    }

    /// <summary>In the keeper's own frame, his goal at x = -45.</summary>
    public static v3d KeeperPlace(v3d ballPos, cDimensions dimensions, bool modern, out bool guarding)
    {
        float ahead = ballPos.vx + HalfLength;
        float aside = MathF.Abs(ballPos.vy);
        float nearPost = dimensions.goal.vy * 0.5f + 0.5f;
        guarding = aside < 20 && ahead < 25;
        if (guarding)
        {
            bool fromTheSide = 0.85f * Maths.Atan2(aside, ahead) > 55 * meConst.DEG_TO_RAD;
            if (fromTheSide && nearPost < aside && aside < dimensions.penaltyarea.y * 0.5f)
                return new v3d(ahead * nearPost / aside - HalfLength, ballPos.vy < 0 ? -nearPost : nearPost, 0);
            v3d arc = v3d.normScale(new v3d(ahead + 4, ballPos.vy, 0), 6);
            return new v3d(arc.vx - 47, arc.vy, 0);
        }

        float offLine = ahead / 90 * dimensions.penaltyarea.x;
        offLine = modern
            ? MathF.Min(offLine * 1.05f, dimensions.penaltyspot + 5)
            : MathF.Min(offLine, dimensions.penaltyspot);
        return new v3d(offLine - HalfLength, ballPos.vy * 0.015625f * dimensions.goal.vy, 0);
    }

    /// <summary>Works out the shapes of both sides. Each call builds on the ones before it.</summary>
    public static void CalculateFormations(cTeam attackers, cTeam defenders, v3d ballPos)
    {
        cMatch match = cMatch.instance;
        v3d ballNow = match.ball.getPosition(0);

        defenders.CreateQuickTeamPos();
        attackers.CreateQuickTeamPos();
        if (match.NoPlanHappening())
            attackers.UpdateOffsetSeeds();
        defenders.UpdateOffsetSeeds();
        attackers.PopulateMissingFormationStateData();
        defenders.PopulateMissingFormationStateData();

        bool ballIsFurther = ballNow.vx * attackers.goalDirection > ballPos.vx * attackers.goalDirection;
        v3d attackersBall = ballIsFurther ? ballNow : ballPos;

        attackers.AttackingBackline(attackersBall);
        defenders.DefendingFrontline(ballPos);
        defenders.DefendingBackline(ballPos);
        attackers.AttackingFrontline(attackersBall);
        attackers.AttackingWidth(attackersBall);
        defenders.DefendingWidth(ballPos);
        defenders.BuildDefaultFormation(true, ballPos, attackers.homeAway);
        attackers.BuildDefaultFormation(false, attackersBall, attackers.homeAway);
        attackers.CalculateTargettedPassReceiver();
        attackers.CalculateStartingOffsideLine();
        defenders.CreateFormationZoneShapes(false);
        attackers.CreateFormationZoneShapes(true);
        defenders.UpdateFormationOffset(ballPos, false);
        attackers.UpdateFormationOffset(ballPos, true);
    }
}
