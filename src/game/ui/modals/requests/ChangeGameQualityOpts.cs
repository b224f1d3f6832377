namespace Zavo;

public sealed class ChangeGameQualityOpts : GenericModalOpts
{
    public GraphicsQualitySettings.GraphicsQualitySetting QualitySetting { get; }

    /// <summary>By the user, in the settings. Else the game proposes it, and has to say why.</summary>
    private readonly bool wasAskedFor;

    public ChangeGameQualityOpts(GraphicsQualitySettings.GraphicsQualitySetting qualitySetting, Action? afterSwitch)
    {
        (QualitySetting, wasAskedFor) = (qualitySetting, afterSwitch != null);
        cancelButtonEnabled = true;
        OnCancel = CloseModal;
        OnConfirm = () =>
        {
            UIController.Instance.GraphicsQualitySettings.SwitchQualitySetting(qualitySetting);
            afterSwitch?.Invoke();
            CloseModal();
        };
    }

    protected override void InitModalData()
    {
        GraphicsQualitySettings.NoteThatUserWasAsked();
        TextComponents[0].Value = Translation.GetText("zavo-alter-quality-settings");
        TextComponents[1].Value = Translation.GetText("zavo-confirm-quality-change")
            .Replace("{Quality}", GeneralSettings.Word(QualitySetting));
        if (!wasAskedFor)
            TextComponents[1].Value += " " + Translation.GetText("quality-suits");
        TextComponents[2].Value = Translation.GetText("confirm");
    }
}
