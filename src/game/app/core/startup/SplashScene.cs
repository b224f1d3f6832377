namespace Zavo;

/// <summary>The first scene: a loading bar, and behind it all that lives as long as the game.</summary>
public static class SplashScene
{
    public static void Build(Scene scene)
    {
        GameObjects.Make();
        var picture = new LoadingPicture("Text") { Name = "Canvas", Back = Application.Quit };
        scene.Add(picture);
        var splash = picture.Add(new SplashController(picture));
        // It stays for a change of user, which begins here again.
        Scenes.Persistent.Add(new SceneObject("InitGameSplashScreen"))
            .Add(new InitGameSplashScreen { splashController = splash, authenticationText = picture.Words });
        CustomerDataController.Instance.versionControlPopupModal = scene.Add(VersionControlModal.Make());
    }
}
