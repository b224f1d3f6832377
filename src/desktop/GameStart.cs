using Content;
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
        // The server's threads would have taken their pools before the window sets how many there are.
        ProcessMemory.Keep();
        var server = new GameServer { Announcements = Announcements.Read(), HasDeveloper = options.HasTools };
        // It gets ready while the window opens.
        Task<string> starting = options.Server is { } named ? Task.FromResult(named) : Task.Run(() => Start(server, options));
        try
        {
            using var window = new Window(options);
            RegisterContent();
            Logins.Open(Path.Combine(options.DataFolder, "logins.json"));
            AnalyticsLog.Open(Path.Combine(options.DataFolder, "events.log"));
            GraphicsQualitySettings.IsFramerateWatched = !options.FixedStep;
            (UIController.DeepLinkInitialScreen, ModalController.DeepLinkModal) = (options.FirstScreen, options.FirstModal);
            GameModeSelect.StandaloneMatch = options.Standalone;
            (Application.Notify, Application.AskToNotify) = (DesktopNotifications.Show, DesktopNotifications.Ask);
            SplashScene.FindServer = FindServer;
            return window.Play(SplashScene.Build);
        }
        finally
        {
            Logins.Write();
            server.Stop();
        }

        async Task<string> FindServer()
        {
            if (options.Server != null)
                return options.Server;
            if (Settings.GetText(ServerSetting) is { Length: > 0 } other)
            {
                // The own server's first question would else go to its address after this one was taken.
                await Task.WhenAny(starting);
                return other;
            }
            if (starting.IsFaulted)
                starting = Task.Run(() => Start(server, options));
            string own = await starting;
            SignInService.Instance.BuiltIn = new BuiltInServer(server.TakeUpOwnGuest, server.KeepOwnGuest, server.HasNewFile);
            return own;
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
        MatchTemplates.Register();
    }

    private static string Start(GameServer server, Options options)
    {
        try
        {
            server.Start(options.DataFolder, options.Port);
        }
        catch (AccountFileException unusable)
        {
            throw Explain(unusable, options.DataFolder);
        }
        // The first question takes by far the longest, so it is asked while the window opens.
        AjaxRequest.ServerAddress = server.Address;
        AjaxRequest.Ask("Echo").Wait();
        return server.Address;
    }

    private static AccountFileTrouble Explain(AccountFileException unusable, string folder) => unusable.Kind switch
    {
        AccountFileException.Trouble.Damaged => new("account-file-damaged", folder, () => Store.SetAside(folder), unusable),
        AccountFileException.Trouble.Newer => new("account-file-newer", folder, setAside: null, unusable),
        AccountFileException.Trouble.InUse => new("account-file-in-use", folder, setAside: null, unusable),
        _ => new("account-file-unwritable", folder, setAside: null, unusable),
    };
}
