namespace Zavo;

/// <summary>Stands in the loading scene and brings the next one on top of it.</summary>
public sealed class LoadingSceneController : Component
{
    public void LoadScene(string sceneToLoad, Action? postLoadCallBack) => throw new NotImplementedException();
}
