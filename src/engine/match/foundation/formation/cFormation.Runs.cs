using static ME.FormationData;
using static ME.PitchData.Dimensions.Pitch;

namespace ME;

public static partial class cFormation
{
    private const float StrollSpeed = 3;

    /// <summary>
    /// Plans the run to the player's place and answers its seconds; 0 when he does not run. Negative times mean the match's own.
    /// </summary>
    public static float MakeFormationRun(cPlayer player, v3d ballPos, cFormationOptions options,
        float currentTime = -1, float nextStateTime = -1)
    {
        cMatch match = cMatch.instance;
        float duration = (nextStateTime < 0 ? match.nextStateTime : nextStateTime) - (currentTime < 0 ? match.time : currentTime);
        player.formationPosChanged = true;
        if (!player.IsAvailableToRun() || player.moved)
        {
            KeepRunning(player, duration);
            return 0;
        }

        player.willMakeFormationRun = true;
        if (player.currentFormationData.formationAction == formationActions.MAKE_RUN)
        {
            cTeam opponents = player.team.otherTeam;
            int forward = player.team.goalDirection;
            player.formationPitchPos.vx = MathF.Min(player.formationPitchPos.vx * forward, -opponents.offsideLineX) * forward;
        }

        float distance = v3d.dist(player.startPosition, player.formationPitchPos);
        float ease = Ease(player, match, ballPos.vx, distance);
        float speed = RunSpeed(player, match, ballPos.vx, distance, ease);
        player.formationSpeed = speed;
        return Run(player, match, options, speed, duration);
    }

    private static void KeepRunning(cPlayer player, float duration)
    {
        v3d end = player.newRun.endPosition();
        player.formationPitchPos.vx = end.vx;
        player.formationPitchPos.vy = end.vy;
        player.makingIndependentRun = true;
        player.formationSpeed = duration > 0 ? v3d.dist(player.startPosition, player.getPosition(duration)) / duration : 0;
        if (player.IndyDebug && player.getIndyType(0) == indyTypes.SLIDING && player.LastSuccessfulSlideTarget is { } target)
            player.move(target.getPosition(duration), cSoccerEngine.runTypes.TIME, 9, duration);
    }

    /// <summary>0 lets a player run at full speed, 1 lets him stroll.</summary>
    private static float Ease(cPlayer player, cMatch match, float ballX, float distance)
    {
        cTeam team = player.team;
        bool inPlay = team.homeAway == match.teamInPlay;
        float startX = player.startPosition.vx * team.goalDirection;
        float targetX = player.formationPitchPos.vx * team.goalDirection;

        float least = 0.1f;
        float most = 0.9f;
        float range = Mix(0.8f, 1.0f, team.patience);
        if (player.CurrentlyIsOneOfTheseTacticalPos(cFormationConstants.POS_AM_AMLR_FC_FLR))
        {
            (least, most) = (0, 0.7f);
            // Only targetX is divided. It is settled so.
            if (inPlay)
                range = MathF.Min(Mix(0.5f, 1.0f, team.patience), Mix(0.2f, 1.0f, ballX - targetX / 22.5f));
        }
        float metres = player.wideAttackingInfluence > 0.4f ? 12 : 15;
        float ease = 1 - Math.Clamp(distance / (range * metres), least, most);

        float behindBall = ballX - startX;
        if (player.CurrentlyIsOneOfTheseTacticalPos(cFormationConstants.POS_GK_DC_DLR_DM))
        {
            ease = inPlay
                ? behindBall * 0.25f < 0.3f ? 0.3f : MathF.Min(behindBall * 0.25f, ease)
                : behindBall / 3 < 0 ? 0 : MathF.Min(behindBall / 3, ease);
        }
        if (startX < ballX && targetX > ballX - 2)
            ease = MathF.Min(ease, MostEaseWhenLate(player));
        ease += (1 - ease) * RestByRole(player.currentTacticalRole, inPlay);

        if (player.currentTacticalPos == TacticalPos.GK)
            ease = 0.2f;
        if (match.engineStateVal == engineStates.KEEPER_MAKING_SAVE
            && match.nextEngineStateVal is engineStates.KEEPER_KICK_PREPARE or engineStates.OUT_OF_PLAY)
            ease = 0.9f;
        if (player.currentFormationData.formationAction == formationActions.MAKE_RUN)
            ease = 0.1f;
        if (!team.formationReport.defendersSprint)
            return ease;
        return player.currentTacticalPos switch
        {
            TacticalPos.DM or TacticalPos.DMLR => MathF.Min(ease, 0.2f),
            TacticalPos.DC or TacticalPos.DLR => 0,
            _ => ease,
        };
    }

    /// <summary>For an attacker who is still behind the ball though his place is not.</summary>
    private static float MostEaseWhenLate(cPlayer player) => player.currentTacticalPos switch
    {
        TacticalPos.MC when player.currentTacticalRole is PlayerRoles.PLAYMAKER or PlayerRoles.BOX_TO_BOX => 0.2f,
        TacticalPos.AMLR => 0.2f,
        TacticalPos.AM or TacticalPos.FLR => 0.1f,
        TacticalPos.FC => 0,
        _ => float.PositiveInfinity,
    };

