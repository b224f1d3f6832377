/*
 * Wraps a framebuffer whose colour goes to a renderbuffer when multisampled and to Texture
 * otherwise. Field initialisers make the OpenGL ids before the constructor body gives them storage
 * and attaches them, so an OpenGL context must be current on creation. Drawing goes to Id; CopyTo
 * and CopyDepthsTo then blit the result onwards, and Read fetches it into memory. Free deletes the
 * ids, after which the canvas must not be used.
 */
namespace Desktop;

/// <summary>An off-screen surface to draw on, with smooth edges when it has several samples.</summary>
internal sealed unsafe class Canvas
{
    private readonly uint colours = Gl.Make(Gl.GenRenderbuffers);
    private readonly uint depths = Gl.Make(Gl.GenRenderbuffers);

    /// <param name="keepsDepths">In a texture, for a pass that asks how far away things are.</param>
    public Canvas(int width, int height, int samples, bool keepsDepths = false)
    {
        (Width, Height) = (width, height);
        Gl.BindRenderbuffer(Gl.Renderbuffer, depths);
        Gl.RenderbufferStorageMultisample(Gl.Renderbuffer, samples, Gl.DepthComponent24, width, height);
        Gl.BindFramebuffer(Gl.Framebuffer, Id);
        if (keepsDepths)
            AddDepthTexture();
        else
            Gl.FramebufferRenderbuffer(Gl.Framebuffer, Gl.DepthAttachment, Gl.Renderbuffer, depths);
        // Only zero selects the texture; even a count of 1 takes this branch and returns, leaving
        // Texture without storage.
        if (samples > 0)
        {
            Gl.BindRenderbuffer(Gl.Renderbuffer, colours);
            Gl.RenderbufferStorageMultisample(Gl.Renderbuffer, samples, Gl.Rgba8, width, height);
            Gl.FramebufferRenderbuffer(Gl.Framebuffer, Gl.ColorAttachment0, Gl.Renderbuffer, colours);
            return;
        }
        Gl.BindTexture(Gl.Texture2D, Texture);
        Gl.TexImage2D(Gl.Texture2D, 0, (int)Gl.Rgba8, width, height, 0, Gl.Rgba, Gl.UnsignedByte, null);
        // The default minifying filter expects mipmaps; with level 0 alone the texture would be
        // incomplete and could not be sampled.
        Gl.TexParameteri(Gl.Texture2D, Gl.TextureMinFilter, (int)Gl.Nearest);
        Gl.FramebufferTexture2D(Gl.Framebuffer, Gl.ColorAttachment0, Gl.Texture2D, Texture, 0);
    }

    /// <summary>Holds the picture when there is only one sample.</summary>
    public uint Texture { get; } = Gl.Make(Gl.GenTextures);

    /// <summary>
    /// Has storage only when the constructor was given keepsDepths.
    /// </summary>
    public uint DepthTexture { get; } = Gl.Make(Gl.GenTextures);

    public uint Id { get; } = Gl.Make(Gl.GenFramebuffers);
    public int Width { get; }
    public int Height { get; }

    public void CopyTo(uint target, int width, int height)
    {
        Gl.BindFramebuffer(Gl.ReadFramebuffer, Id);
        Gl.BindFramebuffer(Gl.DrawFramebuffer, target);
        Gl.BlitFramebuffer(0, 0, Width, Height, 0, 0, width, height, Gl.ColorBufferBit, Gl.Linear);
        // Binding to Framebuffer sets both the read and draw targets, so drawing after the copy
        // lands in the target.
        Gl.BindFramebuffer(Gl.Framebuffer, target);
    }

    public void CopyDepthsTo(Canvas other)
    {
        Gl.BindFramebuffer(Gl.ReadFramebuffer, Id);
        Gl.BindFramebuffer(Gl.DrawFramebuffer, other.Id);
        // Depth blits accept only Nearest. Both rectangles use this canvas's size, so nothing is
        // scaled.
        Gl.BlitFramebuffer(0, 0, Width, Height, 0, 0, Width, Height, Gl.DepthBufferBit, Gl.Nearest);
        Gl.BindFramebuffer(Gl.Framebuffer, other.Id);
    }

    /// <summary>Rows from the top, colours not multiplied by alpha.</summary>
    public void Read(byte[] pixels)
    {
        byte[] fromBottom = new byte[pixels.Length];
        Gl.BindFramebuffer(Gl.Framebuffer, Id);
        fixed (byte* data = fromBottom)
            Gl.ReadPixels(0, 0, Width, Height, Gl.Rgba, Gl.UnsignedByte, data);
        // OpenGL returns the bottom row first, so rows are swapped: with Height 3, row 0 comes
        // from row 2. Each row is Width * 4 bytes, without padding.
        for (int row = 0; row < Height; row++)
            Buffer.BlockCopy(fromBottom, (Height - 1 - row) * Width * 4, pixels, row * Width * 4, Width * 4);
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
    }

    public void Free()
    {
        Gl.Free(Gl.DeleteFramebuffers, Id);
        Gl.Free(Gl.DeleteTextures, Texture);
        Gl.Free(Gl.DeleteTextures, DepthTexture);
        Gl.Free(Gl.DeleteRenderbuffers, colours);
        Gl.Free(Gl.DeleteRenderbuffers, depths);
    }

    /// <summary>
    /// Attaches to whichever framebuffer is bound, so the constructor binds Id and sets Width and
    /// Height first.
    /// </summary>
    private void AddDepthTexture()
    {
        Gl.BindTexture(Gl.Texture2D, DepthTexture);
        Gl.TexImage2D(
            Gl.Texture2D, 0, (int)Gl.DepthComponent24, Width, Height, 0, Gl.DepthComponent, Gl.UnsignedInt, null);
        Gl.TexParameteri(Gl.Texture2D, Gl.TextureMinFilter, (int)Gl.Nearest);
        Gl.TexParameteri(Gl.Texture2D, Gl.TextureMagFilter, (int)Gl.Nearest);
        Gl.FramebufferTexture2D(Gl.Framebuffer, Gl.DepthAttachment, Gl.Texture2D, DepthTexture, 0);
    }
}
