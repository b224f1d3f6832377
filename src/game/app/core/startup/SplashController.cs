namespace Zavo;

/// <summary>Moves the loading bar of the splash on while the user is signed in, then leaves for the game.</summary>
public sealed class SplashController : Component
{
    /// <summary>How far the sign-in has come; the bar never goes back.</summary>
    public void SetLoadingBar(float value) => throw new NotImplementedException();

    public void LoadMainScene() => throw new NotImplementedException();
}
