using ME.MatchdayEvent;
using VisualEngine;
using static ME.engineStates;
using static ME.SeController;

namespace ME;

/// <summary>What a pressed skip and the end of a highlight do to the shown time.</summary>
internal sealed class PressedSkip(SeController scene)
{
    private const float WipeLeadSeconds = 0.5f, CelebrationLeftSeconds = 3, CardSeenSeconds = 1;

    private static cMatch Match => cMatch.instance;

    private static MatchdayData Hub => MatchdayData.instance;

    private SkipReason Reason => scene.currentSkip;

    public void Follow(float clock)
    {
        cMinorityReport.Report report = Match.minorityReport.GetLiveReport(scene.time);
        bool isSkipping = scene.skipButtonPressed && Reason != SkipReason.NONE && !scene.skipActionPerformed;
        bool hasSkippedTime = isSkipping && Reason is SkipReason.REFEREE or SkipReason.PHYSIO or SkipReason.SUB;
        if (isSkipping)
            scene.ShowTransition(null, Reason is SkipReason.GOAL_CELEBRATION or SkipReason.REPLAY_1 or SkipReason.REPLAY_2);
        if (hasSkippedTime)
            SkipStoppage();
        else if (isSkipping)
            SkipScene(report);
        if (Reason is SkipReason.REFEREE or SkipReason.REPLAY_1 or SkipReason.REPLAY_2)
            return;
        if (!hasSkippedTime && (report.startTime < scene.time && scene.time < report.endTime || scene.IsRealtimeState()))
            EnterHighlight();
        else
            LeaveHighlight(report, clock);
    }

    /// <summary>A state in each frame, until the reason is cleared; of a card, the last second is seen.</summary>
    public void SkipStoppage()
    {
        bool showsCard = Match.engineStateVal is >= YELLOW_CARD and <= SECOND_YELLOW_CARD and not CARD_DECISION;
        scene.skipActionPerformed |= showsCard;
        scene.time = Match.nextStateTime - (showsCard ? CardSeenSeconds : 0);
    }

    private void SkipScene(cMinorityReport.Report report)
    {
        scene.skipActionPerformed = true;
        switch (Reason)
        {
            case SkipReason.GOAL_CELEBRATION:
                scene.time = MathF.Max(scene.time, MathF.Max(scene.liveTime, Match.nextStateTime - CelebrationLeftSeconds));
                scene.RunafterTime(WipeLeadSeconds, StopCutscene);
                break;
            case SkipReason.REPLAY_1 or SkipReason.REPLAY_2:
                SkipReplay(report);
                break;
            case SkipReason.PREMATCH_LINEUP:
                scene.RunafterTime(WipeLeadSeconds, StopCutscene);
                break;
            case SkipReason.HALFTIME:
                StopCutscene();
                scene.ShowBall();
                break;
            default:
                StopCutscene();
                break;
        }
    }

    private void StopCutscene() => scene.CutsceneBridge.StopCutscene?.Invoke(true);

    private void SkipReplay(cMinorityReport.Report report)
    {
        scene.shownTransitionAnimation = true;
        Hub.events.Emit(new TidyUpSpecialEffectsEvent(scene.time));
        AudioManager.Instance?.Chop(scene.time);
        // A replay that has run out meanwhile must not be gone back into.
        scene.RunafterTime(WipeLeadSeconds, () => scene.time = scene.IsInReplay ? scene.replayEndTime : scene.time);
        if (Reason == SkipReason.REPLAY_2 && InQuickMatch)
            scene.time = report.endTime = scene.replayEndTime;
    }

    private void EnterHighlight()
    {
        if (Match.highlightState != cMatch.NORMAL_PLAY)
            return;
        Match.highlightState = cMatch.IN_HIGHLIGHT;
        MatchView chosen = scene.currentView;
        Hub.events.Emit(new ChangeView(MatchView.Pitch, false));
        scene.currentView = chosen;
    }

    private void LeaveHighlight(cMinorityReport.Report report, float clock)
    {
        if (Match.highlightState != cMatch.IN_HIGHLIGHT)
            return;
        scene.time = MathF.Max(report.endTime, scene.time);
        Match.highlightState = cMatch.NORMAL_PLAY;
        if (Match.periods[Match.currentPeriod][1] - 1 > (int)(clock / 60))
            Hub.events.Emit(new ChangeView(Hub.currentView, false));
    }
}
