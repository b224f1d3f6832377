/*
 * Runs the settings once their page is built. OnCreated sets up each panel before the texts are
 * filled in and the General tab is opened. When the language changes, the UpdateTranslations event
 * leads to the modal's own texts first and then to those of every panel, hidden ones included.
 */
namespace Zavo;

/// <summary>The settings behind tabs, and who the user is to the support.</summary>
public sealed partial class SettingsModal : BaseModalUI
{
    /// <summary>
    /// The numbers serve as tab numbers and as indexes into tabButtons.
    /// </summary>
    private enum SettingsTab { General, Data, Dev, NewsFeed, NotificationsDebug }

    /// <summary>
    /// Without a list of developers nobody is one.
    /// </summary>
    public static bool IsDeveloper => StaticData.DevUIDS?.Contains(UserID) == true;

    public void ToggleTab(int tab)
    {
        // Panels and buttons are paired by position. One comparison both marks the button and
        // shows its panel, so the two can't disagree; a number that fits no tab hides all the
        // panels.
        foreach (((SettingsTab kind, TabbedModalPanel panel), Button button) in tabs.Zip(tabButtons))
            panel.SetActive(button.IsChosen = (int)kind == tab);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Hear<UpdateTranslations>(UpdateTranslations);
        customerID.Value = UserID;
        foreach (TabbedModalPanel panel in Panels)
            panel.InitTab();
        TranslateModal();
        ToggleTab((int)SettingsTab.General);
    }

    private static string UserID => SignInService.Instance.CurrentUser?.UserId ?? "";

    private IEnumerable<TabbedModalPanel> Panels => tabs.Values;

    private void UpdateTranslations(UpdateTranslations _)
    {
        TranslateModal();
        foreach (TabbedModalPanel panel in Panels)
            panel.UpdateTranslations();
    }

    private void TranslateModal()
    {
        SetModalTitle(Translation.GetText("settings"));
        tabButtons[(int)SettingsTab.General].Text = Translation.GetText("qev-general");
        tabButtons[(int)SettingsTab.Data].Text = Translation.GetText("zavo-data-title");
        tabButtons[tabs.IndexOf(SettingsTab.NewsFeed)].Text = Translation.GetText("news");
        copyButton.Text = Translation.GetText("zavo-copycustomer");
        getHelpButton.Text = Translation.GetText("zavo-gethelp");
    }

    private static void CopyToClipboard() => Clipboard.Text = UserID;

    private static void GetHelp() => Events.Emit(new GetHelpModalOpts());
}
