using Desktop;
using Platform;

/// <summary>Whole matches of people who don't know what they do. "./bench wild" plays many more of them.</summary>
public sealed class WildMatchTests : IDisposable
{
    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    [InlineData(6)]
    [InlineData(9)]
    public void Nobody_spoils_a_match(int seed)
    {
        var match = new WildMatch(seed);
        Driver driver = Showing.Open(match);
        foreach ((_, Action<Driver> step) in match.Steps)
            step(driver);
        Assert.True(match.Faults.Count == 0, $"{match.Player}: {string.Join("; ", match.Faults)}");
    }

    public void Dispose()
    {
        GameLoop.Reset();
        SynchronizationContext.SetSynchronizationContext(null);
    }
}
