using Platform;

namespace Content;

/// <summary>Hair and beards, each by the number of its style.</summary>
public sealed partial class Portrait
{
    private Fill HairFill => Fill.Down(Colour.Lerp(look.Hair, Colour.White, 0.14f), Colour.Lerp(look.Hair, Colour.Black, 0.18f));

    /// <summary>What hangs or stands out behind the head.</summary>
    private void PaintHairBehind(Painter painter)
    {
        Colour hair = Colour.Lerp(look.Hair, Colour.Black, 0.3f);
        switch (look.HairStyle)
        {
            case HairStyle.Afro:
                painter.Oval(new Rect(Middle - 88, 12, 176, 156), HairFill);
                break;
            case HairStyle.Long:
                Draw(painter, $"""
                    M{Middle - 70} 120 Q{Middle - 72} 44 {Middle} 44 Q{Middle + 72} 44 {Middle + 70} 120
                    L{Middle + 74} 236 Q{Middle} 250 {Middle - 74} 236 Z
                    """, hair);
                break;
            case HairStyle.Dreadlocks:
                for (int i = 0; i < 11; i++)
                {
                    float x = Middle - 72 + i * 14.4f, end = 226 - Math.Abs(i - 5) * 3 + i % 2 * 9;
                    painter.Stroke(Shape.Of($"""
                        M{Middle + (x - Middle) * 0.7f} 84 Q{x} 130 {x} {end}
                        """), i % 2 == 0 ? hair : look.Hair, 12);
                }
                break;
            case HairStyle.Ponytail:
                painter.Oval(new Rect(Middle - 22, 28, 44, 44), hair);
                break;
        }
    }

    private void PaintHair(Painter painter)
    {
        float side = cheek + 3;
        switch (look.HairStyle)
        {
            case HairStyle.Bald:
                if (look.Scalp == Haircuts.Wreath)
                    PaintTemples(painter, side);
                else if (look.Scalp != null)
                    PaintCap(painter, side - 1, 60, 98, look.Hair.WithAlpha(0.3f));
                painter.Oval(new Rect(Middle - 30, 70, 38, 18), Colour.White.WithAlpha(0.16f));
                break;
            case HairStyle.Shaved:
                PaintCap(painter, side - 1, 60, 98, look.Hair.WithAlpha(0.5f));
                break;
            case HairStyle.Cropped:
                PaintCap(painter, side, 56, 96, HairFill);
                break;
            case HairStyle.Short:
                Draw(painter, $"""
                    M{Middle - side} 128 Q{Middle - side - 4} 46 {Middle} 46
                    Q{Middle + side + 4} 46 {Middle + side} 128 L{Middle + side - 7} 116
                    Q{Middle + side - 8} 96 {Middle + 34} 94 Q{Middle} 100 {Middle - 36} 92
                    Q{Middle - side + 8} 100 {Middle - side + 7} 116 Z
                    """, HairFill);
                break;
            case HairStyle.Mohican:
                PaintCap(painter, side - 1, 60, 98, look.Hair.WithAlpha(0.35f));
                Draw(painter, $"""
                    M{Middle - 26} 92 Q{Middle - 32} 26 {Middle + 4} 22 Q{Middle + 36} 28 {Middle + 26} 92
                    Q{Middle} 82 {Middle - 26} 92 Z
                    """, HairFill);
                break;
            case HairStyle.Long:
                Draw(painter, $"""
                    M{Middle - side - 8} 168 Q{Middle - side - 16} 42 {Middle} 42
                    Q{Middle + side + 16} 42 {Middle + side + 8} 168 Q{Middle + side - 4} 104 {Middle + 4} 78
                    Q{Middle - side + 4} 104 {Middle - side - 8} 168 Z
                    """, HairFill);
                break;
            case HairStyle.Afro:
                Draw(painter, $"""
                    M{Middle - side} 124 Q{Middle - side - 4} 60 {Middle} 50
                    Q{Middle + side + 4} 60 {Middle + side} 124 Q{Middle + side - 8} 88 {Middle} 86
                    Q{Middle - side + 8} 88 {Middle - side} 124 Z
                    """, HairFill);
                break;
            case HairStyle.Ponytail:
                Draw(painter, $"""
                    M{Middle - side} 122 Q{Middle - side - 2} 50 {Middle} 48
                    Q{Middle + side + 2} 50 {Middle + side} 122 Q{Middle + side - 10} 76 {Middle} 74
                    Q{Middle - side + 10} 76 {Middle - side} 122 Z
                    """, HairFill);
                break;
            case HairStyle.Dreadlocks:
                Draw(painter, $"""
                    M{Middle - side - 4} 140 Q{Middle - side - 8} 44 {Middle} 42
                    Q{Middle + side + 8} 44 {Middle + side + 4} 140 Q{Middle + side - 6} 92 {Middle} 84
                    Q{Middle - side + 6} 92 {Middle - side - 4} 140 Z
                    """, HairFill);
                for (int i = -3; i <= 3; i++)
                    painter.Stroke(Shape.Of($"""
                        M{Middle + i * 9} 46 Q{Middle + i * 16} 66 {Middle + i * 18} 88
                        """), Colour.Black.WithAlpha(0.22f), 2.4f);
                break;
            default:
                // A full head of hair with a parting.
                Draw(painter, $"""
                    M{Middle - side} 132 Q{Middle - side - 10} 40 {Middle + 4} 38
                    Q{Middle + side + 12} 42 {Middle + side} 132 L{Middle + side - 6} 114
                    Q{Middle + side - 12} 92 {Middle + 30} 84 Q{Middle - 6} 96 {Middle - 30} 100
                    Q{Middle - side + 8} 104 {Middle - side + 6} 118 Z
                    """, HairFill);
                painter.Stroke(
                    Shape.Of($"M{Middle - 34} 74 Q{Middle - 2} 50 {Middle + 36} 62"), Colour.White.WithAlpha(0.10f), 7);
                break;
        }
    }

