namespace Zavo;

/// <summary>Asks a user who had declined to sign in how to go on.</summary>
public sealed class LoginModal : Dialog
{
    private Action? serviceLoginDelegate, signAnonDelegate;

    public LoginModal(Action? serviceLoginDelegate, Action? signAnonDelegate) : base(Translation.GetText("auth-title"))
    {
        Name = "LoginModal";
        Back = null;
        string question = Translation.GetText("auth-platform").Replace("{platform}", Translation.GetText("auth-this-computer"));
        Body = [new Text(question) { Name = "ContentText", MaxLines = 4 }];
        Buttons =
        [
            new Button(Translation.GetText("qev-play-as-guest"), clicked: SignAnon) { Name = "AnonBtn" },
            new Button(Translation.GetText("qev-yes"), ButtonKind.Main, clicked: ServiceLoginButtonClick) { Name = "SignInBtn" },
        ];
        SetupModal(serviceLoginDelegate, signAnonDelegate);
    }

    public void SetupModal(Action? serviceLoginDelegate, Action? signAnonDelegate) =>
        (this.serviceLoginDelegate, this.signAnonDelegate) = (serviceLoginDelegate, signAnonDelegate);

    public void ServiceLoginButtonClick()
    {
        if (serviceLoginDelegate != null)
            SignInController.UpdateLoginDeclinePref(false);
        Choose(serviceLoginDelegate);
    }

    public void SignAnon() => Choose(signAnonDelegate);

    private void Choose(Action? way)
    {
        if (way == null)
        {
            Debug.LogError("The action that tries the sign-in again is missing, so the question stays.");
            return;
        }
        Close();
        way();
    }
}
