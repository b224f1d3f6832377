using System.Net;
using System.Net.Sockets;
using ME;
using Platform;
using Server;
using Zavo;
using Screen = Zavo.UIConstants.Screen;

namespace Desktop;

/// <summary>The whole game of a new club, in front of a game server of its own.</summary>
public abstract class ClubScene : TestScene
{
    /// <summary>A week into a major season, whatever the date is, or on some days a scene would see the season end.</summary>
    private static readonly DateTime morning = new(2026, 4, 6, 8, 0, 0, DateTimeKind.Utc);

    private static GameServer? server;
    private static Socket? keptPort;
    private static string folder = "", address = "";
    private static HastyClock clock = new();
    private static Announcements announcements = Announcements.None;
    private static bool hasDeveloper;
    private static Random chance = new();

    /// <param name="isFoundedAtOnce">Else the scene finds its own way to the landing page.</param>
    protected ClubScene(bool isFoundedAtOnce = true)
    {
        if (!isFoundedAtOnce)
            return;
        Step("accept the terms", AcceptTerms);
        Step("found a club in stripes", driver =>
        {
            driver.Press("InputField");
            driver.Type("Harbour Town");
            driver.Press("Bundle1");
            driver.Press("CreateButton");
            SkipToSummary(driver);
        });
        Step("collect the first players", CollectFirstPlayers);
    }

    /// <summary>What the log has called an error since the scene began.</summary>
    protected static List<string> Errors { get; } = [];

    protected static string Folder => folder;

    /// <summary>Whether the club's owner may use the developers' tools.</summary>
    protected virtual bool HasDeveloper => false;

    /// <summary>Nothing, unless that is what the scene is about.</summary>
    protected virtual Announcements Announced => Announcements.None;

    protected static string ServerAddress => address;

    protected static DateTimeOffset ServerTime => clock.GetUtcNow();

    public override void Build(Scene scene)
    {
        StopServer();
        clock = new HastyClock { Ahead = morning - DateTime.UtcNow };
        (announcements, hasDeveloper, chance) = (Announced, HasDeveloper, new Random(1));
        folder = Directory.CreateDirectory(Path.Combine(Application.DataFolder, Path.GetRandomFileName())).FullName;
        StartServer();
        Application.Quitting += StopServer;
        GameStart.RegisterContent();
        SplashScene.FindServer = static () => Task.FromResult(address);
        ForgetEarlierGame();
        MatchdaySetup.SceneSeed = 1;
        SplashScene.Build(scene);
    }

    /// <summary>New goods in the shop are told at the level of errors, too.</summary>
    private static void NoteError(string text, string stackTrace, LogLevel level)
    {
        if (RuntimeErrorHandler.IsError(level) && text != "Shop Regenerated")
            Errors.Add(text);
    }

    /// <summary>A new player, whoever played here before, but in the same language.</summary>
    private static void ForgetEarlierGame()
    {
        MenuStage.ResetGame();
        Errors.Clear();
        Log.Written -= NoteError;
        Log.Written += NoteError;
    }

    protected static void StartServer(params string[] failsAt) => StartServer(failsAt.Contains);

    protected static void StartServer(Predicate<string> failsAt, bool isShared = false)
    {
        // Who was connected before finds it in the same place.
        int port = address == "" ? 0 : new Uri(address).Port;
        keptPort?.Dispose();
        server = new GameServer(clock)
        {
            FailsAt = failsAt, Announcements = announcements, HasDeveloper = hasDeveloper, Chance = chance,
            IsShared = isShared,
        };
        server.Start(folder, port);
        address = server.Address;
    }

    /// <summary>Its port is kept, or a server of another program could take it and answer in its place.</summary>
    protected static void StopServer()
    {
        if (server == null)
            return;
        server.Stop();
        server = null;
        keptPort = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
        keptPort.Bind(new IPEndPoint(IPAddress.Loopback, new Uri(address).Port));
    }

    /// <summary>The server answers these with an error, until it is given others or none.</summary>
    protected static void FailAt(params string[] paths) => server!.FailsAt = paths.Contains;

    protected static void LetServerFail(Predicate<string>? at) => server!.FailsAt = at;

