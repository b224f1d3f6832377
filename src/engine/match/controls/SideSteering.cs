namespace ME;

/// <summary>Turns what a person wants of the home side into the engine's inputs. Until he takes over, the computer plays it.</summary>
public sealed class SideSteering
{
    private const TeamID Side = TeamID.HOME;
    private const float RunAheadMetres = 30, SecondsBetweenRuns = 0.2f, RunPower = 3;
    private const float FullStick = 0.8f, DefenderReachMetres = 15;
    private const float LongestThrowMetres = 45;

    private static readonly (int State, FixedRollbackType Kind)[] restarts =
    [
        (engineStates.KICK_OFF_PREPARE, FixedRollbackType.KickOff), (engineStates.KICK_OFF, FixedRollbackType.KickOff),
        (engineStates.THROW_IN_PREPARE, FixedRollbackType.ThrowIn), (engineStates.GOAL_KICK_PREPARE, FixedRollbackType.GoalKick),
        (engineStates.CORNER_PREPARE, FixedRollbackType.Corner), (engineStates.FREE_KICK_PREPARE, FixedRollbackType.FreeKick),
        (engineStates.KEEPER_KICK_PREPARE, FixedRollbackType.KeeperKick), (engineStates.PENALTY_PREPARE, FixedRollbackType.Penalty),
    ];

    private readonly cMatch match = cMatch.instance;
    private readonly SeController scene = SeController.instance;
    private float lastRun = -1;
    private bool tackles;
    private (FixedRollbackType Kind, InputKickActions.PassSettings Settings)? waiting;

    public bool IsSteered { get; private set; }

    public bool HasBall => match.currentState?.nextTeamVal == Side;

    private static SwipeKickInputController Controls => SwipeKickInputController.Instance;

    private cTeam Team => match.teams[Side];

    /// <summary>Who does what the keys say now.</summary>
    public cPlayer? Steered => HasBall ? Controls.GetPlayerInControlOnScreen() : Controls.GetContestingPlayerOnTeam(Side);

    /// <summary>Once a frame. A restart takes its kick only when the taker stands ready; until then it waits here.</summary>
    public void Update()
    {
        if (waiting is not var (kind, settings))
            return;
        if (RestartNow() != kind)
            waiting = null;
        else if (IsReadyFor(kind))
        {
            waiting = null;
            Restart(kind, settings);
        }
    }

    public void TakeOver() => Change(isSteered: true);

    public void GiveBack() => Change(isSteered: false);

    /// <summary>The direction is on the pitch and at most 1 long.</summary>
    public void Run(v3d direction)
    {
        if (RestartNow() != null || match.engineStateVal != engineStates.PLAYER_IN_CONTROL || Steered is not { } player || scene.time - lastRun < SecondsBetweenRuns)
            return;
        lastRun = scene.time;
        v3d here = player.GetPositionAbs(scene.time), way = v3d.normalize(direction);
        if (HasBall)
        {
            match.Inputs.AddInput(new MatchInputDribble(match.time, player, direction, here + way * RunAheadMetres, RunPower));
            return;
        }
        if (tackles)
            return;
        float stick = MathF.Min(v3d.length(direction), FullStick);
        player.DefensiveAnalogMovement(here + way * (stick * DefenderReachMetres), stick * player.maxSpeed());
        Controls.OverrideCurrentlyContestingPlayer(player);
    }

    public void Sprint(bool isHeld) => Team.IsSprintingViaInput = isHeld && HasBall;

    /// <summary>Passes to the team-mate nearest to a place, or into space where there is none.</summary>
    public void Pass(v3d target, float power = 0.6f)
    {
        const float meant = 4;
        var settings = new InputKickActions.PassSettings { target = target, power = power };
        if (RestartNow() is { } kind)
        {
            waiting = (kind, settings);
            return;
        }
        if (!HasBall || Steered is not { } player)
            return;
        cPlayer? receiver = Nearest(player, mate => v3d.dist(mate.GetPositionAbs(scene.time), target), meant);
        match.Inputs.AddInput(new MatchInputPass(match.time, player, settings, receiver?.playerNum ?? -1));
    }

    /// <summary>Passes to whom the player looks, or would run.</summary>
    public void PassAlong(v3d direction, float power)
    {
        if (Steered is not { } player)
            return;
        v3d here = player.GetPositionAbs(scene.time), way = v3d.normalize(direction);
        float reach = 10 + 30 * power;
        cPlayer? receiver = Nearest(player, mate =>
        {
            v3d there = mate.GetPositionAbs(scene.time) - here;
            float along = there.vx * way.vx + there.vy * way.vy, aside = MathF.Abs(there.vx * way.vy - there.vy * way.vx);
            return along < 3 ? float.PositiveInfinity : aside * 2 + MathF.Abs(along - reach) * 0.5f;
        }, 40);
        Pass(receiver?.GetPositionAbs(scene.time) ?? here + way * reach, power);
    }

