/*
 * Holds the painted interface in a texture and lays it over each frame. Draw makes surface and
 * texture anew when the size changes, lets Paint renew what changed, and draws a triangle with the
 * overlay shader. With a card, Skia paints straight into the texture, and OpenGL's state must be
 * put back afterwards. Without one, it paints into memory, the changed rectangles are uploaded,
 * and over a scene just the tiles with something in them are drawn. Draw and TakeBlurredStill need
 * the thread on which the OpenGL context is current.
 */
using Platform;
using SkiaSharp;

namespace Desktop;

/// <summary>
/// The interface as a picture of its own over the scene: painted only where something changed, and laid over each frame.
/// A graphics card paints it itself; without one, Skia's own rasteriser is faster than drawing through OpenGL.
/// </summary>
internal sealed unsafe class InterfaceLayer : IDisposable
{
    private const uint FrameBufferFormat = Gl.Rgba8;
    private const int Tile = 32;
    private const int StillHeight = 180;
    private const float StillBlur = 2.5f;

    /// <summary>Fewer are painted sooner than a crew is called together.</summary>
    private const int PixelsForACrew = 200_000;

    private readonly SkiaPainter painter;
    private readonly ShaderProgram overlay = new("Overlay", ShaderVariant.NoShadows);
    /// <summary>
    /// An empty vertex array, because OpenGL's core profile wants one bound even for a draw without
    /// vertex data.
    /// </summary>
    private readonly uint nothing = Gl.Make(Gl.GenVertexArrays);
    private readonly GRContext? card;
    private SKSurface? surface;
    private PaintingCrew? crew;
    private IReadOnlyList<Rect> changes = [];
    /// <summary>
    /// Points into the memory of surface, so it is good only as long as that surface lives. It
    /// stays null when the card paints.
    /// </summary>
    private uint* pixels;
    private uint texture;
    /// <summary>
    /// Counted in pixels from the top left, and good only while knowsFilled is true.
    /// </summary>
    private readonly List<(int Left, int Top, int Width)> filled = [];
    private bool knowsFilled;
    private int width, height;

    /// <summary>The cards of a new page come over a few frames while it fades in; a single picture has all at once.</summary>
    public InterfaceLayer(bool paintsOnCard, bool forSinglePicture)
    {
        card = paintsOnCard ? GRContext.CreateGl(GRGlInterface.Create()) : null;
        painter = new SkiaPainter { TimeForKept = forSinglePicture ? TimeSpan.MaxValue : TimeSpan.FromMilliseconds(4) };
    }

    public void Draw(int newWidth, int newHeight, bool overScene)
    {
        InterfaceHost.Resize(newWidth, newHeight);
        if (surface == null || (newWidth, newHeight) != (width, height))
            MakeSurface(newWidth, newHeight);
        if (InterfaceHost.NeedsPaint)
            Paint();

        Gl.BindFramebuffer(Gl.Framebuffer, 0);
        Gl.Viewport(0, 0, width, height);
        Gl.Disable(Gl.DepthTest);
        Gl.Disable(Gl.CullFace);
        // Without a scene below, the interface replaces what the frame held, its transparent parts
        // included.
        if (overScene)
            Gl.Enable(Gl.Blend);
        else
            Gl.Disable(Gl.Blend);
        // The colours are already multiplied by their alpha, so the source counts in full.
        Gl.BlendFunc(Gl.One, Gl.OneMinusSrcAlpha);
        overlay.Use();
        Gl.ActiveTexture(Gl.Texture0 + 1);
        Gl.BindTexture(Gl.Texture2D, texture);
        Gl.BindVertexArray(nothing);
        // Without a scene the empty pixels have to be written too, so the tiles can't be used
        // there.
        if (card != null || !overScene)
        {
            Gl.DrawArrays(Gl.Triangles, 0, 3);
            return;
        }
        if (!knowsFilled)
            FindFilled(new ReadOnlySpan<uint>(pixels, width * height));
        Gl.Enable(Gl.ScissorTest);
        foreach ((int left, int top, int wide) in filled)
        {
            // OpenGL counts from the bottom: in a height of 720 the tiles at top 0 begin at 688.
            // Those at top 704 begin at -16, which is allowed for the position of a scissor.
            Gl.Scissor(left, height - top - Tile, wide, Tile);
            Gl.DrawArrays(Gl.Triangles, 0, 3);
        }
        Gl.Disable(Gl.ScissorTest);
    }

