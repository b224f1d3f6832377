/*
 * Puts one figure for each HairStyle value into rows of five, ten units apart, and hangs a flat
 * portrait of the same person before each. The steps then work through two local functions of
 * Build: Show moves the single camera to a row and turns the bodies, and Feel calls Show before
 * changing the expressions. Both change all the figures, so a step also inherits what earlier
 * steps left on the other row.
 */
using System.Numerics;
using Assets.Character;
using Platform;

namespace Content;

/// <summary>Every way of wearing hair and beard, each man above his card's portrait.</summary>
public sealed class FacesScene : TestScene
{
    private const int InRow = 5;
    private const float Apart = 0.33f;

    /// <summary>
    /// Indexed by the position of a HairStyle value, as is beards below; each array needs at least
    /// as many entries as the enum has values.
    /// </summary>
    private static readonly int[] skins = [1, 6, 5, 4, 2, 1, 6, 3, 4, 5], hairs = [2, 3, 1, 5, 1, 8, 4, 1, 5, 1];
    private static readonly int[] beards = [1, 2, 5, 6, 1, 3, 1, 3, 4, 2];

    public override void Build(Scene scene)
    {
        var kit = new KitLook();
        List<SceneObject> figures = [];
        foreach ((int i, HairStyle style) in Enum.GetValues<HairStyle>().Index())
        {
            var person = new PersonLook
            {
                SkinColour = skins[i], HairColour = hairs[i], HairStyle = style, Beard = (BeardStyle)beards[i], Face = i,
            };
            SceneObject figure = scene.Add(Figure.Make(person, kit, isNear: true));
            // With i = 7 the column is 2 and the row 1, so x = 0 + 10. Odd figures stand 0.02
            // further back.
            figure.LocalPosition = new Vector3((i % InRow - 2) * Apart + i / InRow * 10, 0, i % 2 * 0.02f);
            // The card hangs on the figure itself, beside the body in Children[0], so turning the
            // body leaves the card facing the camera.
            figure.AddChild(new SceneObject("Card") { LocalPosition = new Vector3(0, 1.21f, -0.3f) })
                .Add(new PlateModel(new Vector2(0.45f, 0.48f), Portrait.Make(person, kit.Shirt, kit.Trim)));
            figures.Add(figure);
        }
        SceneObject eye = scene.Add(new SceneObject("Camera"));
        eye.Add(
            new Camera { FieldOfViewDegrees = 9, Near = 1, Ground = CameraGround.Colour, GroundColour = Colour.Hex("#4A6A8F") });
        scene.Add(new SceneObject("Light")).Add(new Daylight { ShadowReach = 0 });
        Show(row: 0, degrees: 180);

        Step("five men and their cards", static _ => { });
        Step("five more", _ => Show(row: 1, degrees: 180));
        Step("the first five turn aside", _ => Show(row: 0, degrees: 125));
        Step("and the others", _ => Show(row: 1, degrees: 235));
        Step("the first five from behind", _ => Show(row: 0, degrees: 40));
        Step("and the others from behind", _ => Show(row: 1, degrees: 320));
        Step("the first five cheer", _ => Feel(row: 0, Mood.Cheering));
        Step("the others cheer", _ => Feel(row: 1, Mood.Cheering));
        Step("and smile", _ => Feel(row: 1, Mood.Smiling));
        Step("the first five have lost", _ => Feel(row: 0, Mood.Downcast));

        void Feel(int row, Mood mood)
        {
            Show(row, degrees: 180);
            figures.ForEach(figure => figure.GetInChildren<Expression>()!.Show(mood));
        }

        void Show(int row, float degrees)
        {
            // The factor 10 must match the row distance used when the figures were placed.
            eye.LocalPosition = new Vector3(row * 10, 1.5f, -6.2f);
            foreach (SceneObject figure in figures)
                figure.Children[0].LocalEulerDegrees = new Vector3(0, degrees, 0);
        }
    }
}
