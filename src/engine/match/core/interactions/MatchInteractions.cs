/*
 * Reads the generated states in order and turns them into chains, pauses and results. For each new
 * state, ReadNewStates lets Judge close the open chain or note a result, then may start a chain,
 * then may add a pause for the kick. AddPause queues new pauses in pendingPauses, from where the
 * playback methods run them and move them to interactedPauses. After a rollback ChopEnd must run
 * before the next read, so that the states generated anew are taken in. At most one chain is open,
 * and it is the last in the list.
 */
using static ME.InteractionConstants;
using static ME.MatchInteractions.InteractionPhase;

namespace ME;

/// <summary>
/// A way to play with pauses: before each pass, long ball and shot the match all but stands, so that the side can choose,
/// and afterwards it is told what came of the move. This half finds the moments in the states generated ahead.
/// </summary>
public partial class MatchInteractions(cMatch match)
{
    private const float PAUSE_STATE_TIME_TOLERANCE = 0.05f, longestShot = 80f;

    public readonly List<InteractionChain> interactionChains = [];
    public readonly List<InteractionPause> pendingPauses = [], interactedPauses = [];
    public readonly List<MatchPauseResult> pauseResults = [];
    /// <summary>
    /// Moves on by one highlightTimestep for each chain started.
    /// </summary>
    public float nextHighlightTime;

    private int nextChainID = 5, nextPauseID = 5;
    /// <summary>
    /// Where the last state read gives way to the next; states that begin earlier are skipped.
    /// </summary>
    private float readUntil;

    public static float highlightTimestep => cTimescale.MATCH_TIME_SCALE * 300f;

    private InteractionChain? openChain => interactionChains is [.., { concluded: false } last] ? last : null;

    /// <summary>Takes in the states that were generated since the last call.</summary>
    public void ReadNewStates()
    {
        List<cState> history = match.stateHistory;
        // Starts at 1 because Judge needs the state before; the first state in the history is not
        // read.
        for (int i = 1; i < history.Count; i++)
        {
            cState state = history[i];
            if (state.time < readUntil)
                continue;
            readUntil = state.nextStateTime;
            // The order lets one state end a move and begin the next: when the ball is
            // intercepted, the old chain is concluded, the other side's chain starts, and its kick
            // gets a pause at once.
            if (openChain is { } running)
                Judge(running, history[i - 1], state);
            if (openChain == null && state.IsInteractableState())
                StartChain(state);
            // A save or a block leaves the chain open even if the other side is now in play, so
            // the side has to be checked here.
            if (openChain is { } chain && chain.team == state.teamInPlay)
                AddPause(chain, state);
        }
    }

    /// <summary>After a rollback: forgets what came of the states from a time on. A pause that has begun goes on.</summary>
    public void ChopEnd(float time)
    {
        // Only ever lowered here; otherwise the states generated again after the rollback would be
        // skipped as already read.
        readUntil = MathF.Min(readUntil, time);
        // interactedPauses is left alone, so that AddPause recognises a kick whose choice has
        // already been made.
        pendingPauses.RemoveAll(pause => pause.stateTime >= time && pause.interactionState == eState.NotInteracting);
        pauseResults.RemoveAll(result => result.time >= time);
        interactionChains.RemoveAll(chain => chain.startTime >= time);
        if (interactionChains is not [.., var cut])
            return;

        // Only the last chain left can reach past the cut, as a chain starts only once the one
        // before it is concluded.
        cut.phases.RemoveAll(phase => phase.stateTime >= time);
        if (cut.concludedAt >= time)
            cut.conclusion = Conclusion.None;
        cut.pauses.RemoveAll(pause => pause.stateTime >= time);
    }

    /// <summary>
    /// A kick at 100 is kept until live time passes 103. Chains and results are not touched.
    /// </summary>
    public void DestroyOld(float liveTime)
    {
        pendingPauses.RemoveAll(pause => pause.finishTime < liveTime);
        interactedPauses.RemoveAll(pause => pause.finishTime < liveTime);
    }

