using System.Runtime.CompilerServices;
using Platform;
using SkiaSharp;

namespace Desktop;

/// <summary>A picture in the graphics memory.</summary>
internal sealed unsafe class GpuTexture
{
    private static readonly ConditionalWeakTable<Picture, GpuTexture> made = [];

    /// <summary>For a picture that a material leaves out.</summary>
    private static readonly PixelPicture clear = new(1, 1, new byte[4]);

    private readonly GpuNames names = new();
    private readonly uint id;
    private Task<List<SKBitmap>>? painting;
    private int version = -1;

    public GpuTexture() => id = names.MakeTexture();

    /// <summary>Has the picture painted beside the frames. True once binding it need not wait for that.</summary>
    public static bool Prepare(Picture picture)
    {
        GpuTexture texture = Of(picture);
        return texture.version >= 0 || (texture.painting ??= Task.Run(() => PictureLevels.Of(picture))).IsCompleted;
    }

    public static void Bind(int unit, Picture? picture)
    {
        Gl.ActiveTexture(Gl.Texture0 + (uint)unit);
        picture ??= clear;
        GpuTexture texture = Of(picture);
        Gl.BindTexture(Gl.Texture2D, texture.id);
        if (texture.version == picture.Version)
            return;
        // What was painted ahead is out of date when the picture has changed since it was made.
        List<SKBitmap> levels = picture.Version == 0 && texture.painting != null
            ? texture.painting.Result
            : PictureLevels.Of(picture);
        (texture.version, texture.painting) = (picture.Version, null);
        Send(levels);
    }

    private static GpuTexture Of(Picture picture)
    {
        if (made.TryGetValue(picture, out GpuTexture? known) && !known.names.AreFreed)
            return known;
        var texture = new GpuTexture();
        made.AddOrUpdate(picture, texture);
        return texture;
    }

    private static void Send(List<SKBitmap> levels)
    {
        for (int i = 0; i < levels.Count; i++)
        {
            using SKBitmap level = levels[i];
            Gl.TexImage2D(Gl.Texture2D, i, (int)Gl.Rgba8, level.Width, level.Height, 0, Gl.Rgba,
                Gl.UnsignedByte, (void*)level.GetPixels());
        }
        Gl.TexParameteri(Gl.Texture2D, Gl.TextureMinFilter, (int)Gl.LinearMipmapLinear);
        Gl.TexParameteri(Gl.Texture2D, Gl.TextureMagFilter, (int)Gl.Linear);
        Gl.TexParameteri(Gl.Texture2D, Gl.TextureWrapS, (int)Gl.ClampToEdge);
        Gl.TexParameteri(Gl.Texture2D, Gl.TextureWrapT, (int)Gl.ClampToEdge);
    }

    ~GpuTexture() => names.Forget();
}
