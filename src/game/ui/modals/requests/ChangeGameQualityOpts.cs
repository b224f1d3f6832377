/*
 * Asks whether to switch the graphics quality, and makes the switch itself once confirmed.
 */
namespace Zavo;

public sealed class ChangeGameQualityOpts : GenericModalOpts
{
    public GraphicsQualitySettings.GraphicsQualitySetting QualitySetting { get; }

    public ChangeGameQualityOpts(GraphicsQualitySettings.GraphicsQualitySetting qualitySetting, Action? afterSwitch)
    {
        QualitySetting = qualitySetting;
        cancelButtonEnabled = true;
        OnCancel = CloseModal;
        // The follow-up runs after the switch, so it meets the new setting, and before the
        // closing, so the dialog is still open. A null follow-up is skipped.
        OnConfirm = () =>
        {
            UIController.Instance.GraphicsQualitySettings.SwitchQualitySetting(qualitySetting);
            afterSwitch?.Invoke();
            CloseModal();
        };
    }

    /// <summary>
    /// Filling the dialog already counts as having asked, whatever the answer.
    /// </summary>
    protected override void InitModalData()
    {
        GraphicsQualitySettings.NoteThatUserWasAsked();
        TextComponents[0].Value = Translation.GetText("zavo-alter-quality-settings");
        TextComponents[1].Value = Translation.GetText("zavo-confirm-quality-change")
            .Replace("{Quality}", Writing.InCapitals(GeneralSettings.Word(QualitySetting)));
        TextComponents[2].Value = Translation.GetText("confirm");
    }
}
