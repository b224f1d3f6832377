namespace Zavo;

/// <summary>The first scene: a loading bar, and behind it all that lives as long as the game.</summary>
public static class SplashScene
{
    /// <summary>Gives the server's address once it answers there. The program sets it; a failure can be tried again.</summary>
    [field: OutlivesMatch]
    public static Func<Task<string>> FindServer { get; set; } = static () => Task.FromResult(AjaxRequest.ServerAddress);

    public static void Build(Scene scene)
    {
        GameObjects.Make();
        _ = Ground.PaintAhead();
        var countdown = new Text(Translation.GetText("zavo-loading"), Look.SmallStrong with { Capitals = true })
        {
            Name = "CountDownText",
        };
        // Whoever presses it while the game begins anew meant to leave a page, not the game.
        Action back = InitGameSplashScreen.Instance.Exists() ? QuitQuestion.Ask : Application.Quit;
        var picture = new LoadingPicture("Text", countdown) { Name = "Canvas", Back = back };
        scene.Add(picture);
        var splash = picture.Add(new SplashController(picture));
        CustomerDataController.Instance.versionControlPopupModal = scene.Add(VersionControlModal.Make());
        SignIn(scene, picture, countdown, splash);
    }

    private static async void SignIn(Scene scene, LoadingPicture picture, Text countdown, SplashController splash)
    {
        try
        {
            AjaxRequest.ServerAddress = await FindServer();
        }
        catch (AccountFileTrouble trouble)
        {
            scene.Add(new AccountFileDialog(trouble, () => SignIn(scene, picture, countdown, splash)));
            return;
        }
        catch (Exception exception) when (exception is IOException or InvalidOperationException or System.Data.Common.DbException)
        {
            scene.Add(new LoginRetryModal(
                exception.Message, () => SignIn(scene, picture, countdown, splash), Translation.GetText("sign-in-failed")));
            return;
        }
        // It stays for a change of user, which begins here again.
        Scenes.Persistent.Add(new SceneObject("InitGameSplashScreen"))
            .Add(new InitGameSplashScreen
            {
                splashController = splash, authenticationText = picture.Words, countdownText = countdown,
            });
    }
}
