using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using Platform;

namespace Desktop;

/// <summary>A picture in the graphics memory. It goes when its picture is no longer used.</summary>
internal sealed unsafe class GpuTexture
{
    private static readonly ConditionalWeakTable<Picture, GpuTexture> made = [];
    private static readonly ConcurrentQueue<uint> forgotten = new();

    private readonly uint id = Gl.Make(Gl.GenTextures);
    private int version = -1;

    public static void Bind(int unit, Picture? picture)
    {
        Gl.ActiveTexture(Gl.Texture0 + (uint)unit);
        if (picture == null)
        {
            Gl.BindTexture(Gl.Texture2D, 0);
            return;
        }
        if (!made.TryGetValue(picture, out GpuTexture? texture))
            made.Add(picture, texture = new GpuTexture());
        Gl.BindTexture(Gl.Texture2D, texture.id);
        if (texture.version == picture.Version)
            return;
        texture.version = picture.Version;
        PicturePixels.Use(picture, static (width, height, pixels) =>
            Gl.TexImage2D(Gl.Texture2D, 0, (int)Gl.Rgba8, width, height, 0, Gl.Rgba, Gl.UnsignedByte, (void*)pixels));
        Gl.GenerateMipmap(Gl.Texture2D);
        Gl.TexParameteri(Gl.Texture2D, Gl.TextureMinFilter, (int)Gl.LinearMipmapLinear);
        Gl.TexParameteri(Gl.Texture2D, Gl.TextureMagFilter, (int)Gl.Linear);
        Gl.TexParameteri(Gl.Texture2D, Gl.TextureWrapS, (int)Gl.ClampToEdge);
        Gl.TexParameteri(Gl.Texture2D, Gl.TextureWrapT, (int)Gl.ClampToEdge);
    }

    /// <summary>Frees what the garbage collector found, on the thread that owns the graphics memory.</summary>
    public static void FreeForgotten()
    {
        while (forgotten.TryDequeue(out uint id))
            Gl.Free(Gl.DeleteTextures, id);
    }

    ~GpuTexture() => forgotten.Enqueue(id);
}
