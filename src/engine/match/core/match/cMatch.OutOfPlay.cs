/*
 * Works out what follows when nobody controls the ball: after a goal, over a line, loose, after a
 * sliding tackle or off the post. The loose-ball methods set the flight first, then
 * FindFirstToBall searches for whoever reaches it, and the result names the next side, player,
 * state and time. Both teams are then moved towards the place where the ball will be at that time.
 * That order matters, because the search and the formations both read the new flight.
 */
namespace ME;

public partial class cMatch
{
    public cPlayResult processOutOfPlay()
    {
        // A dead ball belongs to nobody, whichever case follows. A state without a case gives an
        // empty result.
        ball.player = null;
        return engineStateVal switch
        {
            engineStates.GOAL => new AfterGoal(this).Celebrate(),
            engineStates.END_GOAL_CELEBRATION => new AfterGoal(this).EndCelebration(),
            engineStates.KICKOFF_RETURN => new AfterGoal(this).ReturnToKickOff(),
            engineStates.OUT_OF_PLAY => new BallOut(this).Award(),
            _ => new cPlayResult(),
        };
    }

    internal static ESI NewInfo(string type) => new() { { "type", type } };

    /// <summary>The ball keeps its way, but no longer asks whether it crosses a line.</summary>
    internal void RestartFlight() => ball.kickP3d(ball.getPosition(0f), ball.getVelocity(0f));

    public cPlayResult processFreeBall()
    {
        ball.player = null;
        RestartFlight();
        // The search is a method of a player, so one is needed to start it. Without a home keeper
        // the first in teamPos serves, which must therefore not be empty.
        cPlayer finder = HomeTeam.GetPlayerWithNumber(HomeTeam.getKeeperNum()) ?? HomeTeam.teamPos.First().Value;
        // The player steered in defence is left out of the search, so the ball is not given to him
        // by it.
        List<cPlayer>? ignore = cPlayer.currentQevDefensive is { } steered ? [steered] : null;
        cPlayResult result = FindFirstToBall(finder, ball.currentP3d, ignore, dive: true);
        FollowBall(result);
        return result;
    }

    public cPlayResult processSlidingTackle()
    {
        cPlayer? tackler = teams[teamVal].GetPlayerWithNumber(playerOnBall);
        if (tackler == null)
            return processFreeBall();
        // A delayed event of the tackler goes first and leaves the ball's flight as it was.
        if (tackler.checkDelayedEvents() is { } delayed)
            return delayed;
        // The tackle adds to the ball's own motion: a ball at 2 and a tackler at 5 in the same
        // direction give 2 + 5 * 1.4 = 9.
        ball.kickP3d(ball.getPosition(0f), ball.getVelocity(0f) + tackler.getVelocity(0f) * 1.4f);
        cPlayResult result = FindFirstToBall(tackler, ball.currentP3d, null, dive: false);
        FollowBall(result);
        return result;
    }

    internal static cPlayResult FindFirstToBall(cPlayer finder, p3d flight, List<cPlayer>? ignore, bool dive) =>
        finder.interceptFreeBallNew(
            new cPlayer.InterceptFreeBallConfig { projectile = flight, ignore = ignore, dive = dive }, true);

    private void FollowBall(cPlayResult result)
    {
        var options = new cFormation.cFormationOptions { maxTime = result.t };
        foreach (cTeam team in teams)
            team.formationToBallPos(ball.getPosition(result.t), result.teamInPlay, options);
    }

    public cPlayResult processHittingPost()
    {
        v3d velocity = engineStateInfo.GetVec("pVel");
        // Caps the speed but keeps the direction: a rebound at 30 leaves at 25, and one at 20 is
        // unchanged.
        if (v3d.length(velocity) > 25f)
            velocity = v3d.normScale(velocity, 25f);
        // The shooter comes from the previous state and is looked up in playerCache, which also
        // holds those who have left the pitch. Without a valid previous side any home player will
        // do to compute the flight.
        cPlayer shooter = prevTeamInPlay is TeamID.HOME or TeamID.AWAY
            ? teams[prevTeamInPlay].playerCache[prevStatePlayerOnBall]
            : HomeTeam.teamPos.First().Value;
        p3d flight = shooter.calcFreeBall(velocity, v3d.zero, ball.getPosition(0f), meConst.BALL_GRAVITY);
        ball.kick(flight, true, true, -1f);
        cPlayResult result = FindFirstToBall(shooter, flight, null, dive: false);

        if (result.teamInPlay is TeamID.HOME or TeamID.AWAY && result.engineStateVal != engineStates.OUT_OF_PLAY)
        {
            cTeam attacking = teams[result.teamInPlay];
            v3d landing = ball.getPosition(result.t);
            v3d goal = soccerEngine.places.goal[1 - attacking.dirIndex];
            // The defending keeper comes out only if the ball is in the half that the receiving
            // side attacks and lands less than 15 from the goal there.
            if (ball.getPosition(0f).vx * attacking.goalDirection > 0f && v3d.dist(landing, goal) < 15f)
                attacking.otherTeam.GetPlayerWithNumber(attacking.otherTeam.getKeeperNum())?.chargeBall(landing, result.t);
        }
        formationParams.Set(cFormation.cFormationParams.FormationScenario.HittingPost, shooter.team,
            result.t, ball.getPosition(0f), teamVal, 0f, 0f);
        BookSound(flight.t, VisualEngine.AudioManager.eSound.PostHit);
        shooter.endPlan();
        return result;
    }

    public float formationsToStandstill(List<int>? playersToIgnore, float randomDistance)
    {
        cTeam side = teams[teamVal];
        // Both calls run before the larger value is taken, so each side is brought to a standstill
        // even if the other needs longer.
        return MathF.Max(side.standstill(playersToIgnore, randomDistance),
            side.otherTeam.standstill(playersToIgnore, randomDistance));
    }

    public void adjustRunSpeeds(float timeTaken)
    {
        foreach (cTeam team in teams)
            team.adjustRunSpeeds(timeTaken);
    }
}
