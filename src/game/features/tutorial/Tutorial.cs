namespace Zavo;

/// <summary>An explanation in steps, laid over what it explains.</summary>
public abstract class Tutorial(List<TutorialStep> steps)
{
    public List<TutorialStep> TutorialSteps { get; } = steps;

    /// <summary>Decided by what is on screen, not by the tutorial.</summary>
    public static bool IsFirstTimeTutorial() =>
        UIController.CurrentScreen is UIConstants.Screen.PlayerExchange or UIConstants.Screen.PlayerExchangeOptions
            or UIConstants.Screen.Facilities or UIConstants.Screen.PlayerExchangeChallenge
        || ModalController.Instance.CheckModalActive(UIConstants.Modal.TrainingDrillsSelection);

    /// <summary>The setting that is there once it was shown on this machine.</summary>
    public abstract string ShownKey { get; }

    public void ShowTutorialModal() =>
        ZavoController.Instance.Events.Emit(
            IsFirstTimeTutorial() ? new FirstTimeTutorialModalOpts(this) : new TutorialModalOpts(this));
}
