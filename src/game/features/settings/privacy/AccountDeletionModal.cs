namespace Zavo;

/// <summary>Asks for the account's deletion, or takes that back while there is time.</summary>
public sealed class AccountDeletionModal : PrivacyModal
{
    private readonly Toggle isSure = new(Translation.GetText("privacy-delete-sure")) { Name = "ConfirmToggle" };

    public static Widget Create()
    {
        var modal = new AccountDeletionModal { ModalID = UIConstants.Modal.AccountDeletion };
        modal.isSure.Changed = modal.OnToggle;
        return Create(modal, modal.email, modal.isSure);
    }

    protected override void DrawModalUI()
    {
        SetModalTitle(Translation.GetText("delete-account"));
        ToggleView();
    }

    private void OnToggle(bool on) => submit.SetActive(on);

    private void ToggleView()
    {
        bool isPending = Account.HasUserRequestedDeletion;
        contentText.Value = isPending
            ? Writing.InCapitals(Translation.GetText("cancel-account-delete-text")) : Translation.GetText("privacy-delete");
        email.SetActive(!isPending);
        isSure.SetActive(!isPending);
        submit.SetActive(isPending || isSure.Value);
        submit.Text = Translation.GetText(isPending ? "zavo-cancel" : "confirm");
        submit.Kind = isPending ? ButtonKind.Main : ButtonKind.Danger;
        submit.Clicked = isPending ? OnConfirmCancel : OnConfirmDeletion;
    }

    private void OnConfirmDeletion()
    {
        if (email.Value == "")
        {
            UIController.Instance.ShowToast("Please enter the email you would like your confirmation to be sent to");
            return;
        }
        if (!HasAddressOrSaysSo())
            return;
        Request(new GDPRRequestAccountDeletion(email.Value.Trim(), GdprServerCalls.REQUEST_DELETION, () =>
        {
            Account.HasUserRequestedDeletion = true;
            Succeed(Writing.InCapitals(Translation.GetText("zavo-account-delete-request")));
        }));
    }

    private void OnConfirmCancel() =>
        Request(new GDPRRequestAccountDeletion("", GdprServerCalls.CANCEL_DELETION, () =>
        {
            (Account.HasUserRequestedDeletion, isSure.Value, email.Value) = (false, false, "");
            Succeed("Account deletion cancelled");
        }));
}