    /// <summary>
    /// False when no player has the ball.
    /// </summary>
    public bool IsShotWithinRange(cState state) => state.playerWithBall is { } player
        && v3d.dist(match.ball.getPositionAbs(state.time), player.GetOppositionGoalPos()) < longestShot;

    private void StartChain(cState state)
    {
        var chain = new InteractionChain(nextChainID++, state.teamInPlay, state.time);
        chain.phases.Add(new InteractionPhase(ePhaseType.Default, state.time, state.time, state.nextStateTime));
        interactionChains.Add(chain);
        nextHighlightTime += highlightTimestep;
    }

    private void AddPause(InteractionChain chain, cState state)
    {
        // Dribbles and unknown steps get no pause.
        eType type = KindOf(state);
        if (type is not (eType.Shot or eType.Pass or eType.LongBall))
            return;

        // A choice rolls the match back to the very kick that was paused for.
        bool IsKnown(InteractionPause known) => MathF.Abs(known.stateTime - state.time) < PAUSE_STATE_TIME_TOLERANCE;
        // Looks among waiting and finished pauses before making one, so a replayed kick does not
        // stop the match twice. With a known pause at 100, a kick at 100.03 is the same one and a
        // kick at 100.1 is new.
        InteractionPause pause = pendingPauses.Find(IsKnown) ?? interactedPauses.Find(IsKnown) ?? NewPause(chain, state, type);
        pause.chain = chain;
        chain.pauses.Add(pause);
        chain.phases.Add(PhaseAround(state, ePhaseType.Pause, state.time + POST_EVENT_TIME));
    }

    private InteractionPause NewPause(InteractionChain chain, cState state, eType type)
    {
        float duration = MatchdayData.instance.isTutorialMatch ? TUTORIAL_PAUSE_DURATION : BASE_PAUSE_DURATION;
        var pause = new InteractionPause(nextPauseID++, chain, state, type, duration)
        {
            position = match.ball.getPositionAbs(state.time),
            endPosition = match.ball.getPositionAbs(state.nextStateTime),
            botPause = match.teams[chain.team].isBot,
        };
        // Seeded by the state, so the same state gives the same reaction time when it is read
        // again.
        if (pause.botPause)
            pause.botReactionTime = BotPlayer.ReactionTime(duration, new DeterministicRandom(state.seed));
        // Playback looks only at the head of this list, so pauses must be added in order of time,
        // as reading the states in order does.
        pendingPauses.Add(pause);
        return pause;
    }

    /// <summary>The step tells more than the play, which is a pass whenever the ball reaches a team-mate.</summary>
    private static eType KindOf(cState state) => (state.type, state.action) switch
    {
        (cAction.Type.SHOOT, _) or (_, actions.SHOOT) => eType.Shot,
        (cAction.Type.LONG_BALL or cAction.Type.SPACE_BALL, _) or (_, actions.LONG_BALL or actions.SPACE_BALL or actions.CROSS) =>
            eType.LongBall,
        (cAction.Type.DRIBBLE, _) or (_, actions.DRIBBLE) => eType.Dribble,
        (cAction.Type.PASS, _) or (cAction.Type.NONE, actions.PASS) => eType.Pass,
        _ => eType.Unknown,
    };

    /// <summary>
    /// First looks for a result that lets the move go on, such as a completed pass or a save, and
    /// only without one asks whether the move is over. A result found on the way therefore leaves
    /// the chain open.
    /// </summary>
    private void Judge(InteractionChain chain, cState before, cState state)
    {
        Conclusion passing = ResultOnTheWay(chain, before, state);
        if (passing == Conclusion.None)
            (chain.conclusion, chain.concludedAt) = (EndOfMove(chain, before, state), state.time);

        Conclusion conclusion = chain.concluded ? chain.conclusion : passing;
        if (conclusion == Conclusion.Goal)
            chain.phases.Add(PhaseAround(state, ePhaseType.Celebration, state.nextStateTime + CELEBRATION_TIME));
        // Without a pause the side made no choice in this move, so there is no result to tell it,
        // though a goal still gets its celebration phase.
        if (conclusion == Conclusion.None || !chain.atLeastOnePauseAdded)
            return;

        pauseResults.Add(new MatchPauseResult(chain, conclusion, state.time, match.ball.getPositionAbs(state.time)));
        // A goal already has its celebration phase from above.
        if (conclusion != Conclusion.Goal)
            chain.phases.Add(PhaseAround(state, ePhaseType.Result, state.time + POST_EVENT_TIME));
    }

