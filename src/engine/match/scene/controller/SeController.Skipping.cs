namespace ME;

public partial class SeController
{
    public void ShouldShowSkipButton(SkipReason reason, float delay)
    {
        validToShowSkipButton = reason is SkipReason.REPLAY_1 or SkipReason.REPLAY_2 or SkipReason.HALFTIME
            || match.highlightState == cMatch.IN_HIGHLIGHT && speedLevel != 0;
        if (!validToShowSkipButton || currentSkip == reason)
            return;
        (currentSkip, skipButtonPressed, skipActionPerformed, skipButtonShown) = (reason, false, false, true);
        ShowSkip?.Invoke(true);
    }

    public void ShouldHideSkipButton(SkipReason reason)
    {
        if (currentSkip == reason)
            (currentSkip, skipButtonPressed, skipButtonShown) = (SkipReason.NONE, false, false);
    }

    public void SkipButtonPressed()
    {
        if (!skipButtonPressed)
            (skipButtonPressed, skipActionPerformed, skipButtonShown) = (true, false, false);
    }
}
