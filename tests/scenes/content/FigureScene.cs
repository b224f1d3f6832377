/*
 * Lines up five differently built and dressed people and looks at them through one camera. Build
 * creates them once; each later step calls the local Show, which samples a clip into the
 * skeletons, turns the bodies and places the camera afresh. Because Show sets pose, place, angle
 * and view together, a step does not depend on the one before it.
 */
using System.Numerics;
using Assets.Character;
using Platform;

namespace Content;

/// <summary>People close by, standing and running, from all sides.</summary>
public sealed class FigureScene : TestScene
{
    private static readonly (PersonLook Person, KitLook Kit)[] people =
    [
        (new(), Kit("Lindqvist", 7, KitPattern.Plain, "#C8102E", "#F4F6FA")),
        (new()
        {
            SkinColour = 3, HairColour = 1, HairStyle = HairStyle.Cropped, Beard = BeardStyle.Full, HeightMetres = 1.9f, Face = 1
        },
            Kit("Okafor", 23, KitPattern.Stripes, "#1D4ED8", "#F4F6FA")),
        (new() { SkinColour = 6, HairColour = 3, HairStyle = HairStyle.Long, HeightMetres = 1.74f, Face = 2 },
            Kit("Van der Meulen", 10, KitPattern.Sash, "#F4F6FA", "#14213D")),
        (new() { SkinColour = 2, HairColour = 1, HairStyle = HairStyle.Afro, Beard = BeardStyle.Goatee, Face = 3 },
            Kit("Duarte", 9, KitPattern.Hoops, "#F2C230", "#17191F")),
        (new() { SkinColour = 4, HairColour = 5, HairStyle = HairStyle.Short, Beard = BeardStyle.Stubble, Face = 4 },
            Kit("Marin", 1, KitPattern.Sleeves, "#5B2A9D", "#75B7E6") with { HasGloves = true }),
    ];

    public override void Build(Scene scene)
    {
        scene.Add(Pitch.Make());
        scene.Add(new SceneObject("Light")).Add(new Daylight { ShadowReach = 8 });
        SceneObject[] figures = [.. people.Select(one => scene.Add(Figure.Make(one.Person, one.Kit, isNear: true)))];
        SceneObject eye = scene.Add(new SceneObject("Camera"));
        eye.Add(new Camera { FieldOfViewDegrees = 28, Near = 0.1f });
        Show(Movements.Idle, degrees: 180);

        Step("they stand", static driver => driver.Wait(0.2f));
        Step("they show their backs", _ => Show(Movements.Idle, degrees: 15));
        Step("they sprint", _ => Show(Movements.Sprint, degrees: 125));
        Step("they cheer", _ => Show(Movements.Cheer, degrees: 165));
        // The middle at x = -1.25 falls between the first two figures, at -1.64 and -0.82.
        Step("two of them from close by", _ => Show(Movements.Jog, degrees: 160, new Vector3(-1.25f, 1.35f, 0), distance: 2.3f));
        Step("from a middle distance", _ => Show(Movements.Jog, degrees: 140, distance: 17));
        Step("from the stands", _ => Show(Movements.Jog, degrees: 140, distance: 36));

        // Without a middle the camera aims at the centre of the line, 1.02 above the ground.
        void Show(Clip clip, float degrees, Vector3? middle = null, float distance = 4.8f)
        {
            foreach ((int i, SceneObject figure) in figures.Index())
            {
                Skeleton skeleton = figure.GetInChildren<Skeleton>()!;
                // Each figure takes its own moment of the clip, from 1/6 to 5/6 of its length, so
                // one picture shows five phases and neither the very start nor the very end.
                clip.Sample(clip.Length * (i + 1) / 6, skeleton.Pose);
                // Sample writes straight into the pose, so the skeleton has to be told that it
                // changed.
                skeleton.MarkPosed();
                figure.LocalPosition = new Vector3((i - 2) * 0.82f, 0, 0);
                figure.Children[0].LocalEulerDegrees = new Vector3(0, degrees, 0);
            }
            Vector3 target = middle ?? new Vector3(0, 1.02f, 0);
            // The camera's height above the target grows with the square of the distance: about
            // 0.2 at 4.8, 2.6 at 17 and 11.7 at 36, the last being a view down from the stands.
            eye.LocalPosition = target + new Vector3(0, distance * distance * 0.009f, -distance);
            eye.LookAt(target, Vector3.UnitY);
        }
    }

    /// <summary>
    /// Two colours dress the whole kit: the first goes to shirt and socks, the second to second
    /// shirt, shorts and trim.
    /// </summary>
    private static KitLook Kit(string name, int number, KitPattern pattern, string shirt, string second) => new()
    {
        Name = name, Number = number, Pattern = pattern, Shirt = Colour.Hex(shirt), Socks = Colour.Hex(shirt),
        SecondShirt = Colour.Hex(second), Shorts = Colour.Hex(second), Trim = Colour.Hex(second),
    };
}
