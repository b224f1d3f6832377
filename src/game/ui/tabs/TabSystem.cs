namespace Zavo;

/// <summary>Tabs made from names. Every system is known by an id, and choosing a tab closes the others of its system.</summary>
public class TabSystem : Component
{
    protected string tabSystemID = "";

    public static Dictionary<string, TabSystem> TabSystems { get; } = [];

    public required Widget ButtonParent { get; init; }
    public Widget? ContentParent { get; init; }

    /// <summary>By the names of the tabs, in the order in which they were made.</summary>
    public OrderedDictionary<string, TabSystemButton> MyButtons { get; } = [];

    /// <summary>Makes one tab; the page decides how it looks.</summary>
    public Func<Button> ButtonTemplate { get; init; } = static () => new Button();

    public static void InitTabSystems()
    {
        foreach (TabSystem system in Scenes.FindAll<TabSystem>())
        {
            system.AddToTabSystems();
            system.GenerateContent();
        }
    }

    public virtual string TabSystemID() => tabSystemID;

    public virtual void GenerateContent() { }

    public void AddToTabSystems()
    {
        if (!TabSystems.TryAdd(TabSystemID(), this))
            Debug.LogError($"TAB SYSTEM ID {TabSystemID()} ALREADY EXISTS");
    }

    /// <summary>Nothing when there is a tab of that name already.</summary>
    public virtual SceneObject? GenerateButton(ButtonContent content, Action? OnButtonClick)
    {
        if (MyButtons.ContainsKey(content.ButtonName))
            return null;
        Button made = ButtonTemplate();
        TabSystemButton tab = made.GetOrAdd<TabSystemButton>();
        MyButtons[content.ButtonName] = tab;
        tab.SetupTabButton(this);
        tab.OnTabOpen += () =>
        {
            OnButtonSelect(tab);
            OnButtonClick?.Invoke();
        };
        ButtonParent.AddChild(made);
        return made;
    }

    public virtual void OnButtonSelect(TabSystemButton pressed)
    {
        foreach (TabSystemButton other in MyButtons.Values)
        {
            if (other != pressed)
                other.OnTabClose?.Invoke();
        }
    }

    /// <summary>Only its own entry goes; one of the same id that was refused leaves the first one alone.</summary>
    protected override void OnDestroyed()
    {
        if (TabSystems.GetValueOrDefault(TabSystemID()) == this)
            TabSystems.Remove(TabSystemID());
    }
}
