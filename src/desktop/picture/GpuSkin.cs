using System.Numerics;
using Platform;

namespace Desktop;

/// <summary>
/// The corners of one figure where its pose has brought them. They are not worked out by the shader: this way it is once for
/// picture and shadow together, and many times faster where the processor draws.
/// </summary>
internal sealed unsafe class GpuSkin
{
    private static (Vector3 Position, Vector3 Normal)[] corners = new (Vector3, Vector3)[4096];

    private readonly GpuNames names = new();
    private readonly uint array, buffer;
    private readonly Mesh mesh;

    /// <summary>That of another level of the same model.</summary>
    private readonly GpuSkin? next;
    private int poseVersion = -1;

    private GpuSkin(Mesh mesh, GpuSkin? next)
    {
        (this.mesh, this.next) = (mesh, next);
        (array, buffer) = (names.MakeArray(), names.MakeBuffer());
        GpuMesh.BindWithout(mesh, array);
        Gl.BindBuffer(Gl.ArrayBuffer, buffer);
        Gl.EnableVertexAttribArray(0);
        Gl.VertexAttribPointer(0, 3, Gl.Float, 0, 24, 0);
        Gl.EnableVertexAttribArray(1);
        Gl.VertexAttribPointer(1, 3, Gl.Float, 0, 24, 12);
    }

    public static void Bind(SkinnedModel model, Mesh level)
    {
        // A model's levels are all freed together.
        if (model.Prepared is GpuSkin { names.AreFreed: true })
            model.Prepared = null;
        var own = model.Prepared as GpuSkin;
        while (own != null && own.mesh != level)
            own = own.next;
        own ??= (GpuSkin)(model.Prepared = new GpuSkin(level, model.Prepared as GpuSkin));
        Gl.BindVertexArray(own.array);
        if (model.Skeleton is not { } skeleton || own.poseVersion == skeleton.Version)
            return;
        own.poseVersion = skeleton.Version;
        if (corners.Length < level.Vertices.Length)
            corners = new (Vector3, Vector3)[level.Vertices.Length * 2];
        model.Bend(level, corners);
        Gl.BindBuffer(Gl.ArrayBuffer, own.buffer);
        fixed ((Vector3, Vector3)* data = corners)
            Gl.BufferData(Gl.ArrayBuffer, level.Vertices.Length * 24, data, Gl.DynamicDraw);
    }

    ~GpuSkin() => names.Forget();
}
