namespace Zavo;

/// <summary>
/// Who plays at this computer, in place of a platform's games account. He is always at home, unless somebody answers for him.
/// </summary>
public sealed class GamesAccount
{
    public const string ProviderId = "this-computer";

    public enum Answer { Success, Cancelled, Failed }

    public static GamesAccount Instance { get; set; } = new();

    public bool IsAuthenticated { get; private set; }
    public string UserId => ProviderId;
    public string UserName => Translation.GetText("auth-this-computer");

    /// <summary>What comes of a sign-in; told whether the user himself asked for it.</summary>
    public Func<bool, Answer> Answers { get; set; } = static _ => Answer.Success;

    public Answer Authenticate(bool isAskedFor)
    {
        Answer answer = Answers(isAskedFor);
        IsAuthenticated = answer == Answer.Success;
        return answer;
    }

    /// <summary>A code for one sign-in to the game server.</summary>
    public string RequestServerSideAccess() =>
        IsAuthenticated ? Guid.NewGuid().ToString("N") : throw new SignInException("Nobody is signed in to the games account.");
}
