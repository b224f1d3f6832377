using Platform;

namespace VelderSpace;

/// <summary>
/// A match as the engine keeps it: the events as they are made, the saved states with their keys, and the two roads to the host.
/// </summary>
public sealed class StatesScene : TestScene
{
    public StatesScene()
    {
        Step("play for ten seconds", driver => driver.Press("Play 10 s"));
        Step("open a saved state", driver =>
        {
            driver.Press("State 3");
            driver.Expect(driver.Read("Keys").Contains(" = "), "its keys are listed");
        });
        Step("send a goal, close the first panel, send another", driver =>
        {
            driver.Press("Send a goal");
            driver.Press("Close the first");
            driver.Press("Send a goal");
            driver.Expect(driver.Read("First panel") == "First panel: 1 goals"
                && driver.Read("Second panel") == "Second panel: 2 goals", "only the open one hears it");
        });
        Step("ask a slot that nobody filled", driver =>
        {
            driver.Press("Ask an empty slot");
            driver.Expect(driver.Read("Slot").StartsWith("Answer: 0"), "the default comes back with the fixed line");
        });
    }

    public override void Build(Scene scene) => scene.Add(new StatesPage());
}
