using System.Collections.Concurrent;

namespace Desktop;

/// <summary>
/// What one thing holds in the graphics memory. It ends with the scene it was drawn in, or earlier, when the garbage collector
/// finds that its thing is no longer used.
/// </summary>
internal sealed unsafe class GpuNames
{
    private static readonly HashSet<GpuNames> all = [];
    private static readonly ConcurrentQueue<GpuNames> forgotten = new();

    private readonly List<uint> arrays = [], buffers = [], textures = [];

    public GpuNames() => all.Add(this);

    /// <summary>Then its thing must be sent anew.</summary>
    public bool AreFreed { get; private set; }

    public uint MakeArray() => Add(arrays, Gl.Make(Gl.GenVertexArrays));

    public uint MakeBuffer() => Add(buffers, Gl.Make(Gl.GenBuffers));

    public uint MakeTexture() => Add(textures, Gl.Make(Gl.GenTextures));

    /// <summary>For finalizers, which run on another thread than the one that owns the graphics memory.</summary>
    public void Forget() => forgotten.Enqueue(this);

    public static void FreeForgotten()
    {
        while (forgotten.TryDequeue(out GpuNames? names))
        {
            if (all.Remove(names))
                names.Free();
        }
    }

    /// <summary>A match is too large to wait for the garbage collector while the next one is already being sent.</summary>
    public static void FreeAll()
    {
        foreach (GpuNames names in all)
            names.Free();
        all.Clear();
    }

    private static uint Add(List<uint> kind, uint name)
    {
        kind.Add(name);
        return name;
    }

    private void Free()
    {
        AreFreed = true;
        arrays.ForEach(static name => Gl.Free(Gl.DeleteVertexArrays, name));
        buffers.ForEach(static name => Gl.Free(Gl.DeleteBuffers, name));
        textures.ForEach(static name => Gl.Free(Gl.DeleteTextures, name));
    }
}
