using static ME.cFormationConstants;
using static ME.cPlayer;
using static ME.FormationData;

namespace ME;

/// <summary>Runs towards the ball: the man who has it finds somebody to pass to.</summary>
internal ref partial struct OffBallRun
{
    private const string FreeBall = "No passing options during a free ball";
    private const float WidestTurn = MathF.PI / 4;

    private readonly cPlayer? TeammateOnBall =>
        match.currentlyPlayerWithBall && match.playerWithBall?.team == team && match.playerWithBall != player
            ? match.playerWithBall
            : null;

    /// <summary>Out of the shadow of an opponent, for the man on the ball to see.</summary>
    public void ShowForPass()
    {
        if (player.currentTacticalPos is TacticalPos.GK or TacticalPos.DC)
            return;
        if (TeammateToHelp(0.5f, 0.4f) is not { } onBall)
            return;
        Gather();
        cMatchGatheredPlayerData mine = Gathered(player);
        float distance = mine.distancesToTeammates[onBall.quickTeamPos];
        string? hindrance = distance <= 0 ? "This player is too close to the ball to make themselves a pass option"
            : distance >= 30 ? "This player is too far away from the ball to make themselves a pass option"
            : v3d.dist(mine.stateStartPos, player.formationPitchPos) >= 8
                ? "This player is too far away from formation, they need to get back first"
            : null;
        if (hindrance != null)
        {
            result.Reject(hindrance);
            return;
        }
        result.SetAsConsidered();
        float nearest = ListNeighbours(onBall, 10);
        if (nearest is <= 0 or >= 5)
            return;

        float turn = rand.Float() * WidestTurn;
        v3d passer = Gathered(onBall).stateStartPos;
        bool mustBeAhead = player.CurrentlyIsOneOfTheseTacticalPos(POS_AM_AMLR_FC_FLR) && passer.vx * forward < 23.5f;
        for (int i = 1; i < showForBallOffsets.Length; i++)
        {
            if (OpenPoint(mine.stateStartPos, passer, i, turn, mustBeAhead) is { } point)
                KeepLeast(Alignment(passer, point), i);
        }
        float score = cDecisionConstants.SCORE_MAX_ATT_SHOW_FOR_PASS * (1 - MathF.Min(distance / 18 / 12, 1));
        // Without the turn with which the points were judged: it is settled so.
        Complete(mine.stateStartPos + Ahead(showForBallOffsets[best]), score, 2.5f);
    }

    /// <summary>Away from team-mates inside the box.</summary>
    public void LookForSpace()
    {
        if (player.currentTacticalPos is TacticalPos.GK or TacticalPos.DC)
            return;
        Gather();
        if (!player.IsPlayerStartingInsideOppositionBox() || match.ball.stateEndPosition.vx * forward + HalfLength <= 58.5f)
        {
            result.Reject("The ball or player aren't in a position to look for space currently");
            return;
        }
        if (TeammateOnBall is not { } onBall)
        {
            result.Reject(FreeBall);
            return;
        }
        result.SetAsConsidered();

        float turn = rand.Float() * WidestTurn;
        v3d from = Gathered(player).stateStartPos;
        v3d passer = Gathered(onBall).stateStartPos;
        float most = 1;
        for (int i = 1; i < showForBallOffsets.Length; i++)
        {
            if (OpenPoint(from, passer, i, turn, false) is not { } point)
                continue;
            float room = team.GetScaledClosePlayerDistanceQuick(point, 10, 0.2f, player.teamPos, false);
            if (room > most)
                (most, best) = (room, i);
        }
        // Without the turn here too.
        Complete(from + Ahead(showForBallOffsets[best]), cDecisionConstants.SCORE_MAX_ATT_LOOK_FOR_SPACE, 2.5f);
    }

    /// <summary>Closer to a man on the ball who stands alone.</summary>
    public void Support()
    {
        if (player.currentTacticalPos is TacticalPos.GK or TacticalPos.FC or TacticalPos.FLR)
            return;
        if (TeammateToHelp(0.35f, 0.35f) is not { } onBall)
            return;
        Gather();
        cMatchGatheredTeamData side = data.GetTeamData(team.homeAway);
        float alone = side.closestTeammateAtInterval;
        if (alone is <= 18 or >= 35)
        {
            result.Reject(alone > 18
                ? "All players are too far from the player with ball"
                : "The player with the ball has neaby support");
            return;
        }
        cPlayer? supporter = side.closestMidfielderToPoB != null && side.closestMidfielderDistanceToPoB < 35
            ? side.closestMidfielderToPoB
            : alone < 25 ? side.closestPlayerToPoB : null;
        if (supporter != player)
        {
            result.Reject("This player is not the best distance or position");
            return;
        }
        result.SetAsConsidered();

        cMatchGatheredPlayerData mine = Gathered(player);
        v3d passer = Gathered(onBall).stateStartPos;
        v3d middle = mine.stateStartPos
            + v3d.normScale(passer - mine.stateStartPos, mine.distancesToTeammates[onBall.quickTeamPos] / 2);
        ListOpponents(10);
        bool isBackLineDeep = BackLine + 10 <= HalfLength;
        for (int i = 0; isBackLineDeep && i < supportPlayerOffsets.Length; i++)
            KeepLeast(Alignment(passer, middle + Ahead(supportPlayerOffsets[i])), i);
        CompleteAnyhow(middle + Ahead(supportPlayerOffsets[best]), cDecisionConstants.SCORE_MAX_ATT_SUPPORT_PLAYER, 2.5f);
    }

    /// <summary>To the spot where a pass is meant for him.</summary>
    public readonly void ReceivePass()
    {
        if (!team.hasTargettedPass || team.targettedPassReciever != player)
        {
            result.Reject("No targetted pass found");
            return;
        }
        result.SetAsConsidered();
        if (team.targettedPassPos.vx == v3d.NULL)
            result.Reject("No pass destination provided");
        else
            RunTo(team.targettedPassPos, cDecisionConstants.SCORE_MAX_RECEIVE_PASS);
    }

    /// <summary>Who moves little often leaves it to others.</summary>
    private readonly cPlayer? TeammateToHelp(float chance, float span)
    {
        if (FailsMovementRoll(chance, span))
        {
            result.Reject(Immobile);
            return null;
        }
        cPlayer? onBall = TeammateOnBall;
        if (onBall == null)
            result.Reject(FreeBall);
        return onBall;
    }

    /// <summary>Lists everybody in range but the man on the ball, and tells how near the nearest stands.</summary>
    private readonly float ListNeighbours(cPlayer onBall, float range)
    {
        ListOpponents(range);
        cMatchGatheredPlayerData mine = Gathered(player);
        float nearest = float.MaxValue;
        foreach ((_, cPlayer opponent) in team.otherTeam.teamPos)
            nearest = MathF.Min(nearest, mine.distancesToOpposition[opponent.quickTeamPos]);
        foreach ((_, cPlayer mate) in team.teamPos)
        {
            if (mate == player || mate == onBall)
                continue;
            float distance = mine.distancesToTeammates[mate.quickTeamPos];
            nearest = MathF.Min(nearest, distance);
            if (distance < range)
                inTheWay.Add(Gathered(mate).stateStartPos);
        }
        return nearest;
    }

    /// <summary>One of the points around the player where the man on the ball could find him, or none.</summary>
    private readonly v3d? OpenPoint(v3d from, v3d passer, int index, float turn, bool mustBeAhead)
    {
        v3d point = from + v3d.rotateXY(Ahead(showForBallOffsets[index]), turn);
        float x = point.vx * forward;
        if (MathF.Abs(x) > WidestRun || MathF.Abs(point.vy) > HalfWidth || x + HalfLength < BackLine + 10)
            return null;
        if (v3d.dist(point, passer) < 8 || x > LastDefenderLine() - 1)
            return null;
        return mustBeAhead && x < passer.vx * forward + 2 ? null : point;
    }
}
