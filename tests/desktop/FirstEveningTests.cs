using System.Diagnostics;
using Microsoft.Data.Sqlite;
using Newtonsoft.Json;

/// <summary>The program itself, as a new player meets it: in a window, from an empty folder, with real keys and clicks.</summary>
public sealed class FirstEveningTests : IDisposable
{
    private const int BeforeFirstMatch = 3;

    private readonly string data = Directory.CreateTempSubdirectory("brisvale-").FullName;
    private readonly Process screen;
    private readonly string display;
    private readonly Stopwatch match = new();
    private Process? game;

    public FirstEveningTests()
    {
        screen = Process.Start(new ProcessStartInfo("Xvfb", "-displayfd 1 -noreset -nolisten tcp -screen 0 640x360x24")
        {
            RedirectStandardOutput = true, RedirectStandardError = true,
        })!;
        display = ":" + screen.StandardOutput.ReadLine();
    }

    [Fact]
    [Trait("Category", "Slow")]
    public void A_club_is_founded_and_finds_the_reward_of_its_first_match_after_a_kill()
    {
        StartGame();
        Repeat(PressEnter, atMost: 2, until: static account => account?.GameStage.StateStep == 1);
        Repeat(NameTheClub, atMost: 2, until: static account => account?.Club.Name == "Harbour Town");
        Repeat(PlayOn, atMost: 12, until: static account => account?.LastFixtures.Count == 1);
        Act("keyup", "a", "keyup", "d");
        KillGame();
        Server.Account before = Stored()!;
        Assert.Equal("Harbour Town", before.Club.Name);
        Assert.Contains(before.Packs, static pack => pack.Key.Contains("#Match") && pack.Value == 1);

        StartGame();
        Repeat(PressEnter, atMost: 2,
            until: static account => account!.GameStage.State == (int)Zavo.GameStatePending.ReturningUser);
        Repeat(OpenThePack, atMost: 2, until: account => account!.Cards.Count > before.Cards.Count);
        Assert.Equal(before.Cash, Stored()!.Cash);
        Assert.Single(Stored()!.LastFixtures);
    }

    public void Dispose()
    {
        KillGame();
        screen.Kill();
        screen.WaitForExit();
        screen.Dispose();
        Directory.Delete(data, recursive: true);
    }

    private void StartGame()
    {
        string program = Path.Combine(AppContext.BaseDirectory, "brisvale.dll");
        var start = new ProcessStartInfo("dotnet", [program, "--data", data, "--size", "640x360"]);
        start.Environment["DISPLAY"] = display;
        game = Process.Start(start);
    }

    private void KillGame()
    {
        game?.Kill();
        game?.WaitForExit();
        game?.Dispose();
        game = null;
    }

    private void Repeat(Action act, int atMost, Func<Server.Account?, bool> until)
    {
        // A busy machine gives the game little processor time, and an idle one more than it needs to come on.
        var clock = Stopwatch.StartNew();
        TimeSpan most = TimeSpan.FromMinutes(atMost), latest = game!.TotalProcessorTime + most;
        while (!until(Stored()))
        {
            Assert.False(game.HasExited, "The game has ended.");
            game.Refresh();
            Assert.True(clock.Elapsed < most || game.TotalProcessorTime < latest,
                $"After {atMost} minutes of work the club is at {JsonConvert.SerializeObject(Stored()?.GameStage)}.");
            act();
            Thread.Sleep(TimeSpan.FromSeconds(1));
        }
    }

    /// <summary>The main button of every page.</summary>
    private void PressEnter() => Act("key", "Return");

    /// <summary>The page may come only after its step is written down, and letters before it are lost.</summary>
    private void NameTheClub()
    {
        Act("key", "ctrl+a");
        Act("type", "--delay", "50", "Harbour Town");
        PressEnter();
    }

    /// <summary>
    /// In the match he also skips what can be skipped, and passes, for every restart waits ten seconds for him. He runs to the
    /// left for a minute, then to the right, and so on. One of them leads to his own goal, and the opponents soon have the
    /// five goals that end a match.
    /// </summary>
    private void PlayOn()
    {
        PressEnter();
        if (Stored()?.GameStage.StateStep != BeforeFirstMatch)
            return;
        match.Start();
        (string way, string back) = match.Elapsed.Minutes % 2 == 0 ? ("a", "d") : ("d", "a");
        Act("keyup", back, "keydown", way, "key", "space", "key", "j");
    }

    /// <summary>
    /// It lies beside the play button, once news and gifts are put away. Where nothing is left to put away, the first Escape asks
    /// whether to quit, and the second stays.
    /// </summary>
    private void OpenThePack()
    {
        for (int i = 0; i < 2; i++)
        {
            Act("key", "Escape");
            Thread.Sleep(TimeSpan.FromSeconds(1));
        }
        Act("mousemove", "582", "220", "click", "1");
    }

    private void Act(params string[] words)
    {
        var start = new ProcessStartInfo("xdotool", words);
        start.Environment["DISPLAY"] = display;
        using Process hand = Process.Start(start)!;
        hand.WaitForExit();
        Assert.Equal(0, hand.ExitCode);
    }

    /// <summary>What the game server has written down; nothing before it knows the player.</summary>
    private Server.Account? Stored()
    {
        string file = Path.Combine(data, "brisvale.db");
        if (!File.Exists(file))
            return null;
        using var store = new SqliteConnection($"Data Source={file};Mode=ReadOnly;Pooling=False");
        store.Open();
        using SqliteCommand question = store.CreateCommand();
        question.CommandText = "SELECT account FROM accounts";
        try
        {
            return question.ExecuteScalar() is string account ? JsonConvert.DeserializeObject<Server.Account>(account) : null;
        }
        catch (SqliteException)
        {
            // It is still being laid out.
            return null;
        }
    }
}
