using Desktop;
using Platform;

public sealed class ShowcaseTests : IDisposable
{
    public static TheoryData<string> Names => [.. Showcases.All.Select(static showcase => showcase.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void EveryStepWorksWithoutAWindow(string name)
    {
        Showcase showcase = Showcases.Find(name)!;
        Driver driver = Showing.Open(showcase);
        foreach ((_, Action<Driver> step) in showcase.Steps)
            step(driver);
    }

    [Theory]
    [InlineData(Key.Escape)]
    [InlineData(Key.Enter)]
    public void APageIsLeftByKeys(Key key)
    {
        Showcase start = new StartShowcase();
        Driver driver = Showing.Open(start);
        foreach ((_, Action<Driver> step) in start.Steps)
            step(driver);
        driver.Find("CloseButton").Focus();
        Assert.False(Application.IsQuitting);
        driver.Press(key);
        Assert.True(Application.IsQuitting);
    }

    /// <summary>What is awaited after a test is no matter of the frames any more.</summary>
    public void Dispose() => SynchronizationContext.SetSynchronizationContext(null);
}
