namespace Zavo;

/// <summary>A tab that was made at run time.</summary>
public class TabSystemButton : Component
{
    public TabSystem? MySystem { get; private set; }
    public Action? OnTabOpen { get; set; }
    public Action? OnTabClose { get; set; }

    public Button GetButton() => (Button)Object;

    public void SetupTabButton(TabSystem sys) => MySystem = sys;

    protected override void OnCreated() => GetButton().Clicked += () => OnTabOpen?.Invoke();
}