    /// <summary>Defenders rest while their side has the ball, attackers while it has not.</summary>
    private static float RestByRole(PlayerRoles role, bool inPlay) => role switch
    {
        PlayerRoles.STOPPER or PlayerRoles.GENERAL_DEF or PlayerRoles.BALL_PLAYING_DEF => inPlay ? 0.3f : 0,
        PlayerRoles.WINGER or PlayerRoles.ADV_PLAYMAKER or PlayerRoles.SUPPORT_STRIKER or PlayerRoles.TARGET_MAN
            or PlayerRoles.FINISHER or PlayerRoles.WIDE_FORWARD or PlayerRoles.DEEP_LYING_FORWARD
            or PlayerRoles.GENERAL_FORWARD => inPlay ? 0 : 0.5f,
        _ => 0,
    };

    private static float RunSpeed(cPlayer player, cMatch match, float ballX, float distance, float ease)
    {
        float topSpeed = player.maxSpeed(true);
        formationActions action = player.currentFormationData.formationAction;
        float speed = Mix(topSpeed, StrollSpeed, ease);
        if (player.formationRunSpeed != 0 && action == formationActions.NONE)
            speed = Math.Clamp(3 + (distance - 15) / 50 * 5, 3, 8);
        else if (action is formationActions.PRESSURE_POB or formationActions.MARKING)
            speed = PressingSpeed(player.team, ballX, topSpeed);
        speed = MathF.Max(speed, 0.1f);

        if (player.playerDecisions is not { decisionSet: eDecisionSet.ATTACKING } decisions)
            return speed;
        float threat = match.playerWithBall?.threat ?? 0;
        float urgency = cGameutil.ApplyWeight(ballX > 15 ? 0.4f : 0.7f, MathF.Max(1 - player.team.patience, threat));
        // Drawn even where the decision leaves the speed alone.
        float chance = cSoccerEngine.instance.rand.Float();
        (float share, float least) = (eAttackingDecisions)decisions.bestDecisionIndex switch
        {
            eAttackingDecisions.FORWARD_RUN_PEEL_AWAY => (0.6f, 0.2f),
            eAttackingDecisions.FORWARD_RUN_BETWEEN_LINES => (0.45f, 0.4f),
            eAttackingDecisions.FORWARD_RUN_MIDFIELD => (0.55f, 0.25f),
            eAttackingDecisions.RUN_INTO_BOX or eAttackingDecisions.OVERLAPPING_RUN => (0.5f, 0.4f),
            eAttackingDecisions.SHOW_FOR_PASS or eAttackingDecisions.LOOK_FOR_SPACE => (0.6f, 0.3f),
            _ => (0, float.PositiveInfinity),
        };
        return MathF.Min((urgency * share + least + chance * 0.1f) * topSpeed, speed);
    }

    /// <summary>The nearer the ball to the own goal, the harder a side presses.</summary>
    private static float PressingSpeed(cTeam team, float ballX, float topSpeed)
    {
        (float from, float to) = (team.currentStateTactics?.inst.pressingid.value ?? 0) switch
        {
            Tactics.PressingOwnArea => (16.5f, 35f),
            Tactics.PressingOwnHalf => (15f, 50f),
            _ => (40f, 60f),
        };
        float intensity = Math.Clamp((to - (ballX + HalfLength)) / (to - from), 0, 1);
        float slow = 6 * Mix(cMatchSetup.PRESSURE_PLAYER_MIN_SPEED_LOW.value,
            cMatchSetup.PRESSURE_PLAYER_MIN_SPEED_HIGH.value, intensity);
        float fast = topSpeed * Mix(cMatchSetup.PRESSURE_PLAYER_MAX_SPEED_LOW.value,
            cMatchSetup.PRESSURE_PLAYER_MAX_SPEED_HIGH.value, intensity);
        return Mix(slow, fast, intensity);
    }

    private static float Run(cPlayer player, cMatch match, cFormationOptions options, float speed, float duration)
    {
        cNewRun run = player.newRun;
        v3d target = match.clampToPitch(player.formationPitchPos, cTeam.OffTheLine);
        float acceleration = player.maxAccel();
        if (run.stop < Match.SimTime)
            run.FinishAtTime(Match.SimTime);

        float stopBefore = run.stop;
        float seconds = 0;
        if (options.pause != null)
        {
            run.slowToStop(acceleration * 1.5f, cSoccerEngine.instance.rand.minMax(options.pause.min, options.pause.max));
            seconds = player.appendAvoidGoal(target, cSoccerEngine.runTypes.SPEED, speed, 0, acceleration);
        }
        else if (!player.isIndependent(0))
        {
            Restart(player);
            seconds = player.appendRun(target, cSoccerEngine.runTypes.SPEED, speed);
            if (seconds < duration)
            {
                Restart(player);
                seconds = player.appendRun(target, cSoccerEngine.runTypes.TIME, speed, duration);
            }
        }
        if (run.stop == stopBefore)
        {
            player.ReleaseRun();
            seconds = player.move(target, cSoccerEngine.runTypes.SPEED, speed);
        }

        run.FinishAtTime(match.time + seconds, true);
        run.slowToStop(acceleration, 5, true);
        player.runFromFormation = true;
        player.makingIndependentRun = false;
        return seconds;
    }

    private static void Restart(cPlayer player)
    {
        player.syncToState();
        player.ReleaseRun();
    }

    private static float Mix(float from, float to, float share) => from + (to - from) * Math.Clamp(share, 0, 1);
}
