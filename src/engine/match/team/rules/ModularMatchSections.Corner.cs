/*
 * Runs a corner kick as a series of short match states, one call at a time. ProcessCornerKick_Qev
 * reads the last state from corner.Old, picks a stage by whether the ball is on its spot and what
 * was recorded, and writes corner.Record for the next call. The stages run in order: bring the
 * ball, walk to the run-up, wait for readiness or input, then cross. FillTheBox follows the stage,
 * because it moves both teams for the corner.Duration that the stage may have changed.
 */
namespace ME;

public static partial class ModularMatchSections
{
    /// <summary>
    /// Lies outside the 0 and 1 that the waiting layouts swap between, so FillTheBox can tell the
    /// kick from the waiting.
    /// </summary>
    private const int LayoutForKick = 2;
    /// <summary>
    /// Radians, equal to 30 degrees.
    /// </summary>
    private const float CrossAngle = MathF.PI / 6f;

    /// <summary>Both sides move about the box until the taker has run up; then he crosses.</summary>
    public static void ProcessCornerKick_Qev(cTeam team)
    {
        SetPieceInputStore.PassData input = Restart.Inputs.CornerPassData;
        // A null from Begin ends the call before anything is moved or recorded.
        if (Restart.Begin(team, "corner", engineStates.CORNER_PREPARE, team.cornerSetPeiceValues, input) is not { } corner)
            return;
        cMatch match = corner.Match;
        match.afterGoalmouthDeadball = team.goalDirection;

        v3d spot = corner.Old.ContainsKey("kickPos")
            ? corner.Old.GetVec("kickPos")
            : team.getCornerPos(corner.Old.GetVec("pPos"));
        // The exclusive or swaps the layout on successive calls, 0 to 1 and 1 to 0, which keeps
        // the players moving while they wait. With nothing recorded it starts at 0.
        int layout = corner.Old.ContainsKey("formationPosFlag") ? corner.Old.GetInt("formationPosFlag") ^ 1 : 0;
        cPlayer taker = corner.Recorded("takerNum") ?? team.players[team.getCornerTaker(spot)];
        bool waitedEnough = corner.Old.GetBool("waitedEnough");
        float waitStart = corner.Old.GetFloat("waitStart", -1f);
        bool onSpot = team.ballOnSpot(spot);

        if (!onSpot)
        {
            corner.BringBall(taker, spot, JoggingSpeed, 0.1f, true, holder => MEEventHelpers.AddCornerSetup(
                holder.Pointer, match.referee.m_Pointer, match.linesmen[0].m_Pointer, match.linesmen[1].m_Pointer,
                match.time, spot.ToScreen(true)));
            // A ball off its spot restarts the wait; a negative waitStart means the clock is not
            // running.
            waitStart = -1f;
        }
        else
        {
            taker.syncToState();
            if (!corner.Old.GetBool("doneRunDown"))
                corner.WalkToRunUp(taker, spot);
            else if (waitedEnough)
            {
                // Reached a call after WaitForCorner has answered true, so the run to the ball has
                // its own state before the kick.
                TakeCorner(corner, taker, spot);
                layout = LayoutForKick;
            }
            else
                waitedEnough = WaitForCorner(corner, taker, spot, ref waitStart);
        }

        // The defenders' places depend on the layout, so a kick must have set LayoutForKick by
        // now.
        FillTheBox(corner, taker, spot, layout);
        corner.Record.Set("kickPos", spot);
        corner.Record.Set("takerNum", taker.playerNum);
        // Being on the spot is enough here: the first such call walks to the run-up, and the next
        // finds this flag set and goes on to wait.
        corner.Record.Set("doneRunDown", onSpot);
        corner.Record.Set("waitStart", waitStart);
        corner.Record.Set("formationPosFlag", layout);
        corner.Record.Set("waitedEnough", waitedEnough);
        corner.Finish();
    }

