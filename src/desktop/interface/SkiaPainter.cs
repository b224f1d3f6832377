/*
 * Carries out the calls of Painter on a Skia canvas. Begin must come first: it takes the canvas
 * and reads its transform, which current then follows through Transform, Save and Restore, because
 * snapping and kept pictures need the scale. The drawing methods share one SKPaint: Use sets its
 * colour or shader, and they put shader, stroke, mask, filter and blend mode back before they
 * return. Paths, glyph runs and images are left with the shape, layout or picture they belong to,
 * while shaders and blurs stay in the painter. One painter can serve only one thread at a time.
 */
using System.Diagnostics;
using System.Numerics;
using Platform;
using SkiaSharp;

namespace Desktop;

/// <summary>
/// Draws the interface on any canvas. What costs time to make (glyph runs, outlines, colour runs) is kept, so that
/// painting the same again allocates nothing.
/// </summary>
public sealed class SkiaPainter : Painter, IDisposable
{
    /// <summary>
    /// Once this many shaders are held, Use drops them together and begins anew.
    /// </summary>
    private const int MaxKept = 1024;

    /// <summary>Down to this share of its size, a kept picture stays smooth.</summary>
    private const float LeastShrink = 0.6f;

    /// <summary>In units of the canvas.</summary>
    private const float WidestUnseenStep = 12;

    /// <summary>A share of the type size; half of it lies under the letters.</summary>
    private const float OutlineWidth = 0.18f;

    private readonly SKPaint paint = new() { IsAntialias = true };
    private readonly SKPaint layerPaint = new();
    /// <summary>
    /// A shader has its points in the canvas's units, so the same fill over two areas needs two
    /// shaders.
    /// </summary>
    private readonly Dictionary<(Fill Fill, Rect Area), SKShader> shaders = [];
    private readonly Dictionary<float, SKMaskFilter> blurs = [];
    private readonly Stack<Matrix3x2> saved = new();
    private SKCanvas canvas = null!;
    /// <summary>
    /// Leads from the units now drawn in to the pixels of the canvas.
    /// </summary>
    private Matrix3x2 current;
    private TimeSpan spentOnKept;

    public SkiaPainter() => InterTypeface.Install();

    public SkiaPainter(SKCanvas canvas) : this() => Begin(canvas);

    /// <summary>Once new kept pictures have taken this long, further ones are left out or shown in their old size.</summary>
    public TimeSpan TimeForKept { get; init; } = TimeSpan.MaxValue;

    /// <summary>That has happened since <see cref="Begin"/>, so the picture wants painting again.</summary>
    public bool HasPutOff { get; private set; }

    /// <summary>Draws on this canvas from now on, within its present transform.</summary>
    public void Begin(SKCanvas target)
    {
        canvas = target;
        SKMatrix m = target.TotalMatrix;
        // SKMatrix is made for column vectors and Matrix3x2 for row vectors, so SkewY goes to M12
        // and SkewX to M21.
        current = new Matrix3x2(m.ScaleX, m.SkewY, m.SkewX, m.ScaleY, m.TransX, m.TransY);
        // Levels saved before are forgotten, so a Restore must answer a Save or Fade made since
        // Begin; one too many throws at Pop.
        saved.Clear();
        (spentOnKept, HasPutOff) = (TimeSpan.Zero, false);
    }

    public override void Save()
    {
        canvas.Save();
        saved.Push(current);
    }

    public override void Restore()
    {
        canvas.Restore();
        current = saved.Pop();
    }

    public override int Depth => saved.Count;

    public override void Transform(in Matrix3x2 transform)
    {
        // With row vectors the new transform stands first, so it acts before the outer ones, just
        // as Concat does on the canvas.
        current = transform * current;
        SKMatrix matrix = ToSkia(transform);
        canvas.Concat(in matrix);
    }

