/*
 * Takes a kick-off through three engine states, one per call. The prepare state sends players to
 * their places and brings the taker to the ball, the decision state fixes the line-up and resets
 * the taker's decisions, and any other state plays the ball and hands the result to the restart.
 * Taker and receiver travel between the states by number in the restart's record. The match's
 * halfStart flag steers the preparation and is cleared only when the ball is kicked.
 */
namespace ME;

public static partial class ModularMatchSections
{
    /// <summary>Walks the sides back, waits for the kick-off, lines everybody up and kicks.</summary>
    public static void ProcessKickoff_Qev(cTeam team)
    {
        if (Restart.Begin(team, FixedRollbackType.KickOff, "kickOff", engineStates.KICK_OFF_PREPARE, team.kickoffValueStore)
            is not { } kickOff)
            return;
        switch (kickOff.Match.engineStateVal)
        {
            case engineStates.KICK_OFF_PREPARE:
                PrepareKickOff(kickOff);
                break;
            case engineStates.KICK_OFF_DECISION:
                LineUpForKickOff(kickOff);
                break;
            default:
                TakeKickOff(kickOff);
                break;
        }
        kickOff.Finish();
    }

    private static void PrepareKickOff(Restart kickOff)
    {
        cTeam team = kickOff.Team;
        cMatch match = kickOff.Match;
        if (match.halfStart)
        {
            match.referee.alert(alerts.KICK_OFF, match.time);
            foreach (cLinesman linesman in match.linesmen)
                linesman.alert(alerts.KICK_OFF, match.time);
        }
        if (match.prevEngineState == engineStates.HALF_END_DEPART_END)
            team.otherTeam.returnPlayersToKickOffPositions(RunSpeedType.InstantTeleport, match.teamVal, faceTheBall: true);
        // The first number returned is the taker and the second the receiver. The taker is left
        // out of the move because his own way to the ball is chosen below.
        int[] chosen = team.returnPlayersToKickOffPositions(
            match.halfStart ? RunSpeedType.InstantTeleport : RunSpeedType.Walk, match.teamVal, dontMoveKicker: true);
        cPlayer taker = team.players[chosen[0]];
        SeController.instance.PlayerObjectBridge.ForceDropBall?.Invoke(null);

        var spot = new v3d(0.6f * team.goalDirection, 0f, 0f);
        // Squared distance saves a root: 0.1 means about 0.32 m and 9 means 3 m. At the start of a
        // half a taker 2 m away therefore stands, and one 4 m away is teleported.
        float awaySquared = v3d.distSquaredXY(taker.getPosition(0f), spot);
        // Who stands near enough at the start of a half walks up later; a leap of a few steps would be seen.
        if (awaySquared <= 0.1f || (match.halfStart && awaySquared < 9f))
            taker.standStill(0.1f);
        else if (match.halfStart)
            taker.teleport(spot, v3d.zero, 0.1f);
        else
            taker.moveToX(spot, 0f, PlayerMovementModel.GetRandomRunSpeedFromRange(RunSpeedType.Walk));

        kickOff.LayBallDown(v3d.zero);
        // While an aim is awaited this block is skipped, so the decision state is not requested
        // here.
        if (!kickOff.WaitsForAim())
        {
            // The stand or walk given above is removed first, otherwise the sprint to the ball
            // would be added behind it.
            taker.removeRun();
            float run = taker.moveToX(spot, 0f, PlayerMovementModel.GetRandomRunSpeedFromRange(RunSpeedType.Sprint));
            taker.AddRunSection(1f, spot, v3d.zero, v3d.zero);
            // At least 1 is allowed, even for a taker who is already on the spot.
            kickOff.Duration = MathF.Max(run, 1f);
            Restart.Face(taker, 0f);
            kickOff.NextState = engineStates.KICK_OFF_DECISION;
        }
        NameKickOffPlayers(kickOff, chosen[0], chosen[1]);
    }

