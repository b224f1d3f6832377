namespace ME;

/// <summary>Marking while the ball is dead: the most dangerous attackers get the nearest free defenders.</summary>
public partial class cTeam
{
    private const float DangerToMark = 0.92f;

    private static readonly float[] dangerByGoalDistance = [0, 1, 5, 1, 10, 0.8f, 20, 0.5f, 100, 0];
    private static readonly float[] dangerByBallDistance = [0, 1, 15, 1, 20, 0.8f, 30, 0.4f, 100, 0];

    public void KeepStillUntil(float endTime, List<int>? playersToIgnore)
    {
        foreach ((_, cPlayer player) in teamPos)
        {
            if (player.moved || Contains(playersToIgnore, player.playerNum))
                continue;
            player.newRun.FinishAtTime(Match.SimTime);
            player.newRun.slowToStop(9, MathF.Max(endTime - Match.SimTime, 0.01f));
            player.newRun.stop = endTime;
        }
    }

    public void markPlayers(float time, bool freekick)
    {
        v3d behindGoal = new(-53 * goalDirection, 0, 0);
        v3d ballPoint = match.ball.getPosition(0);
        bool attackersWereNext = match.nextTeamInPlay == otherTeam.homeAway;
        if (match.nextTeamInPlay == TeamID.UNDEFINED)
        {
            match.nextTeamInPlay = match.teamVal;
            match.nextPlayerOnBall = match.playerOnBall;
        }

        cPlayer? nextHolder = match.GetPlayer(match.nextPlayerOnBall, match.nextTeamInPlay);
        if (nextHolder != null)
            ballPoint = nextHolder.getPosition(time);

        var dangerous = new List<(cPlayer attacker, float danger)>();
        foreach ((int position, cPlayer attacker) in otherTeam.teamPos)
        {
            if (position == 1 || (freekick && attacker == nextHolder) || attacker.playerNum == match.freeKickSidekick)
                continue;
            v3d there = attacker.getPosition(time);
            if (there.vx * goalDirection > -10)
                continue;

            float danger = cGameutil.scoreFromArray(v3d.distXY(there, behindGoal), dangerByGoalDistance);
            if (attacker.blockerNum == 0)
                danger += 0.5f;
            if (attacker == nextHolder)
                danger += 1;
            if (attackersWereNext)
                danger += cGameutil.scoreFromArray(v3d.distXY(there, ballPoint), dangerByBallDistance);
            if (danger > DangerToMark)
                dangerous.Add((attacker, danger));
        }

        if (dangerous.Count == 0)
            return;
        v2d[] shape = formationToPos(v3d.pitchPos(goalDirection, ballPoint), match.nextTeamInPlay, 0);
        foreach ((cPlayer attacker, _) in dangerous.OrderByDescending(entry => entry.danger))
        {
            v3d point = attacker.getPosition(time) + attacker.getVelocity(time) * 0.5f;
            List<cNearest> markers = getMarkers(attacker, point, freekick);
            if (markers.Count == 0)
                continue;

            cPlayer marker = markers[0].player!;
            if (marker.type == formPlayerTypes.defender && !freekick)
                point.vx = shape[marker.teamPos - 1].x * goalDirection;
            if (freekick && tooCloseToDeadBall(soccerEngine.matchSetup.dimensions.wall, ballPoint, point))
                point = AwayFromBall(ballPoint, point, soccerEngine.matchSetup.dimensions.wall);

            marker.removeRun();
            marker.moveTo(point, marker.maxSpeed() * (0.8f + 0.2f * marker.attributes.marking.value));
        }
    }

    /// <summary>The free players who could take an attacker, best first.</summary>
    public List<cNearest> getMarkers(cPlayer attacker, v3d point, bool freekick)
    {
        var markers = new List<cNearest>();
        v3d attackerPosition = attacker.getPosition(0);
        foreach ((int position, cPlayer player) in teamPos)
        {
            if (position == 1 || !IsFreeToMark(player, true))
                continue;
            v3d there = player.getPosition(0);
            if (v3d.distXY(there, player.lastFormationFromBallPos) > 20)
                continue;
            markers.Add(
                new cNearest(player, player.getInterceptPointTime(point, 0, true) + 0.5f * v3d.dist(there, attackerPosition)));
        }

        List<cNearest> ranked = markers.OrderBy(marker => marker.dist).ToList();
        float worst = freekick ? 100 : 10;
        while (ranked.Count > 2 && ranked[^1].dist > worst)
            ranked.RemoveAt(ranked.Count - 1);
        return ranked;
    }

    private static bool IsFreeToMark(cPlayer player, bool occupiedCounts) =>
        !player.moved || player.runFromFormation || (occupiedCounts && player.getIndyType(0) == indyTypes.OCCUPIED);

    public cNearest firstToMark(v3d point)
    {
        var first = new cNearest(null, Never);
        foreach ((int position, cPlayer player) in teamPos)
        {
            if (position == 1 || !IsFreeToMark(player, false))
                continue;
            float score = player.getInterceptPointTime(point, 0, true) + 0.5f * v3d.dist(player.getPosition(0), point);
            if (score >= first.dist)
                continue;
            first.player = player;
            first.dist = score;
        }

        return first;
    }

    public void markThrowin(float time, v3d throwPos, int throwerNum)
    {
        foreach ((_, cPlayer attacker) in otherTeam.teamPos)
        {
            v3d there = attacker.getPosition(time);
            if (attacker.playerNum == throwerNum || v3d.distXY(there, throwPos) >= 20)
                continue;
            v3d point = there + attacker.getVelocity(time) * 0.5f;
            point += v3d.normalize(v3d.flattenZ(point - throwPos));

            cPlayer? marker = firstToMark(point).player;
            if (marker == null)
                continue;
            marker.removeRun();
            marker.moveTo(point, PlayerMovementModel.JogSpeed);
        }
    }
}
