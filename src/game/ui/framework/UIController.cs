/*
 * Moves the player between pages and keeps the bars, background and way back in step. ChangeScreen
 * drives it: TryPrepare loads what is missing, Hide puts the old page away, Show brings the new
 * one, PlaceKeys settles key focus and ToggleTopBottomBars dresses the frame. A page either stands
 * alone under ScreenContainer or lives in a ScreenGroup that is shown and hidden as a whole, so
 * lookups try the group first. CurrentScreen and VisitedScreens are static and shared by all
 * callers; only steps forward lengthen the way back.
 */
using Screen = Zavo.UIConstants.Screen;
using ScreenGroups = Zavo.UIConstants.ScreenGroups;

namespace Zavo;

/// <summary>
/// The one owner of what is seen outside a match: which page shows, how one gets back from it, and the frame of bars,
/// dialogs and messages around it.
/// </summary>
public sealed partial class UIController : MenuPart
{
    private const int BestConnection = 5;

    /// <summary>
    /// For a page or group object, the one that was left when it was last begun anew. PlaceKeys
    /// reads it to tell a way back from a way in.
    /// </summary>
    private readonly Dictionary<SceneObject, SceneObject?> enteredFrom = [];

    public static UIController Instance { get; internal set; } = null!;

    public static Screen CurrentScreen { get; set; }

    /// <summary>The way back; its last entry is the page reached by the last step forward.</summary>
    public static List<Screen> VisitedScreens { get; } = [];

    /// <summary>Opened when the start has ended; a tapped notification may name another one.</summary>
    public static Screen DeepLinkInitialScreen { get; set; } = Screen.Landing;

    public static ScreenGroups CurrentScreenGroup { get; set; }

    public static Vector3 DefaultCamPos { get; set; }

    public Dictionary<Screen, SceneObject> ScreensDict { get; } = [];
    /// <summary>
    /// In expressions this name hides the enum alias declared at the top, so enum values are
    /// written out as UIConstants.ScreenGroups.
    /// </summary>
    public List<ScreenGroup> ScreenGroups { get; } = [];

    /// <summary>Dragging between pages rests while the scene after a match plays.</summary>
    public bool CutScenePlaying { get; set; }

    /// <summary>Which scene after a match the developers' flow plays.</summary>
    public DivisionUpdate.PromotionType CutSceneTest { get; set; }

    public GraphicsQualitySettings GraphicsQualitySettings => Object.GetOrAdd<GraphicsQualitySettings>();

    public BaseScreenUI? CurrentPage => PageOf(CurrentScreen);

    /// <summary>
    /// True as well when there is no current page, since only a page that says false fails the
    /// pattern.
    /// </summary>
    public bool PageHasTopBar => CurrentPage is not { ShowTopBar: false };

    /// <param name="backFunc">A step back: the page is not added to the way back.</param>
    public void ChangeScreen(Screen nextScreen, bool backFunc = true, Action? changeScreenCallback = null)
    {
        EventManager events = ZavoController.Instance.Events;
        // Sent before any check, so listeners also hear of a choice that changes nothing or whose
        // page can't be loaded.
        events.Emit(new ScreenSelectedOutsideOfButton(nextScreen));
        if (nextScreen == CurrentScreen)
        {
            changeScreenCallback?.Invoke();
            return;
        }
        // Loading comes before anything is hidden, so a failure leaves the old page standing and
        // CurrentScreen unchanged.
        if (!TryPrepare(nextScreen, out SceneObject? made))
        {
            ShowToast(Translation.GetText("page-failed"));
            return;
        }
        if (CurrentScreen == Screen.LaunchLoading)
            events.Emit(new WifiConnectionStatusChanged(BestConnection));
        CameraAnchor.LocalPosition = DefaultCamPos;
        // Must be read before CurrentScreen is overwritten, as PlaceKeys needs the object that was
        // left.
        SceneObject? left = HolderOf(CurrentScreen);
        Hide(CurrentScreen);
        CurrentScreen = nextScreen;
        // None only hides the old page: the callback isn't run and nothing is added to the way
        // back.
        if (nextScreen == Screen.None)
            return;

        Show(nextScreen, made);
        InterfaceHost.Settle();
        PlaceKeys(left, nextScreen);
        // Runs once the page is shown but before the bars are set, so the bars follow whatever the
        // callback has changed on the page.
        changeScreenCallback?.Invoke();
        if (ScreensDict.GetValueOrDefault(nextScreen) is { IsAlive: true } shown)
            ToggleTopBottomBars(shown);
        if (!backFunc)
            VisitedScreens.Add(nextScreen);
        LogScreenChange(nextScreen);
    }