    /// <summary>
    /// Gives null before the first Draw, when there is no surface yet. The still is 180 pixels high
    /// and as wide as the window's shape asks: 1920 by 1080 becomes 320 by 180.
    /// </summary>
    public Picture? TakeBlurredStill(Camera? below)
    {
        if (surface == null)
            return null;
        if (InterfaceHost.NeedsPaint)
            Paint();
        var size = new SKImageInfo(StillHeight * width / height, StillHeight, SKColorType.Bgra8888, SKAlphaType.Premul);
        using SKSurface small = SKSurface.Create(size);
        if (below != null)
        {
            using SKImage scene = Look(below, size.Width, size.Height);
            small.Canvas.DrawImage(scene, 0, 0, SKSamplingOptions.Default);
        }
        using (SKImage shown = ReadSurface())
            small.Canvas.DrawImage(shown, size.Rect, new SKSamplingOptions(SKFilterMode.Linear));
        using SKImage sharp = small.Snapshot();
        using SKImageFilter blur = SKImageFilter.CreateBlur(StillBlur, StillBlur, SKShaderTileMode.Clamp, null, size.Rect);
        // Src puts the blurred picture in the place of the sharp one. With ordinary blending, the
        // sharp one would show through wherever the picture is translucent.
        using var blurring = new SKPaint { ImageFilter = blur, BlendMode = SKBlendMode.Src };
        small.Canvas.DrawImage(sharp, 0, 0, SKSamplingOptions.Default, blurring);
        var still = new PixelPicture(size.Width, size.Height, new byte[size.BytesSize]);
        // The canvas holds premultiplied BGRA and the still takes RGBA that isn't premultiplied;
        // ReadPixels converts between them.
        fixed (byte* target = still.Pixels)
            small.ReadPixels(size.WithColorType(SKColorType.Rgba8888).WithAlphaType(SKAlphaType.Unpremul),
                (nint)target, size.RowBytes, 0, 0);
        return still;
    }

    public void Dispose()
    {
        // The crew's bands use the surface's memory, and the surface belongs to the card's
        // context, so they go in this order.
        crew?.Dispose();
        surface?.Dispose();
        card?.Dispose();
        painter.Dispose();
    }

