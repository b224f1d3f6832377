namespace Zavo;

/// <summary>One tab of the settings, built from rows.</summary>
public abstract class TabbedModalPanel : Column
{
    protected TabbedModalPanel(params SettingsRow[] rows)
    {
        (Name, this.rows) = (GetType().Name, rows);
        Options = new Column { Name = "OptionsPanel", Gap = 0 };
        InstantiateRows();
        AddChild(new ScrollView { Name = "ScrollView", Grow = 1, Margin = -12, Padding = 12, Scrolled = Options });
    }

    protected Column Options { get; }

    protected SettingsRow[] rows { get; }

    /// <summary>Once, when the settings open.</summary>
    public void InitTab()
    {
        InitButtonOnclicks();
        UpdateTranslations();
    }

    public virtual void UpdateTranslations()
    {
        foreach (SettingsRow row in rows)
            row.UpdateTexts();
    }

    private void InstantiateRows()
    {
        foreach (SettingsRow row in rows)
            Options.AddChild(row);
    }

    protected abstract void InitButtonOnclicks();
}
