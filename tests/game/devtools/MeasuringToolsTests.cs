using ME;
using Platform;
using Zavo;

public class MeasuringToolsTests
{
    [Theory]
    [InlineData(1023, "1023B")]
    [InlineData(1024, "1024B")]
    [InlineData(1536, "2Kb")]
    [InlineData(2560, "2Kb")]
    [InlineData(1 << 20, "1024Kb")]
    [InlineData(3L << 30, "3072Mb")]
    [InlineData(long.MaxValue, "8388608Tb")]
    public void A_size_is_told_in_the_largest_unit_of_which_it_has_more_than_one(long bytes, string words) =>
        Assert.Equal(words, bytes.ToPrettySize());

    [Fact]
    public void Each_snapshot_is_measured_from_the_one_before()
    {
        var clock = new SetClock();
        var log = new TimeLogger("loading", start: true, clock);
        clock.Seconds = 0.12344;
        log.Snapshot("read");
        clock.Seconds = 0.3;
        Assert.Throws<ArgumentException>(() => log.Snapshot("read"));
        clock.Seconds = 0.50006;
        log.Snapshot("build");
        Assert.Equal("{\"read\":0.1234,\"build\":0.3767}", log.ToString());
    }

    [Fact]
    public void A_panel_of_memory_options_that_is_opened_again_still_switches_them()
    {
        try
        {
            StatisticsOf(new MemoryOptionsPanel()).Value = true;
            Assert.True(MemoryOptions.GetMemoryOptionEnabled(MemoryOption.Type.DISABLE_STATS));
            Toggle again = StatisticsOf(new MemoryOptionsPanel());
            Assert.True(again.Value);
            again.Value = false;
            Assert.False(MemoryOptions.GetMemoryOptionEnabled(MemoryOption.Type.DISABLE_STATS));
        }
        finally
        {
            MemoryOptions.memoryOptions.Clear();
        }

        static Toggle StatisticsOf(MemoryOptionsPanel panel) => (Toggle)panel.FindAnywhere("DISABLE_STATS")!;
    }

    [Fact]
    public void A_disabled_drawer_folds_and_opens_again_as_it_was()
    {
        Widget section = PropertyDrawer.Build("Ball", new Text("round"));
        PropertyDrawer drawer = section.Get<PropertyDrawer>()!;
        drawer.SetupDrawer();
        drawer.Disable();
        Assert.False(drawer.ContentsBox.ActiveSelf);
        drawer.Enable();
        Assert.True(drawer.ContentsBox.ActiveSelf);
        Assert.True(section.Interactable);
    }

    private sealed class SetClock : TimeProvider
    {
        public double Seconds;

        public override long TimestampFrequency => 1_000_000;

        public override long GetTimestamp() => (long)Math.Round(Seconds * TimestampFrequency);
    }
}