    private static void LineUpForKickOff(Restart kickOff)
    {
        cTeam team = kickOff.Team;
        TeamID inPlay = kickOff.Match.teamVal;
        team.otherTeam.returnPlayersToKickOffPositions(
            RunSpeedType.InstantTeleport, inPlay, notMoved: true, faceTheBall: true, dontMoveKicker: true);
        int[] chosen = team.returnPlayersToKickOffPositions(
            RunSpeedType.InstantTeleport, inPlay, notMoved: true, faceTheBall: true, dontMoveKicker: true);
        cPlayer taker = team.players[chosen[0]];
        // The on-ball decisions are made current before the reset, so it is their old scores that
        // are cleared and not those of the set he used before.
        taker.playerDecisions = taker.onBallPlayerDecisions;
        taker.playerDecisions.Reset();
        // Index 1 passes over the player nearest the centre spot, who is normally the taker;
        // KickOffToTeamMate still checks that the two differ.
        int receiver = team.getClosestPlayers(v3d.zero, null, null, null, -2f)[1];
        Restart.Face(taker, 0f);
        kickOff.NextState = engineStates.KICK_OFF;
        kickOff.Duration = 1f;
        NameKickOffPlayers(kickOff, taker.playerNum, receiver);
    }

    private static void TakeKickOff(Restart kickOff)
    {
        cTeam team = kickOff.Team;
        cMatch match = kickOff.Match;
        team.otherTeam.returnPlayersToKickOffPositions(
            RunSpeedType.InstantTeleport, match.teamVal, notMoved: true, dontMoveKicker: true);
        team.returnPlayersToKickOffPositions(
            RunSpeedType.InstantTeleport, match.teamVal, notMoved: true, faceTheBall: true, dontMoveKicker: true);
        // Without a recorded taker, the player nearest to the ball steps in.
        cPlayer taker = kickOff.Recorded("taker") ?? team.GetNearestPlayerQuick(match.ball.startPosition, -1, true).player!;
        Restart.Face(taker, team.goalDirection * v3d.halfPi);

        cPlayResult result = kickOff.IsAimed
            ? KickOffIntoSpace(taker)
            : KickOffToTeamMate(kickOff, taker);
        // The pass or space ball may come without state, so one is created before the flags are
        // set.
        result.engineStateInfo ??= new ESI();
        result.engineStateInfo.Set("fixedRollback", false);
        result.engineStateInfo.Set("showBallTrail", true);
        match.engineStateInfo?.Set("showBallTrail", true);

        // Both sides form up for the time at which this kick ends, so the result must exist first.
        // Both calls name the kicking side as the one in possession.
        var options = new cFormation.cFormationOptions { maxTime = result.t };
        team.formationToBallPos(v3d.zero, team.homeAway, options);
        team.otherTeam.formationToBallPos(v3d.zero, team.homeAway, options);
        if (match.halfStart)
        {
            // The simulation start is stamped once per half. PrepareKickOff relies on the same
            // flag, so clearing it earlier would make the opening kick-off look like a later one.
            match.periods[match.currentPeriod][periodVar.SIM_START] = match.clockTime;
            match.halfStart = false;
        }
        kickOff.Take(result);
    }

    private static cPlayResult KickOffIntoSpace(cPlayer taker)
    {
        InputKickActions.PassSettings wanted = Restart.Inputs.KickOffPassData.PassSettings;
        var action = new cActionSpaceball(wanted.target, taker.getPosition(0f), 0f) { alongGround = true, isSetPiece = true };
        action.speedRange.min = wanted.power; // a share of the usual speeds
        return taker.spaceBallCustom(action);
    }

    private static cPlayResult KickOffToTeamMate(Restart kickOff, cPlayer taker)
    {
        cTeam team = kickOff.Team;
        cPlayer? receiver = kickOff.Recorded("receiver");
        // A missing receiver, or one who has turned out to be the taker, is replaced by the team
        // mate nearest to the taker, so he cannot pass to himself.
        if (receiver == null || receiver == taker)
            receiver = team.GetNearestPlayerQuick(taker.startPosition, taker.teamPos, true).player!;
        v3d passPos = receiver.getPosition(0f);
        var action = new cActionPass(receiver, passPos, team.soccerEngine.matchSetup.kick.pass, Foot.RIGHT)
        {
            IsSetPiece = true
        };
        // A positive turn from his facing to the pass picks the left foot; zero or a negative turn
        // keeps the right.
        if (cRot.clamp(cRot.vectorToAngle(taker.getPosition(0f), passPos) - taker.rot.angle(0f)) > 0f)
            action.foot = Foot.LEFT;
        return taker.pass(action, true);
    }

    /// <summary>
    /// NextPlayer is set along with the record, so the restart and the following state agree on who
    /// takes the kick.
    /// </summary>
    private static void NameKickOffPlayers(Restart kickOff, int taker, int receiver)
    {
        kickOff.Record.Set("taker", taker);
        kickOff.Record.Set("receiver", receiver);
        kickOff.NextPlayer = taker;
    }
}
