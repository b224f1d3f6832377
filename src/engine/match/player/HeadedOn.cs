using static ME.FormationData;

namespace ME;

/// <summary>A high ball that a player heads on to a team-mate, or up the pitch.</summary>
internal sealed class HeadedOn(cPlayer player, float interval)
{
    private const float HardestHeader = 25, Gravity = meConst.BALL_GRAVITY;

    private readonly cTeam team = player.team;
    private readonly DeterministicRandom rand = player.soccerEngine.rand;
    private readonly v3d ball = player.match.ball.getPosition(interval);

    /// <param name="ballSpeed">The faster it comes, the further it goes on.</param>
    public cActionDeflection Choose(float ballSpeed)
    {
        v3d target = FindTarget(Math.Clamp(ballSpeed / 2, 12, 20));
        target += rand.randXY(Math.Clamp(v3d.distXY(ball, target) / 4, 2, 8));
        float elevation = v3d.degToRad(rand.minMax(5, 20));

        // The speed at which a throw from that height comes down at the target.
        float distance = v3d.distXY(ball, target);
        float rise = distance * Maths.Tan(elevation);
        float seconds = MathF.Sqrt(2 * (ball.vz + rise) / Gravity);
        v3d velocity = new v3d(target.vx - ball.vx, target.vy - ball.vy, rise) / seconds
            + player.getVelocity(interval) * (rand.Float() * (1 - player.attributes.aerialAbility.value));
        return new cActionDeflection
        {
            velocity = v3d.normScale(velocity, MathF.Min(v3d.length(velocity), HardestHeader)),
            delay = 0.495f,
            height = ControlHeight.HEAD,
            ballPosY = ball.vz,
        };
    }

    private v3d FindTarget(float range)
    {
        cKick speeds = player.soccerEngine.matchSetup.kick;
        float offside = team.otherTeam.findOffsideLine(interval, 0);
        v3d best = ball + new v3d(10 * team.goalDirection, 0, 0);
        float bestScore = 0;
        foreach (cPlayer mate in team.GetPlayersInCircle(ball, range, interval))
        {
            v3d point = mate.receiveBallPos(ball, speeds.place.min, speeds.place.max, interval);
            if (mate == player || v3d.dist(point, player.OwnGoal) < cPlayer.HeadingRange
                || mate.getPosition(interval).vx * team.goalDirection > offside)
                continue;

            float score = MathF.Min(player.NearestOpponentTo(mate), 10);
            if (mate.GetPlayerRole(false) is PlayerRoles.TARGET_MAN or PlayerRoles.BALL_PLAYING_DEF
                or PlayerRoles.DEEP_LYING_PLAYMAKER or PlayerRoles.PLAYMAKER or PlayerRoles.ADV_PLAYMAKER)
                score += 20;
            if (IsMidfielderHeldBack())
                score *= 0.8f;
            if (score > bestScore)
                (best, bestScore) = (point, score);
        }
        return v3d.flattenZ(best);
    }

    /// <summary>The second instruction is the forwards', though he is a midfielder: it is settled so.</summary>
    private bool IsMidfielderHeldBack() => player.type == formPlayerTypes.midfield
        && (player.Instructions.attmidfielders == Tactics.MidfieldersRunAtDefence
            || (player.Instructions.attforwards == Tactics.ForwardsMixed && rand.Float() > 0.5f));
}
