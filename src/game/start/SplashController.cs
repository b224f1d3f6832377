using System.Globalization;

namespace Zavo;

/// <summary>Moves the loading bar on while the user is signed in, then leaves for the game.</summary>
public sealed class SplashController(LoadingPicture picture) : Component
{
    private const string LoggingSetting = "enableLogging";
    private const double SecondsBetweenLooks = 0.2;
    private const float BarPace = 2.5f, BarStep = 0.1f;

    private float loadingBarTarget;
    private bool isMovingLoadingBar;

    /// <summary>Where the bar stands; the loading page goes on from there.</summary>
    public static float ShownFill { get; internal set; }

    protected override void OnCreated()
    {
        AvoidBuddhistYears();
        if (!Settings.Has(LoggingSetting))
            Settings.Set(LoggingSetting, 1);
        ZavoConstants.isLoggingEnabled = Settings.GetInt(LoggingSetting) == 1;
    }

    protected override void OnStart() => StartRoutine(WaitForSignIn());

    /// <summary>How far the sign-in has come. The bar never goes back.</summary>
    public void SetLoadingBar(float value) => loadingBarTarget = MathF.Max(loadingBarTarget, value);

    public void LoadMainScene() => StartRoutine(LeaveForTheGame());

    private IEnumerable<Wait> WaitForSignIn()
    {
        while (!InitGameSplashScreen.InitialiseFlag.InitialisingDone())
        {
            if (!isMovingLoadingBar && picture.Fill < loadingBarTarget)
                StartRoutine(MoveBar(loadingBarTarget));
            yield return Wait.RealSeconds(SecondsBetweenLooks);
        }
        LoadMainScene();
    }

    private IEnumerable<Wait> MoveBar(float target)
    {
        isMovingLoadingBar = true;
        while (picture.Fill < target)
        {
            yield return Wait.EndOfFrame;
            ShownFill = picture.Fill += BarStep * Math.Clamp(BarPace * Clock.RealDelta, 0, 1);
        }
        isMovingLoadingBar = false;
    }

    private IEnumerable<Wait> LeaveForTheGame()
    {
        bool isThere = false;
        ResourceController.FirstLoadIntoGame(() => isThere = true);
        while (!isThere)
        {
            ShownFill = picture.Fill += (1 - picture.Fill) * Math.Clamp(BarPace * Clock.RealDelta, 0, 1);
            yield return Wait.NextFrame;
        }
    }

    /// <summary>A Thai machine counts years from another beginning, which the server would not understand.</summary>
    private static void AvoidBuddhistYears()
    {
        if (!CultureInfo.CurrentCulture.TwoLetterISOLanguageName.Equals("th", StringComparison.OrdinalIgnoreCase))
            return;
        Debug.LogInfo("Changing th-TH CurrentCulture to en-GB");
        CultureInfo culture = CultureInfo.GetCultureInfo("en-GB");
        (CultureInfo.CurrentCulture, CultureInfo.CurrentUICulture) = (culture, culture);
        (CultureInfo.DefaultThreadCurrentCulture, CultureInfo.DefaultThreadCurrentUICulture) = (culture, culture);
    }
}
