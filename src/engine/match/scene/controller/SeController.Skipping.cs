/*
 * Offers the skip button, takes its press, and runs the wipe that hides a cut.
 * ShouldShowSkipButton decides whether a reason may be offered now or after a delay, and OfferSkip
 * records it in currentSkip. A press sets skipButtonPressed and leaves skipActionPerformed false
 * until the skip has been carried out. ShouldHideSkipButton clears the offer, but only for the
 * reason that made it. The wipe has its own flag, InWipeTransition, which a timer lowers.
 */
using ME.MatchdayEvent;

namespace ME;

/// <summary>The skip button, and the wipe that covers a cut. A skip is offered, pressed, performed once, and cleared.</summary>
public partial class SeController
{
    private const float WipeSeconds = 2.5f;
    private const int MessageChild = 4;

    private Routine? pendingSkipOffer, WipeCloseTransition;

    /// <summary>Callers repeat the offer every frame; only the first one counts.</summary>
    public void ShouldShowSkipButton(SkipReason reason, float delay = 0)
    {
        validToShowSkipButton = false;
        if (reason is SkipReason.GOAL_CELEBRATION or SkipReason.PREMATCH_LINEUP)
        {
            pendingSkipOffer = StartRoutine(ShowSkipButtonAfterTime(reason, delay));
            return;
        }
        // The three named reasons need nothing more; any other needs a highlight and a speedLevel
        // other than 0.
        validToShowSkipButton = reason is SkipReason.REPLAY_1 or SkipReason.REPLAY_2 or SkipReason.HALFTIME
            || match.highlightState == cMatch.IN_HIGHLIGHT && speedLevel != 0;
        if (validToShowSkipButton)
            OfferSkip(reason);
    }

    public IEnumerable<Wait> ShowSkipButtonAfterTime(SkipReason reason, float duration)
    {
        // Stopped during this wait by OnCutsceneSkip, the routine never makes its offer.
        yield return Wait.Seconds(duration);
        validToShowSkipButton = true;
        OfferSkip(reason);
        pendingSkipOffer = null;
    }

    public void ShowSkipButton()
    {
        // What is only watched runs elsewhere too; there a vote takes the place of the button.
        (skipButtonPressed, skipActionPerformed, skipButtonShown) = (false, false, !MatchdayData.instance.isSpectator);
        ShowSkip?.Invoke(true);
    }

    public void ShouldHideSkipButton(SkipReason reason)
    {
        // A late call for one reason thus cannot take away the offer of another.
        if (currentSkip == reason)
            (currentSkip, skipButtonPressed, skipButtonShown) = (SkipReason.NONE, false, false);
    }

    /// <summary>
    /// currentSkip stays, so a repeated offer for the same reason does not bring the button back.
    /// </summary>
    public void HideSkipButton() => skipButtonShown = false;

    public void SkipButtonPressed()
    {
        // Recorded even for a repeated press, which otherwise has no effect.
        frameOfSkip = Clock.Frame;
        if (skipButtonPressed)
            return;
        (skipButtonPressed, skipActionPerformed) = (true, false);
        CutScenesController.instance?.OnSkipPressed();
        if (CutScenesController.instance?.Current != eCutScene.Goal)
        {
            RunafterTime(CutScenesController.k_TransitionEndTime, () =>
            {
                // Asked when the wait ends, not at the press, because the full-time outro may
                // begin in between.
                if (!matchFullTimeOutroStarted)
                    ShowScoreboardMapUI(true);
            });
        }
        skipButtonShown = false;
    }

    public void OnCutsceneSkip() => pendingSkipOffer?.Stop();

    public void SkipRestOfSendOff()
    {
        if (currentSkip == SkipReason.REFEREE)
            skip.SkipStoppage();
    }

    public void ShowTransition(string? message, bool force)
    {
        // Force overrides a running wipe, but not the setting that forbids wipes.
        if (!MatchdayData.instance.ShouldDisplayTransitionSwipe() || InWipeTransition && !force)
            return;
        // The old timer would end a forced second wipe too early: begun at 2 seconds, it would
        // lose its flag at 2.5 instead of 4.5.
        WipeCloseTransition?.Stop();
        (skipButtonShown, InWipeTransition) = (false, true);
        if (!string.IsNullOrEmpty(message))
            ShowMatchOverShield(true);
        PlayReplayCameraTransition();
        WipeCloseTransition = RunafterTime(WipeSeconds, () => (InWipeTransition, WipeCloseTransition) = (false, null));
    }

    public void PlayReplayCameraTransition()
    {
        match3DUI?.Get<StateAnimator>()?.Play("Wipe0");
        // Needs at least five children under match3DUI.
        match3DUI?.Children[MessageChild].SetActive(false);
        if (highlightMode != HIGHLIGHT_NONE)
            PageSlots.Instance.PlayOverlayAnimation?.Invoke("MatchScoreShow");
    }

    public void PlaySwipeTransitionWithMessage(string message)
    {
        PageSlots.Instance.DisplaySwipe?.Invoke();
        if (match3DUI?.Find<Text>("MessageText") is not { } label)
            return;
        label.Value = message;
        label.SetActive(true);
    }

    public bool IsCameraTransitionVisible() => PageSlots.Instance.IsSwipeVisible?.Invoke() == true;

    public void highlightButton(int mode)
    {
        highlightMode = mode;
        // Choosing a highlight mode also ends a pause.
        if (matchPaused)
            UnPauseGame();
        MatchdayData.instance.events.Emit(new HighlightChange(mode));
        Settings.Set(MatchdayConstants.PREFS_HIGHLIGHT_MODE, mode);
    }

    private void OfferSkip(SkipReason reason)
    {
        // Without this, the offer repeated in each frame would reset skipButtonPressed and lose
        // the user's press.
        if (currentSkip == reason)
            return;
        currentSkip = reason;
        ShowSkipButton();
    }
}
