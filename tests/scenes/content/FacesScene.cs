using System.Numerics;
using Assets.Character;
using Platform;

namespace Content;

/// <summary>Every way of wearing hair and beard, from in front and from behind.</summary>
public sealed class FacesScene : TestScene
{
    private static readonly string[] skins = ["#E0A989", "#6B4330", "#F0C8AC", "#8D5A3E", "#C98F6B"];
    private static readonly string[] hairs = ["#5A3A22", "#14100E", "#D9A648", "#1C1512", "#9A4A22"];

    public override void Build(Scene scene)
    {
        HairStyle[] styles = Enum.GetValues<HairStyle>();
        for (int i = 0; i < styles.Length; i++)
        {
            var person = new PersonLook
            {
                Skin = Colour.Hex(skins[i % 5]), Hair = Colour.Hex(hairs[i % 5]), HairStyle = styles[i],
                Beard = (BeardStyle)(i % 6 + 1), Face = i,
            };
            SceneObject figure = scene.Add(Figure.Make(person, new KitLook { Number = i + 1 }, isNear: true));
            bool isBehind = i >= 5;
            figure.LocalPosition = new Vector3((i % 5 - 2) * 0.42f, isBehind ? 0.45f : 0, isBehind ? 0.5f : 0);
            figure.Children[0].LocalEulerDegrees = new Vector3(0, 180 + (i % 5 - 2) * 22, 0);
            var skeleton = figure.GetInChildren<Skeleton>()!;
            Movements.Idle.Sample(i * 0.7f, skeleton.Pose);
            skeleton.MarkPosed();
        }
        SceneObject eye = scene.Add(new SceneObject("Camera") { LocalPosition = new Vector3(0, 1.85f, -2.6f) });
        eye.LookAt(new Vector3(0, 1.80f, 0), Vector3.UnitY);
        eye.Add(new Camera { FieldOfViewDegrees = 26, Near = 0.1f });
        scene.Add(new SceneObject("Light")).Add(new Daylight { ShadowReach = 3 });
    }
}
