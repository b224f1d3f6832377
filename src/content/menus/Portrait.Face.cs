using System.Numerics;
using Platform;

namespace Content;

/// <summary>The same face for the head of a figure, which wears it as seen from the front.</summary>
public sealed partial class Portrait
{
    private const float FacePixels = 320, FaceUnits = 160, FaceCorner = 70;

    // A figure's head is a little narrower than a card's.
    private const float MetresAcross = 0.00145f, MetresDown = 0.00155f;

    [ThreadStatic] private static Portrait? latest;

    /// <summary>What all faces share: warm cheeks and nose, shade in the eyes' hollows.</summary>
    internal static Picture Complexion { get; } = OnHead(FacePixels / 4, static painter =>
    {
        Colour blood = Colour.Hex("#C8402C"), hollow = Colour.Hex("#3A1810");
        foreach (int side in (int[])[-1, 1])
        {
            Blot(painter, new Rect(Middle + side * 34 - 24, EyeLine + 6, 48, 40), blood.WithAlpha(0.13f));
            Blot(painter, new Rect(Middle + side * 22 - 22, EyeLine - 19, 44, 32), hollow.WithAlpha(0.2f));
        }
        Blot(painter, new Rect(Middle - 14, EyeLine + 14, 28, 26), blood.WithAlpha(0.14f));
    });

    /// <summary>Eyes, brows, mouth and beard; the head's own form is the nose. What is left clear shows the skin.</summary>
    internal static Picture MakeFace(PersonLook look, Mood mood)
    {
        var portrait = new Portrait(look, default, default);
        return OnHead(FacePixels, painter =>
        {
            // Else the edge of each feature would be mixed with black.
            painter.Box(new Rect(FaceCorner, FaceCorner, FaceUnits, FaceUnits), look.Skin.WithAlpha(0.04f));
            portrait.PaintSoftBeard(painter);
            portrait.PaintEyes(painter, mood);
            portrait.PaintMouth(painter, mood);
            foreach (int side in (int[])[-1, 1])
                Blot(painter, new Rect(Middle + side * 6.5f - 5, EyeLine + 30.5f, 10, 6), portrait.deep);
        });
    }

    internal static Vector2 OnFace(Vector3 at) =>
        (new Vector2(Middle - at.X / MetresAcross, EyeLine + (HeadForm.Eyes - at.Y) / MetresDown) - new Vector2(FaceCorner))
            / FaceUnits;

    /// <summary>By how many metres his cheeks are wider and his chin is longer than the average.</summary>
    internal static (float Wider, float Longer) OutlineOf(PersonLook look)
    {
        // Head, hair and beard of a figure ask one after the other.
        if (latest == null || latest.look.Face != look.Face)
            latest = new Portrait(look, default, default);
        return ((latest.cheek - 57) * MetresAcross, (latest.chin - 212) * MetresDown);
    }

    private static DrawnPicture OnHead(float pixels, Action<Painter> paint) => new(pixels, pixels, painter =>
    {
        painter.Transform(Matrix3x2.CreateTranslation(-FaceCorner, -FaceCorner) * Matrix3x2.CreateScale(pixels / FaceUnits));
        paint(painter);
    });

    private static void Blot(Painter painter, Rect area, Colour colour) =>
        painter.Oval(area, Fill.Glow(colour, colour.WithAlpha(0), new Vector2(0.5f), new Vector2(0.5f)));

    private void PaintMouth(Painter painter, Mood mood)
    {
        switch (mood)
        {
            case Mood.Cheering:
                PaintOpenMouth(painter, mouthWidth + 4, cornersUp: 5, depth: 16);
                break;
            case Mood.Smiling:
                PaintOpenMouth(painter, mouthWidth + 3, cornersUp: 6, depth: 8);
                break;
            default:
                PaintClosedMouth(painter, cornersDown: mood == Mood.Downcast ? 4.5f : 0);
                break;
        }
    }

    private void PaintOpenMouth(Painter painter, float halfWidth, float cornersUp, float depth)
    {
        (float left, float right, float corners) = (Middle - halfWidth, Middle + halfWidth, MouthLine - cornersUp);
        float belly = MouthLine + depth * 4 / 3 + cornersUp / 3;
        Shape opening = Shape.Of($"""
            M{left} {corners} Q{Middle} {MouthLine - 2} {right} {corners}
            C{right - 5} {belly} {left + 5} {belly} {left} {corners} Z
            """);
        painter.Stroke(opening, Lips, 4.5f);
        painter.Draw(opening, Colour.Hex("#2E0C0E"));
        painter.Save();
        painter.Clip(opening);
        painter.Oval(new Rect(Middle - 12, MouthLine + 10, 24, 16), Colour.Hex("#A8444C"));
        painter.Oval(new Rect(left - 1, MouthLine - 14, 2 * halfWidth + 2, 17.5f), Colour.Hex("#F4F0EA"));
        painter.Restore();
        // The folds that raised cheeks make.
        foreach (int side in (int[])[-1, 1])
        {
            painter.Stroke(Shape.Of($"""
                M{Middle + side * 14} {EyeLine + 31} Q{Middle + side * (halfWidth + 5)} {corners - 8}
                {Middle + side * (halfWidth + 6)} {corners + 5}
                """), deep.WithAlpha(0.25f), 2.4f);
        }
    }

    /// <summary>
    /// Stubble thins out towards the cheeks, and every beard goes on under the jaw, where a card has no need of it.
    /// </summary>
    private void PaintSoftBeard(Painter painter)
    {
        if (look.Beard is BeardStyle.Clean or BeardStyle.Moustache or BeardStyle.Goatee)
        {
            PaintBeard(painter);
            return;
        }
        const int Layers = 7;
        Colour hair = Colour.Lerp(look.Hair, Colour.Black, 0.12f).WithAlpha(look.Beard == BeardStyle.Stubble ? 0.055f : 0.3f);
        for (int i = 0; i < Layers; i++)
        {
            painter.Save();
            painter.Transform(
                Matrix3x2.CreateScale(1.08f, 1, new Vector2(Middle, 0)) * Matrix3x2.CreateTranslation(0, i * 1.2f - 2));
            painter.Draw(Shape.Of(Jaw(12)), hair);
            painter.Restore();
        }
    }
}
