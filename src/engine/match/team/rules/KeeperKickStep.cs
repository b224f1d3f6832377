using static ME.cTeam;
using static ME.ModularMatchSections;

namespace ME;

/// <summary>
/// One step of a keeper's kick from his hands: he waits and chooses a short, medium or long ball, runs up, drops it and kicks.
/// </summary>
internal sealed class KeeperKickStep
{
    /// <summary>A place nearer than this is served from where the keeper stands; a run-up could carry him past it.</summary>
    private const float NearTarget = 25f;

    private const float OpponentTooNear = 8f;
    private const int LeftBackCode = 2, RightBackCode = 8;

    private readonly Restart restart;
    private readonly cMatch match;
    private readonly cTeam team;
    private readonly cPlayer keeper;
    private readonly SetPieceInputStore.PassData input = Restart.Inputs.KeeperKickPassData;

    // What one step leaves to the next.
    private v3d target;
    private cPlayer? receiver;
    private eKeeperKickType kind;
    private keeperKickSubStates step;
    private bool forceLong;

    public KeeperKickStep(Restart restart)
    {
        (this.restart, match, team, keeper) = (restart, restart.Match, restart.Team, KeeperOf(restart.Team));
        ESI old = restart.Old;
        target = old.GetVec("targetPos");
        receiver = old.Get<cPlayer>("targetPlayer");
        kind = (eKeeperKickType)old.GetInt("kickType", (int)eKeeperKickType.LONG);
        step = (keeperKickSubStates)old.GetInt("subState");
        forceLong = old.GetBool("forceLongKick");
    }

    /// <summary>Where a person wants the ball, if he has said so.</summary>
    private v3d? AskedTarget => restart.IsAimed ? input.PassSettings.target : null;

    public void Take()
    {
        match.currentSetPiece = eFormationSetPiece.KEEPER_KICK;
        restart.NextPlayer = keeper.playerNum;
        restart.Duration = 0.01f;
        switch (step)
        {
            case keeperKickSubStates.SETUP:
                WaitAndChoose();
                break;
            case keeperKickSubStates.RUN_UP:
                RunUp();
                break;
            case keeperKickSubStates.RELEASE:
                DropBall();
                break;
            case keeperKickSubStates.KICK:
                Kick();
                break;
        }

        match.formationParams.Set(cFormation.cFormationParams.FormationScenario.KeeperKick, team.otherTeam, restart.Duration,
            target, match.teamVal, 0f, 0f);
        restart.Record.Set("targetPos", target);
        restart.Record.Set("targetPlayer", receiver);
        restart.Record.Set("kickType", kind);
        restart.Record.Set("subState", step);
        restart.Record.Set("forceLongKick", forceLong);
        restart.Finish();
    }

    private void WaitAndChoose()
    {
        restart.GiveBall(keeper);
        if (restart.WaitsForAim(PlacedBallWait + 0.01f))
        {
            keeper.standStill(PlacedBallWait);
            return;
        }

        restart.Rand.Float(); // belongs to the match's sequence
        restart.Duration = 0.1f;
        receiver = null;
        if (AskedTarget is { } near && v3d.distXY(near, keeper.getPosition(0f)) < NearTarget)
        {
            (kind, target, step) = (eKeeperKickType.SHORT, near, keeperKickSubStates.KICK);
            restart.Duration = keeper.standStill(PlacedBallWait);
            Restart.Face(keeper, cRot.vectorToAngle(keeper.startPosition, near));
            return;
        }
        kind = ChooseKind();
        if (forceLong || restart.IsAimed)
            kind = eKeeperKickType.LONG;
        if (kind == eKeeperKickType.SHORT && ChooseFullBack() is { } fullBack)
        {
            (receiver, target, step) = (fullBack, v3d.zero, keeperKickSubStates.KICK);
            keeper.standStill(restart.Duration);
            return;
        }
        if (kind == eKeeperKickType.SHORT)
            kind = eKeeperKickType.MID;

        float x = kind == eKeeperKickType.MID ? -30f : 15f;
        target = AskedTarget ?? new v3d(x * team.goalDirection, AcrossByStyle() * team.goalDirection, 0f);
        team.moveKeeperToRunUpPos(keeper, target, restart.Duration);
        step = keeperKickSubStates.RUN_UP;
    }

