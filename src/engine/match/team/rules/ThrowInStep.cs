using static ME.cTeam;
using static ME.ModularMatchSections;

namespace ME;

/// <summary>
/// One step of a throw-in: a man fetches the ball, waits, looks for a team-mate, steps back, walks up to the line and throws.
/// </summary>
internal sealed class ThrowInStep
{
    private readonly Restart restart;
    private readonly cMatch match;
    private readonly cTeam team;
    private readonly cPlayer thrower;
    private readonly SetPieceInputStore.PassData input = Restart.Inputs.ThrowInPassData;
    private readonly v3d spot;

    // What one step leaves to the next.
    private eThrowInAction step;
    private v3d formationPoint;
    private float totalWait;

    public ThrowInStep(Restart restart)
    {
        (this.restart, match, team) = (restart, restart.Match, restart.Team);
        step = (eThrowInAction)restart.Old.GetInt("throwAction");
        spot = formationPoint = Spot();
        thrower = restart.Recorded("takerNum") ?? team.players[team.getClosePlayer(spot, 0f, [1])];
        totalWait = restart.Old.GetFloat("totalWait");
    }

    public void Take()
    {
        match.currentSetPiece = eFormationSetPiece.THROW_IN;
        if (step == eThrowInAction.Start && !restart.BallIsHeldAt(spot))
            FetchBall();
        else
        {
            restart.Record.Set("endDeadballSpeedUp", true);
            restart.Record.Set("doneRunDown", true);
            if (restart.WaitsForAim())
            {
                match.ball.stop();
                thrower.standStill(restart.Duration);
            }
            else
                Advance();
        }

        match.formationParams.Set(cFormation.cFormationParams.FormationScenario.ThrowIn, match.teams[TeamID.HOME],
            restart.Duration, formationPoint, match.teamVal, 0f, 0f);
        restart.Record.Set("throwAction", step);
        restart.Record.Set("takerNum", thrower.playerNum);
        restart.Record.Set("kickPos", formationPoint);
        restart.Record.Set("totalWait", totalWait);
        restart.Finish();
    }

    private v3d Spot()
    {
        const float OutsideLine = 0.15f;
        ESI old = restart.Old;
        if (old.ContainsKey("kickPos"))
            return old.GetVec("kickPos");
        v3d left = old.ContainsKey("pPos") ? old.GetVec("pPos") : match.ball.getPosition(0f);
        float line = 32f + OutsideLine;
        return new v3d(Math.Clamp(left.vx, -HalfLength, HalfLength), left.vy < 0f ? -line : line, 0f);
    }

    private void FetchBall()
    {
        restart.BringBall(thrower, spot, SprintingSpeed, 0.5f, true, _ => { });
        if (restart.BallCarrier() != thrower)
            return;
        restart.Record.Set("endDeadballSpeedUp", true);
        if (Restart.IsNear(match.ball.getPosition(0f), spot))
            Restart.FaceFor(thrower, spot.vy > 0f ? MathF.PI : 0f, 0.5f);
        restart.GiveBall(thrower);
    }

    private void Advance()
    {
        if (step == eThrowInAction.Start)
        {
            step = eThrowInAction.StepBack;
            restart.Rand.Float(); // belongs to the match's sequence
        }
        cPlayerPos? best = thrower.getBestThrowScore();
        cPlayer nearest = SendNearestTeamMate();
        if (totalWait == 0f)
            best = null;
        if (best == null && !restart.IsAimed && totalWait < 1.5f)
        {
            thrower.standStill(0.5f);
            restart.Duration = 0.5f;
            totalWait += 0.5f;
            return;
        }

        cPlayer receiver = best?.player ?? FallbackReceiver(nearest);
        v3d target = restart.IsAimed ? input.PassSettings.target : best?.pos ?? receiver.getPosition(0.5f);
        switch (step)
        {
            case eThrowInAction.StepBack:
                v3d away = v3d.normScale(v3d.flattenZ(spot - target), 1.5f);
                Walk(spot + away, target);
                step = eThrowInAction.RunUp;
                break;
            case eThrowInAction.RunUp:
                Walk(spot + new v3d(0f, spot.vy < 0f ? -0.15f : 0.15f, 0f), target);
                thrower.standStill(0.1f);
                step = eThrowInAction.RunDone;
                break;
            default:
                Throw(target, best?.pos ?? v3d.zero);
                formationPoint = receiver.getPosition(restart.Duration);
                step = eThrowInAction.Finished;
                return;
        }
        totalWait += restart.Duration;
    }

    /// <summary>The nearest man offers himself 3 to 9 m away.</summary>
    private cPlayer SendNearestTeamMate()
    {
        cPlayer nearest = team.players[team.getClosestPlayers(
            thrower.startPosition, [1, thrower.playerNum], null, null, float.PositiveInfinity)[0]];
        v3d offset = nearest.startPosition - thrower.startPosition;
        float distance = Math.Clamp(v3d.getLengthXY(offset), 3f, 9f);
        v3d place = match.clampToPitch(thrower.startPosition + v3d.setLengthXY(ref offset, distance), 2f);
        nearest.removeRun();
        nearest.moveToX(place, 0f, 9f);
        return nearest;
    }

    private cPlayer FallbackReceiver(cPlayer nearest)
    {
        cPlayer receiver = nearest;
        foreach ((_, cPlayer player) in team.players)
        {
            if (player != thrower && v3d.dist(player.getPosition(0.5f), thrower.startPosition) is > 3f and < 1000f)
                receiver = player;
        }
        return receiver;
    }

    private void Walk(v3d place, v3d target)
    {
        thrower.syncToState();
        restart.Duration = thrower.moveTo(place, WalkingSpeed);
        Restart.FaceFor(thrower, cRot.vectorToAngle(place, target), 0.5f);
        restart.GiveBall(thrower);
    }

    private void Throw(v3d target, v3d bestPoint)
    {
        bool isAimed = restart.IsAimed;
        bool isInTarget = isAimed && input.PassSettings.IsInTarget;
        float steepness = restart.Rand.Float();
        cPlayResult result = thrower.longKick(new cPlayer.LongKickConfig
        {
            vTarget = target,
            IsAimed = isAimed,
            radius = 0.01f,
            angle = isInTarget ? MathF.PI / 4f : isAimed ? MathF.PI / 6f : v3d.degToRad(10f - 12.5f * steepness),
            ignorePlayers = [thrower],
            clampWidth = true,
            throwin = true,
            IsSetPiece = true,
        }, true);

        thrower.startVelocity = v3d.zero;
        thrower.setIndependent(indyTypes.OCCUPIED, 0f, result.t);
        thrower.standStill(1f);
        restart.Take(result);
        restart.Record.Set("showBallTrail", true);
        match.engineStateInfo?.Set("showBallTrail", true);
        match.currentSetPiece = eFormationSetPiece.NONE;
        MEEventHelpers.AddThrowinMEEvent(
            thrower.Pointer, match.referee.m_Pointer, match.linesmen[0].m_Pointer, match.linesmen[1].m_Pointer,
            match.time, null, null, bestPoint.ToScreen(true));
    }
}
