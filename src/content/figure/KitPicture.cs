/*
 * Paints the texture that the body's cloth is mapped to, with a fixed place for each garment. Make
 * sets the scale and hands the drawing to Paint, which works in units of the full 512 whatever the
 * real size. Paint lays the ground colour, then the shirt's pattern, collar and print inside a
 * clip, and last the strips for sleeves, shorts and socks. The four rectangles are the contract
 * with whatever reads the picture, so moving one means moving the texture coordinates too.
 */
using System.Numerics;
using Assets.Character;
using Platform;

namespace Content;

/// <summary>Paints a kit flat, as it is cut: the shirt's front and back side by side, then sleeves, shorts and socks.</summary>
public static class KitPicture
{
    public const int Size = 512;

    // Left, top, width and height in fractions of the picture.
    public static readonly Vector4 Shirt = new(0, 0, 1, 0.66f);
    /// <summary>
    /// The strips lie 0.01 apart, about 5 units. Area paints 3 units beyond each edge, which stays
    /// inside that gap; a narrower gap would let one garment's colour run into the next.
    /// </summary>
    public static readonly Vector4 Sleeves = new(0, 0.67f, 1, 0.11f);
    public static readonly Vector4 Shorts = new(0, 0.79f, 1, 0.11f);
    public static readonly Vector4 Socks = new(0, 0.91f, 1, 0.09f);

    /// <summary>
    /// The front fills the left half and the back the right, so their middles are at 128 and 384.
    /// </summary>
    private const float FrontMiddle = Size * 0.25f, BackMiddle = Size * 0.75f, ShirtHeight = Size * 0.66f;

    /// <summary>Seen from the stands, a quarter of the pixels is enough; a match has 25 of these pictures.</summary>
    public static Picture Make(KitLook kit, bool isNear)
    {
        float scale = isNear ? 1 : 0.5f;
        return new DrawnPicture(Size * scale, Size * scale, painter =>
        {
            // Needed because the coordinates below are meant for 512; without it the small picture
            // would show only the upper left quarter.
            painter.Transform(Matrix3x2.CreateScale(scale));
            Paint(painter, kit);
        });
    }

    private static void Paint(Painter painter, KitLook kit)
    {
        painter.Box(new Rect(0, 0, Size, Size), kit.Shirt);
        // The clip holds pattern and print inside the shirt's part. It must be lifted before the
        // strips are painted, since they lie wholly below it.
        painter.Save();
        painter.Clip(new Rect(0, 0, Size, ShirtHeight));
        PaintPattern(painter, kit);
        PaintCollar(painter, kit);
        PaintBack(painter, kit);
        PaintFront(painter, kit);
        painter.Restore();

        // This pattern has no case in PaintPattern: the shirt stays plain and only the sleeve
        // strip changes colour.
        bool hasOtherSleeves = kit.Pattern == KitPattern.Sleeves;
        Area(painter, Sleeves, hasOtherSleeves ? kit.SecondShirt : kit.Shirt, kit.Trim, hemAtBottom: true);
        Area(painter, Shorts, kit.Shorts, Colour.Lerp(kit.Shorts, kit.Trim, 0.6f), hemAtBottom: true);
        Area(painter, Socks, kit.Socks, kit.Trim, hemAtBottom: false);
    }

