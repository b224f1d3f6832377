namespace Zavo;

/// <summary>A dot for each page of a group, and one that slides to the page in view.</summary>
public sealed class NavBar : MenuPart
{
    private const float DotSize = 16;

    private UIConstants.ScreenGroups currentScreenGroup;

    private Widget highlightDot => (Widget)Object.Children[^1];

    /// <summary>With dots for the group of the most pages.</summary>
    public static Widget Create()
    {
        int most = UIConstants.ScreenGroupContainers.Values.Max(static pages => pages.Count);
        Panel highlight = MakeDot("Slider", Look.Accent);
        highlight.IgnoresLayout = true;
        var dots = new Row
        {
            Name = "NavBar", Gap = DotSize, Anchor = Anchor.BottomCentre, Margin = DotSize, IgnoresPointer = true,
            Content = [.. Enumerable.Range(0, most).Select(static i => MakeDot($"Dot{i}", Look.Line)), highlight],
        };
        dots.Add(new NavBar());
        return dots;
    }

    protected override void OnStart()
    {
        Hear<UpdateNavBar>(ShowFor);
        Hear<NavbarScreenSwipe>(MoveHighlight);
        Object.SetActive(false);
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
        Events.Emit(new NavbarScreenSwipe(index, currentScreenGroup));
    }

    private void MoveHighlight(NavbarScreenSwipe swipe)
    {
        if (!UIConstants.ScreenGroupContainers.TryGetValue(swipe.ScreenGroup, out IReadOnlyList<UIConstants.Screen>? pages))
            return;
        float share = (float)swipe.ScreenIndex / (pages.Count - 1);
        (highlightDot.Anchor, highlightDot.Pivot) = (Anchor.At(share, 0), new Vector2(share, 0));
    }

    private static Panel MakeDot(string name, Fill colour) => new(colour)
    {
        Name = name, Width = DotSize, Height = DotSize, Corner = DotSize / 2,
    };
}