    public override void Clip(Rect area, float corner = 0)
    {
        if (corner <= 0)
        {
            // Snapped as in Box, so a clip and a box of the same area end at the same pixels.
            canvas.ClipRect(ToSkia(Snap(area)));
            return;
        }
        using var round = new SKRoundRect(ToSkia(Snap(area)), corner);
        canvas.ClipRoundRect(round, antialias: true);
    }

    public override void Clip(Shape shape) => canvas.ClipPath(PathOf(shape), antialias: true);

    /// <summary>
    /// Opens a layer that the caller closes with Restore. What is drawn until then fades as one, so
    /// overlapping parts don't show through one another.
    /// </summary>
    public override void Fade(Rect area, float opacity)
    {
        layerPaint.ColorF = new SKColorF(1, 1, 1, opacity);
        canvas.SaveLayer(ToSkia(area), layerPaint);
        saved.Push(current);
    }

    public override void Clear(Rect area)
    {
        // Clear writes transparency instead of blending, and has to be taken back at once, since
        // the paint is shared.
        paint.BlendMode = SKBlendMode.Clear;
        canvas.DrawRect(ToSkia(area), paint);
        paint.BlendMode = SKBlendMode.SrcOver;
    }

    public override void Box(Rect area, in Fill fill, float corner = 0)
    {
        if (area.IsEmpty)
            return;
        Rect snapped = Snap(area);
        // The colours run over the area as it was given; only the edges are snapped.
        Use(fill, area);
        if (corner > 0)
            canvas.DrawRoundRect(ToSkia(snapped), corner, corner, paint);
        else
            canvas.DrawRect(ToSkia(snapped), paint);
        paint.Shader = null;
    }

    public override void Frame(Rect area, in Fill fill, float width, float corner = 0)
    {
        if (area.IsEmpty)
            return;
        // The line becomes a whole number of pixels, and at least one: at a scale of 1.25 a width
        // of 1 is 1.25 pixels and becomes 1, or 0.8 units. The lower bound of 0.01 avoids dividing
        // by zero when everything is pressed flat.
        float pixel = 1 / MathF.Max(ScaleNow, 0.01f);
        width = MathF.Max(1, MathF.Round(width / pixel)) * pixel;
        // Skia lays half of a stroke on each side of its path, so the path moves inwards by half
        // the width and the frame stays within the area. The radius shrinks by as much.
        Rect line = Snap(area).Grow(-width / 2);
        Use(fill, area);
        Stroke(width);
        float inner = MathF.Max(0, corner - width / 2);
        canvas.DrawRoundRect(ToSkia(line), inner, inner, paint);
        EndStroke();
    }

