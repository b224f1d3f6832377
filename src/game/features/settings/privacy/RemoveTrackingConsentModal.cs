namespace Zavo;

/// <summary>Withdraws the consent to the log of what the user does, or gives it again.</summary>
public sealed class RemoveTrackingConsentModal : PrivacyModal
{
    private static bool IsWithdrawn => Account.UserTrackingConsentRemovedDate >= 1;

    public static Widget Create() => Create(new RemoveTrackingConsentModal { ModalID = UIConstants.Modal.RemoveTrackingConsent });

    protected override void DrawModalUI()
    {
        SetModalTitle(Translation.GetText("tracking-consent"));
        contentText.Value = Writing.InCapitals(
            Translation.GetText(IsWithdrawn ? "tracking-consent-removed-text" : "remove-tracking-text"));
        submit.Text = Translation.GetText(IsWithdrawn ? "privacy-consent-give" : "privacy-consent-withdraw");
        submit.Clicked = IsWithdrawn ? ReinstateTrackingConsent : RemoveTrackingConsent;
    }

    private void RemoveTrackingConsent() => Change(GdprServerCalls.REVOKE_CONSENT, 1, "zavo-tracking-consent-removed");

    private void ReinstateTrackingConsent() => Change(GdprServerCalls.REINSTATE_CONSENT, 0, "zavo-tracking-consent-reinstated");

    private void Change(GdprServerCalls method, long removedDate, string messageKey) =>
        Request(new GDPRRemoveTrackingConsent(method, () =>
        {
            Account.UserTrackingConsentRemovedDate = removedDate;
            Succeed(Translation.GetText(messageKey));
        }));
}