    private static Conclusion ResultOnTheWay(InteractionChain chain, cState before, cState state)
    {
        // When the ball goes in off the post, this is passed over and the GOAL state gives the
        // result.
        if (state.engineStateVal == engineStates.HITTING_POST && state.nextEngineStateVal != engineStates.GOAL)
            return Conclusion.Woodwork;
        if (state.engineStateVal == engineStates.KEEPER_MAKING_SAVE && before.action == actions.SHOOT)
            return Conclusion.Saved;
        if (state.engineStateVal == engineStates.INTERCEPT && before.action == actions.SHOOT)
            return Conclusion.Blocked;

        // Received means that the ball went from one player to another of the same side; a player
        // who keeps the ball has completed nothing.
        bool received = state.engineStateVal == engineStates.PLAYER_IN_CONTROL && state.teamInPlay == chain.team
            && before.teamInPlay == chain.team && state.playerOnBall != before.playerOnBall;
        // An offside or a foul is left to EndOfMove, which Judge asks when this gives None.
        if (!received || state.action is actions.OFFSIDE or actions.FOUL)
            return Conclusion.None;
        return KindOf(before) switch
        {
            eType.Pass => Conclusion.Pass,
            eType.LongBall => Conclusion.LongBall,
            _ => Conclusion.None
        };
    }

    private static Conclusion EndOfMove(InteractionChain chain, cState before, cState state)
    {
        if (state.action == actions.OFFSIDE)
            return Conclusion.Offside;
        switch (state.engineStateVal)
        {
            case engineStates.GOAL:
                return Conclusion.Goal;
            // Relies on the numeric order of the engineStates constants: whatever lies between
            // these two counts as the end of a half.
            case >= engineStates.MATCH_END and <= engineStates.ET_SECOND_HALF_END:
                return Conclusion.EndOfHalf;
            case engineStates.OUT_OF_PLAY:
                // The set piece decides first, so a shot that leads to a corner is a Corner and
                // not a MissedShot. Missing information falls to the last arm.
                return state.nextEngineStateInfo?.GetInt("setPieceState") switch
                {
                    engineStates.THROW_IN_PREPARE => Conclusion.ThrowIn,
                    engineStates.CORNER_PREPARE => Conclusion.Corner,
                    _ => before.action == actions.SHOOT ? Conclusion.MissedShot : Conclusion.OutOfPlay,
                };
        }
        // Has to come before the check of the side in play, or a foul with the same side in play
        // would leave the move open.
        if (state.action == actions.FOUL)
        {
            // The kick is looked for in the nested foul information first, then in the state's
            // own. Anything but a penalty, also no information at all, counts as a free kick.
            var foul = state.nextEngineStateInfo?.Get<ESI>("foulEsi") ?? state.nextEngineStateInfo;
            return foul?.GetInt("kickState") == engineStates.PENALTY_PREPARE ? Conclusion.Penalty : Conclusion.FreeKick;
        }
        // From here on the ball is with the other side, and what remains is to say how it was
        // lost.
        if (state.teamInPlay == chain.team)
            return Conclusion.None;
        if (state.engineStateVal == engineStates.KEEPER_KICK_PREPARE
            || state.nextEngineStateVal == engineStates.KEEPER_KICK_PREPARE)
            return Conclusion.KeeperCatch;
        return before.fiftyFiftyState || before.action == actions.TACKLE ? Conclusion.Tackled : Conclusion.Intercepted;
    }

    /// <summary>
    /// The build-up is included, so phases can overlap: a pause phase for a kick at 100 runs from
    /// 97 to 103.
    /// </summary>
    private static InteractionPhase PhaseAround(cState state, ePhaseType type, float endTime) =>
        new(type, state.time, state.time - BUILDUP_EVENT_TIME, endTime);
}
