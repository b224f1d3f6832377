using Zavo;

namespace Desktop;

/// <summary>A player who comes back finds what the server has kept, by the server's clock.</summary>
public sealed class ReturnShowcase : ClubShowcase
{
    public ReturnShowcase()
    {
        Step("come back richer", driver =>
        {
            ComeBack(driver, account => account.Cash = 123_456);
            driver.Expect(driver.Sees("123,456") && driver.Sees("Harbour Town"), "money and name have come from the server");
        });
        Step("come back when it is a day later for the server alone", driver =>
        {
            LetTimePass(TimeSpan.FromDays(1));
            ComeBack(driver);
            driver.Expect(CustomerDataController.Instance.ServerTime > DateTime.UtcNow.AddHours(23), "the server's time counts");
        });
    }
}