    private void PaintTemples(Painter painter, float side)
    {
        foreach (int to in (int[])[-1, 1])
            Draw(painter, $"""
                M{Middle + to * side} 132 Q{Middle + to * (side + 2)} 108 {Middle + to * (side - 5)} 94
                Q{Middle + to * (side - 13)} 104 {Middle + to * (side - 9)} 122 Z
                """, look.Hair.WithAlpha(0.75f));
    }

    private static void PaintCap(Painter painter, float side, float top, float line, in Fill fill) => Draw(
        painter,
        $"""
            M{Middle - side} 126 Q{Middle - side - 2} {top} {Middle} {top}
            Q{Middle + side + 2} {top} {Middle + side} 126 L{Middle + side - 7} 118
            Q{Middle + side - 8} {line} {Middle + 32} {line - 4} Q{Middle} {line - 10} {Middle - 32} {line - 4}
            Q{Middle - side + 8} {line} {Middle - side + 7} 118 Z
            """,
        fill);

    private void PaintBeard(Painter painter)
    {
        if (look.Beard == BeardStyle.Clean)
            return;
        Colour hair = Colour.Lerp(look.Hair, Colour.Black, 0.12f);
        painter.Save();
        if (look.Beard != BeardStyle.Long)
            painter.Clip(Head());
        switch (look.Beard)
        {
            case BeardStyle.Stubble:
                painter.Draw(Shape.Of(Jaw(0)), hair.WithAlpha(0.30f));
                break;
            case BeardStyle.Full:
                painter.Draw(Shape.Of(Jaw(4)), hair.WithAlpha(0.92f));
                break;
            case BeardStyle.Long:
                painter.Draw(Shape.Of(Jaw(26)), hair.WithAlpha(0.96f));
                break;
            case BeardStyle.Moustache or BeardStyle.Goatee:
                Draw(painter, $"""
                    M{Middle - 28} {MouthLine + 1} Q{Middle - 12} {MouthLine - 16} {Middle} {MouthLine - 11}
                    Q{Middle + 12} {MouthLine - 16} {Middle + 28} {MouthLine + 1}
                    Q{Middle} {MouthLine - 6} {Middle - 28} {MouthLine + 1} Z
                    """, hair);
                break;
        }
        if (look.Beard == BeardStyle.Goatee)
            Draw(painter, $"""
                M{Middle - 27} {MouthLine} L{Middle - 22} {MouthLine + 2}
                Q{Middle - 14} {MouthLine + 12} {Middle} {MouthLine + 12}
                Q{Middle + 14} {MouthLine + 12} {Middle + 22} {MouthLine + 2} L{Middle + 27} {MouthLine}
                Q{Middle + 24} {chin + 4} {Middle} {chin + 6} Q{Middle - 24} {chin + 4} {Middle - 27} {MouthLine} Z
                """, hair);
        painter.Restore();
    }

    /// <summary>From ear to ear along the jaw and over the lip, open around the mouth.</summary>
    private FormattableString Jaw(float below)
    {
        float ear = cheek + 1;
        return $"""
            M{Middle - ear} 132 Q{Middle - ear + 8} 166 {Middle - 26} {MouthLine - 12}
            Q{Middle} {MouthLine - 20} {Middle + 26} {MouthLine - 12} Q{Middle + ear - 8} 166 {Middle + ear} 132
            L{Middle + ear} 160 Q{Middle + ear - 4} 192 {Middle + 26} {chin + below}
            Q{Middle} {chin + 8 + below} {Middle - 26} {chin + below} Q{Middle - ear + 4} 192 {Middle - ear} 160 Z
            """;
    }
}
