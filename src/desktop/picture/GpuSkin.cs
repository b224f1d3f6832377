using System.Collections.Concurrent;
using System.Numerics;
using System.Runtime.InteropServices;
using Platform;

namespace Desktop;

/// <summary>
/// The corners of one figure where its pose has brought them. They are worked out here and not by the shader: once for
/// picture and shadow together, and many times faster where the processor draws.
/// </summary>
internal sealed unsafe class GpuSkin
{
    private static readonly ConcurrentQueue<(uint Array, uint Corners)> forgotten = new();
    private static (Vector3 Position, Vector3 Normal)[] corners = new (Vector3, Vector3)[4096];

    private readonly uint array = Gl.Make(Gl.GenVertexArrays);
    private readonly uint buffer = Gl.Make(Gl.GenBuffers);
    private readonly Mesh mesh;

    /// <summary>That of another level of the same model.</summary>
    private readonly GpuSkin? next;
    private int poseVersion = -1;

    private GpuSkin(Mesh mesh, GpuSkin? next)
    {
        (this.mesh, this.next) = (mesh, next);
        GpuMesh.BindWithout(mesh, array);
        Gl.BindBuffer(Gl.ArrayBuffer, buffer);
        Gl.EnableVertexAttribArray(0);
        Gl.VertexAttribPointer(0, 3, Gl.Float, 0, 24, 0);
        Gl.EnableVertexAttribArray(1);
        Gl.VertexAttribPointer(1, 3, Gl.Float, 0, 24, 12);
    }

    public static void Bind(SkinnedModel model, Mesh level)
    {
        var own = model.Prepared as GpuSkin;
        while (own != null && own.mesh != level)
            own = own.next;
        own ??= (GpuSkin)(model.Prepared = new GpuSkin(level, model.Prepared as GpuSkin));
        Gl.BindVertexArray(own.array);
        if (model.Skeleton is not { } skeleton || own.poseVersion == skeleton.Version)
            return;
        own.poseVersion = skeleton.Version;
        ReadOnlySpan<Matrix4x4> all = skeleton.Skin;
        Span<Matrix4x4> skin = stackalloc Matrix4x4[model.Bones.Length];
        for (int i = 0; i < skin.Length; i++)
            skin[i] = all[(int)model.Bones[i]];
        Bend(model.CornersOf(level), skin);
        Gl.BindBuffer(Gl.ArrayBuffer, own.buffer);
        fixed ((Vector3, Vector3)* data = corners)
            Gl.BufferData(Gl.ArrayBuffer, level.Vertices.Length * 24, data, Gl.DynamicDraw);
    }

    public static void FreeForgotten()
    {
        while (forgotten.TryDequeue(out (uint Array, uint Corners) item))
        {
            Gl.Free(Gl.DeleteVertexArrays, item.Array);
            Gl.Free(Gl.DeleteBuffers, item.Corners);
        }
    }

    private static void Bend(Vertex[] vertices, ReadOnlySpan<Matrix4x4> skin)
    {
        if (corners.Length < vertices.Length)
            corners = new (Vector3, Vector3)[vertices.Length * 2];
        for (int i = 0; i < vertices.Length; i++)
        {
            ref readonly Vertex vertex = ref vertices[i];
            ref readonly Matrix4x4 first = ref skin[vertex.Bone];
            if (vertex.SecondShare == 0)
            {
                corners[i] = (Vector3.Transform(vertex.Position, first), Vector3.TransformNormal(vertex.Normal, first));
                continue;
            }
            Matrix4x4 between = Matrix4x4.Lerp(first, skin[vertex.SecondBone], vertex.SecondShare * (1f / 255));
            corners[i] = (Vector3.Transform(vertex.Position, between), Vector3.TransformNormal(vertex.Normal, between));
        }
    }

    ~GpuSkin() => forgotten.Enqueue((array, buffer));
}
