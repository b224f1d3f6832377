using Platform;

namespace Zavo;

/// <summary>The title page; "Play" says that it was pressed.</summary>
public sealed class TitleShowcase : Showcase
{
    public TitleShowcase()
    {
        Step("press \"Play\" with the keyboard", static driver =>
        {
            driver.Press(Key.Down);
            driver.Press(Key.Enter);
            driver.Expect(driver.Sees("Kick-off"), "the match would begin");
        });
    }

    public override void Build(Scene scene) => scene.Add(new TitlePage(() => scene.Add(new Platform.Toast("Kick-off"))));
}