    /// <summary>The better the side, the more often it plays out from the back.</summary>
    private eKeeperKickType ChooseKind()
    {
        float sum = 0f;
        int outfield = 0;
        foreach ((_, cPlayer player) in team.players)
        {
            if (player.currentTacticalPos == FormationData.TacticalPos.GK)
                continue;
            sum += player.playerSetup.rating;
            outfield++;
        }
        float average = sum / Math.Max(outfield, 1);
        float shortChance = 0.33f * Math.Clamp((average - 55f) / 30f, 0f, 1f);
        float midChance = 0.33f * Math.Clamp((average - 30f) / 45f, 0f, 1f);
        float draw = restart.Rand.Float();
        if (draw < shortChance)
            return eKeeperKickType.SHORT;
        return draw < shortChance + midChance ? eKeeperKickType.MID : kind;
    }

    /// <summary>A free full-back on the side that the team likes, else a centre-back, else anybody free.</summary>
    private cPlayer? ChooseFullBack()
    {
        int wanted = team.inst.attackingstyle.value switch
        {
            Tactics.AttackingStyleLeftFlank => LeftBackCode,
            Tactics.AttackingStyleRightFlank => RightBackCode,
            _ => FormationData.LeftRightBack,
        };
        var free = new List<cPlayer>();
        foreach ((_, cPlayer player) in team.players)
        {
            if (player.currentTacticalPos == FormationData.TacticalPos.DLR && (PositionCode(player) & wanted) != 0)
                team.checkAndAddFullback(player, free);
        }
        if (free.Count == 0)
        {
            foreach ((_, cPlayer player) in team.players)
            {
                if (player.currentTacticalPos == FormationData.TacticalPos.DC)
                    team.checkAndAddFullback(player, free);
            }
        }
        if (free.Count == 0)
        {
            foreach ((_, cPlayer player) in team.players)
            {
                if (player.currentTacticalPos != FormationData.TacticalPos.GK && team.checkAndAddFullback(player, free))
                    break;
            }
        }
        return free.Count == 0 ? null : free[Math.Min((int)(restart.Rand.Float() * free.Count), free.Count - 1)];
    }

    private int PositionCode(cPlayer player)
    {
        var place = new DelegateStructs.FormationPos(team.formationID, player.teamPos - 1);
        return FormationData.GetFormationPosition(MatchdayData.instance.FormationPosHandler.Execute(place));
    }

    /// <summary>Where across the pitch a side likes to attack, in its own frame.</summary>
    private float AcrossByStyle()
    {
        DeterministicRandom rand = restart.Rand;
        return team.inst.attackingstyle.value switch
        {
            Tactics.AttackingStyleBothFlanks => rand.Toss(0.5f) * 20f + rand.minMax(-5f, 5f),
            Tactics.AttackingStyleLeftFlank => -20f + rand.minMax(-5f, 5f),
            Tactics.AttackingStyleRightFlank => 20f + rand.minMax(-5f, 5f),
            Tactics.AttackingStyleMiddle => rand.minMax(-7.5f, 7.5f),
            _ => rand.minMax(-25.6f, 25.6f),
        };
    }

    private void RunUp()
    {
        target = receiver?.getPosition(0f) ?? target;
        float speed = kind switch
        {
            eKeeperKickType.SHORT => WalkingSpeed,
            eKeeperKickType.MID => JoggingSpeed,
            _ => SprintingSpeed,
        };
        keeper.syncToState();
        restart.Duration = MathF.Max(keeper.moveTo(RunUpPoint(), speed) - 0.2f, 0.1f);
        Restart.Face(keeper, cRot.vectorToAngle(keeper.startPosition, target));
        restart.GiveBall(keeper);
        step = kind == eKeeperKickType.LONG ? keeperKickSubStates.RELEASE : keeperKickSubStates.KICK;
    }

    /// <summary>5 m towards the target, but not out of the penalty area.</summary>
    private v3d RunUpPoint()
    {
        v3d from = v3d.pitchPos(team.goalDirection, keeper.getPosition(0f));
        v3d point = v3d.distanceFrom(from, 5f, v3d.pitchPos(team.goalDirection, target));
        return v3d.pitchPos(team.goalDirection, cPlayer.clampToPenaltyArea(ref point, 0.5f));
    }

