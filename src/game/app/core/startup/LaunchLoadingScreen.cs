namespace Zavo;

/// <summary>Loads the game's data, says what it is doing, and offers another try when that failed.</summary>
public sealed partial class LaunchLoadingScreen : BaseScreenUI
{
    public void LoadGame() => throw new NotImplementedException();

    public void LoadDataSuccedded(bool success) => throw new NotImplementedException();

    public void SetLoadingText(UpdateLoadingText raised) => throw new NotImplementedException();
}
