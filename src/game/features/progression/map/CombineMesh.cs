/*
 * Bakes the shown meshes at and below one object into a single mesh in that object's own space and
 * hides the parts it took. A second call starts from the combined mesh and skips the hidden parts,
 * so nothing is doubled.
 */
namespace Zavo;

/// <summary>Makes one mesh of all those on and below its object, so that they are drawn in one call.</summary>
public sealed class CombineMesh : Component
{
    public void CombineMeshes()
    {
        List<MeshModel> parts = [];
        Object.CollectInChildren(parts);
        Matrix4x4.Invert(Object.WorldMatrix, out Matrix4x4 toOwn);

        List<Vertex> vertices = [];
        List<int> triangles = [];
        foreach (MeshModel part in parts.Where(part => part.Object.ActiveSelf || part.Object == Object))
        {
            (Matrix4x4 place, int first) = (part.Object.WorldMatrix * toOwn, vertices.Count);
            // Counts on from the vertices gathered so far, so it must run before this part's own
            // are added: after 8 vertices, corner 2 becomes 10.
            triangles.AddRange(part.Mesh.Triangles.Select(corner => first + corner));
            vertices.AddRange(part.Mesh.Vertices.Select(vertex => vertex with
            {
                Position = Vector3.Transform(vertex.Position, place),
                Normal = Vector3.TransformNormal(vertex.Normal, place),
            }));
            part.Object.SetActive(part.Object == Object);
        }

        var whole = new Mesh(Object.Name);
        whole.Set([.. vertices], [.. triangles]);
        (Get<MeshModel>() ?? Object.Add(new MeshModel(whole, parts.FirstOrDefault()?.Materials ?? []))).Mesh = whole;
    }
}
