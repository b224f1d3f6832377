namespace Zavo;

/// <summary>Reaching the account has failed, and there is no way on but to try again.</summary>
public sealed class LoginRetryModal : Dialog
{
    private Action? retryDelegate;

    /// <param name="words">What the user reads. Without any, the server can't be reached.</param>
    public LoginRetryModal(string errorText, Action? retryDelegate, string? words = null)
        : base(Translation.GetText(words == null ? "qev-connection-error-title" : "qev-something-went-wrong"))
    {
        Name = "ErrorModal";
        Back = null;
        Body = [new Text(words ?? Translation.GetText("qev-connection-error")) { Name = "ContentText", MaxLines = 7 }];
        Buttons =
        [
            new Button(Translation.GetText("qev-retry"), ButtonKind.Main, clicked: OnRetryButtonClick)
            {
                Name = "ConfirmButton", IsFirstFocus = true,
            },
        ];
        SetupModal(errorText, retryDelegate);
    }

    /// <summary>The reason is for the log; the user reads a calm sentence.</summary>
    public void SetupModal(string errorText, Action? retryDelegate)
    {
        Debug.LogError("Signing in failed: " + errorText);
        this.retryDelegate = retryDelegate;
    }

    public void OnRetryButtonClick()
    {
        if (retryDelegate == null)
        {
            Debug.LogError("The action that tries again is missing, so the message stays.");
            return;
        }
        Close();
        retryDelegate();
    }
}
