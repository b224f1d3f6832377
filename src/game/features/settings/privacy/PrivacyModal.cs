namespace Zavo;

/// <summary>What the dialogs about the user's data share: a text, perhaps an address, and one button.</summary>
public abstract class PrivacyModal : BaseModalUI
{
    protected Text contentText { get; } = new("", Look.Body with { Colour = Look.Quiet }) { Name = "ContentText", MaxLines = 9 };
    protected TextField email { get; } = new("", Translation.GetText("privacy-address")) { Name = "EmailField", MaxLength = 254 };
    protected Button submit { get; } = new QuonButton(" ", ButtonKind.Main) { Name = "SubmitButton" };

    protected static Widget Create(PrivacyModal modal, params Widget[] questions) => modal.On(new Widget
    {
        Content = [new ModalFrame(960) { Content = [modal.contentText, .. questions, modal.submit] }]
    });

    /// <summary>The dialog may have been closed while the server answered.</summary>
    protected void Succeed(string message)
    {
        UIController.Instance.ShowToast(message, overrideShowing: true);
        if (IsAlive)
            DrawModalUI();
    }

    protected bool HasAddressOrSaysSo()
    {
        if (Helpers.EmailValidation(email.Value))
            return true;
        UIController.Instance.ShowToast(Translation.GetText("zavo-datarequest-email-invalid"), overrideShowing: true);
        email.Value = "";
        email.Focus();
        return false;
    }

    protected abstract void DrawModalUI();

    protected override void OnCreated()
    {
        base.OnCreated();
        DrawModalUI();
    }
}
