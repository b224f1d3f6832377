namespace Zavo;

/// <summary>A dot for each page of a group, and one that slides to the page in view.</summary>
public sealed class NavBar : Component
{
    private UIConstants.ScreenGroups currentScreenGroup;

    private Widget highlightDot => (Widget)Object.Children[^1];

    protected override void OnStart()
    {
        ZavoController.Instance.Events.AddListener<UpdateNavBar>(ShowFor);
        ZavoController.Instance.Events.AddListener<NavbarScreenSwipe>(MoveHighlight);
        Object.SetActive(false);
    }

    protected override void OnDestroyed()
    {
        ZavoController.Instance.Events.RemoveListener<UpdateNavBar>(ShowFor);
        ZavoController.Instance.Events.RemoveListener<NavbarScreenSwipe>(MoveHighlight);
    }

    private void ShowFor(UpdateNavBar raised)
    {
        currentScreenGroup = UIController.Instance.GetScreenGroup(raised.ScreenID);
        bool isGrouped = UIConstants.ScreenGroupContainers.TryGetValue(
            currentScreenGroup, out IReadOnlyList<UIConstants.Screen>? pages);
        Object.SetActive(isGrouped);
        if (!isGrouped)
            return;
        for (int i = 0; i < Object.Children.Count - 1; i++)
            Object.Children[i].SetActive(i < pages!.Count);
        int index = pages!.ToList().IndexOf(raised.ScreenID);
        ZavoController.Instance.Events.Emit(new NavbarScreenSwipe(index, currentScreenGroup));
    }

    private void MoveHighlight(NavbarScreenSwipe swipe)
    {
        if (UIConstants.ScreenGroupContainers.TryGetValue(swipe.ScreenGroup, out IReadOnlyList<UIConstants.Screen>? pages))
            highlightDot.Pivot = new Vector2((float)swipe.ScreenIndex / (pages.Count - 1), 0);
    }
}
