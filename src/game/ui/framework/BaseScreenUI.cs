namespace Zavo;

/// <summary>What every page has: how it sits in the frame around it, and what going back means on it.</summary>
public abstract class BaseScreenUI : MenuPart
{
    public enum ScreenBackgroundType { Transluscent, SplashBackground }

    public UIConstants.Screen ScreenID { get; init; }
    public UIConstants.BackBtnType BackBtnFunc { get; set; } = UIConstants.BackBtnType.ReturnLandingScreen;
    public UIConstants.SwipeDirection SwipeDirection { get; init; }
    public UIConstants.SwipeBehaviour SwipeBehaviour { get; init; }

    /// <summary>The text that the top bar shows beside the way back, if any.</summary>
    public string TitleKey { get; init; } = "";

    /// <summary>The event by which its visits are counted, if they are.</summary>
    public string VisitEvent { get; init; } = "";

    public string ScreenName => TitleKey == "" ? "" : Translation.GetText(TitleKey);
    public bool CurrentlyActive { get; private set; }
    public bool DefaultInScreenGroup { get; init; }
    public bool ShowTopBar { get; init; } = true;

    /// <summary>The top bar shows the way back and the page's name rather than the club.</summary>
    public bool ShowBottomBar { get; init; } = true;

    public bool ShowBackground { get; init; }
    public ScreenBackgroundType BackgroundType { get; init; } = ScreenBackgroundType.SplashBackground;

    /// <summary>Explains itself on the first visit.</summary>
    public bool HasTooltip { get; set; } = true;

    public SceneObject? tutorialSplashImage { get; init; }

    /// <summary>Set by pages that can be filled anew.</summary>
    public Action? ReloadDel { get; protected set; }

    public ObjectClipPlayer? Animator { get; private set; }
    public AnimationBase? Animation { get; private set; }
    public GraphicsQualitySettings.GraphicsQualitySetting currentQualitySetting { get; private set; }

    public void SetupScreen()
    {
        Animator = Get<ObjectClipPlayer>();
        ShowTutorialFirstTime();
        ConfigureScreenQuality();
    }

    public virtual void PlayAnimation() { }

    public virtual void ConfigureScreenQuality() =>
        currentQualitySetting = UIController.Instance.GraphicsQualitySettings.currentQuality;

    public virtual void BackBtn()
    {
        switch (BackBtnFunc)
        {
            case UIConstants.BackBtnType.ReturnLandingScreen:
            case UIConstants.BackBtnType.BackHomeScreen:
                UIController.Instance.ResetVistedScreens();
                break;
            case UIConstants.BackBtnType.BackPreviousScreen:
                UIController.Instance.RemovePreviousVisItedScreen();
                break;
        }
    }

    public void SetForReload()
    {
        if (ReloadDel == null)
            Debug.LogError($"Reload delegate has not been initiated for {ScreenID}");
        else
            ReloadDel();
    }

    public void SetUpAnimation(AnimationBase animation)
    {
        Animation = animation;
        animation.SetData();
    }

    public void SetCurrentActive() => CurrentlyActive = true;

    public void SetInActive() => CurrentlyActive = false;

    public void ShowTutorialFirstTime()
    {
        string key = TutorialController.PrefScreenPrependKey + (int)ScreenID;
        if (!HasTooltip || Settings.Has(key))
            return;
        TutorialController.Instance?.ShowTutorialForScreen(ScreenID, force: true);
        Settings.Set(key, 1);
    }

    protected override void OnEnabled() => UIController.Instance.TopBar.SetActive(ShowTopBar);
}
