namespace Zavo;

public sealed partial class ZavoController
{
    public void LoadMenuScene() => throw new NotImplementedException();

    public void OnMenuSceneLoaded() => throw new NotImplementedException();

    public void ReloadCurrentScene() => throw new NotImplementedException();

    public bool IsMatchScene(string? currentSceneName = null) => throw new NotImplementedException();

    public void PostMatchScene() => throw new NotImplementedException();
}