    /// <summary>Frames come no faster than on a screen meanwhile, or the echo would give up before a request does.</summary>
    protected static void WaitForToast(Driver driver, string key) => WaitFor(driver, () =>
    {
        Thread.Sleep(10);
        return driver.Sees("Toast") && driver.Read("Toast") == Translation.GetText(key);
    });

    /// <summary>The club is changed in the server's own file, as weeks of play would have; then the game starts anew.</summary>
    protected static void ComeBack(Driver driver, Action<Account>? change = null)
    {
        Restart(driver, change);
        WaitForLanding(driver);
    }

    /// <summary>Whatever page comes first.</summary>
    protected static void Restart(Driver driver, Action<Account>? change = null)
    {
        WaitUntilSaved(driver);
        ChangeStored(change);
        MainSceneLaunchFlowController? before = ZavoController.Instance.MainSceneLaunchFlow;
        InitGameSplashScreen.Instance!.signInController.OnBeginLoadOfOtherUser!();
        WaitForFrame(driver,
            () => ZavoController.Instance.MainSceneLaunchFlow is { CurrentFlowCheckpoint: not null } flow && flow != before);
    }

    /// <summary>Behind the game's back.</summary>
    protected static void ChangeStored(Action<Account>? change)
    {
        using var store = new Store(folder);
        string user = store.Users().Single();
        (Account account, Ledger ledger) = store.Read(user)!.Value;
        change?.Invoke(account);
        store.Save(user, account, ledger);
    }

    /// <summary>As if the server had been started with it.</summary>
    protected static void SwitchOn(RemoteKeys key) => BackendServicesController.Instance.RemoteValues[$"{key}"] = true;

    /// <summary>The name of a player's card on the tactics page.</summary>
    protected static string CardOf(Zavo.Player player) =>
        $"TacticsCard{Array.IndexOf(ZavoController.Zavoaccount.Tactics.lineUp, player.PlayerID)}";

    /// <summary>As the server has it now.</summary>
    protected static Account Stored()
    {
        using var store = new Store(folder);
        return store.Read(store.Users().Single())!.Value.Account;
    }

    protected static IReadOnlyList<Footballer> Footballers()
    {
        using var store = new Store(folder);
        return store.Footballers();
    }

    /// <summary>For <see cref="ComeBack"/>: cards that the club doesn't own yet.</summary>
    protected static void GiveCards(Account account, CardType type, int count)
    {
        using var store = new Store(folder);
        IEnumerable<int> ids = store.Footballers().Where(one => one.CardType == type).Select(static one => one.PlayerID);
        foreach (int id in ids.Except(account.Cards.Keys).Take(count).ToArray())
            account.Cards.Add(id, new Server.Card { PlayerID = id });
    }

    protected static Widget In(Driver driver, string element, string part) => (Widget)driver.Find(element).FindAnywhere(part)!;

    /// <summary>One after the other, with time for each to show what it opens.</summary>
    protected static void Press(Driver driver, params string[] buttons)
    {
        foreach (string button in buttons)
        {
            driver.Press(button);
            driver.Wait(0.6);
        }
    }

    /// <summary>On the server; the game learns of it with the next answer.</summary>
    protected static void LetTimePass(TimeSpan time) => clock.Ahead += time;

    /// <summary>Any answer tells the server's time, so the smallest question will do.</summary>
    protected static void LetTheGameKnow(Driver driver)
    {
        var question = new GetSpecificPlayerData([], null);
        ZavoController.Instance.ServerCallController.RequestServerCall(question);
        WaitFor(driver, () => question.Running.IsCompleted);
    }

    /// <summary>A club that was spared the first tutorials is spared those after its first match too.</summary>
    protected static void WaitForLanding(Driver driver)
    {
        WaitFor(driver, () => UIController.CurrentScreen == Screen.Landing && driver.Sees("PlayMatchBtn"));
        if (ZavoController.Instance.IsOnboarding && ClubSettings.GetInt(ClubLevelStartOnboardingFlowStep.CompletedSetting) != 0)
            SkipTutorials(driver);
    }

    /// <summary>Past the stage and the turning of the cards of a pack that is being opened.</summary>
    protected static void SkipToSummary(Driver driver)
    {
        WaitForFrame(driver, () => driver.Sees("Clues"));
        for (int i = 0; i < 2; i++)
        {
            driver.Press(Key.Escape);
            driver.Wait(0.1);
        }
        WaitFor(driver, () => driver.Sees("CollectButton") && !driver.Sees("LoadSpinnerModal"));
    }

