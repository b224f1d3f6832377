/*
 * Checks that a countdown writes its text just when the words change and reports its end once per
 * showing. Show hands it a function that reads the field left, so tests move time by changing that
 * field and then step the loop.
 */
using Platform;
using Zavo;

public sealed class CountdownTests : Fresh
{
    private readonly List<string> written = [];
    private TimeSpan left;
    private int ends;

    /// <summary>
    /// Half a second passes without new words; six more seconds cross a unit in each case, such as
    /// 65.4 to 59.4 seconds.
    /// </summary>
    [Theory]
    [InlineData(12 * 86_400 + 5)]
    [InlineData(86_400 + 7_205)]
    [InlineData(7_265)]
    [InlineData(65.9)]
    public void Nothing_is_made_in_a_frame_that_changes_no_words(double seconds)
    {
        Show(seconds);
        // The first text is written here, outside the measurement.
        GameLoop.Step(0.01f);
        written.Clear();
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 50; i++)
        {
            left -= TimeSpan.FromMilliseconds(10);
            GameLoop.Step(0.01f);
        }
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        Assert.Empty(written);

        left -= TimeSpan.FromSeconds(6);
        GameLoop.Step(0.01f);
        Assert.Single(written);
    }

    [Fact]
    public void The_end_is_told_once_and_to_who_comes_back_later()
    {
        SceneObject shown = Show(0.5);
        GameLoop.Step(0.01f);
        Assert.Equal(0, ends);
        left = TimeSpan.FromSeconds(-1);
        GameLoop.Step(0.01f);
        GameLoop.Step(0.01f);
        Assert.Equal(1, ends);

        // Showing it again arms the end anew.
        shown.SetActive(false);
        shown.SetActive(true);
        GameLoop.Step(0.01f);
        Assert.Equal(2, ends);
    }

    private SceneObject Show(double seconds)
    {
        left = TimeSpan.FromSeconds(seconds);
        SceneObject shown = Scenes.Persistent.Add(new SceneObject("Clock"));
        shown.Add(new Countdown(() => left, written.Add, () => ends++));
        return shown;
    }
}
