using System.Numerics;
using Platform;

namespace Content;

public sealed class PitchShowcase : Showcase
{
    public override void Build(Scene scene)
    {
        scene.Add(Stadium.Make(10_000, [Colour.Hex("#B3202C"), Colour.White], [Colour.Hex("#1F5FBF"), Colour.Hex("#FFC857")]));
        var eye = scene.Add(new SceneObject("Camera") { LocalPosition = new Vector3(0, 16, -52) });
        eye.LookAt(new Vector3(0, 0, -4), Vector3.UnitY);
        eye.Add(new Camera { FieldOfViewDegrees = 38 });
    }
}
