/*
 * Keeps track of which buttons below its object are chosen. SetupTabs gathers them, ties their
 * clicks to OnTabClick unless the owner handles those, and makes the first choice. A click then
 * toggles one tab or moves the single choice, and both ways end in SetButtonAsSelected and
 * SetButtonAsDeselected, which keep IsChosen, the clip and selectedButton in step.
 */
namespace Zavo;

/// <summary>The buttons below an object as a strip of which one, or several, are chosen.</summary>
public sealed class TabSelection : Component
{
    /// <summary>What a tab plays that has movements.</summary>
    public const string SelectClip = "SelectTabBtn", UnselectClip = "UnSelectTabBtn";

    /// <summary>
    /// As they stood at the last SetupTabs; a button added since is unknown to the loops below.
    /// </summary>
    private Button[] tabButtons = [];

    public bool canClickOnMultipleTabs { get; init; }

    /// <summary>The owner decides what a press does.</summary>
    public bool setClicksInScript { get; init; }

    public List<Button> initialTabSelection { get; init; } = [];

    /// <summary>In the order in which they were chosen. A tab pressed twice stands here once.</summary>
    public List<Button> selectedButton { get; } = [];

    /// <summary>Again after the buttons below it have changed.</summary>
    public void SetupTabs()
    {
        tabButtons = [.. Object.Children.OfType<Button>()];
        if (!setClicksInScript)
        {
            // Replaces a handler that a tab already had. Set setClicksInScript to keep the owner's
            // own.
            foreach (Button tab in tabButtons)
                tab.Clicked = () => OnTabClick(tab);
        }
        // The given selection goes first, then an earlier choice, then the first tab where just
        // one can be chosen. The given tabs are selected directly, so several can be chosen at
        // once even in a strip for one.
        if (initialTabSelection.Count > 0)
            initialTabSelection.ForEach(SetButtonAsSelected);
        else if (selectedButton.Count > 0)
            OnTabClick(selectedButton[0]);
        else if (!canClickOnMultipleTabs && tabButtons.Length > 0)
            OnTabClick(tabButtons[0]);
    }

    public void OnTabClick(Button tab)
    {
        if (canClickOnMultipleTabs)
            ToggleMultipleTabs(tab);
        else
            ToggleOnlyOneTab(tab);
    }

    public void ToggleMultipleTabs(Button tab)
    {
        if (selectedButton.Contains(tab))
            SetButtonAsDeselected(tab);
        else
            SetButtonAsSelected(tab);
    }

    public void ToggleOnlyOneTab(Button tab)
    {
        // Goes through all the tabs, so the clip plays again even on those whose state stays the
        // same. A button that isn't among them leaves nothing in the strip chosen.
        foreach (Button other in tabButtons)
        {
            if (other == tab)
                SetButtonAsSelected(other);
            else
                SetButtonAsDeselected(other);
        }
    }

    /// <summary>
    /// Merely notes the button, without IsChosen or a clip. In a strip for one choice, a later
    /// SetupTabs selects the first one noted if initialTabSelection is empty.
    /// </summary>
    public void SetInitialButton(Button button) => selectedButton.Add(button);

    public void SetButtonAsSelected(Button tab)
    {
        PlaySelectedAnimation(tab);
        tab.IsChosen = true;
        // A tab chosen again keeps its old place in the order.
        if (!selectedButton.Contains(tab))
            selectedButton.Add(tab);
    }

    public void SetButtonAsDeselected(Button tab)
    {
        PlayDeselectedAnimation(tab);
        tab.IsChosen = false;
        selectedButton.Remove(tab);
    }

    /// <summary>
    /// A tab without a clip player simply changes without movement.
    /// </summary>
    public void PlaySelectedAnimation(Button tab) => tab.Get<ObjectClipPlayer>()?.Play(SelectClip);

    public void PlayDeselectedAnimation(Button tab) => tab.Get<ObjectClipPlayer>()?.Play(UnselectClip);

    public void ClearAllTabs() => DeselectAllButtons();

    public void DeselectAllButtons()
    {
        foreach (Button tab in tabButtons)
            SetButtonAsDeselected(tab);
        // Takes away what the loop can't reach: buttons noted beforehand or no longer below the
        // object.
        selectedButton.Clear();
    }

    /// <summary>
    /// The buttons must be there by now; for those that come later, SetupTabs has to be called
    /// again.
    /// </summary>
    protected override void OnCreated() => SetupTabs();
}
