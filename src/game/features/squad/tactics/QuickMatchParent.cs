namespace Zavo;

/// <summary>The way into a quick match as a panel over a tactics layout.</summary>
public sealed class QuickMatchParent : Component
{
    public static QuickMatchParent? Instance => Scenes.FindFirst<QuickMatchParent>();

    private Widget Group => (Widget)Object;

    public void ShowQuickMatchScreen() =>
        (Group.Opacity, Group.Interactable, Group.IgnoresPointer, Group.Scale) = (1, true, false, 1);

    public void HideQuickMatchScreen() =>
        (Group.Opacity, Group.Interactable, Group.IgnoresPointer, Group.Scale) = (0, false, true, 0);
}
