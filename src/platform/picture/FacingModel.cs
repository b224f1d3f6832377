using System.Numerics;

namespace Platform;

/// <summary>Something flat that turns towards each camera that looks at it. Its mesh is made anew for that.</summary>
public abstract class FacingModel : Model
{
    private Vertex[] corners = [];
    private int[] triangles = [];
    private int count;

    protected FacingModel()
    {
        CastsShadow = false;
        Material = new Material("Plain") { Queue = Material.TransparentQueue, IsTwoSided = true };
    }

    public Mesh Mesh { get; } = new();

    /// <summary>To be called with the camera's object before drawing.</summary>
    public void Face(SceneObject camera)
    {
        count = 0;
        Make(camera.Position, camera.Right, camera.Up);
        // What is not used this time lies in one point and isn't seen.
        corners.AsSpan(count * 4).Clear();
        if (Mesh.Vertices != corners)
            Mesh.Set(corners, triangles);
        else
            Mesh.MarkChanged();
    }

    /// <summary>Adds the pieces, in places relative to the object.</summary>
    protected abstract void Make(Vector3 eye, Vector3 right, Vector3 up);

    /// <summary>A piece with its corners clockwise from the bottom left; it shows a share of the picture's width.</summary>
    protected void Add(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Colour start, Colour end, float share = 1)
    {
        if (count * 4 == corners.Length)
            Grow();
        (Colour32 from, Colour32 to) = (start.ToBytes(), end.ToBytes());
        int first = count++ * 4;
        corners[first] = new Vertex(a, Vector3.UnitY, new Vector2(0, 1), from);
        corners[first + 1] = new Vertex(b, Vector3.UnitY, new Vector2(0, 0), to);
        corners[first + 2] = new Vertex(c, Vector3.UnitY, new Vector2(share, 0), to);
        corners[first + 3] = new Vertex(d, Vector3.UnitY, new Vector2(share, 1), from);
    }

    private void Grow()
    {
        int pieces = Math.Max(8, count * 2);
        Array.Resize(ref corners, pieces * 4);
        triangles = new int[pieces * 6];
        for (int i = 0; i < pieces; i++)
            ((int[])[i * 4, i * 4 + 1, i * 4 + 2, i * 4, i * 4 + 2, i * 4 + 3]).CopyTo(triangles, i * 6);
    }
}
