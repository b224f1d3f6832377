using static ME.ModularMatchSections;

namespace ME;

/// <summary>One step of a corner: both sides move about the box until the taker has run up; then he crosses.</summary>
internal sealed class CornerStep
{
    private const int LayoutForKick = 2;
    private const float CrossAngle = MathF.PI / 6f;

    private readonly Restart restart;
    private readonly cMatch match;
    private readonly cTeam team;
    private readonly cPlayer taker;
    private readonly SetPieceInputStore.PassData input = Restart.Inputs.CornerPassData;

    // What one step leaves to the next.
    private readonly v3d spot;
    private int layout;
    private bool waitedEnough;
    private float waitStart;

    public CornerStep(Restart restart)
    {
        (this.restart, match, team) = (restart, restart.Match, restart.Team);
        ESI old = restart.Old;
        spot = old.ContainsKey("kickPos") ? old.GetVec("kickPos") : team.getCornerPos(old.GetVec("pPos"));
        layout = old.ContainsKey("formationPosFlag") ? old.GetInt("formationPosFlag") ^ 1 : 0;
        taker = restart.Recorded("takerNum") ?? team.players[team.getCornerTaker(spot)];
        waitedEnough = old.GetBool("waitedEnough");
        waitStart = old.GetFloat("waitStart", -1f);
    }

    public void Take()
    {
        match.afterGoalmouthDeadball = team.goalDirection;
        bool onSpot = team.ballOnSpot(spot);
        if (!onSpot)
            PlaceBall();
        else
        {
            taker.syncToState();
            if (!restart.Old.GetBool("doneRunDown"))
                restart.WalkToRunUp(taker, spot);
            else if (waitedEnough)
                Kick();
            else
                WaitOrRunUp();
        }

        FillTheBox();
        restart.Record.Set("kickPos", spot);
        restart.Record.Set("takerNum", taker.playerNum);
        restart.Record.Set("doneRunDown", onSpot);
        restart.Record.Set("waitStart", waitStart);
        restart.Record.Set("formationPosFlag", layout);
        restart.Record.Set("waitedEnough", waitedEnough);
        restart.Finish();
    }

    private void PlaceBall()
    {
        restart.BringBall(taker, spot, JoggingSpeed, 0.1f, true, holder => MEEventHelpers.AddCornerSetup(
            holder.Pointer, match.referee.m_Pointer, match.linesmen[0].m_Pointer, match.linesmen[1].m_Pointer,
            match.time, spot.ToScreen(true)));
        waitStart = -1f;
    }

    private void WaitOrRunUp()
    {
        restart.Record.Set("endDeadballSpeedUp", true);
        if (waitStart < 0f)
            waitStart = match.time;
        restart.PutBall(spot);
        if (!team.matchReadyForFreeKick(spot, waitStart))
        {
            taker.standStill(0.1f);
            restart.Duration = 1.1f;
            return;
        }
        if (restart.WaitsForAim())
        {
            taker.standStill(restart.Duration);
            return;
        }
        restart.RunToBall(taker, spot);
        restart.NextState = engineStates.CORNER;
        waitedEnough = true;
    }

    private void Kick()
    {
        taker.moveTo(new v3d(0.85f * spot.vx, 0.7f * spot.vy, spot.vz), JoggingSpeed);
        taker.newRun.slowToStop(9f, 9f);

        cActionLongball cross = ChooseCross();
        bool isAimed = restart.IsAimed;
        cPlayResult result = taker.longKick(new cPlayer.LongKickConfig
        {
            vTarget = cross.passPos,
            IsAimed = isAimed,
            angle = cross.angle,
            curl = isAimed && input.PassSettings.IsInTarget ? v3d.zero : taker.getCrossCurl(cross.passPos, 0f),
            ignorePlayers = [taker],
            IsSetPiece = true,
        }, true);

        match.afterGoalmouthDeadball = team.goalDirection;
        cPlayer keeper = KeeperOf(team.otherTeam);
        if (!keeper.moved)
            keeper.standStill(0.1f);
        restart.Take(result);
        MEEventHelpers.AddContextMEEEvent(taker.Pointer, match.time, "CORNER");
        layout = LayoutForKick;
    }

    private cActionLongball ChooseCross()
    {
        v3d point = match.GetButtonCrossPosition(taker, 0.2f + 0.5f * restart.Rand.Float(), 0f);
        cPlan? plan = taker.crossBall(point, null, 0f);
        if (!restart.IsAimed && plan?.findLastActionOfType(cAction.Type.LONG_BALL) is cActionLongball planned)
            return planned;
        v3d target = restart.IsAimed ? input.PassSettings.target : new v3d(42f * team.goalDirection, 0f, 0f);
        return new cActionLongball(target, 0f) { IsSetPiece = true, angle = CrossAngle };
    }

    private void FillTheBox()
    {
        cTeam defenders = team.otherTeam;
        var attacking = team.getCornerPreferredAttackingPositions(taker.playerNum, layout, spot, team.goalDirection);
        var defending = defenders.getCornerPreferredDefendingPositions(layout, attacking, spot, team.goalDirection);
        team.headForMulti(attacking, restart.Duration);
        defenders.headForMulti(defending, restart.Duration);

        cPlayer ownKeeper = KeeperOf(team);
        if (ownKeeper != taker && !ownKeeper.moved)
            ownKeeper.standStill(0.1f);
        if (layout == LayoutForKick)
            return;
        cPlayer keeper = KeeperOf(defenders);
        keeper.syncToState();
        keeper.headFor(new v3d(-44.5f * defenders.goalDirection, 0f, 0f), restart.Duration,
            PlayerMovementModel.GetRandomRunSpeedFromRange(RunSpeedType.Jog));
        keeper.runFromFormation = true;
    }
}