    public void ChangeAndReloadScreen(Screen screen)
    {
        // The change comes first because ReloadScreen does nothing for a page that has no live
        // object yet.
        ChangeScreen(screen);
        ReloadScreen(screen);
    }

    public void ReloadScreen(Screen screenID)
    {
        if (ScreensDict.GetValueOrDefault(screenID) is not { IsAlive: true } screen)
            return;
        List<BaseScreenUI> pages = [];
        screen.CollectInChildren(pages);
        foreach (BaseScreenUI page in pages)
            page.SetForReload();
    }

    public void BackButtonPressed(Screen screenID)
    {
        if (PageOf(screenID) is { IsAlive: true } page)
            page.BackBtn();
        else
            ChangeScreen(Screen.Landing);
    }

    public void AddToVisitedScreens(Screen screen) => VisitedScreens.Add(screen);

    public void RemovePreviousVisItedScreen()
    {
        // The last entry is the page being left. From [Landing, A, B] B is dropped and A opens;
        // ChangeScreen adds nothing on a step back, so [Landing, A] remains. With nothing left to
        // return to, Landing opens.
        if (VisitedScreens.Count > 0)
            VisitedScreens.RemoveAt(VisitedScreens.Count - 1);
        ChangeScreen(VisitedScreens.Count > 0 ? VisitedScreens[^1] : Screen.Landing);
    }

    public void ResetVistedScreens()
    {
        VisitedScreens.Clear();
        ChangeScreen(Screen.Landing);
    }

    public bool IsInScreenGroup(Screen screen) => GetScreenGroup(screen) != UIConstants.ScreenGroups.None;

    /// <summary>
    /// For a screen in no container FirstOrDefault gives an empty pair, whose key is the enum's
    /// zero value.
    /// </summary>
    public ScreenGroups GetScreenGroup(Screen screen) =>
        UIConstants.ScreenGroupContainers.FirstOrDefault(group => group.Value.Contains(screen)).Key;

    /// <summary>
    /// The path relies on the object names given in CreateScreen and CreateScreenGroup; renaming
    /// there breaks this search.
    /// </summary>
    public SceneObject? GetCurrentScreen() => ScreenContainer.Find(
        IsInScreenGroup(CurrentScreen) ? $"{CurrentScreenGroup}ScreenGroup/{CurrentScreen}" : $"{CurrentScreen}Screen");

    public void DisableCurrentScreen(bool alterScreenGroup)
    {
        if (alterScreenGroup && GroupHolding(CurrentScreen) is { } group)
        {
            group.SetInActive();
            CurrentScreenGroup = UIConstants.ScreenGroups.None;
        }
        ScreensDict.GetValueOrDefault(CurrentScreen)?.SetActive(false);
        // With None as the current screen, a later ChangeScreen to the same page isn't taken for
        // no change and shows it again.
        CurrentScreen = Screen.None;
    }

    /// <summary>Makes the page's object unless there is one already. False when it can't be made.</summary>
    private bool TryPrepare(Screen screen, out SceneObject? made)
    {
        made = null;
        // Succeeds with made left null, which tells Show that there is nothing to create.
        if (screen == Screen.None || ScreensDict.ContainsKey(screen))
            return true;
        ScreenGroups group = GetScreenGroup(screen);
        made = Resources.Load<SceneObject>(
            group == UIConstants.ScreenGroups.None
                ? $"{UIConstants.ScreenResourcePath}{screen}Screen"
                : $"{UIConstants.ScreenGroupResourcePath}{group}ScreenGroup");
        return made != null;
    }

