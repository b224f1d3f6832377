namespace Zavo;

/// <summary>Reaching the account has failed, and there is no way on but to try again.</summary>
public sealed class LoginRetryModal : Dialog
{
    /// <summary>The reason is for the log; the user reads a calm sentence.</summary>
    public LoginRetryModal(string errorText, Action retryDelegate) : base(Translation.GetText("qev-connection-error-title"))
    {
        Debug.LogError("Signing in failed: " + errorText);
        Name = "ErrorModal";
        Back = null;
        Body = [new Text(Translation.GetText("qev-connection-error")) { Name = "ContentText", MaxLines = 4 }];
        Buttons =
        [
            new Button(Translation.GetText("qev-retry"), ButtonKind.Main, clicked: () =>
            {
                Close();
                retryDelegate();
            }) { Name = "ConfirmButton", IsFirstFocus = true },
        ];
    }
}
