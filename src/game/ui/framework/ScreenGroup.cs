using Screen = Zavo.UIConstants.Screen;
using SwipeAxis = Zavo.UIConstants.ScreenGroupSwipeDirection;

namespace Zavo;

/// <summary>Several pages in one: behind tabs, or side by side to be dragged through.</summary>
public sealed partial class ScreenGroup : MenuPart
{
    public enum CurrentSwipeDirection { Vertical, Horizontal }

    public UIConstants.ScreenGroups ScreenGroupID { get; init; }
    public string ScreenGroupName { get; init; } = "";
    public UIConstants.ScreenGroupType ScreenGroupType { get; init; } = UIConstants.ScreenGroupType.Tabs;
    public SwipeAxis SwipeDirection { get; init; }
    public SceneObject? tutorialSplashImage { get; init; }

    public Dictionary<Screen, SceneObject> Screens { get; } = [];
    public List<Screen> ScreenOrder { get; } = [];
    public Screen CurrentViewed { get; private set; }
    public int currentViewedScreenIndex { get; private set; } = -1;

    private bool IsTabs => ScreenGroupType == UIConstants.ScreenGroupType.Tabs;

    /// <summary>Once, by the controller that made the group.</summary>
    public void Initialise()
    {
        UIController controller = UIController.Instance;
        for (int i = IsTabs ? 1 : 0; i < Object.Children.Count; i++)
        {
            SceneObject page = Object.Children[i];
            if (page == tutorialSplashImage)
                continue;
            var screen = Enum.Parse<Screen>(page.Name, ignoreCase: true);
            if (!Screens.TryAdd(screen, page))
                continue;
            ScreenOrder.Add(screen);
            controller.ScreensDict.TryAdd(screen, page);
            if (IsTabs)
                ((Button)Object.Children[0].Children[i - 1]).Clicked = () => TabClicked(screen);
        }
        controller.ScreenGroups.Add(this);
        View(UIController.CurrentScreen);
        if (IsTabs)
            TabClicked(CurrentViewed);
        TranslateTabs(new UpdateTranslations());
        Hear<UpdateTranslations>(TranslateTabs);
    }

    public void SetActive()
    {
        if (IsTabs)
            TabClicked(UIController.CurrentScreen);
        Object.SetActive(true);
    }

    public void SetInActive() => Object.SetActive(false);

    public void TabClicked(Screen screenID)
    {
        if (screenID != CurrentViewed)
            Screens.GetValueOrDefault(CurrentViewed)?.SetActive(false);
        View(screenID);
        Screens.GetValueOrDefault(screenID)?.SetActive(true);
        UIController.CurrentScreen = screenID;
        MarkTab();
    }

    protected override void OnEnabled()
    {
        if (!Screens.ContainsKey(UIController.CurrentScreen))
            return;
        View(UIController.CurrentScreen);
        MarkTab();
        ForgetPointer();
        CheckForTutorialSplash();
        TranslateTabs(new UpdateTranslations());
    }

    protected override void OnDisabled() => ForgetPointer();

    private void View(Screen screen)
    {
        CurrentViewed = screen;
        currentViewedScreenIndex = ScreenOrder.IndexOf(screen);
    }

    private void MarkTab()
    {
        if (!IsTabs)
            return;
        foreach (SceneObject child in Object.Children[0].Children)
        {
            if (child is Button tab)
                tab.IsChosen = tab.Name == CurrentViewed.ToString();
        }
    }

    private void TranslateTabs(UpdateTranslations _)
    {
        if (!IsTabs)
            return;
        foreach (SceneObject tab in Object.Children[0].Children)
        {
            if (tab is Button button && LabelKey(tab.Name) is { } key)
                button.Text = Translation.GetText(key);
        }
    }

    private static string? LabelKey(string screen) => screen switch
    {
        nameof(Screen.ShopHome) => "home",
        nameof(Screen.Pack) => "shop-packs-tab",
        nameof(Screen.Coins) => "zavo-credits",
        nameof(Screen.Cash) => "zavo-shop-cash",
        nameof(Screen.Spotlight) => "zavo-players",
        nameof(Screen.ClubItems) => "zavo-shop-clubitems",
        _ => null,
    };

    private void CheckForTutorialSplash()
    {
        if (tutorialSplashImage == null || Settings.Has(TutorialController.PrefScreenGroupPrependKey + (int)ScreenGroupID))
            return;
        TutorialSplash.Fill(tutorialSplashImage, ScreenGroupID.ToString(), () =>
            TutorialController.Instance?.ShowTutorialForScreenGroup(ScreenGroupID, force: false));
        tutorialSplashImage.SetActive(TutorialController.Instance?.HasValidTutorial(ScreenGroupID) == true);
    }
}
