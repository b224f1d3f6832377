using System.Numerics;
using Platform;

namespace Content;

/// <summary>Makes the meshes of the club's map from places on a plan: metres, x to the east, y to the south, z up.</summary>
internal sealed class Modeller
{
    /// <summary>Units of the scene to the metre: the town is a model.</summary>
    public const float Scale = 0.2f;

    /// <summary>Stands for the colour of the club, or of a car, which the material brings.</summary>
    public static readonly Colour Own = Colour.White.WithAlpha(0);

    private static readonly Vector4 shining = new(2);

    private readonly MeshBuilder mesh = new();

    public static Vector3 InScene(Vector3 place) => new Vector3(place.X, place.Z, -place.Y) * Scale;

    public static Material Material(string name) => new("Town", name) { IsTwoSided = true };

    public void Face(Colour colour, Vector3 a, Vector3 b, Vector3 c, Vector3 d) =>
        With(colour).Quad(InScene(a), InScene(b), InScene(c), InScene(d));

    /// <summary>An upright face that shines at night.</summary>
    public void Light(Colour colour, Vector2 from, Vector2 to, float bottom, float top) => With(colour).Quad(
        InScene(new(from, bottom)), InScene(new(from, top)), InScene(new(to, top)), InScene(new(to, bottom)), shining);

    /// <param name="layer">What lies flat on something flat takes the next one.</param>
    public void Patch(Rect area, Colour colour, int layer)
    {
        Vector3[] corners = Diorama.Corners(area, layer * 0.06f);
        Face(colour, corners[0], corners[1], corners[2], corners[3]);
    }

    public void Outline(Rect area, Colour colour, float width, int layer)
    {
        foreach (Rect side in (Rect[])
            [
                area with { Height = 0 }, area with { Width = 0 },
                area with { Y = area.Bottom, Height = 0 }, area with { X = area.Right, Width = 0 }
            ])
            Patch(side.Grow(width / 2), colour, layer);
    }

    public void Block(Rect area, float bottom, float top, Colour colour) => With(colour).Box(
        InScene(new(area.Centre, (bottom + top) / 2)), new Vector3(area.Width, top - bottom, area.Height) * Scale);

    public void Bar(Vector3 from, Vector3 to, Colour colour, float width) =>
        With(colour).Bar([InScene(from), InScene(to)], width / 2 * Scale, sides: 4);

    public void Ball(Vector3 at, float radius, Colour colour) =>
        With(colour).Ball(InScene(at), new Vector3(radius * Scale), 7, 5);

    public void NextPart() => mesh.NextPart();

    public SceneObject Build(string name, params Material[] materials)
    {
        var made = new SceneObject(name);
        made.Add(new MeshModel(mesh.Build(name), materials.Length > 0 ? materials : [Material(name)]));
        return made;
    }

    private MeshBuilder With(Colour colour)
    {
        (mesh.Colour, mesh.Tint) = (colour, 1 - colour.A);
        return mesh;
    }
}
