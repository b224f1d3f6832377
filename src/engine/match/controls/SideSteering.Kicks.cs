namespace ME;

public sealed partial class SideSteering
{
    /// <summary>A click this near to a team-mate means him.</summary>
    private const float MeantMetres = 4;

    private const float LongestThrowMetres = 25, LongestKickMetres = 65;

    /// <summary>Under which names a restart's record keeps its spot, or the place where the ball went out.</summary>
    private static readonly string[] SpotKeys = ["kickPos", "foulPos", "pPos"];

    /// <summary>Enters the kick for the shown restart into the store that the rules read.</summary>
    private Action? storeRestartKick;

    /// <summary>The restart whose kick this side has yet to make.</summary>
    public FixedRollbackType? Restart => RestartAfter(Shown);

    /// <summary>Where a kick goes that is given no direction.</summary>
    public v3d TowardsGoal => Restart == FixedRollbackType.Corner
        ? match.soccerEngine.places.penaltySpot[1 - Team.dirIndex] - KickPlace
        : match.soccerEngine.places.goal[1 - Team.dirIndex] - KickPlace;

    /// <summary>Where the ball will be kicked from, though it may still be on its way there.</summary>
    public v3d KickPlace
    {
        get
        {
            if (Restart == FixedRollbackType.KickOff)
                return v3d.zero;
            if (Restart != null && Shown.nextEngineStateInfo is { } info && Array.Find(SpotKeys, info.ContainsKey) is { } key)
                return v3d.flattenZ(info.GetVec(key));
            return match.clampToPitch(v3d.flattenZ(match.ball.getPositionAbs(Shown.nextStateTime)), 0);
        }
    }

    /// <summary>
    /// Passes to the team-mate at a place, or into space where there is none. At a penalty it picks the corner.
    /// </summary>
    public void Pass(v3d target)
    {
        v3d from = KickPlace;
        if (Restart == FixedRollbackType.Penalty)
            Shoot(target - from, 0.5f);
        else if (Restart is { } kind)
            PassAtRestart(kind,
                PassSettings(from, target, kind == FixedRollbackType.ThrowIn ? LongestThrowMetres : LongestKickMetres));
        else if (HasBall && IsInPlay && Steered is { } player)
        {
            cPlayer? receiver = Nearest(mate => mate == player ? float.MaxValue : v3d.distXY(PlaceOf(mate), target), MeantMetres);
            match.Inputs.AddInput(
                new MatchInputPass(scene.time, player, PassSettings(from, target, LongestKickMetres), receiver?.playerNum ?? -1));
        }
    }

    /// <summary>
    /// Passes to the team-mate who stands that way, a further one with more power, or into space where there is none.
    /// </summary>
    public void PassAlong(v3d direction, float power)
    {
        const float nearest = 3, worstFit = 40;
        v3d from = KickPlace, way = v3d.normalize(direction);
        float reach = 10 + 30 * power;
        cPlayer? kicker = Steered;
        cPlayer? receiver = Nearest(mate =>
        {
            v3d there = PlaceOf(mate) - from;
            float along = there.vx * way.vx + there.vy * way.vy, aside = MathF.Abs(there.vx * way.vy - there.vy * way.vx);
            return mate == kicker || along < nearest || aside > along
                ? float.MaxValue
                : aside * 2 + MathF.Abs(along - reach) * 0.5f;
        }, worstFit);
        Pass(receiver == null ? match.clampToPitch(from + way * reach, 1) : PlaceOf(receiver));
    }

