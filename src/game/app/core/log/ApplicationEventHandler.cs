/*
 * Passes changes of the application's focus on to the running match. A change goes through
 * ChangePauseStatus, which drops repeats, to PauseMatchIfMatchScene, which invokes the callback
 * only while the match scene is active.
 */
namespace Zavo;

/// <summary>Lets a match stand still while the game doesn't have the focus.</summary>
public sealed class ApplicationEventHandler : DontDestroySingleton<ApplicationEventHandler>
{
    public bool isPaused { get; private set; }

    /// <summary>Set by the running match.</summary>
    public static Action? PauseMatch { get; set; }

    protected override void OnEnabled() => Application.FocusChanged += OnFocusChanged;

    protected override void OnDisabled() => Application.FocusChanged -= OnFocusChanged;

    public void ChangePauseStatus(bool pauseStatus)
    {
        if (isPaused == pauseStatus)
            return;
        isPaused = pauseStatus;
        // Runs when focus goes and when it returns. The callback gets no argument, but isPaused
        // already holds the new state.
        PauseMatchIfMatchScene();
    }

    public void OnPause() => PauseMatchIfMatchScene();

    public void ResumeAfterPause() => PauseMatchIfMatchScene();

    public void PauseMatchIfMatchScene()
    {
        if (Scenes.Active?.Name == SceneController.Scenes.Match)
            PauseMatch?.Invoke();
    }

    private void OnFocusChanged(bool hasFocus) => ChangePauseStatus(!hasFocus);
}
