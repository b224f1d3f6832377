namespace Zavo;

/// <summary>The introduction for a new user.</summary>
public sealed partial class TemporaryOnboardingScreen : BaseScreenUI
{
    public void ContinuePressed() => throw new NotImplementedException();
}
