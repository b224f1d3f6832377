namespace Zavo;

/// <summary>One tab of the settings, built from rows.</summary>
public abstract class TabbedModalPanel : Column
{
    protected TabbedModalPanel(params SettingsRow[] rows)
    {
        (Name, Gap) = (GetType().Name, 0);
        this.rows = rows;
        foreach (SettingsRow row in rows)
            AddChild(row);
    }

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

    protected abstract void InitButtonOnclicks();
}
