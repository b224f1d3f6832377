/*
 * Tests small helpers of the game core: the shared asset holder, the error log file, the logging
 * switch, stored settings, reward parsing, the choice of graphics quality and command-line flags.
 * Tests of loading start a request on an AddressableTypeHolder and then call Step, so the work
 * advances only as far as the test lets it. The logging and settings tests go through static
 * state, which is why the settings are opened anew in the constructor and the log listener is
 * taken off again.
 */
using Newtonsoft.Json;
using Platform;

namespace Zavo.Tests;

public sealed class UtilityTests : Fresh
{
    /// <summary>
    /// xUnit builds a new instance for each test case, theory rows included, so this runs ahead of
    /// each of them.
    /// </summary>
    public UtilityTests() => Settings.Open(null);

    [Fact]
    public void A_picture_is_loaded_once_and_kept_until_its_last_user_is_gone()
    {
        int made = 0;
        Resources.Register<Picture>("shared", () =>
        {
            made++;
            return new PixelPicture(1, 1, new byte[4]);
        });
        var holder = new AddressableTypeHolder<Picture>();
        // The three requests are made before the first Step, so they overlap while nothing is
        // loaded yet. The factory must still run just once, while the user count reaches 3.
        Task all = Task.WhenAll(Enumerable.Range(0, 3).Select(_ => holder.OperationHandleCheck("shared")));
        Step(5);
        Assert.True(all.IsCompletedSuccessfully);
        Assert.Equal((1, 3), (made, holder.LoadedAssetCount["shared"]));

        // Each round gives back one user. The handle must still be there before the release that
        // takes the count from 1 to 0, and be gone after the Step that follows it.
        for (int users = 3; users > 0; users--)
        {
            Assert.True(holder.AsyncOperationHandlesDict.ContainsKey("shared"));
            holder.OnAssetDestroyed("shared");
            Step();
        }
        Assert.Empty(holder.AsyncOperationHandlesDict);
    }

    [Fact]
    public void A_failed_load_is_tried_again()
    {
        // Both loads use the same holder, so a failure remembered under "late" would also spoil
        // the second one.
        var holder = new AddressableTypeHolder<Picture>();
        Assert.Null(Load(holder, "late"));

        Resources.Register<Picture>("late", static () => new PixelPicture(1, 1, new byte[4]));
        Assert.NotNull(Load(holder, "late"));
    }

    [Fact]
    public void The_last_lines_before_an_error_are_kept_in_a_file()
    {
        Application.DataFolder = Directory.CreateTempSubdirectory("brisvale-log-").FullName;
        Scenes.Persistent.Add(new SceneObject("Errors")).Add<RuntimeErrorHandler>();
        for (int i = 0; i < 150; i++)
            Log.Info($"line {i}");
        Log.Warning("not kept");
        Log.Error("it broke");

        string[] lines = File.ReadAllLines(RuntimeErrorHandler.OutputLogFilePath);
        Assert.Equal(100, lines.Length);
        Assert.Equal(("Log - line 51", "Error - it broke"), (lines[0], lines[^1]));

        // With the file deleted, a second write would show as a new file. The repeated error must
        // not bring one.
        File.Delete(RuntimeErrorHandler.OutputLogFilePath);
        Log.Error("it broke");
        Assert.False(File.Exists(RuntimeErrorHandler.OutputLogFilePath), "the same error again is no news");
        Directory.Delete(Application.DataFolder, recursive: true);
    }

    [Theory]
    [InlineData(0, new[] { "error" })]
    [InlineData(1, new[] { "plain", "error" })]
    public void Plain_lines_follow_the_stored_switch_and_errors_always_show(int enableLogging, string[] expected)
    {
        List<string> written = [];
        // Stored before SplashController is added, so the controller finds the value already
        // there.
        Settings.Set("enableLogging", enableLogging);
        Scenes.Persistent.Add(new SceneObject("Splash")).Add(new SplashController(new LoadingPicture("Text")));

        Log.Written += Note;
        Debug.Log("plain");
        Debug.LogError("error");
        // Log.Written is static and would go on calling Note after this test, so the listener is
        // removed before the assertion can throw.
        Log.Written -= Note;

        Assert.Equal(expected, written);

        void Note(string text, string stackTrace, LogLevel level) => written.Add(text);
    }

