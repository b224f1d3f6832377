using System.Numerics;
using Assets.Character;
using Platform;

namespace Content;

/// <summary>People close by, from all sides.</summary>
public sealed class FigureScene : TestScene
{
    public override void Build(Scene scene)
    {
        scene.Add(Pitch.Make());
        PersonLook[] people =
        [
            new() { Skin = Colour.Hex("#E0A989"), Hair = Colour.Hex("#5A3A22") },
            new()
            {
                Skin = Colour.Hex("#6B4330"), Hair = Colour.Hex("#14100E"),
                HairStyle = HairStyle.Cropped, Beard = BeardStyle.Full, HeightMetres = 1.9f, Face = 1
            },
            new()
            {
                Skin = Colour.Hex("#F0C8AC"), Hair = Colour.Hex("#D9A648"),
                HairStyle = HairStyle.Long, Face = 2, HeightMetres = 1.74f
            },
            new()
            {
                Skin = Colour.Hex("#8D5A3E"), Hair = Colour.Hex("#1C1512"),
                HairStyle = HairStyle.Afro, Beard = BeardStyle.Goatee, Face = 3
            },
            new()
            {
                Skin = Colour.Hex("#D9A07E"), Hair = Colour.Hex("#9A4A22"),
                HairStyle = HairStyle.Short, Beard = BeardStyle.Stubble, Face = 4, HeightMetres = 1.85f
            },
        ];
        for (int i = 0; i < people.Length; i++)
        {
            var kit = new KitLook { Name = "Okafor", Number = 7 + i, Pattern = (KitPattern)i };
            SceneObject figure = scene.Add(Figure.Make(people[i], kit, isNear: true));
            var skeleton = figure.GetInChildren<Skeleton>()!;
            Movements.Idle.Sample(i * 0.7f, skeleton.Pose);
            skeleton.MarkPosed();
            figure.LocalPosition = new Vector3((i - 2) * 0.85f, 0, 0);
            figure.Children[0].LocalEulerDegrees = new Vector3(0, i % 2 == 0 ? 180 : 0, 0);
        }
        var eye = scene.Add(new SceneObject("Camera") { LocalPosition = new Vector3(0.2f, 1.35f, -4.6f) });
        eye.LookAt(new Vector3(0, 0.92f, 0), Vector3.UnitY);
        eye.Add(new Camera { FieldOfViewDegrees = 32, Near = 0.1f });
        scene.Add(new SceneObject("Light")).Add(new Daylight { ShadowReach = 5 });
    }
}
