namespace Zavo;

/// <summary>Asks for the deletion, or with an empty address takes it back.</summary>
public sealed class GDPRRequestAccountDeletion(string emailAddress, GdprServerCalls method, Action postCallBack)
    : GdprCall(method, emailAddress, postCallBack)
{
    private readonly bool isValid = emailAddress == "" || Helpers.EmailValidation(emailAddress);

    public override void Validate()
    {
        base.Validate();
        if (!isValid)
            throw new ServerCallException("The email entered is invalid");
    }
}
