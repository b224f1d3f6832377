namespace Zavo;

/// <summary>Asks the server for a copy of all that it keeps of the user.</summary>
public sealed class DataRequestModal : PrivacyModal
{
    public static Widget Create()
    {
        var modal = new DataRequestModal { ModalID = UIConstants.Modal.DataRequest };
        modal.email.Changed = modal.OnEmailEntered;
        modal.email.Submitted = _ => modal.SubmitDataRequest();
        (modal.submit.Text, modal.submit.Clicked) = (Translation.GetText("zavo-submit"), modal.SubmitDataRequest);
        return Create(modal, modal.email);
    }

    protected override void DrawModalUI()
    {
        SetModalTitle(Translation.GetText("zavo-settings-data-request"));
        string words = Account.HasUserRequestedData ? "zavo-datarequest-confirmation" : "privacy-copy";
        // Another server has a folder of its own.
        contentText.Value = Translation.GetText(SignInService.Instance.BuiltIn == null ? words + "-elsewhere" : words)
            .Replace("{Email}", email.Value).Replace("{Folder}", Application.DataFolder);
        email.SetActive(!Account.HasUserRequestedData);
        submit.SetActive(false);
    }

    private void OnEmailEntered(string _) => submit.SetActive(true);

    private void SubmitDataRequest()
    {
        if (!HasAddressOrSaysSo())
            return;
        Request(new GDPRRequestAccountData(email.Value.Trim(), () =>
        {
            Account.HasUserRequestedData = true;
            Succeed(Translation.GetText("zavo-data-requested"));
        }));
    }
}