    public override void Shadow(Rect area, Colour colour, float blur, Vector2 offset, float corner = 0)
    {
        if (!blurs.TryGetValue(blur, out SKMaskFilter? filter))
            blurs[blur] = filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur / 2);
        Use(colour, area);
        paint.MaskFilter = filter;
        // What throws the shadow lies over most of it, and blurring that part would be the costly one.
        Rect covered = area.Grow(-corner);
        // The area left out is drawn in by the corner radius, so that the shadow still shows
        // around the rounded corners. Under a translucent box it is therefore missing. The
        // transform doesn't change here, so it is enough to save the canvas.
        canvas.Save();
        if (!covered.IsEmpty)
            canvas.ClipRect(ToSkia(covered), SKClipOperation.Difference);
        canvas.DrawRoundRect(ToSkia(area.Move(offset)), corner, corner, paint);
        canvas.Restore();
        paint.MaskFilter = null;
    }

    public override void Oval(Rect area, in Fill fill)
    {
        Use(fill, area);
        canvas.DrawOval(ToSkia(area), paint);
        paint.Shader = null;
    }

    /// <summary>
    /// Angles begin at the top, whereas Skia's begin at the right, hence the 90 degrees taken off.
    /// With a width of 0 or less it is a filled wedge, otherwise a line that lies within the area.
    /// </summary>
    public override void Arc(Rect area, float startDegrees, float sweepDegrees, in Fill fill, float width)
    {
        Use(fill, area);
        if (width <= 0)
        {
            canvas.DrawArc(ToSkia(area), startDegrees - 90, sweepDegrees, useCenter: true, paint);
            paint.Shader = null;
            return;
        }
        Stroke(width);
        canvas.DrawArc(ToSkia(area.Grow(-width / 2)), startDegrees - 90, sweepDegrees, useCenter: false, paint);
        EndStroke();
    }

    public override void Line(Vector2 from, Vector2 to, Colour colour, float width)
    {
        Use(colour, default);
        Stroke(width);
        canvas.DrawLine(from.X, from.Y, to.X, to.Y, paint);
        EndStroke();
    }

    public override void Draw(Shape shape, in Fill fill)
    {
        SKPath path = PathOf(shape);
        // Only a run of colours is laid over the bounds of the path, so a plain colour is spared
        // working them out.
        Use(fill, fill.Kind == FillKind.Plain ? default : FromSkia(path.TightBounds));
        canvas.DrawPath(path, paint);
        paint.Shader = null;
    }

    public override void Stroke(Shape shape, in Fill fill, float width)
    {
        SKPath path = PathOf(shape);
        Use(fill, fill.Kind == FillKind.Plain ? default : FromSkia(path.TightBounds));
        Stroke(width);
        canvas.DrawPath(path, paint);
        EndStroke();
    }

    public override void Text(TextLayout text, Vector2 at, Colour colour, Colour outline = default)
    {
        // The first drawing leaves the glyph runs with the layout, where other painters find them
        // too.
        if (text.Prepared is not PreparedText prepared)
            text.Prepared = prepared = new PreparedText(text);
        if (outline.A > 0)
        {
            // The letters are drawn over the inner half afterwards: at a size of 28 the stroke is
            // 5.04 wide, and 2.52 of it shows outside them.
            Stroke(text.Style.Size * OutlineWidth);
            prepared.Draw(canvas, text, at, outline, paint, ownColours: false);
            EndStroke();
        }
        prepared.Draw(canvas, text, at, colour, paint, ownColours: true);
    }

    public override void Picture(Picture picture, Rect to, Colour tint, Rect? part = null, float corner = 0)
    {
        // The part is given in shares of the picture. For its right half (X 0.5, width 0.5) in an
        // area at 100 that is 50 wide, the whole lies at 50 and is 100 wide, and the clip cuts off
        // the rest.
        Rect whole = part is { } p ? WholeFor(to, p) : to;
        Save();
        if (part != null || corner > 0)
            Clip(to, corner);
        if (picture is PixelPicture pixels)
            DrawPixels(pixels, whole, tint);
        else if (picture is DrawnPicture drawn)
            DrawScaled(drawn, whole, tint);
        Restore();
    }

    /// <summary>
    /// Draws by way of an image that stays in the caller's variable. Only its size in pixels is
    /// compared, so the caller has to set it to null when the content changes.
    /// </summary>
    public override void Kept(ref object? kept, Rect area, Action<Painter> draw)
    {
        // The same size wherever it stands, so that what scrolls, turns or swells a little isn't painted anew.
        float upwards = current.M21 == 0 ? MathF.Abs(current.M22) : new Vector2(current.M21, current.M22).Length();
        // With an interface scale of 2, a present scale of 1.8 gives the ratio 0.9, and the image
        // is made at 2 and shrunk. At 2.4 the ratio is 1.2 and it is made at 2 / 0.6, about 3.33;
        // at 4 the ratio 2 lies outside both ranges and it is made at 4.
        float scale = (upwards / InterfaceHost.Scale) switch
        {
            >= LeastShrink and < 1.001f => InterfaceHost.Scale,
            > 1 and < 1 / LeastShrink => InterfaceHost.Scale / LeastShrink,
            _ => upwards,
        };
        (int width, int height) = (WholePixels(area.Width * scale), WholePixels(area.Height * scale));
        // When the time is used up, the old image stays and is stretched over the area; if there
        // is none, nothing is drawn.
        if (!Fits(kept, width, height))
            kept = RenderInTime(area, width, height, draw) ?? kept;
        if (kept is not SKImage image)
            return;
        // Only an upright image at exactly its own scale can be copied pixel for pixel. Any other
        // goes through the transform and is smoothed.
        if (!IsUpright || (current.M11, current.M22) != (scale, scale) || !Fits(image, width, height))
        {
            Use(Colour.White, area);
            canvas.DrawImage(image, ToSkia(area), new SKSamplingOptions(SKFilterMode.Linear), paint);
            return;
        }
        Rect onScreen = area.Through(current);
        canvas.Save();
        // The place is already worked out in pixels, so the transform must not act on it again.
        canvas.ResetMatrix();
        canvas.DrawImage(image, MathF.Round(onScreen.X), MathF.Round(onScreen.Y), SKSamplingOptions.Default);
        canvas.Restore();
    }

    /// <summary>
    /// The image belongs to the caller.
    /// </summary>
    public static SKImage Render(DrawnPicture picture, float scale) =>
        Render(
            new Rect(default, picture.Size), WholePixels(picture.Size.X * scale), WholePixels(picture.Size.Y * scale),
            picture.Draw);

    /// <summary>
    /// The canvas isn't disposed, nor is anything that was left with shapes, layouts and pictures,
    /// since others may still draw with it.
    /// </summary>
    public void Dispose()
    {
        paint.Dispose();
        layerPaint.Dispose();
        DropShaders();
        foreach (SKMaskFilter blur in blurs.Values)
            blur.Dispose();
    }

    /// <summary>
    /// Rounds up but overlooks a small excess: 100.01 gives 100, 100.5 gives 101, and a length of 0
    /// gives 1.
    /// </summary>
    private static int WholePixels(float length) => Math.Max(1, (int)MathF.Ceiling(length - 0.02f));

    private static bool Fits(object? kept, int width, int height) =>
        kept is SKImage image && (image.Width, image.Height) == (width, height);

    private SKImage? RenderInTime(Rect area, int width, int height, Action<Painter> draw)
    {
        // The time is checked before the work, so a picture that goes over it is still finished.
        // The count starts at zero with Begin, so each round gets at least one new picture done.
        if (spentOnKept > TimeForKept)
        {
            HasPutOff = true;
            return null;
        }
        long start = Stopwatch.GetTimestamp();
        SKImage image = Render(area, width, height, draw);
        spentOnKept += Stopwatch.GetElapsedTime(start);
        return image;
    }

    private static SKImage Render(Rect area, int width, int height, Action<Painter> draw)
    {
        using SKSurface surface = SKSurface.Create(
            new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        // Declared after the surface, and so disposed before it, as its bands need the surface's
        // memory.
        using var crew = new PaintingCrew(surface);
        crew.Paint(canvas =>
        {
            // The pixels were rounded up, so the scale is taken from them and the area reaches the
            // image's edges exactly.
            canvas.Scale(width / area.Width, height / area.Height);
            canvas.Translate(-area.X, -area.Y);
            // Made after the scaling, because Begin reads the transform at this moment. Its
            // TimeForKept has no limit, so kept pictures within this one are not put off.
            using var painter = new SkiaPainter(canvas);
            draw(painter);
        });
        return surface.Snapshot();
    }

    /// <summary>Neither turned nor mirrored, so that upright edges stay upright.</summary>
    private bool IsUpright => current is { M12: 0, M21: 0, M11: > 0, M22: > 0 };

    /// <summary>
    /// The root of how much an area grows: a turn leaves it as it is, and a stretch of 2 by 8
    /// counts as 4.
    /// </summary>
    private float ScaleNow => MathF.Sqrt(MathF.Abs(current.GetDeterminant()));

    /// <summary>Where the whole picture would lie so that the part fills the area.</summary>
    private static Rect WholeFor(Rect to, Rect part) =>
        new(
            to.X - part.X / part.Width * to.Width, to.Y - part.Y / part.Height * to.Height, to.Width / part.Width,
            to.Height / part.Height);

    private void DrawPixels(PixelPicture picture, Rect to, Colour tint)
    {
        // The image is made again only when Version differs, so whoever changes the pixels has to
        // change Version too.
        if (picture.Prepared is not (SKImage image, int version) || version != picture.Version)
        {
            (picture.Prepared as (SKImage, int)?)?.Item1.Dispose();
            var info = new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
            image = SKImage.FromPixelCopy(info, picture.Pixels);
            picture.Prepared = (image, picture.Version);
        }
        // The paint carries the opacity alone, and the filter multiplies the colours.
        Use(new Colour(1, 1, 1, tint.A), default);
        using SKColorFilter? filter = Multiplying(tint);
        paint.ColorFilter = filter;
        canvas.DrawImage(image, ToSkia(to), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), paint);
        paint.ColorFilter = null;
    }

    private static SKColorFilter? Multiplying(Colour tint) => (tint.R, tint.G, tint.B) == (1, 1, 1)
        ? null
        : SKColorFilter.CreateBlendMode(new SKColor(ToByte(tint.R), ToByte(tint.G), ToByte(tint.B)), SKBlendMode.Modulate);

    private void DrawScaled(DrawnPicture picture, Rect to, Colour tint)
    {
        // The picture draws itself with colours of its own and perhaps in overlapping parts, so a
        // tint must act on the finished whole.
        bool needsLayer = tint != Colour.White;
        if (needsLayer)
        {
            using SKColorFilter? filter = Multiplying(tint);
            // Fade uses this paint, so the filter is in it for that one call; left there, it would
            // tint later fades.
            layerPaint.ColorFilter = filter;
            Fade(to, tint.A);
            layerPaint.ColorFilter = null;
        }
        Save();
        Vector2 scale = to.Size / picture.Size;
        // Scaled first and then moved, so the position isn't scaled along.
        Transform(Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(to.Position));
        picture.Draw(this);
        Restore();
        if (needsLayer)
            Restore();
    }

    /// <summary>Moves straight edges to whole pixels, so that they are sharp at every size of the window.</summary>
    private Rect Snap(Rect area)
    {
        // Edges that are turned don't run along the pixels, so rounding would only shift them.
        if (!IsUpright)
            return area;
        // Edges are rounded in pixels and then brought back to units: at a scale of 1.25, 3 to 5
        // lies at 3.75 to 6.25, moves to 4 and 6, and comes back as 3.2 to 4.8. Right and bottom
        // stay at least a pixel away from left and top, so a thin line doesn't vanish.
        float left = MathF.Round(area.X * current.M11 + current.M31), top = MathF.Round(area.Y * current.M22 + current.M32);
        float right = MathF.Max(left + 1, MathF.Round(area.Right * current.M11 + current.M31));
        float bottom = MathF.Max(top + 1, MathF.Round(area.Bottom * current.M22 + current.M32));
        return Rect.Between(
            (left - current.M31) / current.M11, (top - current.M32) / current.M22,
            (right - current.M31) / current.M11, (bottom - current.M32) / current.M22);
    }

    private void Use(in Fill fill, Rect area)
    {
        paint.IsDither = ShowsSteps(fill, area);
        if (fill.Kind == FillKind.Plain)
        {
            // The shader isn't cleared here, so a method that draws a run of colours has to take
            // it out of the paint itself.
            paint.ColorF = ToSkia(fill.From);
            return;
        }
        // Skia multiplies a shader by the paint's alpha, so what was left from the last colour
        // would make it paler.
        paint.ColorF = new SKColorF(1, 1, 1, 1);
        if (!shaders.TryGetValue((fill, area), out SKShader? shader))
        {
            if (shaders.Count >= MaxKept)
                DropShaders();
            shaders[(fill, area)] = shader = MakeShader(fill, area);
        }
        paint.Shader = shader;
    }

    /// <summary>A slow run of colour needs noise to hide its steps, and is painted several times slower with it.</summary>
    private static bool ShowsSteps(in Fill fill, Rect area)
    {
        if (fill.Kind == FillKind.Plain)
            return false;
        // Counts the steps of the channel that changes most. From black to a grey of 0.1 there are
        // 25.5, so noise is used once the run is longer than 25.5 * 12 = 306 units. Alpha is
        // multiplied in, because fading out makes steps as well.
        Vector4 change = Vector4.Abs(OnBlack(fill.To) - OnBlack(fill.From));
        float steps = MathF.Max(change.X, MathF.Max(change.Y, change.Z)) * 255;
        Vector2 way = (fill.Kind == FillKind.Line ? fill.End - fill.Start : fill.End) * area.Size;
        return MathF.Max(MathF.Abs(way.X), MathF.Abs(way.Y)) > steps * WidestUnseenStep;

        static Vector4 OnBlack(Colour colour) => new Vector4(colour.R, colour.G, colour.B, 0) * colour.A;
    }

    private static SKShader MakeShader(in Fill fill, Rect area)
    {
        SKColorF[] colours = [ToSkia(fill.From), ToSkia(fill.To)];
        // Start and End are shares of the area: from 0, 0 to 0, 1 the colours run from top to
        // bottom. In a round run, Start is the centre and End gives the two radii.
        Vector2 start = area.Position + fill.Start * area.Size, end = area.Position + fill.End * area.Size;
        if (fill.Kind == FillKind.Line)
            return SKShader.CreateLinearGradient(
                new SKPoint(start.X, start.Y), new SKPoint(end.X, end.Y), colours, null, SKShaderTileMode.Clamp);
        Vector2 radius = fill.End * area.Size;
        // A circle of radius 1 around the origin is stretched to the radii and moved to the
        // centre, which makes an ellipse in an area that isn't square.
        var stretch = new SKMatrix(radius.X, 0, start.X, 0, radius.Y, start.Y, 0, 0, 1);
        return SKShader.CreateRadialGradient(new SKPoint(0, 0), 1, colours, null, null, SKShaderTileMode.Clamp, stretch);
    }

    private void DropShaders()
    {
        foreach (SKShader shader in shaders.Values)
            shader.Dispose();
        shaders.Clear();
    }

    private void Stroke(float width)
    {
        paint.IsStroke = true;
        paint.StrokeWidth = width;
        paint.StrokeCap = SKStrokeCap.Round;
        paint.StrokeJoin = SKStrokeJoin.Round;
    }

    /// <summary>
    /// Has to follow each Stroke(width), or the next shapes would be drawn as outlines. It takes
    /// out the shader too.
    /// </summary>
    private void EndStroke()
    {
        paint.IsStroke = false;
        paint.Shader = null;
    }

    /// <summary>
    /// The path is read once and left with the shape; an outline that Skia can't read throws at the
    /// first use.
    /// </summary>
    private static SKPath PathOf(Shape shape) =>
        (SKPath)(shape.Prepared ??= SKPath.ParseSvgPathData(shape.Path)
            ?? throw new FormatException($"The outline \"{shape.Path}\" can't be read."));

    /// <summary>
    /// Adding a half rounds to the nearest step: 0.5 becomes 127.5 and then 128.
    /// </summary>
    private static byte ToByte(float value) => (byte)(Math.Clamp(value, 0, 1) * 255 + 0.5f);

    private static SKColorF ToSkia(Colour colour) => new(colour.R, colour.G, colour.B, colour.A);

    private static SKRect ToSkia(Rect area) => new(area.X, area.Y, area.Right, area.Bottom);

    private static Rect FromSkia(SKRect area) => new(area.Left, area.Top, area.Width, area.Height);

    /// <summary>
    /// The values go in row by row for column vectors, so M21 stands before M12's row, the reverse
    /// of what Begin does.
    /// </summary>
    private static SKMatrix ToSkia(in Matrix3x2 m) => new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);
}
