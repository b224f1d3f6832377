/*
 * Plays a throw-in in steps, one per call of ProcessThrowIn_Qev. Each call reads the last step
 * from Restart.Old and writes the next into Restart.Record, so throwAction, takerNum, kickPos and
 * totalWait carry the sequence. The ball is first fetched to the spot; then StepOfThrow goes from
 * StepBack through RunUp and RunDone to Finished, with pauses while no target is known. Each step
 * sets its Duration, which is also passed to the formation.
 */
namespace ME;

public static partial class ModularMatchSections
{
    /// <summary>Fetches the ball, waits, looks for a team-mate, steps back, walks up to the line and throws.</summary>
    public static void ProcessThrowIn_Qev(cTeam team)
    {
        SetPieceInputStore.Data input = Restart.Inputs.ThrowInPassData;
        if (Restart.Begin(team, "throwin", engineStates.THROW_IN_PREPARE, team.throwInSetPieceValues, input) is not { } throwIn)
            return;
        cMatch match = throwIn.Match;
        match.currentSetPiece = eFormationSetPiece.THROW_IN;

        var progress = (cTeam.eThrowInAction)throwIn.Old.GetInt("throwAction");
        v3d spot = ThrowSpot(throwIn);
        v3d formationPoint = spot;
        // Once recorded, the same man stays the thrower; otherwise it is the closest to the spot,
        // leaving out number 1.
        cPlayer thrower = throwIn.Recorded("takerNum") ?? team.players[team.getClosePlayer(spot, 0f, [1])];
        float totalWait = throwIn.Old.GetFloat("totalWait");

        // A ball already held at the spot skips the fetching even on the first step.
        if (progress == cTeam.eThrowInAction.Start && !throwIn.BallIsHeldAt(spot))
            FetchForThrowIn(throwIn, thrower, spot);
        else
        {
            throwIn.Record.Set("endDeadballSpeedUp", true);
            throwIn.Record.Set("doneRunDown", true);
            // Active input from the throwing side ends the waiting early.
            if (throwIn.IsWaiting && !input.IsActive(team.homeAway))
            {
                match.ball.stop();
                thrower.standStill(throwIn.WaitingTime);
                throwIn.Wait(FixedRollbackType.ThrowIn, throwIn.WaitingTime, throwIn.WaitingTime - 0.01f);
            }
            else
                progress = StepOfThrow(throwIn, thrower, spot, progress, ref totalWait, ref formationPoint);
        }

        // Uses Duration and formationPoint, so the step above has to be complete.
        match.formationParams.Set(
            cFormation.cFormationParams.FormationScenario.ThrowIn, match.teams[TeamID.HOME],
            throwIn.Duration, formationPoint, match.teamVal, 0f, 0f);
        throwIn.Record.Set("throwAction", progress);
        throwIn.Record.Set("takerNum", thrower.playerNum);
        // This equals the spot until the ball is thrown, which lets ThrowSpot return the same
        // place on the next call; after the throw it is the receiver's place.
        throwIn.Record.Set("kickPos", formationPoint);
        throwIn.Record.Set("totalWait", totalWait);
        throwIn.Finish();
    }

    /// <summary>
    /// A recorded spot wins. Otherwise the place where the ball went out is moved just over the
    /// nearer touchline: (50, -33) becomes (45, -32.15), and a vy of 0 counts as the positive side.
    /// </summary>
    private static v3d ThrowSpot(Restart throwIn)
    {
        const float OutsideLine = 0.15f;
        if (throwIn.Old.ContainsKey("kickPos"))
            return throwIn.Old.GetVec("kickPos");
        v3d left = throwIn.Old.ContainsKey("pPos") ? throwIn.Old.GetVec("pPos") : throwIn.Match.ball.getPosition(0f);
        float line = 32f + OutsideLine;
        return new v3d(Math.Clamp(left.vx, -45f, 45f), left.vy < 0f ? -line : line, 0f);
    }

    private static void FetchForThrowIn(Restart throwIn, cPlayer thrower, v3d spot)
    {
        throwIn.BringBall(thrower, spot, SprintingSpeed, 0.5f, true, _ => { });
        // While someone else has the ball, the thrower is neither turned nor given it.
        if (throwIn.BallCarrier() != thrower)
            return;
        throwIn.Record.Set("endDeadballSpeedUp", true);
        if (Restart.IsNear(throwIn.Match.ball.getPosition(0f), spot))
            Restart.FaceFor(thrower, spot.vy > 0f ? MathF.PI : 0f, 0.5f);
        throwIn.GiveBall(thrower);
    }

