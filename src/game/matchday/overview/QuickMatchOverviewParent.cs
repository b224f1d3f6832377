namespace Zavo;

/// <summary>
/// In a quick match the overview is all there is to see: it gets the switches, and needs no way back to the pitch.
/// </summary>
public sealed class QuickMatchOverviewParent(OverviewLayout layout) : Component
{
    public static QuickMatchOverviewParent? Instance => Scenes.FindFirst<QuickMatchOverviewParent>();

    public void DisableBlockRaycast() => (layout.Menu.IgnoresPointer, layout.Menu.Interactable) = (true, false);

    protected override void OnCreated()
    {
        SceneObject container = layout.Overview.Parent!;
        SceneObject events = layout.Overview.FindAnywhere(nameof(MatchEventParent))!;
        events.Parent!.AddChild(new QuickMatchEventsParent());
        events.SetActive(false);
        container.AddChild(new QuickMatchButtonParent().Build());
        layout.Menu.Find("Resume")!.SetActive(false);
    }
}