    private void Hide(Screen screen)
    {
        // A page in a group takes its whole group with it; moving within one group hides the group
        // and Show then activates it again.
        if (GroupHolding(screen) is { } group)
            group.SetInActive();
        else
            ScreensDict.GetValueOrDefault(screen)?.SetActive(false);
    }

    private void Show(Screen screen, SceneObject? made)
    {
        ScreenGroups group = GetScreenGroup(screen);
        if (group != UIConstants.ScreenGroups.None)
        {
            ShowGroup(group, made);
            return;
        }
        if (made != null)
            CreateScreen(screen, made);
        // The indexer relies on TryPrepare: the page was either in the dictionary already or has
        // just been added by CreateScreen.
        SceneObject shown = ScreensDict[screen];
        if (!shown.IsAlive)
            return;
        shown.SetActive(true);
        (shown as Widget)?.Arrive();
    }

    private void CreateScreen(Screen screenID, SceneObject made)
    {
        made.Name = $"{screenID}Screen";
        ScreensDict[screenID] = made;
        ScreenContainer.AddChild(made);
    }

    private void ShowGroup(ScreenGroups id, SceneObject? made)
    {
        if (made != null)
            CreateScreenGroup(id, made);
        ScreenGroup? group = ScreenGroups.Find(group => group.ScreenGroupID == id);
        group?.SetActive();
        (group?.Object as Widget)?.Arrive();
    }

    private void CreateScreenGroup(ScreenGroups screenGroup, SceneObject made)
    {
        made.Name = $"{screenGroup}ScreenGroup";
        // Inactive before it joins the container, so the group isn't seen until it is initialised
        // and ShowGroup activates it.
        made.SetActive(false);
        ScreenContainer.AddChild(made);
        made.Get<ScreenGroup>()!.Initialise();
        CurrentScreenGroup = screenGroup;
    }

    /// <summary>A way back finds them where they were; any other way in begins the page anew.</summary>
    private void PlaceKeys(SceneObject? left, Screen entered)
    {
        // The bar above all pages would keep them from the new one.
        InterfaceHost.Leave(TopBar);
        // Going from A to B notes A as the origin of B. Going from B to A then finds that note and
        // returns early, which leaves the note for A itself untouched. Landing counts as a way
        // back from any page that has an object.
        if (HolderOf(entered) is not Widget page
            || left != null && (entered == Screen.Landing || enteredFrom.GetValueOrDefault(left) == page))
            return;
        enteredFrom[page] = left;
        InterfaceHost.BeginAnew(page);
    }

    private SceneObject? HolderOf(Screen screen) => GroupHolding(screen)?.Object ?? ScreensDict.GetValueOrDefault(screen);

    private ScreenGroup? GroupHolding(Screen screen) => ScreenGroups.Find(group => group.Screens.ContainsKey(screen));

    private void ToggleTopBottomBars(SceneObject screen)
    {
        if (screen.Get<BaseScreenUI>() is not { } page)
            return;
        // Behind a dialog it comes back with the page.
        TopBar.SetActive(page.ShowTopBar && ScreenContainer.ActiveSelf);
        BackgroundImage.SetActive(page.ShowBackground);
        // A splash page shows its picture untinted in white, or nothing if it has none; other
        // pages get black at three quarters opacity.
        bool isSplash = page.BackgroundType == BaseScreenUI.ScreenBackgroundType.SplashBackground;
        // Without a picture of its own the ground below shows.
        BackgroundImage.Colour = !isSplash ? Colour.Black.WithAlpha(0.75f)
            : BackgroundImage.Picture == null ? Colour.Clear
            : Colour.White;
        TopBar.Get<TopBar>()?.EnableBackButton(page.ShowBottomBar);
    }

    private BaseScreenUI? PageOf(Screen screen) => ScreensDict.GetValueOrDefault(screen)?.Get<BaseScreenUI>();

    private void LogScreenChange(Screen screen)
    {
        if (PageOf(screen) is { VisitEvent: not "" } page)
            AnalyticsEventLogger.LogEvent(page.VisitEvent, false);
    }
}
