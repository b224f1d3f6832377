/*
 * Rates the runs of a player whose side has the ball or has aimed a pass at him: showing for a
 * pass, looking for space in the box, supporting a lone man on the ball and going to meet the
 * pass. Each rating opens its decision through Consider and stops when a condition fails;
 * otherwise it passes a target and a score to CompleteRun or SetRunTarget. The first three choose
 * among fixed offsets around a point. Where Alignment compares the points, ListOpponents or
 * ListNeighbours has run first to gather who is in the way.
 */
using static ME.cFormationConstants;
using static ME.FormationData;

namespace ME;

/// <summary>Runs towards the ball: the man who has it finds somebody to pass to.</summary>
public partial class cPlayer
{
    // Metres ahead and to the outside.
    private static readonly v3d[] showForBallOffsets = Offsets(0, 0, 3, -3, 3, 0, 3, 3, 0, -4, 0, 4, -3, -3, -3, 0, -3, 3, -6, 0);
    /// <summary>
    /// Here the zero offset at index 0 is a candidate like the others, while the loops over
    /// showForBallOffsets start at 1 and keep 0 for no point found.
    /// </summary>
    private static readonly v3d[] supportPlayerOffsets =
        Offsets(0, 0, 2.5f, -2.5f, 3, 0, 2.5f, 2.5f, 0, -3, 0, 3, -2.5f, -2.5f, -3, 0, -2.5f, 2.5f);

    private const string FreeBall = "No passing options during a free ball";

    /// <summary>Out of the shadow of an opponent, for the man on the ball to see.</summary>
    public void GetShowForPassScore(float interval)
    {
        cDecisionResult result = Consider(eAttackingDecisions.SHOW_FOR_PASS);
        if (currentTacticalPos is TacticalPos.GK or TacticalPos.DC)
            return;
        // The reason for a null has already been recorded by TeammateToHelp, so nothing is added
        // here.
        if (TeammateToHelp(result, 0.5f, 0.4f) is not { } onBall)
            return;
        cMatchGatheredData data = match.GatherMatchData(match.time + interval);
        cMatchGatheredPlayerData mine = Gathered(data, this);
        float distance = mine.distancesToTeammates[onBall.quickTeamPos];
        if (distance <= 0)
        {
            result.Reject("This player is too close to the ball to make themselves a pass option");
            return;
        }
        if (distance >= 30)
        {
            result.Reject("This player is too far away from the ball to make themselves a pass option");
            return;
        }
        // Measured from where he stands in the gathered data; from 8 m out of position, getting
        // back comes first.
        if (v3d.dist(mine.stateStartPos, formationPitchPos) >= 8)
        {
            result.Reject("This player is too far away from formation, they need to get back first");
            return;
        }
        result.SetAsConsidered();
        // This call also gathers the opponents and team-mates in the way, so it must come before
        // the points are compared.
        float nearest = ListNeighbours(data, onBall, 10);
        // He only moves to show himself when somebody other than the man on the ball is nearer
        // than 5 m; in open space he can be found where he is. This exit records no reason.
        if (nearest is <= 0 or >= 5)
            return;

        // One draw turns the whole set of tested points by up to 45 degrees, so they keep their
        // distances from each other.
        float turn = soccerEngine.rand.Float() * (MathF.PI / 4);
        v3d passer = Gathered(data, onBall).stateStartPos;
        // Attacking positions must offer themselves in front of the passer until he is 23.5 m past
        // the halfway line; from there a ball back is allowed too.
        bool mustBeAhead = CurrentlyIsOneOfTheseTacticalPos(POS_AM_AMLR_FC_FLR) && passer.vx * team.goalDirection < 23.5f;
        int best = 0;
        float least = 1;
        for (int i = 1; i < showForBallOffsets.Length; i++)
        {
            if (OpenPoint(data, mine.stateStartPos, passer, i, turn, mustBeAhead) is { } point)
                KeepLeast(Alignment(passer, point), i, ref best, ref least);
        }
        // Distance takes off little: 27 m of 216 leaves 0.875 of the maximum, and the limit of 30
        // m above keeps the factor over 0.86.
        float score = cDecisionConstants.SCORE_MAX_ATT_SHOW_FOR_PASS * (1 - MathF.Min(distance / 18 / 12, 1));
        CompleteRun(result, best, mine.stateStartPos + Ahead(showForBallOffsets[best]), score, 2.5f);
    }

