using Desktop;
using Platform;

public sealed class SceneTests : IDisposable
{
    private readonly SortedSet<string> faults = [];

    public SceneTests() => Log.Written += NoteFault;

    /// <summary>Those with the most words; a language more for every scene would take too long.</summary>
    private static readonly string[] wordy =
    [
        "dialogs", "drills", "exchange", "facilities", "friends", "league", "lessons", "menus", "newcomer", "objectives", "panels",
        "pass", "privacy", "questions", "rewards", "shop", "spotlight", "squad", "statistics", "tactics", "tutorials",
    ];

    /// <summary>One with spaces before its marks, one without any, and one that turns its sentences round.</summary>
    private static readonly string[] others = ["fr_FR", "th_TH", "tr_TR"];

    /// <summary>German has the longer words, so it gets the smaller window.</summary>
    public static IEnumerable<object[]> Showings =>
    [
        .. TestScenes.All.SelectMany(
            static scene => (object[][])[[scene.Name, "en_EN", 1920, 1080], [scene.Name, "de_DE", 1280, 720]]),
        .. wordy.SelectMany(static name => others.Select(language => (object[])[name, language, 1280, 720])),
    ];

    [Theory]
    [MemberData(nameof(Showings))]
    public void Every_step_works_and_leaves_a_clean_picture(string name, string language, int width, int height)
    {
        TestScene scene = TestScenes.Find(name)!;
        Driver driver = Showing.Open(scene, width, height, language);
        Look();
        foreach ((_, Action<Driver> step) in scene.Steps)
        {
            step(driver);
            driver.Step();
            Look();
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));

        void Look()
        {
            faults.UnionWith(Blemishes.OnScreen());
            if (wordy.Contains(name))
                faults.UnionWith(KeyWays.Faults());
        }
    }

    [Theory]
    [InlineData(Key.Escape)]
    [InlineData(Key.Enter)]
    public void A_page_is_left_by_keys(Key key)
    {
        TestScene start = new StartScene();
        Driver driver = Showing.Open(start);
        foreach ((_, Action<Driver> step) in start.Steps)
            step(driver);
        driver.Find("CloseButton").Focus();
        // The page has come by itself, so no key counts until it can have been seen.
        driver.Wait(0.5);
        Assert.False(Application.IsQuitting);
        driver.Press(key);
        Assert.True(Application.IsQuitting);
    }

    public void Dispose()
    {
        Log.Written -= NoteFault;
        // What is awaited after a test is no matter of the frames any more.
        SynchronizationContext.SetSynchronizationContext(null);
    }

    /// <summary>The game goes on after an exception and without what it asked for, so no step would notice it.</summary>
    private void NoteFault(string text, string stackTrace, LogLevel level)
    {
        if (level == LogLevel.Exception || text.StartsWith("There is no resource") || text.StartsWith("There is no scene"))
            faults.Add($"{text}\n{stackTrace}");
    }
}
