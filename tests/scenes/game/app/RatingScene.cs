using Platform;
using Zavo;

namespace Desktop;

/// <summary>The question for stars.</summary>
public sealed class RatingScene : TestScene
{
    public RatingScene()
    {
        Step("give five stars, then three", static driver =>
        {
            driver.Expect(!driver.Sees("RateAppButton"), "there is nothing to give yet");
            driver.Press("StarWhite5");
            driver.Press("StarWhite3");
            driver.Expect(driver.Sees("StarGold3") && !driver.Sees("StarGold4") && driver.Sees("RateAppButton"), "three are lit");
            driver.Expect(Settings.GetInt("App-Rating") == 2 && RateAppManager.currentRating == 3, "they are remembered");
        });
        Step("ask to be left alone", static driver =>
        {
            driver.Press("DontAskButton");
            driver.Wait(0.5);
            driver.Expect(!driver.Sees("RateAppManager") && Settings.GetInt(Constants.RATE_DONT_SHOW_STATUS_KEY) == 1,
                "the question is gone for good");
        });
    }

    public override void Build(Scene scene)
    {
        GameStart.RegisterContent();
        scene.Add(new Ground());
        scene.Add(new RateAppManager());
    }
}