    /// <summary>Away from team-mates inside the box.</summary>
    public void GetLookForSpaceScore(float interval)
    {
        cDecisionResult result = Consider(eAttackingDecisions.LOOK_FOR_SPACE);
        if (currentTacticalPos is TacticalPos.GK or TacticalPos.DC)
            return;
        cMatchGatheredData data = match.GatherMatchData(match.time + interval);
        // Both must hold: he starts inside the opposition box, and the ball ends its state more
        // than 13.5 m into the attacking half.
        if (!IsPlayerStartingInsideOppositionBox() || match.ball.stateEndPosition.vx * team.goalDirection + 45 <= 58.5f)
        {
            result.Reject("The ball or player aren't in a position to look for space currently");
            return;
        }
        // Goes straight to the man on the ball without the movement roll of the other runs, so a
        // player who moves little isn't held back here.
        if (TeammateOnBall() is not { } onBall)
        {
            result.Reject(FreeBall);
            return;
        }
        result.SetAsConsidered();

        float turn = soccerEngine.rand.Float() * (MathF.PI / 4);
        v3d from = Gathered(data, this).stateStartPos;
        v3d passer = Gathered(data, onBall).stateStartPos;
        int best = 0;
        // A point needs a room value above 1 to count at all, and on a tie the earlier offset
        // stays.
        float most = 1;
        for (int i = 1; i < showForBallOffsets.Length; i++)
        {
            if (OpenPoint(data, from, passer, i, turn, false) is not { } point)
                continue;
            float room = team.GetScaledClosePlayerDistanceQuick(point, 10, 0.2f, teamPos, false);
            if (room <= most)
                continue;
            most = room;
            best = i;
        }
        CompleteRun(
            result, best, from + Ahead(showForBallOffsets[best]), cDecisionConstants.SCORE_MAX_ATT_LOOK_FOR_SPACE, 2.5f);
    }

    /// <summary>Closer to a man on the ball who stands alone.</summary>
    public void GetSupportScore(float interval)
    {
        cDecisionResult result = Consider(eAttackingDecisions.SUPPORT_PLAYER_ON_BALL);
        // Forwards are left out as well as the keeper, while a centre back may support, unlike in
        // the two runs above.
        if (currentTacticalPos is TacticalPos.GK or TacticalPos.FC or TacticalPos.FLR)
            return;
        if (TeammateToHelp(result, 0.35f, 0.35f) is not { } onBall)
            return;
        cMatchGatheredData data = match.GatherMatchData(match.time + interval);
        cMatchGatheredTeamData side = data.GetTeamData(team.homeAway);
        float alone = side.closestTeammateAtInterval;
        // The nearest team-mate must be more than 18 m and less than 35 m away: closer, the man on
        // the ball has help already; farther, nobody gets there in time.
        if (alone is <= 18 or >= 35)
        {
            result.Reject(alone > 18
                ? "All players are too far from the player with ball"
                : "The player with the ball has neaby support");
            return;
        }
        // A midfielder within 35 m goes first, even if somebody else is closer. Failing him, the
        // closest player goes, but only from under 25 m: at 22 m he supports, at 28 m the choice
        // is null and everybody is rejected.
        cPlayer? supporter = side.closestMidfielderToPoB != null && side.closestMidfielderDistanceToPoB < 35
            ? side.closestMidfielderToPoB
            : alone < 25 ? side.closestPlayerToPoB : null;
        if (supporter != this)
        {
            result.Reject("This player is not the best distance or position");
            return;
        }
        result.SetAsConsidered();

        cMatchGatheredPlayerData mine = Gathered(data, this);
        v3d passer = Gathered(data, onBall).stateStartPos;
        // The run aims halfway to the passer: from 20 m away, the middle lies 10 m along the line
        // between them.
        v3d middle = mine.stateStartPos
            + v3d.normScale(passer - mine.stateStartPos, mine.distancesToTeammates[onBall.quickTeamPos] / 2);
        ListOpponents(data, 10);
        int best = 0;
        float least = 1;
        // False once BackLine is above 35. Then no offset is tried, best stays 0 and the run goes
        // to the middle itself.
        bool roomBehind = 45 >= BackLine + 10;
        for (int i = 0; i < supportPlayerOffsets.Length && roomBehind; i++)
            KeepLeast(Alignment(passer, middle + Ahead(supportPlayerOffsets[i])), i, ref best, ref least);
        CompleteRun(result, -1, middle + Ahead(supportPlayerOffsets[best]),
            cDecisionConstants.SCORE_MAX_ATT_SUPPORT_PLAYER, 2.5f);
    }

