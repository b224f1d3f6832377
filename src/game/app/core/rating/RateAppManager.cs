namespace Zavo;

/// <summary>Asks for stars. Only who gives four or five is sent on to say so in public.</summary>
public sealed partial class RateAppManager : Dialog
{
    private const string RatingSetting = "App-Rating";
    private const int Stars = 5, rateFeedbackLimit = 3;

    public static int currentRating { get; private set; } = Stars;

    /// <param name="newRating">The last star that is lit, from 0 on.</param>
    public void ChangeRating(int newRating)
    {
        currentRating = newRating + 1;
        for (int i = 0; i < Stars; i++)
            goldStars[i].SetActive(i <= newRating);
        Settings.Set(RatingSetting, newRating);
        rateAppBtn.SetActive(true);
    }

    /// <summary>A desktop has no store to open.</summary>
    public void RedirectUserToRate()
    {
        bool isWorthAStore = currentRating > rateFeedbackLimit;
        if (isWorthAStore)
            Debug.LogInfo($"The rating would be given at {Constants.GOOGLE_PLAY_LINK_PREFIX}{Application.Identifier}.");
        if (UIController.Instance.Exists())
            UIController.Instance.ShowToast(
                Translation.GetText(isWorthAStore ? "qev-rating-not-available" : "qev-feedback-thanks"), overrideShowing: true);
        Close();
    }

    /// <summary>The next time that the question is due, it is asked again.</summary>
    public void RemindLater()
    {
        Settings.Set(ZavoConstants.PlayerPrefsRateApp, 0);
        Close();
    }

    public void DontAskAgain()
    {
        Settings.Set(Constants.RATE_DONT_SHOW_STATUS_KEY, 1);
        Close();
    }
}
