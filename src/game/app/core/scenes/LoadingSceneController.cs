namespace Zavo;

/// <summary>A scene that only says that the next one is on its way, and stays until that one stands.</summary>
public sealed class LoadingSceneController : Component
{
    private const double SettleSeconds = 0.5;

    public static void Build(Scene scene)
    {
        scene.Add(new LoadingPicture("Text"));
        scene.Add(new SceneObject("LoadingController")).Add<LoadingSceneController>();
    }

    public void LoadScene(string sceneToLoad, Action? postLoadCallBack)
    {
        if (Scenes.Load(sceneToLoad, onTop: true) is { } load)
            load.Completed += scene => StartRoutine(GoOver(scene, postLoadCallBack));
    }

    private IEnumerable<Wait> GoOver(Scene scene, Action? postLoadCallBack)
    {
        postLoadCallBack?.Invoke();
        yield return Wait.RealSeconds(SettleSeconds);
        Scenes.Active = scene;
        Scenes.Unload(Object.Scene!);
    }
}
