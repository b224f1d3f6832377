using Platform;

public class ShowcaseTests
{
    [Fact]
    public void WidgetsCanBeUsed()
    {
        var showcase = new WidgetsShowcase();
        Driver driver = Showing.Open(showcase);
        string? folder = Environment.GetEnvironmentVariable("BRISVALE_PICTURES");
        if (folder != null)
            driver.Picture(Path.Combine(folder, "widgets-0.png"));
        for (int i = 0; i < showcase.Steps.Count; i++)
        {
            showcase.Steps[i].Action(driver);
            if (folder != null)
                driver.Picture(Path.Combine(folder, $"widgets-{i + 1}.png"));
        }
    }
}
