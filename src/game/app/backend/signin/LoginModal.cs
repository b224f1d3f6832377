namespace Zavo;

/// <summary>Asks a user who had declined to sign in how to go on.</summary>
public sealed class LoginModal : Dialog
{
    public LoginModal(Action serviceLoginDelegate, Action signAnonDelegate) : base(Translation.GetText("auth-title"))
    {
        Name = "LoginModal";
        Back = null;
        Body = [new Text(Translation.GetText("auth-platform")) { Name = "ContentText", MaxLines = 4 }];
        Buttons =
        [
            Choice("AnonBtn", "qev-play-as-guest", ButtonKind.Plain, signAnonDelegate),
            Choice("SignInBtn", "qev-yes", ButtonKind.Main, serviceLoginDelegate),
        ];
    }

    private Button Choice(string name, string key, ButtonKind kind, Action chosen) =>
        new(Translation.GetText(key), kind, clicked: () =>
    {
        Close();
        chosen();
    }) { Name = name };
}