    private static void PaintPattern(Painter painter, KitLook kit)
    {
        Colour second = kit.SecondShirt;
        switch (kit.Pattern)
        {
            case KitPattern.Stripes:
                // Each stripe is centred in its tenth: the third runs from 115.2 to 140.8, right
                // over the front's middle at 128, and the eighth does the same for the back.
                for (int i = 0; i < 10; i++)
                    painter.Box(new Rect((i + 0.25f) * Size / 10f, 0, Size / 20f, ShirtHeight), second);
                break;
            case KitPattern.Hoops:
                for (int i = 0; i < 5; i++)
                    painter.Box(new Rect(0, (i + 0.4f) * ShirtHeight / 5, Size, ShirtHeight / 10), second);
                break;
            case KitPattern.Halves:
                // One box from 128 to 384 covers the right half of the front and the left half of
                // the back, which is the same side of the wearer.
                painter.Box(new Rect(FrontMiddle, 0, Size / 2f, ShirtHeight), second);
                break;
            case KitPattern.Sash:
                foreach (float middle in new[] { FrontMiddle, BackMiddle })
                {
                    painter.Draw(
                        Platform.Shape.Lines(
                        [
                            new(middle - 90, 20), new(middle - 40, 20), new(middle + 90, 300), new(middle + 40, 300)
                        ], closed: true), second);
                }
                break;
            case KitPattern.Band:
                painter.Box(new Rect(0, ShirtHeight * 0.38f, Size, ShirtHeight * 0.17f), second);
                break;
        }
    }

    private static void PaintCollar(Painter painter, KitLook kit) => painter.Box(new Rect(0, 0, Size, 12), kit.Trim);

    private static void PaintBack(Painter painter, KitLook kit)
    {
        if (kit.Number > 0)
            Print(painter, kit.Number.ToString(), BackMiddle, 128, 150, kit);
        // Upper case by the invariant rules, so that the machine's language can't change the
        // letters.
        if (kit.Name.Length > 0)
            Print(painter, kit.Name.ToUpperInvariant(), BackMiddle, 86, 34, kit);
    }

    private static void PaintFront(Painter painter, KitLook kit)
    {
        // The badge sits over the heart: the wearer's left, on the picture to the right of the middle.
        painter.Draw(new Platform.Shape($"M{FrontMiddle + 32} 96 h26 v16 q0 14 -13 20 q-13 -6 -13 -20 Z"), kit.Trim);
        painter.Draw(new Platform.Shape($"M{FrontMiddle + 41} 99 h8 v28 l-4 2 l-4 -2 Z"), kit.Shirt);
        if (kit.Number > 0)
            Print(painter, kit.Number.ToString(), FrontMiddle - 44, 92, 40, kit);
    }

    /// <summary>Letters with a thin rim in the shirt's colour, so that they are read on every pattern.</summary>
    private static void Print(Painter painter, string words, float middle, float top, float size, KitLook kit)
    {
        const float room = 146;
        var text = new TextLayout(words, new TextStyle(size, FontWeight.Bold, kit.Print), marks: false);
        // Shrinks wide words to the room: a name 200 wide at size 34 is set again at 34 * 146 /
        // 200 = 24.8.
        if (text.Size.X > room)
            text = new TextLayout(words, new TextStyle(size * room / text.Size.X, FontWeight.Bold, kit.Print), marks: false);
        var at = new Vector2(middle - text.Size.X / 2, top);
        float rim = MathF.Max(1.5f, size / 40);
        if (kit.Pattern is KitPattern.Stripes or KitPattern.Hoops or KitPattern.Halves or KitPattern.Sash)
        {
            // Eight copies in the shirt's colour, an eighth of a turn apart, form the rim; the
            // real text must follow to cover their middle. A size of 150 gives an offset of 3.75 *
            // 1.6 = 6.
            for (int i = 0; i < 8; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.PI / 4);
                painter.Text(text, at + new Vector2(cos, sin) * rim * 1.6f, kit.Shirt);
            }
        }
        painter.Text(text, at, kit.Print);
    }

    private static void Area(Painter painter, Vector4 area, Colour ground, Colour hem, bool hemAtBottom)
    {
        // A little more than the area, so that its edge takes no neighbour's colour.
        var whole = new Rect(0, area.Y * Size - 3, Size, area.W * Size + 6);
        painter.Box(whole, ground);
        // Either way the hem covers 6 units of the area and the 3 units of margin beside it.
        float edge = hemAtBottom ? (area.Y + area.W) * Size - 6 : area.Y * Size - 3;
        painter.Box(new Rect(0, edge, Size, 9), hem);
    }
}