    /// <summary>At a restart from which nobody shoots, it is a long ball.</summary>
    public void Shoot(v3d direction, float power)
    {
        if (Restart is not (null or FixedRollbackType.FreeKick or FixedRollbackType.Penalty))
        {
            PassAlong(direction, 0.5f + power / 2);
            return;
        }
        if (!HasBall || Steered is not { } player)
            return;
        SwipeKickShoot.ShotData shot = SwipeKickShoot.CalculateShot(new SwipeKickShoot.ShotInput
        {
            ShotTarget = direction.vy * Team.goalDirection < 0
                ? SwipeKickShoot.eShotTarget.Left
                : SwipeKickShoot.eShotTarget.Right,
            PlayerShooting = player,
            PowerScale = power,
        });
        SetPieceInputStore store = Controls.SetPieceInputs;
        if (Restart == FixedRollbackType.Penalty)
            TakeRestart(new MatchInputPenaltyKick(scene.time, shot), store.PenaltyShootData,
                () => store.PenaltyShootData.SetTarget(shot, Side));
        else if (Restart == FixedRollbackType.FreeKick)
            TakeRestart(new MatchInputFreeKickShoot(scene.time, shot), store.FreeKickShootData,
                () => store.FreeKickShootData.SetTarget(shot, Side));
        else if (IsInPlay)
            match.Inputs.AddInput(new MatchInputShoot(scene.time, player, shot));
    }

    private static FixedRollbackType? RestartAfter(cState state) =>
        state.nextTeamVal != Side ? null : state.nextEngineStateVal switch
    {
        engineStates.KICK_OFF_PREPARE or engineStates.KICK_OFF_DECISION or engineStates.KICK_OFF => FixedRollbackType.KickOff,
        engineStates.THROW_IN_PREPARE => FixedRollbackType.ThrowIn,
        engineStates.GOAL_KICK_PREPARE => FixedRollbackType.GoalKick,
        engineStates.CORNER_PREPARE or engineStates.CORNER => FixedRollbackType.Corner,
        engineStates.FREE_KICK_PREPARE => FixedRollbackType.FreeKick,
        engineStates.KEEPER_KICK_PREPARE => FixedRollbackType.KeeperKick,
        engineStates.PENALTY_PREPARE => FixedRollbackType.Penalty,
        _ => null,
    };

    /// <summary>As hard as the way is long.</summary>
    private static InputKickActions.PassSettings PassSettings(v3d from, v3d target, float longest)
    {
        float length = MathF.Min(v3d.distXY(from, target), longest);
        return new InputKickActions.PassSettings
        {
            target = from + v3d.normScale(v3d.flattenZ(target - from), length),
            power = 0.45f + 0.55f * Math.Clamp((length - 5) / 35, 0, 1),
        };
    }

    private void PassAtRestart(FixedRollbackType kind, InputKickActions.PassSettings settings)
    {
        SetPieceInputStore store = Controls.SetPieceInputs;
        (SetPieceInputStore.PassData kept, MatchInput input) = kind switch
        {
            FixedRollbackType.KickOff => (store.KickOffPassData, new MatchInputKickOff(scene.time, settings)),
            FixedRollbackType.ThrowIn => (store.ThrowInPassData, new MatchInputThrowIn(scene.time, settings)),
            FixedRollbackType.Corner => (store.CornerPassData, new MatchInputCorner(scene.time, settings)),
            FixedRollbackType.GoalKick => (store.GoalKickPassData, new MatchInputGoalKick(scene.time, settings)),
            FixedRollbackType.KeeperKick => (store.KeeperKickPassData, new MatchInputKeeperKick(scene.time, settings)),
            _ => (store.FreeKickPassData, (MatchInput)new MatchInputFreeKick(scene.time, settings)),
        };
        TakeRestart(input, kept, () => kept.SetTarget(settings, Side));
    }

    private void TakeRestart(MatchInput input, SetPieceInputStore.Data kept, Action store)
    {
        // Of a pass and a shot at one free kick the later counts.
        Controls.SetPieceInputs.CleanupFreeKick();
        kept.MeantFor = Shown.nextStateTime;
        storeRestartKick = store;
        input.TeamPerforming = Side;
        match.Inputs.AddInput(input);
    }

    private cPlayer? Nearest(Func<cPlayer, float> distance, float reach)
    {
        cPlayer? nearest = null;
        foreach (cPlayer mate in Team.playerCache.Values)
        {
            if (!mate.onPitch || distance(mate) is var away && away >= reach)
                continue;
            (nearest, reach) = (mate, away);
        }
        return nearest;
    }
}
