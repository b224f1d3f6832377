/*
 * Puts one object of known size into the scene and checks that the memory viewer ranks it first,
 * by picture and by type, and that comparing two snapshots sets a new object apart from an old
 * one. Build keeps the scene in a field so that a step can add the new object between the
 * snapshots.
 */
using Platform;

namespace Zavo;

/// <summary>The loaded objects by size, and what came since a snapshot.</summary>
public sealed class MemoryScene : TestScene
{
    private Scene scene = null!;

    public MemoryScene()
    {
        Step("list the pictures", driver =>
        {
            driver.Press("Texture");
            driver.Press("Refresh");
            // The list isn't there at once after the press, so the step waits before reading it.
            driver.Wait(0.7);
            driver.Expect(driver.Read("display").Contains("LARGEST Texture IS Wall_BaseMap|"), "the wall's is the largest");
        });
        Step("take a snapshot, and another with a new ball", driver =>
        {
            driver.Press("Take snapshot");
            scene.Add(new SceneObject("New ball"));
            driver.Press("Take snapshot");
            driver.Press("Comparison");
            driver.Wait(0.7);
            LineList list = driver.Find<LineList>("comparisonDisplay");
            // Lines begin with their colour as red, green, blue and opacity, so 000000FF is solid
            // black. Single fails if the object is missing or listed twice.
            driver.Expect(list.Lines.Single(static line => line.Contains(":New ball|")).StartsWith("<color=#000000FF>"),
                "the new ball is black");
            driver.Expect(list.Lines.Single(static line => line.Contains(":Wall|")).StartsWith("<color=#00FFFFFF>"),
                "the wall is not");
        });
        Step("add up by type", driver =>
        {
            driver.Press("Objects");
            driver.Press("Sizes by type");
            driver.Wait(0.7);
            driver.Expect(driver.Find<LineList>("allObjectsDisplay").Lines[0].StartsWith("Platform.Material SIZE:4Mb"),
                "materials take the most");
        });
    }

    public override void Build(Scene scene)
    {
        this.scene = scene;
        IngameMemoryViewer.IsWanted = true;
        // The picture has 1024 × 1024 pixels of 4 bytes, which is 4,194,304 bytes: the 4Mb that
        // the last step expects beside the material type.
        var wall = new Material("Plain", "Wall").Set("_BaseMap", new PixelPicture(1024, 1024, new byte[1024 * 1024 * 4]));
        scene.Add(new SceneObject("Wall")).Add(new MeshModel(new Mesh("Wall mesh"), wall));
        scene.Add(new SceneObject("Profiler")).Add<MemoryProfiler>();
        scene.Add(new Widget { Content = [new Ground(), new MemoryProfilerUI().Layout(), new IngameMemoryViewer().Layout()] });
    }
}
