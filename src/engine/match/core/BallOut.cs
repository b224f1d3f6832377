/*
 * Decides how play goes on after the ball has met a boundary. Award reads the boundary from the
 * state's info and picks a throw-in, goal kick or corner; the chosen method sets the wait, the
 * formation and the ball's flight, and writes setPieceState into that same info, which is handed
 * on. Every result goes to TACTICS_CHANCE first, with setPieceState naming what is to come after
 * it. The restart goes to the side opposite match.teamVal.
 */
namespace ME;

/// <summary>A ball that has crossed a line: which restart it gives, to whom, and how both sides wait for it.</summary>
internal sealed class BallOut(cMatch match)
{
    private readonly ESI info = match.engineStateInfo;

    /// <summary>
    /// Worked out at each use, since ApplyDeveloperSetPiece may change teamVal.
    /// </summary>
    private cTeam Awarded => match.teams[cSoccerEngine.otherTeam(match.teamVal)];

    public cPlayResult Award()
    {
        int[]? boundary = info.Get<int[]>("boundaryInfo");
        // It is -1 when no boundary is known, which leads to PlayOn; past the test below, boundary
        // is therefore not null.
        int kind = boundary?[0] ?? -1;
        if (info.GetText("type") != "deadBall" || kind is not (KEY.bLow or KEY.bHigh))
            return PlayOn();
        // Has to run before Awarded is read, as it may swap the sides.
        ApplyDeveloperSetPiece();
        TeamID awarded = Awarded.homeAway;
        v3d position = info.GetVec("pPos");
        // For a bLow boundary, whoseGoal naming teamVal gives the other side a goal kick;
        // otherwise that side has a corner.
        cPlayResult result = kind == KEY.bHigh ? AwardThrowIn(position)
            : match.whoseGoal(boundary![1]) == match.teamVal ? AwardGoalKick(position)
            : AwardCorner(position);

        // The restart takes over what is known of this state, but nothing of an earlier restart.
        foreach (string key in (ReadOnlySpan<string>)["kickPos", "takerNum", "doneRunDown", "throwAction"])
            info.Remove(key);
        result.engineStateVal = engineStates.TACTICS_CHANCE;
        result.engineStateInfo = info;
        result.teamInPlay = awarded;
        return result;
    }

    private cPlayResult PlayOn()
    {
        ESI next = cMatch.NewInfo("");
        next.Set("setPieceState", engineStates.PLAYER_IN_CONTROL);
        return new cPlayResult
        {
            t = 0.1f, engineStateVal = engineStates.TACTICS_CHANCE, engineStateInfo = next,
            teamInPlay = TeamID.UNDEFINED, playerOnBall = match.teams[match.teamVal].getKeeperNum(),
        };
    }

    private void ApplyDeveloperSetPiece()
    {
        if (cMatch.ForceSetPieceYours)
            match.teamVal = match.oppositionTeam;
        // Applied last, so it outweighs the flag above; teamVal becomes the opposite side because
        // the restart goes to the other one.
        if (match.debugSpotHomeAway != TeamID.UNDEFINED)
            match.teamVal = cSoccerEngine.otherTeam(match.debugSpotHomeAway);
    }

    /// <summary>
    /// The settings are in tenths: 30 and 20 with a draw of 0.5 give (30 + 10) * 0.1 = 4.
    /// </summary>
    private float Wait(float[] baseAndSpread) => (baseAndSpread[0] + match.soccerEngine.rand.Float() * baseAndSpread[1]) * 0.1f;

    private cPlayResult AwardThrowIn(v3d position)
    {
        cTeam awarded = Awarded;
        float duration = Wait(match.seSetup.timings.throwInReturn);
        int taker = awarded.getClosestPlayers(position, [awarded.getKeeperNum()], null, null, float.MaxValue)[0];
        match.currentSetPiece = eFormationSetPiece.THROW_IN;
        match.ball.kickP3d(position, info.GetVec("pVel"), checkSides: true);
        // The other touchline is at -32, but -45 is settled.
        if (MathF.Abs(position.vx) > 45f || position.vy is > 32f or < -45f)
        {
            // Read after the kick, so that the formation and the restart use the place the ball
            // itself reports.
            position = match.ball.getPosition(0f);
            info.Set("pPos", position);
        }
        match.formationParams.Set(cFormation.cFormationParams.FormationScenario.OutOfPlay, match.teams[match.teamVal],
            duration, position, awarded.homeAway, 0f, 0f);
        match.adjustRunSpeeds(duration);
        info.Set("setPieceState", engineStates.THROW_IN_PREPARE);
        return new cPlayResult { t = duration, playerOnBall = taker };
    }

    private cPlayResult AwardGoalKick(v3d position)
    {
        float duration = Wait(match.seSetup.timings.goalKickReturn);
        match.formationParams.Set(cFormation.cFormationParams.FormationScenario.GoalKick, match.teams[match.teamVal],
            duration, v3d.zero, match.teamVal, 0f, 0f);
        info.Set("setPieceState", engineStates.GOAL_KICK_PREPARE);
        LetBallRunOut(position);
        return new cPlayResult { t = duration, playerOnBall = Awarded.getKeeperNum() };
    }

    private cPlayResult AwardCorner(v3d position)
    {
        cTeam awarded = Awarded;
        float duration = Wait(match.seSetup.timings.cornerReturn);
        int keeper = match.teams[match.teamVal].getKeeperNum();
        v3d spot = match.soccerEngine.places.penaltySpot[1 - awarded.dirIndex];
        match.formationParams.Set(cFormation.cFormationParams.FormationScenario.OutOfPlay, awarded, duration,
            spot, awarded.homeAway, 0f, 0f);
        info.Set("setPieceState", engineStates.CORNER_PREPARE);
        LetBallRunOut(position);
        return new cPlayResult { t = duration, playerOnBall = keeper };
    }

    private void LetBallRunOut(v3d position)
    {
        // With a goal 8 wide, a ball at vy 5 is beside it and one at 3 is not; only the first is
        // kicked with checkGoal on.
        bool besideGoal = MathF.Abs(position.vy) > match.seSetup.dimensions.goal.vy * 0.5f;
        match.ball.kickP3d(position, info.GetVec("pVel"), checkGoal: besideGoal, checkSides: true);
        info.Set("cornerIdx", match.soccerEngine.rand.Int(2));
    }
}
