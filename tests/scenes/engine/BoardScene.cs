/*
 * Checks the page with the engine's pitch from outside: each step presses buttons or drags, then
 * reads the EngineBoard named "Pitch". The first step compares its dots, the other two the mean x
 * of its marks, which Middle works out.
 */
using System.Numerics;
using ME;
using Platform;

namespace Content;

/// <summary>The engine's pitch with its named places, its corner set-ups, and both sides shifting with the ball.</summary>
public sealed class BoardScene : TestScene
{
    public BoardScene()
    {
        Step("scatter 1,000 points twice with one seed", driver =>
        {
            driver.Press("Scatter");
            // Keeps the list itself, not a copy, so the comparison below relies on the second
            // press assigning a new list.
            List<v3d> first = driver.Find<EngineBoard>("Pitch").Dots;
            driver.Press("Scatter");
            driver.Expect(first.Count == 1000 && first.SequenceEqual(driver.Find<EngineBoard>("Pitch").Dots),
                "the same seed gives the same picture");
        });
        Step("take a corner at the other end", driver =>
        {
            driver.Press("Corner");
            float first = Middle(driver);
            driver.Press("Other end");
            // The product is negative only when the two means lie on opposite sides of the centre,
            // as 30 and -30 do.
            driver.Expect(first * Middle(driver) < 0, "both sides stand in front of the other goal");
        });
        Step("drag the ball across the pitch", driver =>
        {
            driver.Press("Shape");
            float before = Middle(driver);
            driver.Drag("Pitch", new Vector2(400, 0));
            driver.Expect(Middle(driver) > before + 3, "both sides follow to the right");
        });
    }

    public override void Build(Scene scene) => scene.Add(new BoardPage());

    private static float Middle(Driver driver) => driver.Find<EngineBoard>("Pitch").Marks.Average(mark => mark.Place.vx);
}
