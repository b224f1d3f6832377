namespace Zavo;

/// <summary>The choices of one setting, side by side.</summary>
public sealed class TabSystem_SettingsOption : TabSystem
{
    public required Text settingTitle { get; init; }

    /// <summary>The title is also the id.</summary>
    public void SetTitle(string st)
    {
        settingTitle.Value = st;
        tabSystemID = st;
    }

    public override SceneObject? GenerateButton(ButtonContent content, Action? OnButtonClick)
    {
        SceneObject? made = base.GenerateButton(content, OnButtonClick);
        if (made is Button button)
            button.Text = content.ButtonName;
        return made;
    }

    public override void OnButtonSelect(TabSystemButton pressed)
    {
        base.OnButtonSelect(pressed);
        foreach (TabSystemButton tab in MyButtons.Values)
            tab.GetButton().IsChosen = tab == pressed;
    }
}
