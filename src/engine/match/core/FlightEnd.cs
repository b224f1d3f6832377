/*
 * Turns the point where a ball's flight ends into a description of the next engine state: its
 * number and a map with place, velocity, boundary, keeper and players. Describe picks the state
 * from the crossing, announces it and, for a goal, books time, place and sound on the match.
 * Scorers then names the men for a goal, LastOnBall those for any other end. Describe changes the
 * running match, so a second call for the same flight would book the goal twice.
 */
namespace ME;

/// <summary>The end of a ball's flight at a post, over a line or in the goal, and who is named for it.</summary>
internal sealed class FlightEnd(cPlayer kicker, cCollisionInfo crossing)
{
    private readonly cMatch match = cMatch.instance;

    /// <summary>
    /// The crossing's x tells the end. With the home side attacking towards +x, a crossing at x =
    /// 50 gives 50 * 1 &gt; 0, so the away side defends there.
    /// </summary>
    private cTeam Defending => crossing.pPosVal.vx * match.HomeTeam.goalDirection > 0 ? match.AwayTeam : match.HomeTeam;

    public ESI Describe()
    {
        // These values stand for a flight that met no boundary, which is taken to have ended at a
        // post.
        int nextState = engineStates.HITTING_POST;
        string? outcome = "IsNextPost";
        bool goal = false;
        if (crossing.hitBoundary)
        {
            (nextState, outcome) = crossing.boundaryInfo[0] switch
            {
                KEY.bLow or KEY.bHigh => (engineStates.OUT_OF_PLAY, "IsNextMiss"),
                KEY.bGoal => (engineStates.GOAL, "IsNextGoal"),
                _ => (0, null),
            };
            goal = nextState == engineStates.GOAL;
        }
        // A boundary of any other kind gives state 0 and a null outcome, and nothing is announced
        // for it.
        if (outcome != null)
        {
            cPlayer.Announce(outcome, true);
            cPlayer.Announce("IsNextSet", true);
        }
        if (goal)
        {
            match.CleanupKeeperCharge();
            match.goalTimes.Add(match.time);
            match.goalPositions.Add(crossing.pPosVal);
            // The flight is worked out ahead, so the sound is booked crossing.t later than the
            // current time.
            match.BookSound(match.time + crossing.t, VisualEngine.AudioManager.eSound.NetHit);
        }

        var info = new ESI();
        info.Set("type", "deadBall");
        info.Set("pVel", crossing.pVel);
        info.Set("pPos", crossing.pPosVal);
        info.Set("boundaryInfo", crossing.boundaryInfo);
        info.Set("post", crossing.postIndex);
        info.Set("keeper", Defending.getKeeperNum());
        info.Set("players", goal ? Scorers() : LastOnBall());

        var outer = new ESI();
        outer.Set("engineState", nextState);
        outer.Set("engineStateInfo", info);
        return outer;
    }

    private cPlayerID[] LastOnBall()
    {
        // After a save or a post the names already in the state's map are carried on; if it has
        // none, the previous man on the ball fills both places.
        if (match.engineStateVal is not (engineStates.KEEPER_MAKING_SAVE or engineStates.HITTING_POST))
            return kicker.LastTwoOnBall();
        var previous = new cPlayerID(match.prevPlayerOnBall, match.prevTeamInPlay);
        return match.engineStateInfo?.Get<cPlayerID[]>("players") ?? [previous, previous];
    }

    /// <summary>The scorer and the man who gave him the ball.</summary>
    private cPlayerID[] Scorers()
    {
        cTeam inPlay = match.teams[match.teamVal];
        cTeam defending = Defending;
        foreach ((_, cPlayer beaten) in defending.teamPos)
        {
            if (beaten.currentTacticalRole is FormationData.PlayerRoles.KEEPER or FormationData.PlayerRoles.MODERN_KEEPER)
                continue;
            MEEventHelpers.AddEmotionMEEvent(beaten.Pointer,
                match.time + crossing.t + DeterministicRandoms.Noise.minMax(0.1f, 0.5f), MEEmotion.Disappointed, null);
        }

        int scorer = match.playerOnBall;
        // With own goals enabled a defender is credited under his own side. A scorer without a
        // previous teammate is named as his own assister.
        if (inPlay != defending || match.EnableOwnGoals)
            return
            [
                new cPlayerID(scorer, inPlay.homeAway),
                new cPlayerID(inPlay.previousTeammate?.playerNum ?? scorer, inPlay.homeAway)
            ];

        var attacker = new cPlayerID(LastAttackerOnBall(defending, scorer), defending.otherTeam.homeAway);
        return [attacker, attacker];
    }

    private int LastAttackerOnBall(cTeam defending, int beaten)
    {
        TeamID attacking = defending.otherTeam.homeAway;
        // Newest state first, so the latest attacker with the ball is found; entry 0 is not looked
        // at.
        for (int i = match.stateHistory.Count - 1; i >= 1; i--)
        {
            cState state = match.stateHistory[i];
            if (state.teamInPlay == attacking && state.playerOnBall != 0
                && state.engineStateVal is engineStates.THROW_IN_PREPARE or engineStates.CORNER_PREPARE
                or engineStates.PENALTY_PREPARE or engineStates.FREE_KICK_PREPARE or engineStates.PLAYER_IN_CONTROL)
                return state.playerOnBall;
        }
        // With no such state, the attacker nearest to the beaten defender's start, or else to the
        // ball's, is named, and number 1 if there is none.
        v3d place = match.ball.startPosition;
        if (defending.players.TryGetValue(beaten, out cPlayer? unlucky))
            place = unlucky.startPosition;
        return defending.otherTeam.GetNearestPlayerQuick(place, -1, true).player?.playerNum ?? 1;
    }
}