    protected static void AcceptTerms(Driver driver)
    {
        WaitFor(driver, () => driver.Sees("TermsAndConditionsModal"));
        driver.Press("ContinueButton");
        WaitFor(driver, () => UIController.CurrentScreen == Screen.ClubCreation);
    }

    /// <summary>The club is spared the rest of a new user's way, and the server knows it.</summary>
    protected static void CollectFirstPlayers(Driver driver)
    {
        ClubSettings.Set(ClubLevelStartOnboardingFlowStep.CompletedSetting, 1);
        driver.Press("CollectButton");
        SkipTutorials(driver);
        WaitForLanding(driver);
    }

    private static void SkipTutorials(Driver driver)
    {
        WaitUntilSaved(driver);
        TutorialController.Instance!.EndTutorial();
        ZavoController.Instance.Events.Emit(new OnCompletedCheckpoint());
        WaitUntilSaved(driver);
    }

    protected static void WaitUntilSaved(Driver driver) =>
        WaitForFrame(driver, static () => !ZavoController.Instance.MainSceneLaunchFlow!.IsSaving);

    /// <summary>From the landing page to the kick-off of a short match.</summary>
    protected static void BeginMatch(Driver driver)
    {
        LeaveForMatch(driver);
        driver.ReachKickOff();
    }

    /// <summary>Until the menus are gone and the match is being loaded.</summary>
    protected static void LeaveForMatch(Driver driver)
    {
        GoToLineUp(driver);
        LeaveLineUpForMatch(driver);
    }

    protected static void GoToLineUp(Driver driver)
    {
        WaitUntilSaved(driver);
        driver.Press("PlayMatchBtn");
        driver.Wait(1);
    }

    protected static void LeaveLineUpForMatch(Driver driver)
    {
        OfflineMatchLoader.instance.Minutes = 0.5f;
        // No advert comes between two matches.
        AdsController.Instance.matchesSinceLastInterstitial = 0;
        driver.Press("PlayMatchBtn");
        WaitFor(driver, () => driver.Sees("TeamContainer") && !driver.Sees("Team2Searching"));
        WaitForFrame(driver, () => ZavoController.Instance.IsMatchScene());
    }

    protected static void PlayToTheEnd(Driver driver)
    {
        // A lesson of the first match would wait for its answer.
        if (Scenes.FindFirst<MatchTutorial.MatchTutorialController>() is { } lessons)
        {
            lessons.QueueNextNode();
            lessons.EndTutorial();
        }
        MatchDriving.Handover.GiveBack();
        SeController.instance.debugGameSpeed = 10;
        driver.SkipUntil("the result", () => driver.Sees("MatchStatsScreen"));
    }

    /// <summary>Past the figures of a match, as soon as the server has booked it.</summary>
    protected static void SeeRewards(Driver driver)
    {
        WaitFor(driver, () => driver.Sees("ContinueButton"));
        driver.Press("ContinueButton");
        WaitFor(driver, () => driver.Sees("Cash"));
    }

    /// <summary>A key that goes back counts once a second.</summary>
    protected static void GoBack(Driver driver)
    {
        driver.Wait(1);
        driver.Press(Key.Escape);
        driver.Wait(0.5);
    }

    /// <summary>The server answers in real time, whatever the frames say.</summary>
    protected static void WaitFor(Driver driver, Func<bool> condition, int seconds = 50)
    {
        WaitForFrame(driver, condition, seconds);
        driver.Wait(1);
    }

    /// <summary>Stops in the very frame in which it is true.</summary>
    protected static void WaitForFrame(Driver driver, Func<bool> condition, int seconds = 50)
    {
        DateTime limit = DateTime.UtcNow.AddSeconds(seconds);
        while (!condition() && DateTime.UtcNow < limit)
        {
            driver.Step();
            Thread.Sleep(1);
        }
        if (!condition())
            throw new DriverException($"It did not come within {seconds} seconds. There is: {driver.WhatIsThere()}. "
                + string.Join(" ", Errors));
    }

    private sealed class HastyClock : TimeProvider
    {
        public TimeSpan Ahead { get; set; }

        public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + Ahead;
    }
}
