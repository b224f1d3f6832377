/*
 * Holds what the pause mode knows of a match: chains of one side's play, the phases and pauses
 * within them, and the results. A pause takes what it needs from its state when it is made, then
 * changes as it is readied, run and ended. The small record structs carry pause IDs between host
 * and player, so an ID must mean the same pause on both ends.
 */
using static ME.InteractionConstants;

namespace ME;

public partial class MatchInteractions
{
    public enum eType { Unknown, Timeout, Shot, Pass, LongBall, FreeKick, Penalty, Dribble, GoalKick, Corner }
    public enum eState { NotInteracting, Interacting, DoneInteracting }

    /// <summary>One side's move, from its first kick until the ball is lost, dead or in the goal.</summary>
    public class InteractionChain(int chainID, TeamID team, float startTime)
    {
        public readonly int chainID = chainID;
        public readonly TeamID team = team;
        public readonly float startTime = startTime;
        public readonly List<InteractionPhase> phases = [];
        public readonly List<InteractionPause> pauses = [];
        public Conclusion conclusion;
        public float concludedAt;

        /// <summary>
        /// Derived, so setting the conclusion back to None, as ChopEnd does, opens the chain again.
        /// </summary>
        public bool concluded => conclusion != Conclusion.None;
        public bool atLeastOnePauseAdded => pauses.Count > 0;
        public InteractionPause? firstPause => pauses.FirstOrDefault();
        public InteractionPause? lastPause => pauses.LastOrDefault();
    }

    /// <summary>A stretch of the match worth showing, because of the state that begins at <paramref name="stateTime"/>.</summary>
    public record InteractionPhase(InteractionPhase.ePhaseType type, float stateTime, float startTime, float endTime)
    {
        public enum ePhaseType { Default, Pause, Result, Celebration }
    }

    public class InteractionPause(int pauseID, InteractionChain chain, cState state, eType type, float duration)
    {
        public readonly int pauseID = pauseID;
        /// <summary>
        /// Not read-only, because AddPause moves a known pause to the new chain when a rollback has
        /// removed its old one.
        /// </summary>
        public InteractionChain chain = chain;
        public readonly ulong timelineID = state.timelineID;
        public readonly int engineState = state.engineStateVal;
        public readonly cPlayer? player = state.playerWithBall;
        /// <summary>
        /// The pause comes ahead of the kick: a kick at 100 is paused for at 99.35.
        /// </summary>
        public readonly float stateTime = state.time, pauseTime = state.time - PAUSE_TIME_BEFORE_KICK, duration = duration;
        public readonly eType beforePauseInteractionType = type;
        public v3d position, endPosition;

        public eState interactionState;
        public eType afterPauseInteractionType;
        public MatchInput? input;
        public bool userReady, botPause;
        /// <summary>
        /// The 2 seconds matter only until NewPause draws a time for a bot's pause; RunPause
        /// ignores the value for others.
        /// </summary>
        public float userEpoch, botReactionTime = 2f;

        /// <summary>Real seconds.</summary>
        public float introDilation = PRE_PAUSE_SLOW_DOWN_REALTIME, pauseRemaining = duration;

        /// <summary>
        /// Match seconds per real second: a 5-second pause runs at 0.2, so it would cover one match
        /// second if RunPause did not stop it short of the kick.
        /// </summary>
        public float slowMoSpeed => 1f / duration;
        public float finishTime => stateTime + POST_EVENT_TIME;
        public bool firstPauseInChain => chain.firstPause == this;

        /// <summary>
        /// Null when the pause ended without a choice, or with one of another type.
        /// </summary>
        public T? GetInput<T>() where T : MatchInput => input as T;
    }

    public record MatchPauseResult(InteractionChain chain, Conclusion conclusion, float time, v3d position);

    // What the two ends of an online match tell each other.
    public readonly record struct MatchPauseReady(int pauseID, float networkTime);
    /// <summary>
    /// The time is the player's own network time on reaching the pause, plus the intro and the full
    /// duration.
    /// </summary>
    public readonly record struct InteractionPauseActivation(int pauseID, float unpauseEpochTime);
    public readonly record struct InteractionUnpause(int pauseID, eType type);
}