    private void DropBall()
    {
        target = AskedTarget ?? receiver?.getPosition(0f) ?? target;
        v3d runPoint = RunUpPoint();
        float speed = v3d.length(keeper.getVelocity(0f)) + 7f;
        keeper.syncToState();
        restart.Duration = keeper.moveTo(runPoint, SprintingSpeed);
        Restart.Face(keeper, cRot.vectorToAngle(keeper.startPosition, target));

        v3d hands = match.ball.getPosition(0f);
        match.ball.setPlayer(null);
        match.ball.kick(keeper.calcKick(runPoint, new cRange(speed, speed), v3d.zero, hands, MathF.PI / 6f,
            meConst.BALL_FRICTION, meConst.BALL_AIR_FRICTION, false, 0f));
        step = keeperKickSubStates.KICK;
    }

    private void Kick()
    {
        cPlayer aimedAt = receiver ?? team.players[team.getClosePlayer(target, 0f, [1, keeper.playerNum])];
        target = AskedTarget ?? aimedAt.getPosition(0f);
        List<cPlayer> ignored = [keeper];
        if (restart.IsAimed && !input.PassSettings.canIntercept)
        {
            foreach ((_, cPlayer opponent) in team.otherTeam.players)
                ignored.Add(opponent);
        }

        // What a person aims is never given up for being unsafe.
        if (restart.IsAimed || kind == eKeeperKickType.LONG)
            KickLong(aimedAt, ignored);
        else if (!PassSafely(aimedAt, ignored))
        {
            BeginAgainLong();
            return;
        }
        match.currentSetPiece = eFormationSetPiece.NONE;
        MEEventHelpers.AddKeeperKickMEEvent(keeper.Pointer, match.time, target.ToScreen(true));
        keeper.syncToState();
        keeper.newRun.slowToStop(keeper.maxAccel(), 0.1f);
        keeper.setNewRun();
    }

    private void KickLong(cPlayer aimedAt, List<cPlayer> ignored)
    {
        bool isAimed = restart.IsAimed;
        restart.Take(keeper.longKick(new cPlayer.LongKickConfig
        {
            vTarget = target,
            IsAimed = isAimed,
            angle = kind == eKeeperKickType.LONG ? MathF.PI / 6f : MathF.PI / 12f,
            IsSetPiece = true,
            radius = isAimed ? v3d.distXY(target, keeper.startPosition) / 8f : 10f,
            pruneUp = TeamID.BOTH,
            ignorePlayers = ignored,
        }, false));
        // A side that wins the ball must not send the winner away from it.
        if (restart.NextSide == team.homeAway)
            team.otherTeam.block(aimedAt, restart.Duration);
    }

    /// <summary>Kicks only when the ball will reach its man with no opponent near; answers whether it did.</summary>
    private bool PassSafely(cPlayer aimedAt, List<cPlayer> ignored)
    {
        bool isShort = kind == eKeeperKickType.SHORT;
        cKick speeds = team.soccerEngine.matchSetup.kick;
        cRange range = isShort
            ? new cRange(speeds.place.min + 4f, speeds.place.max - 2f)
            : new cRange(speeds.pass.min + 2f, speeds.pass.max - 1f);

        v3d ball = match.ball.getPosition(0f);
        target = match.clampToPitch(aimedAt.receiveBallPos(ball, range.min, range.max, 0f), 0.1f);
        float error = cPlayer.GetErrorRadius(keeper.attributes.distribution.value, 0.05f * v3d.dist(ball, target));
        target += restart.Rand.randXY(error * restart.Rand.Float());

        p3d flight = keeper.calcKick(target, range, v3d.zero, ball, 0f, meConst.BALL_FRICTION,
            meConst.BALL_AIR_FRICTION, isShort, 0f);
        cPlayResult result = aimedAt.interceptFreeBallNew(
            new cPlayer.InterceptFreeBallConfig { projectile = flight, ignore = ignored }, false);
        bool reachesHim = result.teamInPlay == team.homeAway && result.playerOnBall == aimedAt.playerNum;
        if (!reachesHim || team.otherTeam.CountPlayersInCircle(aimedAt.getPosition(result.t), OpponentTooNear, 0f) > 0)
            return false;

        match.ball.setPlayer(null);
        match.ball.kick(flight);
        restart.Take(result);
        return true;
    }

    private void BeginAgainLong()
    {
        (target, receiver, forceLong) = (new v3d(15f * team.goalDirection, 0f, 0f), null, true);
        step = keeperKickSubStates.SETUP;
        keeper.standStill(0.1f);
        restart.GiveBall(keeper);
        restart.Duration = 0.1f;
    }
}
