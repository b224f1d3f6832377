using System.Numerics;
using Assets.Character;
using Platform;

namespace Content;

/// <summary>Paints eyes, brows, lips and stubble, seen from the front. What is left clear shows the skin.</summary>
public static class FacePicture
{
    private const float Size = 256;

    public static Picture Make(PersonLook look, bool isNear)
    {
        float scale = isNear ? 1 : 0.25f;
        return new DrawnPicture(Size * scale, Size * scale, painter =>
        {
            painter.Transform(Matrix3x2.CreateScale(scale));
            Paint(painter, look);
        });
    }

    private static void Paint(Painter painter, PersonLook look)
    {
        Colour brow = Colour.Lerp(look.Hair, Colour.Black, 0.25f), lips = Colour.Lerp(look.Skin, Colour.Hex("#8E2F33"), 0.42f);
        Colour shade = Colour.Lerp(look.Skin, Colour.Hex("#3B1A12"), 0.5f);
        var random = new Random(look.Face * 7919 + 13);
        float browTilt = (random.NextSingle() - 0.5f) * 4, browWidth = 6 + random.NextSingle() * 4;
        Colour iris = random.Next(4) switch { 0 => Colour.Hex("#5B7FA6"), 1 => Colour.Hex("#6B7F4E"), _ =>
            Colour.Hex("#4A2E1C") };

        if (look.Beard != BeardStyle.Clean)
            PaintBeard(painter, look);
        foreach (int side in new[] { -1, 1 })
        {
            float x = Size / 2 + side * 46, y = Size * 0.497f;
            painter.Oval(new Rect(x - 21, y - 12, 42, 25), shade.WithAlpha(0.30f));
            painter.Oval(new Rect(x - 15, y - 7, 30, 15), Colour.Hex("#F2EEE8"));
            painter.Oval(new Rect(x - 7, y - 7.5f, 14, 15), iris);
            painter.Oval(new Rect(x - 3.2f, y - 3.6f, 6.4f, 7.2f), Colour.Hex("#0C0A0A"));
            painter.Oval(new Rect(x + 0.5f, y - 4.5f, 3.2f, 3.2f), Colour.White);
            painter.Stroke(new Platform.Shape($"M{x - 17:0} {y + 1:0} Q{x:0} {y - 15:0} {x + 17:0} {y + 1:0}"),
                Colour.Lerp(shade, Colour.Black, 0.45f), 3.2f);
            painter.Stroke(
                new Platform.Shape(
                    $"M{x - side * 20:0} {y - 19 + browTilt:0} Q{x + side * 4:0} {y - 29:0} {x + side * 24:0} {y - 18:0}"),
                    brow, browWidth);
        }
        float mouth = Size * 0.775f;
        painter.Draw(new Platform.Shape($"M{Size / 2 - 27} {mouth} q14 -9 27 -5 q13 -4 27 5 q-13 14 -27 14 q-14 0 -27 -14 Z"),
            lips);
        painter.Stroke(new Platform.Shape($"M{Size / 2 - 27} {mouth} q27 6 54 0"), Colour.Lerp(lips, Colour.Black, 0.55f), 2.4f);
        foreach (int side in new[] { -1, 1 })
            painter.Oval(new Rect(Size / 2 + side * 9 - 4, Size * 0.665f, 8, 5),
                Colour.Lerp(shade, Colour.Black, 0.25f).WithAlpha(0.7f));
    }

    private static void PaintBeard(Painter painter, PersonLook look)
    {
        float strength = look.Beard == BeardStyle.Stubble ? 0.32f : 0.72f;
        Colour hair = look.Hair.WithAlpha(strength);
        const float middle = Size / 2, mouth = Size * 0.775f;
        if (look.Beard is BeardStyle.Stubble or BeardStyle.Full or BeardStyle.Long)
        {
            painter.Draw(
                new Platform.Shape(
                    $"M6 {Size * 0.56f} Q40 {Size * 0.70f} {middle - 44} {Size * 0.735f} Q{middle} {Size * 0.69f} {middle + 44} {Size * 0.735f}"
                + $" Q216 {Size * 0.70f} 250 {Size * 0.56f} L250 256 L6 256 Z"), hair);
            return;
        }
        painter.Draw(
            new Platform.Shape(
                $"M{middle - 36} {mouth - 4} Q{middle} {mouth - 32} {middle + 36} {mouth - 4} Q{middle} {mouth - 14} {middle - 36} {mouth - 4} Z"), hair);
        if (look.Beard == BeardStyle.Goatee)
            painter.Draw(
                new Platform.Shape(
                    $"M{middle - 34} {mouth - 4} Q{middle - 30} 250 {middle} 252 Q{middle + 30} 250 {middle + 34} {mouth - 4} Q{middle} {mouth + 34} {middle - 34} {mouth - 4} Z"), hair);
    }
}
