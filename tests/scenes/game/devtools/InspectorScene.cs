/*
 * Shows a two-level tree in the inspector and edits a lamp's values through its text fields, then
 * reads the lamp itself to see what arrived. The steps build on each other: the lamp must be
 * chosen before its fields can be found.
 */
using System.Numerics;
using Platform;

namespace Zavo;

/// <summary>The developers' view of objects and values, on a small tree made for it.</summary>
public sealed class InspectorScene : TestScene
{
    private readonly Lamp lamp = new();

    public InspectorScene()
    {
        Step("choose the lamp in the tree", driver =>
        {
            driver.Press("Lamps");
            driver.Press("Lamp");
            driver.Expect(driver.Read("Chosen") == "Lamp", "its values are listed");
        });
        Step("write another brightness, and one that is none", driver =>
        {
            Write(driver, "Brightness", "0.75");
            driver.Expect(lamp.Brightness == 0.75f, "the lamp has the new brightness");
            // Text that can't be read as a number must leave the value alone, so 0.75 from the
            // write before is still there.
            Write(driver, "Brightness", "very");
            driver.Expect(lamp.Brightness == 0.75f, "the lamp keeps its brightness");
        });
        Step("give it a place to shine on, and move that", driver =>
        {
            driver.Press("Add");
            driver.Press("0");
            Write(driver, "Place", "1 2 3");
            // Spot is a struct, so changing a copy of it wouldn't be enough: the new place must
            // reach the list's own element. Single also checks that Add made just one.
            driver.Expect(lamp.Spots.Single().Place == new Vector3(1, 2, 3), "the lamp shines there");
        });
    }

    public override void Build(Scene scene)
    {
        scene.Add(new SceneObject("Lamps")).AddChild(new SceneObject("Lamp")).Add(lamp);
        scene.Add(new Widget { Content = [new Ground(), new Inspector()] });
    }

    private static void Write(Driver driver, string name, string text)
    {
        var field = driver.Find<TextField>(name);
        driver.Press(field);
        // Selecting the old text first lets the typed text replace it, and Enter hands it over.
        field.SelectAll();
        driver.Type(text);
        driver.Press(Key.Enter);
    }

    private sealed class Lamp : Component
    {
        public float Brightness = 0.5f;
        public Colour Colour { get; set; } = Look.Accent;
        public List<Spot> Spots = [];
    }

    private struct Spot
    {
        public Vector3 Place { get; set; }
        public bool IsRound { get; set; }
    }
}
