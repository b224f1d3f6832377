namespace Zavo;

/// <summary>Tabs that show by their colours which one is chosen.</summary>
public sealed class TabsBlue : Component
{
    private const string DefaultSelected = "00EAB7", DefaultUnselected = "ffffff55", LeftAlone = "IGNORE";

    public Colour tabSelectedColour { get; init; } = Colour.White;
    public Colour unSelectedColour { get; init; } = Colour.White;
    public Colour textSelectedColour { get; init; } = Colour.White;
    public Colour textunSelectedColour { get; init; } = Colour.White;
    public bool useDefaultSelectedTextCol { get; init; } = true;
    public bool useDefaultUnSelectedTextCol { get; init; } = true;
    public List<SceneObject> tabs { get; } = [];
    public SceneObject? defaultTab { get; init; }

    public void SetToDefaultTab()
    {
        if (defaultTab != null)
            TabSelected(defaultTab);
    }

    public void TabSelected(SceneObject tabPressed)
    {
        foreach (SceneObject tab in tabs)
            SetTabStatus(tab, tab == tabPressed);
    }

    public void TabSelectedIndex(int tabIndex) => TabSelected(tabs[tabIndex]);

    public void SelectTab(SceneObject tab) => SetTabStatus(tab, true);

    public void UnselectTab(SceneObject tab) => SetTabStatus(tab, false);

    public void SetTabStatus(SceneObject tab, bool isSelected)
    {
        if (tab is Image image)
            image.Colour = isSelected ? tabSelectedColour : unSelectedColour;
        if (isSelected)
            SetTabSelectedTextColour(tab);
        else
            SetTabUnselectedTextColour(tab);
    }

    public void SetTabSelectedTextColour(SceneObject tab) =>
        SetTabTextColour(tab, useDefaultSelectedTextCol ? Helpers.HexToColour(DefaultSelected) : textSelectedColour);

    public void SetTabUnselectedTextColour(SceneObject tab) =>
        SetTabTextColour(tab, useDefaultUnSelectedTextCol ? Helpers.HexToColour(DefaultUnselected) : textunSelectedColour);

    public static void SetTabTextColour(SceneObject tab, Colour colour)
    {
        foreach (SceneObject child in tab.Children)
        {
            if (child.Name == LeftAlone)
                continue;
            if (child is Text text)
                text.Colour = colour;
            else if (child is Image image)
                image.Colour = colour;
        }
    }

    public void AddTab(SceneObject toAdd)
    {
        if (!tabs.Contains(toAdd))
            tabs.Add(toAdd);
    }

    public void RemoveTab(SceneObject toRemove) => tabs.Remove(toRemove);
}
