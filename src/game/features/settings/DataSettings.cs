/*
 * Ties the rows of the data tab to what they do. Advertising is switched in place through
 * AdsController, while the other rows raise an event for a modal or open a legal page. The rows
 * themselves are made in the call to the base constructor and found again by their position.
 */
namespace Zavo;

/// <summary>What happens with the user's data, and the papers about it.</summary>
public sealed class DataSettings() : TabbedModalPanel(
    new SettingsRow("zavo-settings-advertising", "on"), new SettingsRow("zavo-settings-data-request", "select"),
    new SettingsRow("tracking-consent", "select"), new SettingsRow("delete-account", "select"),
    new SettingsRow("terms-of-use", "view"), new SettingsRow("privacy-policy", "view"), new SettingsRow("qev-data-packs", "view"))
{
    /// <summary>
    /// The values are indexes into rows and must keep the order of the constructor's list:
    /// RemoveTracking is 2, the third row, "tracking-consent".
    /// </summary>
    private enum DataRows { Advertising, DataRequest, RemoveTracking, DeleteAccount, TermsOfUse, PrivacyPolicy, DataPacks }

    private static ZavoAccount Account => ZavoController.Zavoaccount;

    public override void UpdateTranslations()
    {
        base.UpdateTranslations();
        // The row is created with "on" whatever the user has chosen, so the account decides here
        // what it shows.
        Row(DataRows.Advertising).ToggleOnOffButton(Account.AcceptTargetedAds);
    }

    protected override void InitButtonOnclicks()
    {
        Row(DataRows.Advertising).AddButtonListener(ToggleAdvertising);
        Row(DataRows.DataRequest).AddButtonListener(() => Raise(new DataRequestModalOpts()));
        Row(DataRows.RemoveTracking).AddButtonListener(() => Raise(new RemoveTrackingConsentModalOpts()));
        Row(DataRows.DeleteAccount).AddButtonListener(() => Raise(new AccountDeletionModalOpts()));
        Row(DataRows.TermsOfUse).AddButtonListener(LegalPage.OpenTerms);
        Row(DataRows.PrivacyPolicy).AddButtonListener(() => LegalPage.OpenPrivacy("/privacy/"));
        Row(DataRows.DataPacks).AddButtonListener(
            () => Raise(new DataPackModalOpts(ZavoController.Instance.ReloadCurrentScene, true)));
    }

    private SettingsRow Row(DataRows row) => rows[(int)row];

    private void ToggleAdvertising()
    {
        AdsController.Instance.ChooseConsent(!Account.AcceptTargetedAds);
        // Read again from the account, so the row shows the consent that is in force after the
        // call.
        Row(DataRows.Advertising).ToggleOnOffButton(Account.AcceptTargetedAds);
    }

    private static void Raise(EventBase raised) => ZavoController.Instance.Events.Emit(raised);
}