    /// <summary>To the spot where a pass is meant for him.</summary>
    public void GetReceiveBallScore()
    {
        cDecisionResult result = Consider(eAttackingDecisions.RECEIVE_PASS);
        if (!team.hasTargettedPass || team.targettedPassReciever != this)
        {
            result.Reject("No targetted pass found");
            return;
        }
        result.SetAsConsidered();
        // An x equal to v3d.NULL marks a destination that was not set. The decision already counts
        // as considered by then.
        if (team.targettedPassPos.vx == v3d.NULL)
        {
            result.Reject("No pass destination provided");
            return;
        }
        SetRunTarget(result, team.targettedPassPos, cDecisionConstants.SCORE_MAX_RECEIVE_PASS);
    }

    /// <summary>Who moves little often leaves it to others.</summary>
    private cPlayer? TeammateToHelp(cDecisionResult result, float chance, float span)
    {
        // The roll comes before the look at the ball, so a player who fails it is rejected as
        // immobile even when the ball is free.
        if (FailsMovementRoll(chance, span))
        {
            result.Reject(Immobile);
            return null;
        }
        cPlayer? onBall = TeammateOnBall();
        if (onBall == null)
            result.Reject(FreeBall);
        return onBall;
    }

    /// <summary>
    /// Null in three cases: nobody has the ball, an opponent has it, or this player has it himself.
    /// </summary>
    private cPlayer? TeammateOnBall() =>
        match.currentlyPlayerWithBall && match.playerWithBall?.team == team && match.playerWithBall != this
            ? match.playerWithBall
            : null;

    /// <summary>Lists everybody in range but the man on the ball, and tells how near the nearest stands.</summary>
    private float ListNeighbours(cMatchGatheredData data, cPlayer onBall, float range)
    {
        // Opponents are listed first and the team-mates in range are then added to the same
        // inTheWay list.
        ListOpponents(data, range);
        cMatchGatheredPlayerData mine = Gathered(data, this);
        // Covers the whole of both sides, not just those in range. With nobody else about it stays
        // at its maximum, which the caller treats as free space.
        float nearest = float.MaxValue;
        foreach ((_, cPlayer opponent) in team.otherTeam.teamPos)
            nearest = MathF.Min(nearest, mine.distancesToOpposition[opponent.quickTeamPos]);
        foreach ((_, cPlayer mate) in team.teamPos)
        {
            if (mate == this || mate == onBall)
                continue;
            float distance = mine.distancesToTeammates[mate.quickTeamPos];
            nearest = MathF.Min(nearest, distance);
            if (distance < range)
                inTheWay.Add(Gathered(data, mate).stateStartPos);
        }
        return nearest;
    }

    /// <summary>One of the points around the player where the man on the ball could find him, or none.</summary>
    private v3d? OpenPoint(cMatchGatheredData data, v3d from, v3d passer, int index, float turn, bool mustBeAhead)
    {
        // Multiplying by the direction makes x grow towards the attacked goal, so the limits below
        // hold for both sides.
        int forward = team.goalDirection;
        v3d point = from + v3d.rotateXY(Ahead(showForBallOffsets[index]), turn);
        float x = point.vx * forward;
        // Keeps the run on the pitch and at least 10 m in front of BackLine, which is counted on a
        // scale where the halfway line is 45.
        if (MathF.Abs(x) > WidestRun || MathF.Abs(point.vy) > 32 || x + 45 < BackLine + 10)
            return null;
        // Less than 8 m from the passer is no real option, and the point must stay 1 m short of
        // the last defender's line to avoid offside.
        if (v3d.dist(point, passer) < 8 || x > LastDefenderLine(data) - 1)
            return null;
        return mustBeAhead && x < passer.vx * forward + 2 ? null : point;
    }
}
