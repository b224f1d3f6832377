/*
 * Keeps the shared phase of the run cycle, a fraction of one cycle, in a list of times and phases
 * sorted by time. GetRunCyclePosition answers from that list where it can, and otherwise carries
 * the phase on and records the result, so asking also writes. SetNextLocomotionIntroFootDownTiming
 * sets a foot fall to aim for, and later steps drift towards it. Entries must stay in time order,
 * since each lookup is a binary search.
 */
namespace VisualEngine;

// The phase is recorded against match time, so that a replay shows the same steps as the match did.
public sealed partial class LocomotionBlendTree
{
    private const float k_MaxAcceptableRunCycleHistoryGap = 0.05f;
    private const float k_MinTimeToAllowBackwardsCyclePositionAdjustmentToGoForwards = 0.05f;
    private const float k_MaxClipLengthToAllowBlendAdjustments = 1;
    private const float k_DefaultHistoryInSecondsToKeep = 30;

    private static readonly Comparer<RunCyclePositionForTime> s_RunCyclePositionForTimeComparer =
        Comparer<RunCyclePositionForTime>.Create(static (a, b) => a.Time.CompareTo(b.Time));

    /// <summary>
    /// 1800 entries last 30 seconds at 60 records a second.
    /// </summary>
    private readonly List<RunCyclePositionForTime> m_RunCyclePositionHistory = new(1800);
    private LocomotionIntroBlendInfo m_NextLocomotionIntroBlendTargetInfo;

    public float HistoryInSecondsToKeep { get; set; } = k_DefaultHistoryInSecondsToKeep;

    /// <summary>Keeps the phase running while clips cover the whole body.</summary>
    public void GenerateRunCycleHistoryState() => GetRunCyclePosition(Time, m_CurrentWeightedClipLength);

    /// <summary>Plants the phase so that the run puts a foot down when the ending clip does. Negative times end that.</summary>
    public void SetNextLocomotionIntroFootDownTiming(float reportTime, float footDownTime, bool isLeftFootDown)
    {
        m_NextLocomotionIntroBlendTargetInfo = new(reportTime, new LocomotionFootBlendInfo(footDownTime, isLeftFootDown));
        if (reportTime <= 0 || m_CurrentWeightedClipLength <= 0)
            return;
        List<RunCyclePositionForTime> history = m_RunCyclePositionHistory;
        // An exact hit makes next negative, and a close later entry means this stretch is already
        // recorded; both are left alone.
        int next = ~Search(reportTime);
        if (next < 0 || (next < history.Count && history[next].Time - reportTime <= k_MaxAcceptableRunCycleHistoryGap))
            return;
        history.RemoveRange(next, history.Count - next);
        // Counts back from the foot fall: if it lies at phase 0.75 and comes in 0.2 s of a 0.8 s
        // cycle, the phase now is 0.5.
        Record(next, reportTime, FootFallPhase(isLeftFootDown) - (footDownTime - reportTime) / m_CurrentWeightedClipLength);
    }

    public void ChopStartOfRunCyclePositionHistory(float time)
    {
        // Keeps one entry before the time, even on an exact hit, so that phases can still be
        // carried on from it.
        int found = Search(time);
        m_RunCyclePositionHistory.RemoveRange(0, Math.Max((found >= 0 ? found : ~found) - 1, 0));
    }

    private void TrimHistory(float oldest)
    {
        // Unlike the chop above, an exact hit becomes the first entry; otherwise the one before it
        // stays.
        int found = Search(oldest);
        m_RunCyclePositionHistory.RemoveRange(0, found >= 0 ? found : Math.Max(~found - 1, 0));
    }

    private float GetRunCyclePosition(float time, float cycleSeconds)
    {
        List<RunCyclePositionForTime> history = m_RunCyclePositionHistory;
        // Written as a negation so that NaN is caught too; nothing is recorded then.
        if (!(cycleSeconds > 0))
            return 0;
        if (history.Count == 0)
            return Record(0, time, time / cycleSeconds);
        int found = Search(time), next = ~found;
        if (found >= 0)
            return history[found].Position;
        // Earlier than the whole history, so the phase is counted back from the first entry.
        if (next == 0)
            return Record(0, time, history[0].Position - (history[0].Time - time) / cycleSeconds);

        RunCyclePositionForTime before = history[next - 1];
        if (next < history.Count && history[next].Time - before.Time <= k_MaxAcceptableRunCycleHistoryGap)
        {
            RunCyclePositionForTime after = history[next];
            // The phase only moves forwards, so from 0.9 to 0.1 is a way of 0.2, not -0.8.
            float way = after.Position - before.Position + (after.Position < before.Position ? 1 : 0);
            return Record(next, time,
                before.Position + way * Math.Clamp((time - before.Time) / (after.Time - before.Time), 0, 1));
        }
        // Too wide a gap to bridge: later entries are dropped, as they would not join up with the
        // phase carried on from here.
        history.RemoveRange(next, history.Count - next);
        float phase = Frac(before.Position + (time - before.Time) / cycleSeconds);
        if (cycleSeconds <= k_MaxClipLengthToAllowBlendAdjustments && m_NextLocomotionIntroBlendTargetInfo.IsOpenAt(time))
            phase += StepTowardsFootFall(before, time, phase, cycleSeconds);
        return Record(next, time, phase);
    }

    /// <summary>This frame's share of the phase error, which is spread over the time left until the foot is down.</summary>
    private float StepTowardsFootFall(RunCyclePositionForTime before, float time, float phase, float cycleSeconds)
    {
        LocomotionFootBlendInfo foot = m_NextLocomotionIntroBlendTargetInfo.FootBlendInfo;
        float secondsLeft = foot.Time - time, cyclesLeft = secondsLeft / cycleSeconds;
        float error = Frac(FootFallPhase(foot.IsLeftFootDown)) - Frac(cyclesLeft + phase);
        // Takes the shorter way round the cycle: an error of 0.7 becomes -0.3.
        error += error > 0.5f ? -1 : error < -0.5f ? 1 : 0;

        float cyclesPassed = (time - before.Time) / cycleSeconds;
        // With an error of 0.1, half a cycle left and 0.02 cycles passed, the step is 0.004.
        float step = cyclesPassed * (error / cyclesLeft);
        // The step that would bring the phase back to the previous entry; the extra 1 covers a
        // phase that has just wrapped past 1.
        float backwardsLimit = before.Position - phase - (before.Position > phase ? 1 : 0);
        if (step >= backwardsLimit)
            return step;
        // Legs never run backwards: they wait, or hurry the long way round.
        return secondsLeft < k_MinTimeToAllowBackwardsCyclePositionAdjustmentToGoForwards
            ? backwardsLimit
            : cyclesPassed * ((error + 1) / cyclesLeft);
    }

    private float FootFallPhase(bool isLeft) =>
        isLeft ? m_CurrentWeightedLeftFootFallPosition : m_CurrentWeightedRightFootFallPosition;

    /// <summary>
    /// A miss gives the complement of the insertion index, which callers undo with ~. The phase of
    /// 0 is ignored by the comparer.
    /// </summary>
    private int Search(float time) =>
        m_RunCyclePositionHistory.BinarySearch(new RunCyclePositionForTime(time, 0), s_RunCyclePositionForTimeComparer);

    /// <summary>
    /// The caller must pass the index that keeps the list sorted by time.
    /// </summary>
    private float Record(int index, float time, float phase)
    {
        m_RunCyclePositionHistory.Insert(index, new RunCyclePositionForTime(time, Frac(phase)));
        return Frac(phase);
    }
}