    /// <summary>Answers whether the taker is on his way to the ball.</summary>
    private static bool WaitForCorner(Restart corner, cPlayer taker, v3d spot, ref float waitStart)
    {
        corner.Record.Set("endDeadballSpeedUp", true);
        // Started once and handed back through the ref, so that later calls measure from the same
        // moment.
        if (waitStart < 0f)
            waitStart = corner.Match.time;
        corner.PutBall(spot);
        if (!corner.Team.matchReadyForFreeKick(spot, waitStart))
        {
            taker.standStill(0.1f);
            corner.Duration = 1.1f;
            return false;
        }
        // Holds the kick while the restart is waiting and this side has given no input; once
        // IsWaiting is false the taker goes without any.
        if (corner.IsWaiting && !Restart.Inputs.CornerPassData.IsActive(corner.Team.homeAway))
        {
            taker.standStill(corner.WaitingTime);
            corner.Wait(FixedRollbackType.Corner, corner.WaitingTime, corner.WaitingTime - 0.01f);
            return false;
        }
        corner.RunToBall(taker, spot);
        corner.NextState = engineStates.CORNER;
        return true;
    }

    private static void TakeCorner(Restart corner, cPlayer taker, v3d spot)
    {
        cMatch match = corner.Match;
        // After the kick he jogs infield, towards the centre line and away from the goal line: a
        // spot at (45, 30) gives (38.25, 21).
        taker.moveTo(new v3d(0.85f * spot.vx, 0.7f * spot.vy, spot.vz), JoggingSpeed);
        taker.newRun.slowToStop(9f, 9f);

        cActionLongball cross = ChooseCross(corner, taker);
        SetPieceInputStore.PassData input = Restart.Inputs.CornerPassData;
        bool isAimed = input.IsActive(match.teamVal);
        cPlayResult result = taker.longKick(new cPlayer.LongKickConfig
        {
            vTarget = cross.passPos,
            IsAimed = isAimed,
            angle = cross.angle,
            curl = isAimed && input.PassSettings.IsInTarget ? v3d.zero : taker.getCrossCurl(cross.passPos, 0f),
            ignorePlayers = [taker],
            IsSetPiece = true,
        }, true);

        match.afterGoalmouthDeadball = corner.Team.goalDirection;
        cPlayer keeper = KeeperOf(corner.Team.otherTeam);
        if (!keeper.moved)
            keeper.standStill(0.1f);
        corner.Take(result);
        MEEventHelpers.AddContextMEEEvent(taker.Pointer, match.time, "CORNER");
    }

    private static cActionLongball ChooseCross(Restart corner, cPlayer taker)
    {
        // The random draw and the plan come before the input is looked at, so an aimed corner uses
        // up the same draw as an unaimed one. A draw of 0.4 gives 0.2 + 0.2 = 0.4.
        v3d point = corner.Match.GetButtonCrossPosition(taker, 0.2f + 0.5f * corner.Rand.Float(), 0f);
        cPlan? plan = taker.crossBall(point, null, 0f);
        SetPieceInputStore.PassData input = Restart.Inputs.CornerPassData;
        if (input.IsActive(corner.Match.teamVal))
            return new cActionLongball(input.PassSettings.target, 0f) { IsSetPiece = true, angle = CrossAngle };
        return plan?.findLastActionOfType(cAction.Type.LONG_BALL) as cActionLongball
            ?? new cActionLongball(new v3d(42f * corner.Team.goalDirection, 0f, 0f), 0f)
            {
                IsSetPiece = true, angle = CrossAngle
            };
    }

    private static void FillTheBox(Restart corner, cPlayer taker, v3d spot, int layout)
    {
        cTeam attackers = corner.Team;
        cTeam defenders = attackers.otherTeam;
        var attacking = attackers.getCornerPreferredAttackingPositions(taker.playerNum, layout, spot, attackers.goalDirection);
        // Worked out from the attackers' places, so it must come second; the direction passed is
        // the attackers' here too.
        var defending = defenders.getCornerPreferredDefendingPositions(layout, attacking, spot, attackers.goalDirection);
        attackers.headForMulti(attacking, corner.Duration);
        defenders.headForMulti(defending, corner.Duration);

        cPlayer ownKeeper = KeeperOf(attackers);
        // A keeper who takes the corner himself, or has already been given a movement, keeps it.
        if (ownKeeper != taker && !ownKeeper.moved)
            ownKeeper.standStill(0.1f);
        if (layout == LayoutForKick)
            return;
        cPlayer keeper = KeeperOf(defenders);
        keeper.syncToState();
        // His own goal lies against his team's direction: with goalDirection 1 he jogs to x =
        // -44.5, half a unit in front of a goal line at -45.
        keeper.headFor(new v3d(-44.5f * defenders.goalDirection, 0f, 0f), corner.Duration,
            PlayerMovementModel.GetRandomRunSpeedFromRange(RunSpeedType.Jog));
        keeper.runFromFormation = true;
    }
}
