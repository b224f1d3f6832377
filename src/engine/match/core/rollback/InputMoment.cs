using static ME.engineStates;

namespace ME;

/// <summary>Since when the match is played anew for an input, and why.</summary>
internal sealed class InputMoment(cMatch match, MatchInput input)
{
    /// <summary>How far after the shown moment a state must end for an input to take effect at its end.</summary>
    private const float Margin = 0.1f, MarginAfterControl = 0.4f;

    private readonly cState shown = match.currentState!;
    private readonly float liveTime = match.seController.time;

    public float At { get; private set; }

    public MatchRollback.Reason Reason { get; private set; }

    private bool IsBeforeContest => match.plan is { } plan && match.planIndex < plan.actions.Count
        && plan.actions[match.planIndex].type == cAction.Type.FIFTYFIFTY && match.seController.CanPerform5050Input();

    /// <summary>False when the input can't be played now.</summary>
    /// <param name="otherwise">Taken when no state is planned that ends late enough.</param>
    public bool Find(float otherwise)
    {
        if (input.type == MatchInput.Type.Dribble)
        {
            (At, Reason) = (WhenToPlay(shown.nextStateTime), MatchRollback.Reason.DRIBBLE_INPUT);
            return shown.engineStateVal is not (OUT_OF_PLAY or TACTICS_CHANCE) && At >= match.Last5050;
        }
        LetKeeperChargeAgain();
        if (input.IsSetpieceInput)
        {
            // The input holds the fixed time as it was at the press; what was generated since may have moved it on.
            (At, Reason) = (input.time, MatchRollback.Reason.SET_PIECE_INPUT);
        }
        else if (IsBeforeContest)
        {
            (At, Reason) = (MomentOfContest(), MatchRollback.Reason.FIFTYFIFTY);
        }
        else
        {
            Reason = input.type == MatchInput.Type.SlideTackle ? MatchRollback.Reason.TACKLE : MatchRollback.Reason.INPUT;
            At = WhenToPlay(otherwise);
        }
        return true;
    }

    private void LetKeeperChargeAgain()
    {
        if (input.type != MatchInput.Type.KeeperCharge && input.TeamPerforming is TeamID.HOME or TeamID.AWAY
            && match.teams[input.TeamPerforming].GetPlayerWithNumber(shown.playerOnBall)?.GetOppositionKeeper() is { } keeper)
            keeper.PerformedKeeperCharge = false;
    }

    private float MomentOfContest()
    {
        if (!input.CanRollBack5050Decision)
            return match.FiftyFiftyFrom(liveTime) ?? match.Last5050;
        return shown.engineStateVal is CORNER or THROW_IN_PREPARE or KEEPER_KICK_PREPARE or GOAL_KICK_PREPARE
            ? shown.nextStateTime
            : liveTime;
    }

    /// <summary>
    /// An input takes effect at the end of the state that is being shown, or of the next one when that end is too close to
    /// react to. A player who would have lost the ball by then acts at the last moment at which he has it.
    /// </summary>
    private float WhenToPlay(float otherwise)
    {
        float? lastWithBall = null;
        foreach (cState state in match.stateHistory)
        {
            if (state.nextStateTime <= liveTime)
                continue;
            // That kick was asked for by the input which this one replaces.
            if (lastWithBall != null && state.IsKickState())
                return lastWithBall.Value;
            float margin = state.action == actions.CONTROL || state.teamInPlay != state.prevTeamInPlay
                ? MarginAfterControl
                : Margin;
            bool hasBall = input.player is not { } player || state.nextEngineStateVal == PLAYER_IN_CONTROL
                && state.nextTeamVal == player.team.homeAway && state.nextPlayerOnBall == player.playerNum;
            if (hasBall)
                lastWithBall = state.nextStateTime;
            if (state.nextStateTime > liveTime + margin)
                return lastWithBall ?? state.nextStateTime;
        }
        return otherwise;
    }
}
