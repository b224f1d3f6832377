/*
 * Sets the lengths and speeds by which pauses are built and played, draws how long a bot thinks,
 * and turns a Conclusion into words. InteractionPause and MatchInteractions take their timings
 * from here, and NewPause calls ReactionTime for a bot's side. GetResultText picks a text key from
 * a fixed table and has it translated.
 */
namespace ME;

/// <summary>Timings of the paused-decision mode, in seconds, and what it says of a move.</summary>
public static class InteractionConstants
{
    public const float PAUSE_TIME_BEFORE_KICK = 0.65f, SLOW_MOTION_TRIM = 0.05f;
    public const float BUILDUP_EVENT_TIME = 3f, POST_EVENT_TIME = 3f, CELEBRATION_TIME = 2.5f;
    public const float PAUSE_TRANSITION_SINGLE_SAMPLE_TIME = 1f / 60f;
    public const float PRE_PAUSE_SLOW_DOWN_DURATION = 0.01f, PRE_PAUSE_SLOW_DOWN_REALTIME = 0.01f;
    public const float POST_PAUSE_SPEED_UP_REALTIME = 1f, POST_PAUSE_SPEED_UP_POW = 1f;
    /// <summary>
    /// The tutorial's length is more than 27 hours, so a pause there in practice waits for the
    /// player and does not time out.
    /// </summary>
    public const float BASE_PAUSE_DURATION = 5f, TUTORIAL_PAUSE_DURATION = 100000f;
    public const string RESULT_TEXT_NO_CONCLUSION = "";

    /// <summary>
    /// None has to stay first: a chain's conclusion starts at the default value, which must read as
    /// not concluded.
    /// </summary>
    public enum Conclusion
    {
        None, Intercepted, Tackled, Goal, MissedShot, Blocked, Woodwork, Saved, KeeperCatch, OutOfPlay, Offside,
        ThrowIn, Corner, Penalty, FreeKick, EndOfHalf, Pass, LongBall, Cross, Dribble,
    }

    /// <summary>The computer takes its time too, as a share of the pause, and now and then lets one run out.</summary>
    public static class BotPlayer
    {
        public const float INPUT_MIN_TIME = 0.1f, INPUT_MAX_TIME = 0.5f, INPUT_TIME_POWER = 2f, INPUT_SUCCESS_CHANCE = 0.995f;

        public static float ReactionTime(float pauseDuration, DeterministicRandom chance)
        {
            // Squaring the draw favours quick answers: 0.5 gives 0.1 + 0.4 * 0.25 = 0.2, which is
            // 1 second of a 5-second pause.
            float share = INPUT_MIN_TIME + (INPUT_MAX_TIME - INPUT_MIN_TIME) * Maths.Pow(chance.Float(), INPUT_TIME_POWER);
            // About one time in 200 the answer is set a second beyond the pause's end, so that
            // RunPause reaches the timeout first.
            return chance.Float() > INPUT_SUCCESS_CHANCE ? pauseDuration + 1f : share * pauseDuration;
        }
    }

    /// <summary>
    /// Where a conclusion has several keys, GetResultText picks one by chance, so the wording
    /// varies.
    /// </summary>
    private static readonly Dictionary<Conclusion, string[]> resultKeys = new()
    {
        #pragma warning disable format // aligned by hand
        [Conclusion.Intercepted] = ["zavo-actfb-turnover", "zavo-actfb-interception", "zavo-actfb-lostpos"],
        [Conclusion.Tackled]     = ["zavo-actfb-tackle"],
        [Conclusion.Saved]       = ["zavo-actfb-save-gr", "zavo-actfb-effort-gd", "zavo-actfb-save"],
        [Conclusion.KeeperCatch] = ["zavo-actfb-gk"],
        [Conclusion.Blocked]     = ["zavo-actfb-block"],
        [Conclusion.Goal]        = ["zavo-actfb-goal-gr", "zavo-actfb-finish-gr", "zavo-actfb-goal"],
        [Conclusion.Woodwork]    = ["zavo-actfb-unlucky", "zavo-actfb-frame"],
        [Conclusion.MissedShot]  = ["zavo-actfb-wide", "zavo-actfb-miss"],
        [Conclusion.OutOfPlay]   = ["zavo-actfb-outplay"],
        [Conclusion.Pass]        = ["zavo-actfb-pass-gr", "zavo-actfb-gr-ball", "zavo-actfb-excellent"],
        [Conclusion.LongBall]    = ["zavo-actfb-gr-ball", "zavo-actfb-pass-gd", "zavo-actfb-superb", "zavo-actfb-nice"],
        [Conclusion.Cross]       = ["zavo-actfb-cross-gr"],
        [Conclusion.Corner]      = ["zavo-actfb-corner"],
        [Conclusion.ThrowIn]     = ["zavo-actfb-throw"],
        [Conclusion.Penalty]     = ["zavo-actfb-pen"],
        [Conclusion.FreeKick]    = ["zavo-actfb-fk"],
        #pragma warning restore format
    };

    /// <summary>
    /// Offside has no entry in the table and is answered before the lookup. None, EndOfHalf and
    /// Dribble have none either and give RESULT_TEXT_NO_CONCLUSION.
    /// </summary>
    public static string GetResultText(Conclusion conclusion, Rand chance)
    {
        if (conclusion == Conclusion.Offside)
            return "Offside!";
        return resultKeys.TryGetValue(conclusion, out string[]? keys)
            ? MatchdayData.instance.GetTranslation.Execute(chance.list(keys)!)
            : RESULT_TEXT_NO_CONCLUSION;
    }
}
