/*
 * Measures the object and one piece of scaffolding in world space, then lines the four sides of
 * the box with rows and layers of copies. The copies become children with meshes of their own,
 * which a CombineMesh on the same object can merge afterwards.
 */
namespace Zavo;

/// <summary>Walls in the box of its object's mesh with copies of a piece of scaffolding.</summary>
public sealed class SurroundBoundingBox : Component
{
    private const int MostLayers = 10;

    public SceneObject? objectToSurround { get; init; }
    public List<SceneObject> objectsInstantiated { get; } = [];

    public void CreateSurround()
    {
        if (objectToSurround == null)
            return;

        ((Vector3 min, Vector3 max), (Vector3 pieceMin, Vector3 pieceMax)) = (BoxOf(Object), BoxOf(objectToSurround));
        Vector3 piece = pieceMax - pieceMin, size = max - min;
        // Both counts use the piece's X size, because it is turned to run along the Z walls. A box
        // 10 by 7 with a piece 3 long gets 4 pieces along X, rounded up, and 2 along Z, rounded
        // down.
        int xValue = (int)MathF.Ceiling(size.X / piece.X), zValue = (int)MathF.Floor(size.Z / piece.X);
        int yValue = Math.Min((int)MathF.Ceiling(size.Y / piece.Y), MostLayers);

        // The starts put the rows half a piece's depth outside the box, in front of and behind it.
        foreach (Vector3 start in (Vector3[])[min, min with { Z = max.Z + piece.Z }])
            AddWall(start - Vector3.UnitZ * piece.Z / 2, Vector3.UnitX, xValue, objectToSurround.Rotation);
        foreach (float x in (float[])[min.X - piece.Z, max.X])
            AddWall(new(x + piece.Z / 2, min.Y, min.Z + piece.X / 2), Vector3.UnitZ, zValue,
                Rotations.FromEulerDegrees(new(-90, 90, 0)));

        void AddWall(Vector3 start, Vector3 along, int count, Quaternion rotation)
        {
            for (int i = 0; i < count; i++)
            {
                for (int j = 0; j < yValue; j++)
                    AddCopy(start + along * piece.X * i + Vector3.UnitY * piece.Y * j, rotation);
            }
        }
    }

    public void DisableObjects() => objectsInstantiated.ForEach(static copy => copy.SetActive(false));

    /// <summary>
    /// The copy gets the piece's own mesh and materials. Its place is set after it has its parent,
    /// as the position is in world space.
    /// </summary>
    private void AddCopy(Vector3 position, Quaternion rotation)
    {
        MeshModel piece = objectToSurround!.Get<MeshModel>()!;
        SceneObject copy = Object.AddChild(new SceneObject(objectToSurround.Name));
        (copy.Position, copy.Rotation) = (position, rotation);
        copy.Add(new MeshModel(piece.Mesh, piece.Materials));
        objectsInstantiated.Add(copy);
    }

    /// <summary>
    /// Transforms every vertex, so the box follows the world's axes even if the item is turned. An
    /// empty mesh throws, as Aggregate has no first value.
    /// </summary>
    private static (Vector3 Min, Vector3 Max) BoxOf(SceneObject item)
    {
        Vector3[] corners =
            [.. item.Get<MeshModel>()!.Mesh.Vertices.Select(vertex => Vector3.Transform(vertex.Position, item.WorldMatrix))];
        return (corners.Aggregate(Vector3.Min), corners.Aggregate(Vector3.Max));
    }
}