    public void Shoot(v3d direction, float power)
    {
        if (!HasBall || Steered is not { } player)
            return;
        float aside = direction.vy * Team.goalDirection;
        var wanted = new SwipeKickShoot.ShotInput
        {
            ShotTarget = aside < 0 ? SwipeKickShoot.eShotTarget.Left : SwipeKickShoot.eShotTarget.Right,
            PlayerShooting = player,
            PowerScale = power,
        };
        SwipeKickShoot.ShotData shot = SwipeKickShoot.CalculateShot(wanted);
        FixedRollbackType? restart = RestartNow();
        if (restart is FixedRollbackType.FreeKick or FixedRollbackType.Penalty)
        {
            SetPieceInputStore store = Controls.SetPieceInputs;
            SetPieceInputStore.ShootData kick = restart == FixedRollbackType.Penalty ? store.PenaltyShootData : store.FreeKickShootData;
            kick.SetTarget(shot, Side);
            match.Rollbacks.UpdateFixedRollbackTime(TimeOf(restart.Value), restart.Value);
        }
        else if (restart != null)
            return;
        match.Inputs.AddInput(new MatchInputShoot(match.time, player, shot));
    }

    public void Tackle(bool isHeld)
    {
        if (tackles == isHeld)
            return;
        tackles = isHeld;
        if (!isHeld)
            match.RollbackDueToTackleRelease();
        else if (!HasBall && Controls.GetContestingPlayerOnTeam(Side) != null)
            match.RollbackDueToTacklePress(isSlide: false);
    }

    public void SwitchDefender()
    {
        if (!HasBall)
            Controls.SwitchCurrentlyContestingPlayer(Side, forceOverride: false);
    }

    private void Change(bool isSteered)
    {
        IsSteered = isSteered;
        match.managedTeam = scene.homeAway = Side;
        Settle();
        scene.OnRollback -= SettleAgain;
        scene.OnRollback += SettleAgain;
        TackleInputStore.GetTacklingPlayerFromInput = isSteered ? TacklerOf : null;
        // What was decided ahead of the picture was decided by the other one.
        match.RollbackDueToSwitchingToPlayerNeededInFuture();
    }

    /// <summary>A rollback brings the side back as it was, also when somebody else played it then.</summary>
    private void SettleAgain(float time) => Settle();

    private void Settle()
    {
        match.squads[Side].isAI = Team.isBot = !IsSteered;
        Team.PlayersCanOnlyDribble = IsSteered;
    }

    private cPlayer? TacklerOf(TeamID side) => side != Side ? Controls.TackleInputs[side].Tackler
        : tackles && match.engineStateVal == engineStates.PLAYER_IN_CONTROL ? Controls.GetContestingPlayerOnTeam(side) : null;

    /// <summary>The restart that waits for this side's kick now.</summary>
    private FixedRollbackType? RestartNow()
    {
        if (match.currentState is not { } state || state.teamInPlay != Side)
            return null;
        foreach ((int code, FixedRollbackType kind) in restarts)
        {
            if (code == state.engineStateVal)
                return kind;
        }
        return null;
    }

    private bool IsReadyFor(FixedRollbackType kind) => kind == FixedRollbackType.KickOff
        || match.IsInSetPieceInputState() && match.Rollbacks.GetFixedInputMaxTime(kind) >= match.currentState!.time;

    private float TimeOf(FixedRollbackType kind) =>
        MathF.Min(match.Rollbacks.GetFixedInputTime(kind), kind == FixedRollbackType.KickOff ? match.time : match.currentState!.nextStateTime);

    private void Restart(FixedRollbackType kind, InputKickActions.PassSettings settings)
    {
        SetPieceInputStore store = Controls.SetPieceInputs;
        if (kind == FixedRollbackType.ThrowIn && v3d.dist(settings.target, match.ball.getPositionAbs(scene.time)) > LongestThrowMetres)
            return;
        float time = TimeOf(kind);
        (SetPieceInputStore.PassData? kept, MatchInput? input) = kind switch
        {
            FixedRollbackType.KickOff => (store.KickOffPassData, new MatchInputKickOff(time, settings)),
            FixedRollbackType.ThrowIn => (store.ThrowInPassData, new MatchInputThrowIn(time, settings)),
            FixedRollbackType.Corner => (store.CornerPassData, new MatchInputCorner(time, settings)),
            FixedRollbackType.GoalKick => (store.GoalKickPassData, new MatchInputGoalKick(time, settings)),
            FixedRollbackType.KeeperKick => (store.KeeperKickPassData, new MatchInputKeeperKick(time, settings)),
            FixedRollbackType.FreeKick => (store.FreeKickPassData, (MatchInput)new MatchInputFreeKick(time, settings)),
            _ => (null, null),
        };
        if (kept == null || input == null)
            return;
        kept.SetTarget(settings, Side);
        input.TeamPerforming = Side;
        match.Inputs.AddInput(input);
        match.Rollbacks.UpdateFixedRollbackTime(time, kind);
    }

    private cPlayer? Nearest(cPlayer kicker, Func<cPlayer, float> distance, float reach)
    {
        cPlayer? nearest = null;
        foreach (cPlayer mate in Team.playerCache.Values)
        {
            if (mate == kicker || !mate.onPitch || distance(mate) is var away && away >= reach)
                continue;
            (nearest, reach) = (mate, away);
        }
        return nearest;
    }
}
