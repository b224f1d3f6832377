/*
 * Takes a penalty from placing the ball to the shot, one stage a call. ProcessPenalty_Qev tells
 * the stage from the taker, the ball and the record of the state before: bring the ball, walk to
 * the run-up, wait, run in, shoot. Up to the shot it records the taker and the run-up for the next
 * call and ends with Finish, while ShootPenalty sets the match state itself.
 */
namespace ME;

public static partial class ModularMatchSections
{
    private const float PenaltyCarrySpeed = 9f;

    /// <summary>A penalty in play; the shoot-out has its own course.</summary>
    public static void ProcessPenalty_Qev(cTeam team)
    {
        if (Restart.Begin(team, FixedRollbackType.Penalty, "pen", engineStates.PENALTY_PREPARE, team.penVals)
            is not { } penalty)
            return;
        // The recorded taker goes first, so that one player stays on through all the stages.
        cPlayer taker = penalty.Recorded("takerNum") ?? team.players[team.getAvailablePenaltyTaker()];
        v3d spot = team.getPenaltyBallAndKickerPos(taker, team.goalDirection)[1];
        bool atRunUp = penalty.Old.GetBool("doneRunDown");

        if (taker.isIndependent(0f))
            penalty.Duration = 1f;
        else if (!team.ballOnSpot(spot))
        {
            penalty.BringBall(taker, spot, PenaltyCarrySpeed, PlacedBallWait, true,
                holder => penalty.RaisePlaceBall(holder, spot));
            // He now has to walk to the run-up again. Were the flag kept, standing near the spot
            // would pass for the end of his run and he would shoot at once.
            atRunUp = false;
        }
        else
        {
            taker.syncToState();
            penalty.Record.Set("endDeadballSpeedUp", true);
            if (!atRunUp)
            {
                penalty.WalkToRunUp(taker, spot);
                atRunUp = true;
            }
            else if (!Restart.IsNear(taker.getPosition(0f), spot))
                WaitForPenalty(penalty, taker, spot);
            else
            {
                // He has been at the run-up and is near the ball again, so the run is over.
                ShootPenalty(penalty, taker);
                return;
            }
        }

        team.formationsToPenalty(taker, penalty.NextPlayer, penalty.Duration);
        penalty.Record.Set("takerNum", taker.playerNum);
        penalty.Record.Set("doneRunDown", atRunUp);
        penalty.Record.Set("penDirection", team.goalDirection);
        penalty.Record.Set("kickPos", spot);
        penalty.Finish();
    }

    private static void WaitForPenalty(Restart penalty, cPlayer taker, v3d spot)
    {
        // The run waits for two things in turn: the players being ready, then the aim.
        if (!penalty.Team.matchReadyForPenalty(taker.playerNum))
        {
            taker.standStill(0.1f);
            penalty.Duration = 1f;
            return;
        }
        if (penalty.WaitsForAim())
        {
            taker.standStill(0.1f);
            return;
        }
        penalty.RunToBall(taker, spot);
        // RunToBall comes first, as the keeper's move uses the Duration read after it. He heads
        // for the place where he already stands, so he stays there.
        cPlayer keeper = KeeperOf(penalty.Team.otherTeam);
        v3d place = keeper.getPosition(0f);
        keeper.ResetRun(place, v3d.zero);
        keeper.headFor(place, penalty.Duration, PlayerMovementModel.GetRandomRunSpeedFromRange(RunSpeedType.Sprint));
    }

    private static void ShootPenalty(Restart penalty, cPlayer taker)
    {
        cTeam team = penalty.Team;
        cMatch match = penalty.Match;
        cPlayResult result = taker.shoot(PenaltyShot(team, taker));
        result.engineStateInfo ??= new ESI();
        result.engineStateInfo.Set("endDeadballSpeedUp", true);
        team.setMatchState(result);

        // Ball and next team are read after setMatchState, so both sides form up for the end of
        // the shot. Whoever has the ball then is left out of his side's formation.
        v3d ball = match.ball.getPosition(result.t);
        cTeam next = match.nextTeamInPlay == TeamID.UNDEFINED ? team : match.teams[match.nextTeamInPlay];
        var options = new cFormation.cFormationOptions();
        if (next.players.TryGetValue(match.nextPlayerOnBall, out cPlayer? onBall))
            options.playersToIgnore = [onBall.teamPos];
        next.formationToBallPos(ball, team.homeAway, options);
        next.otherTeam.formationToBallPos(ball, team.homeAway);
    }

    /// <summary>The user's shot when he made one, else the taker's own.</summary>
    private static cActionShoot PenaltyShot(cTeam team, cPlayer taker)
    {
        var action = new cActionShoot
        {
            specialType = cSoccerEngine.specialShotTypes.PEN,
            IsSetPiece = true,
            foot = taker.spotKickFoot,
        };
        SetPieceInputStore.ShootData input = Restart.Inputs.PenaltyShootData;
        // Without an active user shot the action carries no input, and Shoot_Qev picks the aim.
        // The PEN type also keeps the shot out of its interception branches.
        if (!input.IsActive(team.homeAway))
            return action;
        SwipeKickShoot.ShotData shot = input.ShotData;
        action.HasInput = true;
        action.Target = shot.Aim;
        action.Curl = shot.Curl;
        action.Speed = shot.Power;
        action.Lofted = shot.Input.Lob;
        action.AlongGround = shot.Input.ForceGround;
        action.ShowBallTrail = true;
        return action;
    }
}
