namespace Zavo;

/// <summary>Lets the owner of a games account in at the game server.</summary>
public sealed class GamesCredential
{
    public GamesCredential(string authCode)
    {
        if (authCode == "")
            throw new SignInException("The games account gave no code.");
    }

    public string Provider => GamesAccount.ProviderId;
}
