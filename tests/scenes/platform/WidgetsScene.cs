/*
 * Plays through one page of widgets as a user would, step by step. The constructor hands each step
 * over as a name and a callback, and Build puts the page on the scene. In a step the driver finds
 * widgets by their label, acts on them and then checks what they show. The steps share one page,
 * so a later one can lean on what an earlier one left behind.
 */
using System.Numerics;

namespace Platform;

/// <summary>Every widget in every state, on one page.</summary>
public sealed class WidgetsScene : TestScene
{
    public WidgetsScene()
    {
        Step("press \"Count\" three times", driver =>
        {
            for (int i = 0; i < 3; i++)
                driver.Press("Count");
            driver.Expect(driver.Read("Counted") == "3", "the count is 3");
        });
        Step("press the button that is not available", driver =>
        {
            driver.Press("Not available");
            // The 3 is left over from the step before, so this step can't run first or alone.
            driver.Expect(driver.Read("Counted") == "3", "nothing was counted");
        });
        Step("switch the sound off", driver =>
        {
            driver.Press("Sound");
            // One press turns the sound off only if the page starts with it on.
            driver.Expect(!driver.Find<Toggle>("Sound").Value, "the sound is off");
        });
        Step("drag the volume to the right end", driver =>
        {
            driver.Drag("Volume", new Vector2(900, 0));
            driver.Expect(driver.Find<Slider>("Volume").Value == 100, "the volume is 100");
        });
        Step("choose a formation from the list", driver =>
        {
            driver.Press("Formation");
            driver.Press("3-5-2");
            driver.Expect(driver.Read("Formation") == "3-5-2", "the field shows 3-5-2");
            driver.Expect(!driver.Find<DropDown>("Formation").IsOpen, "the list is closed");
        });
        Step("write a club's name, and write over the half of it", driver =>
        {
            driver.Press("Club name");
            driver.Type("Harrow Town");
            // This takes away "Town" but leaves the space before it, so "Harrow " and "Vale" make
            // "Harrow Vale".
            driver.Press(Key.LeftControl, Key.Backspace);
            driver.Type("Vale");
            driver.Expect(driver.Find<TextField>("Club name").Value == "Harrow Vale", "the name is Harrow Vale");
        });
        Step("turn to the next offer", driver =>
        {
            driver.Drag("Offers", new Vector2(-300, 0));
            driver.Wait(0.5);
            // Current counts from 0, so 1 is the second offer.
            driver.Expect(driver.Find<Carousel>("Offers").Current == 1, "the second offer is in the middle");
        });
        Step("scroll the squad down to its last player", driver =>
        {
            driver.Scroll("Squad", -20);
            // The position runs up to 1 at the end.
            driver.Expect(driver.Find<ScrollView>("Squad").NormalisedPosition == 1, "the list is at its end");
        });
        Step("open a question with the keyboard and leave it with Escape", driver =>
        {
            driver.Find("Ask").Focus();
            driver.Press(Key.Enter);
            driver.Wait(0.3);
            driver.Expect(driver.Sees("Sell Moretti?"), "the question is there");
            driver.Press(Key.Escape);
            driver.Wait(0.3);
            driver.Expect(!driver.Sees("Sell Moretti?"), "the question is gone");
        });
    }

    public override void Build(Scene scene) => scene.Add(new WidgetsPage());
}
