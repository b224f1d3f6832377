/*
 * Shows one picture of the ground and replaces it at each step with one made for the next level.
 */
using Platform;

namespace Content;

/// <summary>The club's ground at each of its levels.</summary>
public sealed class GroundsScene : TestScene
{
    private Image ground = null!;

    public GroundsScene()
    {
        // Range takes a start and a count, so this gives levels 2 to 10; Build shows level 1.
        foreach (int level in Enumerable.Range(2, 9))
            Step($"build level {level}", _ => Show(level));
    }

    public override void Build(Scene scene)
    {
        scene.Add(new Ground { Content = [new Image().As(out ground)] });
        Show(1);
    }

    private void Show(int level) =>
        ground.Picture = GroundPicture.Make(level, isBuilding: level % 3 == 0, Colour.Hex("#B3202C"), Colour.White);
}
