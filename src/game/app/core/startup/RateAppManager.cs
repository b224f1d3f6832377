namespace Zavo;

/// <summary>Asks for one to five stars.</summary>
public sealed class RateAppManager : Component
{
    public static int currentRating { get; private set; } = 5;

    /// <summary>From star 0 to 4.</summary>
    public void ChangeRating(int newRating) => throw new NotImplementedException();

    public void RedirectUserToRate() => throw new NotImplementedException();

    public void DontAskAgain() => throw new NotImplementedException();
}
