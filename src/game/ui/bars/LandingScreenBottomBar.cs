namespace Zavo;

/// <summary>Keeps the word on the way back in the user's language.</summary>
public sealed class LandingScreenBottomBar : MenuPart
{
    private Text? buttonText;

    protected override void OnStart()
    {
        buttonText = Object.Find<Text>("BackBtn/ButtonText");
        Hear<UpdateTranslations>(Translate);
    }

    private void Translate(UpdateTranslations _)
    {
        if (buttonText != null)
            buttonText.Value = Translation.GetText("zavo-back");
    }
}
