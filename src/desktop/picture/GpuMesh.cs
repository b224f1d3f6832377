/*
 * Keeps a mesh's vertices and triangles in graphics buffers and sends them again when the mesh's
 * version has changed. The object lives in Prepared of the mesh or the copies model; StillThere
 * rejects one whose names were freed, so the next Bind makes and fills a new one. Each Bind binds
 * the array first and then calls Take, because the array records the attributes and the triangle
 * buffer.
 */
using Platform;

namespace Desktop;

/// <summary>A mesh in the graphics memory.</summary>
internal sealed unsafe class GpuMesh
{
    /// <summary>
    /// Must equal the size of Vertex in bytes. Position starts at 0, normal at 12, texture place at
    /// 24 and colour at 32; no attribute reads bytes 36 to 39.
    /// </summary>
    private const int VertexSize = 40;

    private readonly GpuNames names = new();
    private readonly uint array, corners, indexes;
    private uint copies;
    private int version = -1, copiesVersion = -1;

    private GpuMesh() => (array, corners, indexes) = (names.MakeArray(), names.MakeBuffer(), names.MakeBuffer());

    /// <summary>The mesh, taken again when it changed, bound and ready to draw.</summary>
    public static void Bind(Mesh mesh)
    {
        GpuMesh own = StillThere(mesh.Prepared) ?? (GpuMesh)(mesh.Prepared = new GpuMesh());
        Gl.BindVertexArray(own.array);
        own.Take(mesh);
    }

    /// <summary>
    /// Binds another array to the mesh's texture places, colours and triangles; places and normals are left to the caller.
    /// </summary>
    public static void BindWithout(Mesh mesh, uint otherArray)
    {
        // Makes sure the buffers exist and are filled before another array refers to them.
        Bind(mesh);
        var own = (GpuMesh)mesh.Prepared!;
        Gl.BindVertexArray(otherArray);
        Gl.BindBuffer(Gl.ElementArrayBuffer, own.indexes);
        Gl.BindBuffer(Gl.ArrayBuffer, own.corners);
        Attribute(2, 2, Gl.Float, VertexSize, 24);
        Attribute(3, 4, Gl.UnsignedByte, VertexSize, 32);
    }

    public static void Bind(CopiesModel model)
    {
        // Each model keeps the mesh with its own copies, so that drawing only binds.
        GpuMesh own = StillThere(model.Prepared) ?? (GpuMesh)(model.Prepared = new GpuMesh());
        Gl.BindVertexArray(own.array);
        // Fills this model's own buffers, so a mesh shared by two copies models is sent once for
        // each.
        own.Take(model.Mesh);
        if (own.copiesVersion == model.Version)
            return;
        own.copiesVersion = model.Version;
        if (own.copies == 0)
            own.copies = own.names.MakeBuffer();
        Gl.BindBuffer(Gl.ArrayBuffer, own.copies);
        fixed (CopiesModel.Copy* data = model.Copies)
            Gl.BufferData(Gl.ArrayBuffer, model.Copies.Length * sizeof(CopiesModel.Copy), data, Gl.DynamicDraw);
        // The three attributes cover 16, 12 and 4 bytes of a copy, and step once per copy instead
        // of once per corner.
        Attribute(4, 4, Gl.Float, sizeof(CopiesModel.Copy), 0, perCopy: true);
        Attribute(5, 3, Gl.Float, sizeof(CopiesModel.Copy), 16, perCopy: true);
        Attribute(6, 4, Gl.UnsignedByte, sizeof(CopiesModel.Copy), 28, perCopy: true);
    }

    private static GpuMesh? StillThere(object? prepared) => prepared is GpuMesh { names.AreFreed: false } own ? own : null;

    private void Take(Mesh mesh)
    {
        if (version == mesh.Version)
            return;
        // Read before version is overwritten: a first sending counts as static, a later one shows
        // that the mesh changes.
        uint usage = version < 0 ? Gl.StaticDraw : Gl.DynamicDraw;
        version = mesh.Version;
        Gl.BindBuffer(Gl.ArrayBuffer, corners);
        fixed (Vertex* data = mesh.Vertices)
            Gl.BufferData(Gl.ArrayBuffer, mesh.Vertices.Length * VertexSize, data, usage);
        Gl.BindBuffer(Gl.ElementArrayBuffer, indexes);
        fixed (int* data = mesh.Triangles)
            Gl.BufferData(Gl.ElementArrayBuffer, mesh.Triangles.Length * sizeof(int), data, usage);
        Attribute(0, 3, Gl.Float, VertexSize, 0);
        Attribute(1, 3, Gl.Float, VertexSize, 12);
        Attribute(2, 2, Gl.Float, VertexSize, 24);
        Attribute(3, 4, Gl.UnsignedByte, VertexSize, 32);
    }

    private static void Attribute(uint place, int count, uint type, int stride, nint offset, bool perCopy = false)
    {
        Gl.EnableVertexAttribArray(place);
        // Bytes are normalised, so 255 reaches the shader as 1.0.
        Gl.VertexAttribPointer(place, count, type, (byte)(type == Gl.UnsignedByte ? 1 : 0), stride, offset);
        if (perCopy)
            Gl.VertexAttribDivisor(place, 1);
    }

    /// <summary>
    /// Runs on the finalizer thread, so it queues the names for FreeForgotten.
    /// </summary>
    ~GpuMesh() => names.Forget();
}