    private static SKImage Look(Camera camera, int width, int height)
    {
        var seen = new RenderedPicture(width, height);
        seen.Render(camera);
        // Opaque makes Skia ignore whatever alpha the scene left in its pixels.
        return SKImage.FromPixelCopy(
            new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque), seen.Pixels, width * 4);
    }

    private SKImage ReadSurface()
    {
        // This image looks at the surface's own memory without copying it, so it must be gone
        // before the surface is painted or replaced.
        if (card == null)
            return SKImage.FromPixels(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul), (nint)pixels);
        // OpenGL's state has been changed outside Skia since it last painted, so Skia must forget
        // what it believes to be set.
        card.ResetContext();
        using SKImage onCard = surface!.Snapshot();
        SKImage read = onCard.ToRasterImage();
        PutBackState();
        return read;
    }

    private void Paint()
    {
        card?.ResetContext();
        // There is a crew only without a card. A change of 400 by 400 pixels is painted here
        // directly, one of 500 by 500 goes to the crew.
        if (crew != null && InterfaceHost.CountChangedPixels() > PixelsForACrew)
            crew.Paint(PaintChanges);
        else
            PaintChanges(surface!.Canvas);
        if (card != null)
        {
            surface!.Flush();
            card.Flush();
            PutBackState();
            return;
        }
        Gl.ActiveTexture(Gl.Texture0 + 1);
        Gl.BindTexture(Gl.Texture2D, texture);
        Gl.PixelStorei(Gl.UnpackAlignment, 4);
        // With the length of a full row set, OpenGL steps from row to row within the surface, and
        // a rectangle can be uploaded from its middle. It goes back to 0 below, or later uploads
        // would be read with this width.
        Gl.PixelStorei(Gl.UnpackRowLength, width);
        for (int i = 0; i < changes.Count; i++)
        {
            (int x, int y) = ((int)changes[i].X, (int)changes[i].Y);
            // In a width of 1000, the rectangle at 10, 2 starts 2010 pixels in.
            uint* start = pixels + y * width + x;
            Gl.TexSubImage2D(Gl.Texture2D, 0, x, y, (int)changes[i].Width, (int)changes[i].Height,
                Gl.Bgra, Gl.UnsignedByte, start);
        }
        Gl.PixelStorei(Gl.UnpackRowLength, 0);
        // The tiles were judged by the old pixels, so the next Draw over a scene has to look
        // again.
        knowsFilled = false;
    }

    private void PaintChanges(SKCanvas canvas)
    {
        painter.Begin(canvas);
        // Paint uploads these rectangles afterwards, so they are needed even when the canvas only
        // records for the crew.
        changes = InterfaceHost.PaintChanges(painter);
        // Some kept pictures are now missing or shown in an old size, so the host is asked for
        // everything again and a later frame can complete them.
        if (painter.HasPutOff)
            InterfaceHost.PaintEverything();
    }

    /// <summary>
    /// Where nothing is painted, the processor need not lay it over the scene. Lists runs of tiles with something in them.
    /// </summary>
    private void FindFilled(ReadOnlySpan<uint> pixels)
    {
        knowsFilled = true;
        filled.Clear();
        for (int top = 0; top < height; top += Tile)
        {
            int start = -1;
            // If the width is a multiple of 32, the turn at left == width closes the last run.
            // Otherwise the check after the loop does: in a width of 100, a run from 64 becomes 36
            // wide.
            for (int left = 0; left <= width; left += Tile)
            {
                bool isFilled = left < width && IsFilled(pixels, left, top);
                if (isFilled && start < 0)
                    start = left;
                if (isFilled || start < 0)
                    continue;
                filled.Add((start, top, left - start));
                start = -1;
            }
            if (start >= 0)
                filled.Add((start, top, width - start));
        }
    }

    private bool IsFilled(ReadOnlySpan<uint> pixels, int left, int top)
    {
        // Tiles at the right and lower edges are cut to the surface, or the slice would run into
        // the next row or past the end.
        int wide = Math.Min(Tile, width - left);
        for (int row = top; row < Math.Min(top + Tile, height); row++)
        {
            if (pixels.Slice(row * width + left, wide).ContainsAnyExcept(0u))
                return true;
        }
        return false;
    }

    private void MakeSurface(int newWidth, int newHeight)
    {
        (width, height) = (newWidth, newHeight);
        // The crew and pixels both refer to the old surface's memory, so they are replaced
        // together with it.
        crew?.Dispose();
        surface?.Dispose();
        if (texture != 0)
            Gl.Free(Gl.DeleteTextures, texture);
        texture = Gl.Make(Gl.GenTextures);
        Gl.ActiveTexture(Gl.Texture0 + 1);
        Gl.BindTexture(Gl.Texture2D, texture);
        Gl.TexImage2D(Gl.Texture2D, 0, (int)FrameBufferFormat, width, height, 0, Gl.Rgba, Gl.UnsignedByte, null);
        // OpenGL's default filter for shrinking wants mipmaps, which this texture doesn't have.
        Gl.TexParameteri(Gl.Texture2D, Gl.TextureMinFilter, (int)Gl.Nearest);
        Gl.TexParameteri(Gl.Texture2D, Gl.TextureMagFilter, (int)Gl.Nearest);

        if (card == null)
        {
            // The one order of colours for which the rasteriser has its fast ways, about ten times faster than the other.
            surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
            using SKPixmap view = surface.PeekPixels();
            pixels = (uint*)view.GetPixels();
            crew = new PaintingCrew(surface);
        }
        else
        {
            // The origin at the top left puts the rows in the same order as an upload from memory,
            // so Draw treats both kinds alike.
            var shared = new GRBackendTexture(
                width, height, false, new GRGlTextureInfo(Gl.Texture2D, texture, FrameBufferFormat));
            surface = SKSurface.Create(card, shared, GRSurfaceOrigin.TopLeft, SKColorType.Rgba8888);
        }
        // Nothing of the old picture is carried over, so painting the changes alone would leave
        // holes.
        surface.Canvas.Clear(SKColors.Transparent);
        InterfaceHost.PaintEverything();
    }

    /// <summary>What Skia leaves changed would turn the scene's textures into white blocks.</summary>
    private static void PutBackState()
    {
        // A bound sampler overrides the filters set on the texture itself.
        for (uint unit = 0; unit < 8; unit++)
            Gl.BindSampler(unit, 0);
        Gl.ActiveTexture(Gl.Texture0);
        Gl.BindVertexArray(0);
        Gl.BindBuffer(Gl.ArrayBuffer, 0);
        Gl.UseProgram(0);
        Gl.Disable(Gl.ScissorTest);
        Gl.Disable(Gl.StencilTest);
        Gl.ColorMask(1, 1, 1, 1);
        Gl.BlendEquation(Gl.FuncAdd);
    }
}
