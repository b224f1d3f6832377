using Desktop;
using Platform;

public sealed class ShowcaseTests : IDisposable
{
    public static TheoryData<string> Names => [.. Showcases.All.Select(static showcase => showcase.Name)];

    /// <summary>With BRISVALE_PICTURES set to a folder, each step also leaves a picture there.</summary>
    [Theory]
    [MemberData(nameof(Names))]
    public void EveryStepWorksWithoutAWindow(string name)
    {
        Showcase showcase = Showcases.Find(name)!;
        Driver driver = Showing.Open(showcase);
        SavePicture(driver, name, 0);
        for (int i = 0; i < showcase.Steps.Count; i++)
        {
            showcase.Steps[i].Action(driver);
            SavePicture(driver, name, i + 1);
        }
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

    private static void SavePicture(Driver driver, string name, int step)
    {
        if (Environment.GetEnvironmentVariable("BRISVALE_PICTURES") is { Length: > 0 } folder)
            driver.Picture(Path.Combine(folder, $"{name}-{step}.png"));
    }
}