    private static cTeam.eThrowInAction StepOfThrow(
        Restart throwIn, cPlayer thrower, v3d spot, cTeam.eThrowInAction progress, ref float totalWait, ref v3d formationPoint)
    {
        if (progress == cTeam.eThrowInAction.Start)
        {
            progress = cTeam.eThrowInAction.StepBack;
            // Drawn once per throw-in, as progress has left Start by the next call. Removing it
            // would shift later random numbers.
            throwIn.Rand.Float(); // belongs to the match's sequence
        }
        cPlayerPos? best = thrower.getBestThrowScore();
        // Runs on pauses too, so a team-mate keeps offering himself while the thrower waits.
        cPlayer nearest = SendNearestTeamMate(throwIn, thrower);
        // A total of 0 marks the first look, so unless the user aims there is at least one pause
        // before the best throw is used.
        bool usesBest = best != null && totalWait != 0f;
        SetPieceInputStore.PassData input = Restart.Inputs.ThrowInPassData;
        bool isAimed = input.IsActive(throwIn.Team.homeAway);
        // Without a best throw the pauses bring the total from 0 to 0.5, 1.0 and 1.5; at 1.5 the
        // fallback receiver is taken. Progress is returned unchanged, so the step is tried again.
        if (!usesBest && !isAimed && totalWait < 1.5f)
        {
            thrower.standStill(0.5f);
            throwIn.Duration = 0.5f;
            totalWait += 0.5f;
            return progress;
        }

        cPlayer receiver = usesBest ? best!.player : FallbackReceiver(throwIn, thrower, nearest);
        // The user's aim goes before the best throw, while the receiver, who then only guides the
        // formation, is still chosen without it.
        v3d target = isAimed ? input.PassSettings.target : usesBest ? best!.pos : receiver.getPosition(0.5f);
        switch (progress)
        {
            case cTeam.eThrowInAction.StepBack:
                // Points from the target through the spot. For a spot at (0, 32.15) and a target
                // straight infield, he steps back to (0, 33.65).
                v3d away = v3d.normScale(v3d.flattenZ(spot - target, true), 1.5f, true);
                WalkForThrow(throwIn, thrower, spot + away, target);
                progress = cTeam.eThrowInAction.RunUp;
                break;
            case cTeam.eThrowInAction.RunUp:
                // Stops 0.15 further out than the spot, on whichever side of the pitch it lies.
                WalkForThrow(throwIn, thrower, spot + new v3d(0f, spot.vy < 0f ? -0.15f : 0.15f, 0f), target);
                thrower.standStill(0.1f);
                progress = cTeam.eThrowInAction.RunDone;
                break;
            default:
                Throw(throwIn, thrower, target, usesBest ? best!.pos : v3d.zero);
                formationPoint = receiver.getPosition(throwIn.Duration);
                return cTeam.eThrowInAction.Finished;
        }
        totalWait += throwIn.Duration;
        return progress;
    }

    /// <summary>The nearest man offers himself 3 to 9 m away.</summary>
    private static cPlayer SendNearestTeamMate(Restart throwIn, cPlayer thrower)
    {
        cTeam team = throwIn.Team;
        // Expects at least one team-mate besides the thrower and number 1, as the first entry is
        // taken unchecked.
        cPlayer nearest = team.players[team.getClosestPlayers(
            thrower.startPosition, [1, thrower.playerNum], null, null, float.PositiveInfinity)[0]];
        v3d offset = nearest.startPosition - thrower.startPosition;
        // A man 20 away comes in to 9, and one standing 1 away moves out to 3.
        float distance = Math.Clamp(v3d.getLengthXY(offset), 3f, 9f);
        v3d place = throwIn.Match.clampToPitch(thrower.startPosition + v3d.setLengthXY(ref offset, distance), 2f);
        nearest.removeRun();
        nearest.moveToX(place, 0f, 9f);
        return nearest;
    }

    private static cPlayer FallbackReceiver(Restart throwIn, cPlayer thrower, cPlayer nearest)
    {
        cPlayer receiver = nearest;
        foreach ((_, cPlayer player) in throwIn.Team.players)
        {
            // The loop does not stop at a match, so the last man in range is taken, not the
            // closest. The nearest man remains only if nobody is in range.
            if (player != thrower && v3d.dist(player.getPosition(0.5f), thrower.startPosition) is > 3f and < 1000f)
                receiver = player;
        }
        return receiver;
    }

    private static void WalkForThrow(Restart throwIn, cPlayer thrower, v3d place, v3d target)
    {
        thrower.syncToState();
        // The walking time becomes the length of this step, so the next one begins when he has
        // arrived.
        throwIn.Duration = thrower.moveTo(place, WalkingSpeed);
        Restart.FaceFor(thrower, cRot.vectorToAngle(place, target), 0.5f);
        throwIn.GiveBall(thrower);
    }

    private static void Throw(Restart throwIn, cPlayer thrower, v3d target, v3d bestPoint)
    {
        cMatch match = throwIn.Match;
        bool isAimed = Restart.Inputs.ThrowInPassData.IsActive(match.teamVal);
        bool isInTarget = isAimed && Restart.Inputs.ThrowInPassData.PassSettings.IsInTarget;
        // Drawn even when the user aims and it goes unused, which keeps the random sequence the
        // same in both cases. Unaimed, 0 gives 10 degrees, 0.5 gives 3.75 and 1 gives -2.5.
        float steepness = throwIn.Rand.Float();
        cPlayResult result = thrower.longKick(new cPlayer.LongKickConfig
        {
            vTarget = target,
            IsAimed = isAimed,
            radius = 0.01f,
            angle = isInTarget ? MathF.PI / 4f : isAimed ? CrossAngle : v3d.degToRad(10f - 12.5f * steepness),
            ignorePlayers = [thrower],
            clampWidth = true,
            throwin = true,
            IsSetPiece = true,
        }, true);

        thrower.startVelocity = v3d.zero;
        thrower.setIndependent(indyTypes.OCCUPIED, 0f, result.t);
        thrower.standStill(1f);
        throwIn.Take(result);
        throwIn.Record.Set("showBallTrail", true);
        match.engineStateInfo?.Set("showBallTrail", true);
        // ProcessThrowIn_Qev sets THROW_IN at the start of every step, so it is cleared here, once
        // the ball is thrown.
        match.currentSetPiece = eFormationSetPiece.NONE;
        MEEventHelpers.AddThrowinMEEvent(
            thrower.Pointer, match.referee.m_Pointer, match.linesmen[0].m_Pointer, match.linesmen[1].m_Pointer,
            match.time, null, null, bestPoint.ToScreen(true));
    }
}
