using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>The key that goes back, wherever one is.</summary>
public sealed partial class UIController
{
    /// <summary>A held key goes back once in this time, and a hasty second press does nothing.</summary>
    private const float backButtonWaitTime = 1;

    private float backButtonTimer;
    private bool wasAsked, ownsPress;

    public void EnactBackButtonPress()
    {
        if (CurrentScreen == Screen.LaunchLoading)
            MinimiseApp();
        else if (TutorialController.Instance is { activeTutorialScreenID: not Screen.None }
            || CurrentScreen == Screen.Tactics && TacticsScreen.playerDragged != null || ModalController.IsWaiting)
            return;
        else if (ModalController.Instance.ModalCount > 0)
            ModalController.Instance.CloseModalSafely();
        else if (CurrentScreen == Screen.Landing)
            QuitQuestion.Ask();
        // While a match loads no page is open, and a way back from there would leave the menus without one after it.
        else if (CurrentScreen != Screen.None)
            BackButtonPressed(CurrentScreen);
    }

    public void MinimiseApp() => Application.Minimise();

    protected override void OnUpdate()
    {
        backButtonTimer += Clock.Delta;
        if (Input.WasPressed(Key.Escape))
        {
            // An open list or a pack took the press for itself; holding the key must not leave the page after that.
            if (!wasAsked)
                backButtonTimer = 0;
            (ownsPress, wasAsked) = (wasAsked, false);
        }
        else if (ownsPress && Input.IsHeld(Key.Escape))
        {
            GoBack();
        }
    }

    private void OnBackAsked()
    {
        wasAsked = true;
        GoBack();
    }

    private void GoBack()
    {
        if (backButtonTimer < backButtonWaitTime)
            return;
        EnactBackButtonPress();
        backButtonTimer = 0;
    }
}
