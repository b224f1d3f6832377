using Content;
using ME.Data;
using Platform;
using Server;
using Zavo;

namespace Desktop;

/// <summary>Plays the whole game: the menus in the window, and the server that keeps the account beside it.</summary>
public static class GameStart
{
    /// <summary>Another server than the one that comes with the game.</summary>
    private const string ServerSetting = "serverAddress";

    public static int Play(Options options)
    {
        var server = new GameServer();
        // It gets ready while the window opens.
        Task<string> starting = Task.Run(() => Start(server, options));
        try
        {
            using var window = new Window(options);
            RegisterContent();
            AnalyticsLog.Open(Path.Combine(options.DataFolder, "events.log"));
            GraphicsQualitySettings.IsFramerateWatched = !options.FixedStep;
            (UIController.DeepLinkInitialScreen, ModalController.DeepLinkModal) = (options.FirstScreen, options.FirstModal);
            SplashScene.FindServer = FindServer;
            return window.Play(SplashScene.Build);
        }
        finally
        {
            server.Stop();
        }

        Task<string> FindServer()
        {
            if (Settings.GetText(ServerSetting) is { Length: > 0 } other)
                return Task.FromResult(other);
            if (starting.IsFaulted)
                starting = Task.Run(() => Start(server, options));
            return starting;
        }
    }

    /// <summary>All that the menus load by name.</summary>
    public static void RegisterContent()
    {
        GameData.Register();
        Sounds.Register();
        MenuPictures.Register();
        MatchContent.Register();
        GameScenes.Register();
        Templates.Register();
        Scenes.Register(MatchdayConstants.MATCH_SCENE, MatchBuilder.BuildLeague);
    }

    private static string Start(GameServer server, Options options)
    {
        server.Start(options.DataFolder, options.Port);
        // The first question takes by far the longest, so it is asked while the window opens.
        AjaxRequest.ServerAddress = server.Address;
        AjaxRequest.Ask("Echo").Wait();
        return server.Address;
    }
}
