namespace ME;

public sealed partial class SideSteering
{
    private const float FullStick = 0.8f, DefenderReachMetres = 15, LastStepsMetres = 4, LeftBehindMetres = 10;

    /// <summary>A tackle needs a touch of the ball to go for, so a mere tap of the key counts as held this long.</summary>
    private const float ShortestTackleSeconds = 1;

    private cPlayer? defender, tackler;
    private float tacklesSince, lastChase, chosenAt = float.MinValue;

    private bool IsTackling => scene.time < match.RealtimeInputTackleEnd && defender == cPlayer.qevDefensive;

    /// <summary>While it is held, the defender goes for the ball by himself.</summary>
    public void Tackle(bool isHeld)
    {
        cPlayer? wanted = isHeld && !HasBall ? defender : null;
        if (wanted != tackler)
            ChangeTackler(wanted);
        if (defender != null && IsTackling)
            Chase(defender);
    }

    public void SwitchDefender()
    {
        if (HasBall || defender == null)
            return;
        Controls.OverrideCurrentlyContestingPlayer(defender);
        Controls.SwitchCurrentlyContestingPlayer(Side, forceOverride: false);
        (defender, chosenAt) = (cPlayer.qevDefensive ?? defender, scene.time);
        PlayAnew();
    }

    private void ChangeTackler(cPlayer? player)
    {
        if (tackler == null)
            chosenAt = scene.time;
        tackler = player;
        if (player == null)
        {
            match.RealtimeInputTackleEnd = MathF.Max(scene.time, tacklesSince + ShortestTackleSeconds);
            match.RollbackDueToTackleRelease();
            return;
        }
        (tacklesSince, lastChase, cPlayer.qevDefensive) = (scene.time, float.MinValue, player);
        match.RealtimeInputTackleEnd = float.MaxValue;
        match.RollbackDueToTacklePress(isSlide: false);
    }

    /// <summary>The rules send him only at a dribbler, and only with the next touch. The last steps to one are theirs.</summary>
    private void Chase(cPlayer player)
    {
        if (scene.time - lastChase < SecondsBetweenRuns || !IsFree(player))
            return;
        lastChase = scene.time;
        v3d ball = v3d.flattenZ(match.ball.getPositionAbs(Shown.nextStateTime));
        float distance = v3d.distXY(PlaceOf(player), ball);
        if (Shown.action == actions.DRIBBLE && distance < LastStepsMetres)
            return;
        float fastest = scene.playerInputEnergy.CanUseEnergy(player) ? player.maxSpeed() : FullStick * player.maxSpeed();
        player.DefensiveAnalogMovement(ball, Math.Clamp(distance / LastStepsMetres, 0.3f, 1) * fastest);
    }

    private void Lead(cPlayer player, v3d direction)
    {
        if (IsTackling || !IsFree(player))
            return;
        float stick = MathF.Min(v3d.length(direction), FullStick);
        v3d place = match.clampToPitch(PlaceOf(player) + v3d.normalize(direction) * (stick * DefenderReachMetres), 0);
        player.DefensiveAnalogMovement(place, stick * player.maxSpeed());
    }

    private bool IsFree(cPlayer player) => player.IsAbleToTackle(scene.time - Match.SimTime) && IsFreeAfter(Shown, player);

    /// <summary>Not on the ground at the end of the state, and not in a challenge that it has already settled.</summary>
    private static bool IsFreeAfter(cState state, cPlayer player) =>
        player.IsAbleToTackle(state.nextStateTime - Match.SimTime)
            && state.nextEngineStateInfo?.Get<cFoul>("checkFoul")?.tackledPlayer != player;

    /// <summary>
    /// The man nearest to where the ball goes takes over from one who is out of it, but never just after a press.
    /// </summary>
    private void ChooseDefender(cState state)
    {
        if (state.nextTeamVal == Side
            || state.nextEngineStateVal is not (engineStates.PLAYER_IN_CONTROL or engineStates.INTERCEPT))
        {
            defender = null;
            return;
        }
        if (defender != null && state.time < chosenAt + cPlayer.JoystickHold)
            return;
        v3d ball = match.ball.getPositionAbs(state.nextStateTime);
        float Distance(cPlayer player) => v3d.distXY(player.GetPositionAbs(state.nextStateTime), ball);
        float toBeat = defender == null ? float.MaxValue
            : Distance(defender) - (state.nextPlayerOnBall == state.playerOnBall ? LeftBehindMetres : LastStepsMetres);
        defender = Nearest(player => player.teamPos != 1 && IsFreeAfter(state, player) ? Distance(player) : float.MaxValue,
            toBeat) ?? defender;
    }
}