    [Fact]
    public void A_record_among_the_settings_comes_back_whole()
    {
        SettingsStoreSerializer.Save("adverts", new Dictionary<string, int> { ["Süd"] = 3 });
        Assert.Equal(3, SettingsStoreSerializer.Load<Dictionary<string, int>>("adverts")!["Süd"]);
        Assert.Null(SettingsStoreSerializer.Load<List<int>>("never saved"));
    }

    /// <summary>
    /// An unknown itemID, an array and a bare number all give null instead of an exception; the ?.
    /// then turns that null into the expected null type.
    /// </summary>
    [Theory]
    [InlineData("""{"itemID": 0}""", typeof(FreeCurrencyReward))]
    [InlineData("""{"itemID": 12345}""", null)]
    [InlineData("[1, 2]", null)]
    [InlineData("7", null)]
    public void A_reward_is_of_the_kind_that_it_names(string json, Type? kind) =>
        Assert.Equal(kind, JsonConvert.DeserializeObject<RewardItem>(json, new RewardsConverter())?.GetType());

    /// <summary>
    /// A known graphics name outweighs the numbers: the 680 gets Low in spite of 9000 for both
    /// memories. With an empty name the numbers decide: memory of 5999 instead of 8000 lowers High
    /// to Medium, and 2 processors instead of 8 give Low.
    /// </summary>
    [Theory]
    [InlineData("Snapdragon 888", 2000, 8000, 8, GraphicsQualitySettings.GraphicsQualitySetting.High)]
    [InlineData("Snapdragon 778G", 2000, 8000, 8, GraphicsQualitySettings.GraphicsQualitySetting.Medium)]
    [InlineData("Snapdragon 680", 9000, 9000, 8, GraphicsQualitySettings.GraphicsQualitySetting.Low)]
    [InlineData("", 2048, 8000, 8, GraphicsQualitySettings.GraphicsQualitySetting.High)]
    [InlineData("", 2048, 5999, 8, GraphicsQualitySettings.GraphicsQualitySetting.Medium)]
    [InlineData("", 2048, 8000, 2, GraphicsQualitySettings.GraphicsQualitySetting.Low)]
    public void The_first_quality_fits_the_machine(
        string graphics, int graphicsMemory, int memory, int processors,
        GraphicsQualitySettings.GraphicsQualitySetting quality) =>
        Assert.Equal(quality, GraphicsQualitySettings.ChooseFor(new Machine(graphics, graphicsMemory, memory, processors)));

    /// <summary>
    /// The value runs from the first equals sign to the end, so "--uid=a=b" gives "a=b". Without
    /// the dashes an argument is ignored, and a flag with a value does not count as standing alone.
    /// </summary>
    [Theory]
    [InlineData(new[] { "--uid", "--uid=a=b" }, true, "a=b")]
    [InlineData(new[] { "uid=a", "--uid" }, true, null)]
    [InlineData(new[] { "--uid=a" }, false, "a")]
    public void A_flag_stands_alone_or_has_a_value(string[] arguments, bool standsAlone, string? value) =>
        Assert.Equal((standsAlone, value),
            (ArgumentHelpers.HasArgFlag("uid", arguments), ArgumentHelpers.GetArgFlagValue("uid", arguments)));

    /// <summary>
    /// Reading the task's Result blocks while it is unfinished, and the steps are taken on this
    /// same thread, so the load has to be done within the three steps.
    /// </summary>
    private static Picture? Load(AddressableTypeHolder<Picture> holder, string key)
    {
        Task<AssetLoad<Picture>> loading = holder.OperationHandleCheck(key);
        Step(3);
        return loading.Result.Result;
    }
}
