namespace Zavo;

/// <summary>Loads the game's data, says what it is doing, and offers another try when that failed.</summary>
public sealed partial class LaunchLoadingScreen : BaseScreenUI
{
    /// <summary>How far one step brings the bar of what is left.</summary>
    private const float StepShare = 0.35f;

    private bool gamedataloaded;
    private int retryCounter;

    protected override void OnStart()
    {
        Hear<UpdateLoadingText>(SetLoadingText);
        LoadGame();
    }

    public async void LoadGame()
    {
        AnalyticsEventLogger.LogEvent("serverCallsRetryLoading", "tryCounter", $"{retryCounter}", false);
        retryCounter++;
        ShowRetry(false);
        try
        {
            if (!gamedataloaded)
                gamedataloaded = await ZavoController.Instance.LoadGameData();
            SayWhatHappens("loading-data-pack");
            ZavoController.LoadPremiumDatapackAsDefault = DataPackDownloader.StartsWithPremiumPack;
            DataPackDownloader.LoadDefaultDataPack();
            await MakeRoomForFirstPage();
            LoadDataSuccedded(gamedataloaded);
        }
        // During maintenance its own page has taken this one's place.
        catch (Exception exception) when (UIController.CurrentScreen == ScreenID)
        {
            Debug.LogException(exception, "the game could not be loaded; it can be tried again");
            LoadDataSuccedded(false);
        }
    }

    public void LoadDataSuccedded(bool success)
    {
        if (success)
        {
            AnalyticsEventLogger.LogEvent("servercallComplete", false);
            ZavoController.Instance.LoadFirstScreen();
            return;
        }
        SayWhatHappens("qev-something-went-wrong");
        ShowRetry(true);
    }

    public void SetLoadingText(UpdateLoadingText raised)
    {
        picture.Words.Value = raised.LoadingText;
        float from = picture.Fill, to = from + (1 - from) * StepShare;
        Tween.Run(picture, Look.Calm, t => picture.Fill = float.Lerp(from, to, t), purpose: "fill");
    }

    /// <summary>The last answer, the garbage of all answers and the first page take a frame each.</summary>
    private static async Task MakeRoomForFirstPage()
    {
        await Task.Yield();
        GC.Collect(1);
        await Task.Yield();
    }

    private static void SayWhatHappens(string key) => Events.Emit(new UpdateLoadingText(Translation.GetText(key)));

    private void ShowRetry(bool hasFailed)
    {
        retryButton.SetActive(hasFailed);
        loadingSpinner.SetActive(!hasFailed);
        picture.Bar.Colour = hasFailed ? Look.Bad : Look.Accent;
        picture.Percentage.Opacity = hasFailed ? 0 : 1;
    }
}
