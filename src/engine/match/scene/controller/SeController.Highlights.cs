using ME.MatchdayEvent;
using VisualEngine;
using static ME.engineStates;

namespace ME;

/// <summary>What a pressed skip and the end of a highlight do to the shown time.</summary>
public partial class SeController
{
    private const float WipeLeadSeconds = 0.5f;

    private void SkipOrHighlight(float clock)
    {
        cMinorityReport.Report report = match.minorityReport.GetLiveReport(time);
        bool isSkipping = skipButtonPressed && currentSkip != SkipReason.NONE && !skipActionPerformed;
        bool hasSkippedTime = isSkipping && currentSkip is SkipReason.REFEREE or SkipReason.PHYSIO or SkipReason.SUB;
        if (isSkipping)
            ShowTransition(null, currentSkip is SkipReason.GOAL_CELEBRATION or SkipReason.REPLAY_1 or SkipReason.REPLAY_2);
        if (hasSkippedTime)
            SkipStoppage();
        else if (isSkipping)
            SkipScene(report);
        if (currentSkip is not (SkipReason.REFEREE or SkipReason.REPLAY_1 or SkipReason.REPLAY_2))
            FollowHighlight(report,
                !hasSkippedTime && (report.startTime < time && time < report.endTime || IsRealtimeState()), clock);
    }

    /// <summary>A state in each frame, until the reason is cleared; of a card, the last second is seen.</summary>
    private void SkipStoppage()
    {
        skipActionPerformed = match.engineStateVal is >= YELLOW_CARD and <= SECOND_YELLOW_CARD and not CARD_DECISION;
        time = match.nextStateTime - (skipActionPerformed ? 1 : 0);
    }

    private void SkipScene(cMinorityReport.Report report)
    {
        const float celebrationLeftSeconds = 3;
        SkipReason reason = currentSkip;
        skipActionPerformed = true;
        switch (reason)
        {
            case SkipReason.GOAL_CELEBRATION:
                time = MathF.Max(time, MathF.Max(liveTime, match.nextStateTime - celebrationLeftSeconds));
                RunafterTime(WipeLeadSeconds, SkipCutscene);
                break;
            case SkipReason.REPLAY_1 or SkipReason.REPLAY_2:
                SkipReplay(report);
                break;
            case SkipReason.PREMATCH_LINEUP:
                RunafterTime(WipeLeadSeconds, SkipCutscene);
                break;
            default:
                SkipCutscene();
                if (reason == SkipReason.HALFTIME)
                    ShowBall();
                break;
        }
    }

    private void SkipCutscene() => CutsceneBridge.StopCutscene?.Invoke(true);

    private void SkipReplay(cMinorityReport.Report report)
    {
        shownTransitionAnimation = true;
        Hub.events.Emit(new TidyUpSpecialEffectsEvent(time));
        AudioManager.Instance?.Chop(time);
        // A replay that has run out meanwhile must not be gone back into.
        RunafterTime(WipeLeadSeconds, () => time = IsInReplay ? replayEndTime : time);
        if (currentSkip == SkipReason.REPLAY_2 && InQuickMatch)
            time = report.endTime = replayEndTime;
    }

    private void FollowHighlight(cMinorityReport.Report report, bool isDue, float clock)
    {
        if (isDue && match.highlightState == cMatch.NORMAL_PLAY)
        {
            match.highlightState = cMatch.IN_HIGHLIGHT;
            MatchView chosen = currentView;
            Hub.events.Emit(new ChangeView(MatchView.Pitch, false));
            currentView = chosen;
        }
        if (isDue || match.highlightState != cMatch.IN_HIGHLIGHT)
            return;
        time = MathF.Max(report.endTime, time);
        match.highlightState = cMatch.NORMAL_PLAY;
        if (match.periods[match.currentPeriod][1] - 1 > (int)(clock / 60))
            Hub.events.Emit(new ChangeView(Hub.currentView, false));
    }
}
